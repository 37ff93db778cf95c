namespace Logic.Content;

/// <summary>A row of the game's content tables. Field names are the keys of the files.</summary>
public abstract class Data
{
    public uint id;

    /// <summary>0 takes the row out of the game.</summary>
    public uint _live = 1;
}

namespace Logic.Clans;

/// <summary>A clan message as the views show it.</summary>
public sealed class GuildMessageModel
{
    public long time;
    public string uid = "";
    public string message = "";
    public string? name;
}

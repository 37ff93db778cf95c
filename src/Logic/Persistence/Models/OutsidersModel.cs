namespace Logic.Persistence;

public sealed class OutsidersModel : Model
{
    [Saved] public Dictionary<uint, OutsiderModel> outsiders = [];

    /// <summary>The key is what counts. In a damaged text the record may say something else.</summary>
    protected override void OnLoad()
    {
        foreach ((uint id, var outsider) in outsiders)
            outsider.id = outsider.uid = id;
    }
}

using Logic.Content;

namespace Logic.Tests;

/// <summary>What ancients' levels do and cost in the tests of rules, so that the game's own numbers can be tuned at any time.</summary>
internal static class AncientNumbers
{
    private static readonly (uint Id, string Amount)[] _amounts =
        [(10, "25"), (15, "20"), (19, "25"), (22, "3"), (24, "3"), (29, "0.024"), (30, "10")];

    /// <summary>To be called between loading the tables and starting a game.</summary>
    public static void Set()
    {
        foreach (var (id, amount) in _amounts)
            StaticData.GetData<AncientData>(id)!.levelAmountParams = amount;
        foreach (var ancient in StaticData.GetAllData<AncientData>().Where(ancient => ancient.levelCostFormula == "Linear"))
            ancient.levelCostParams = "1";
    }
}

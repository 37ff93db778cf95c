using Logic.Content;
using Logic.Machine;

namespace ContentCheck;

/// <summary>What is wrong with the content, as compiler messages that lead to the line, and what is only worth knowing.</summary>
public sealed class Findings
{
    public List<string> Faults { get; } = [];
    public List<string> Remarks { get; } = [];

    /// <param name="table">The file without its ending.</param>
    /// <param name="advice">What is wrong and what would be right.</param>
    public void Require(bool isRight, string table, uint id, string advice)
    {
        if (!isRight)
            Faults.Add($"content/StaticData/{table}.json({FindLine(table, id)},1): error CONTENT: {id}: {advice}");
    }

    public void Require(bool isRight, string file, string advice)
    {
        if (!isRight)
            Faults.Add($"content/{file}: error CONTENT: {advice}");
    }

    public void RequireExisting<T>(uint reference, string table, uint id, string field) where T : Data =>
        Require(StaticData.Exists<T>(reference), table, id, $"{field} {reference} is no {typeof(T).Name}; name one of that table.");

    private static int FindLine(string table, uint id)
    {
        string text = Platform.GetStaticDataJson(table + ".json") ?? "";
        int position = text.IndexOf($"\"id\": {id},", StringComparison.Ordinal);
        return position < 0 ? 1 : text.AsSpan(0, position).Count('\n') + 1;
    }
}

/*
 * Checks how StaticData turns the JSON of a table into rows, with a small table of ancients in
 * place of the real one. Build sets the source and then builds the table, and the tests read it
 * back through the static getters. Rows that are not live are dropped, and an edition's changes
 * are laid over the rows that remain.
 */
using System.Text.Json;
using Logic.Content;

namespace Logic.Tests.Content;

public sealed class StaticDataTests : LogicTest
{
    /// <summary>
    /// Id 7 stands before 1 to tell file order from sorted order, row 3 is not live, and the field
    /// "unknown" must be passed over.
    /// </summary>
    private const string Rows = """
        [{"id":3,"_live":0,"name":"gone"},{"id":7,"name":"b","maxLevel":4},{"id":1,"name":"a","unknown":[]}]
        """;

    private static void Build(string json, bool autoKey = false, string? changes = null)
    {
        StaticData.SetSource<LocalStaticDatabase>();
        StaticData.BuildTable<AncientData>(json, autoKey, changes, true);
    }

    [Fact]
    public void Rows_keep_the_order_of_the_file()
    {
        Build(Rows);
        Assert.Equal([7u, 1u], StaticData.GetAllIDs<AncientData>());
        Assert.Equal(7u, StaticData.GetHighestID<AncientData>());
        Assert.Equal("b", StaticData.GetData<AncientData>(row => row.id > 0)!.name);
        Assert.Null(StaticData.GetData<AncientData>(3));

        // With autoKey the ids in the file give way to 1, 2 and so on, counted over the live rows
        // only.
        Build(Rows, autoKey: true);
        Assert.Equal([1u, 2u], StaticData.GetAllIDs<AncientData>());
    }

    [Fact]
    public void Editions_change_only_what_they_name()
    {
        // Of these changes only maxLevel takes effect: "NAME" differs in case from the field, null
        // leaves the text empty as it was, and id 99 has no row to change and adds none.
        Build(Rows, changes: """[{"id":7,"maxLevel":9,"NAME":"x","paramName":null},{"id":99,"maxLevel":1}]""");
        var row = StaticData.GetData<AncientData>(7)!;
        Assert.Equal((9, "b", ""), (row.maxLevel, row.name, row.paramName));
        Assert.Equal(2, StaticData.GetCount<AncientData>());
    }

    [Theory]
    [InlineData("null")]
    [InlineData("{}")]
    [InlineData("[{\"id\":\"x\"}]")]
    [InlineData("[{\"id\":-1}]")]
    public void Broken_tables_are_refused(string json) => Assert.ThrowsAny<JsonException>(() => Build(json));

    [Fact]
    public void An_id_belongs_to_one_row()
    {
        Assert.Throws<ArgumentException>(() => Build("""[{"id":1},{"id":1}]"""));
        // A table that failed to build is not there at all, not even with its first row.
        Assert.Throws<KeyNotFoundException>(() => StaticData.GetCount<AncientData>());
    }
}

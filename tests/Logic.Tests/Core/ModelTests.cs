/*
 * Checks how models are read from JSON and written back. Sample holds one saved field for each
 * kind of value, and Get turns a field into text so that a single theory can compare them all. The
 * tests cover lenient conversions, input that must end in a JsonException, the order of the
 * written members, and ids that stay unique across a reload. The second argument of
 * SetValuesFromJsonString decides whether missing keys are an error.
 */
using System.Text.Json;
using Logic.Clans;
using Logic.Core;
using Logic.Economy;
using Logic.Saves;

namespace Logic.Tests.Core;

public sealed class ModelTests : LogicTest
{
    /// <summary>
    /// The order of these fields matters: the writing test expects them in the order of
    /// declaration, followed by the id counters of the base class.
    /// </summary>
    public sealed class Sample : DynamicCollectionContainerModel
    {
        [Saved] public bool flag = true;
        [Saved] public string? text;
        [Saved] public int whole;
        [Saved] public uint count;
        [Saved] public float single;
        [Saved] public double real;
        [Saved] public BigNumber big;
        [Saved] public PurchaseModel part = new();
        /// <summary>
        /// Unlike part, this member may be null, and it is then left out of the written JSON.
        /// </summary>
        [Saved, AllowNull] public PurchaseModel? option = new();
        [Saved] public List<PurchaseModel> parts = [];
        [Saved] public Dictionary<double, long> table = [];
        [Saved] public Dictionary<uint, PurchaseModel> records = [];
        /// <summary>
        /// Without the Saved attribute the field must not show up in the JSON, which the exact
        /// comparison in the writing test would reveal.
        /// </summary>
        public int notSaved = 7;
    }

    /// <summary>
    /// The R format shows the digits a double really holds, so the expected texts reveal any
    /// rounding done while reading.
    /// </summary>
    private static string Get(Sample sample, string member) => member switch
    {
        "flag" => $"{sample.flag}",
        "text" => sample.text ?? "null",
        "whole" => $"{sample.whole}",
        "count" => $"{sample.count}",
        "single" => $"{sample.single}",
        "real" => $"{sample.real:R}",
        "big" => $"{sample.big}",
        "table" => string.Join(' ', sample.table),
        _ => throw new ArgumentException(member),
    };

    /// <summary>
    /// Halves round to the even neighbour: 2.5 gives 2, 3.5 gives 4 and -3.5 gives -4. For flags, 0
    /// and "0" count as true, while null, "" and " -.- " count as false. Fractions are read to 15
    /// significant digits, so 0.30000000000000004 becomes 0.3, and 9007199254740993 lands on the
    /// nearest double, one lower.
    /// </summary>
    [Theory]
    [InlineData("flag", "\"TRUE\"", "True")]
    [InlineData("flag", "\"False\"", "False")]
    [InlineData("flag", "\"\"", "False")]
    [InlineData("flag", "\" -.- \"", "False")]
    [InlineData("flag", "\"0\"", "True")]
    [InlineData("flag", "0", "True")]
    [InlineData("flag", "null", "False")]
    [InlineData("text", "null", "null")]
    [InlineData("whole", "-3.5", "-4")]
    [InlineData("whole", "\"-12\"", "-12")]
    [InlineData("whole", "true", "1")]
    [InlineData("count", "2.5", "2")]
    [InlineData("count", "3.5", "4")]
    [InlineData("count", "4294967295", "4294967295")]
    [InlineData("single", "0.1", "0.1")]
    [InlineData("single", "\"NaN\"", "NaN")]
    [InlineData("real", "0.30000000000000004", "0.3")]
    [InlineData("real", "\"1e3\"", "1000")]
    [InlineData("real", "9007199254740993", "9007199254740992")]
    [InlineData("real", "123456789012345678901234567890", "1.23456789012346E+29")]
    [InlineData("big", "1.5e30", "1.5e30")]
    [InlineData("big", "\"2e70000\"", "2e70000")]
    [InlineData("table", "{\"1.5\":3}", "[1.5, 3]")]
    public void Values_of_old_saves_and_servers_are_converted(string member, string json, string expected)
    {
        var sample = new Sample();
        // The JSON has a single key, so the check for missing keys must be off.
        sample.SetValuesFromJsonString($"{{\"{member}\":{json}}}", false);
        Assert.Equal(expected, Get(sample, member));
    }

    /// <summary>
    /// Marks where leniency ends. A number with a fraction is rounded into a whole field, but the
    /// text "1.5" is refused; true is accepted for whole but not for real. Values outside the range
    /// of a uint are refused, not wrapped, and so are a lone surrogate and null entries in lists or
    /// tables. The failures share the base JsonException, so a caller can catch that one type.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{\"flag\":true")]
    [InlineData("{\"count\":-1}")]
    [InlineData("{\"count\":4294967296}")]
    [InlineData("{\"count\":1e999}")]
    [InlineData("{\"whole\":\"1.5\"}")]
    [InlineData("{\"whole\":{}}")]
    [InlineData("{\"real\":true}")]
    [InlineData("{\"big\":\"many\"}")]
    [InlineData("{\"text\":5}")]
    [InlineData("{\"text\":\"\\ud800\"}")]
    [InlineData("{\"part\":3}")]
    [InlineData("{\"parts\":{}}")]
    [InlineData("{\"parts\":[null]}")]
    [InlineData("{\"records\":[]}")]
    [InlineData("{\"records\":{\"x\":{}}}")]
    [InlineData("{\"records\":{\"1\":null}}")]
    public void Damaged_text_is_refused(string json) =>
        Assert.ThrowsAny<JsonException>(() => new Sample().SetValuesFromJsonString(json, false));

    [Fact]
    public void Deep_nesting_and_many_strange_keys_do_no_harm()
    {
        // A million nested objects would exhaust the stack of a reader that recurses without a
        // limit, and a stack overflow ends the whole process. The reader has to stop with an
        // exception before that.
        string deep = string.Concat(Enumerable.Repeat("{\"part\":", 1_000_000));
        Assert.ThrowsAny<JsonException>(() => new Sample().SetValuesFromJsonString(deep, false));

        // The known key comes last, so reading 3 proves that the 500,000 unknown ones were passed
        // over.
        string wide = $"{{{string.Join(',', Enumerable.Range(0, 500_000).Select(i => $"\"k{i}\":0"))},\"whole\":3}}";
        var sample = new Sample();
        sample.SetValuesFromJsonString(wide, false);
        Assert.Equal(3, sample.whole);
    }

    [Fact]
    public void Members_of_the_base_come_last_and_nothing_is_left_out()
    {
        // JSON has no number for infinity, so it is expected as the text "-Infinity". The control
        // character has to be escaped, while é is written as it is.
        var sample = new Sample { single = 1e10f, real = double.NegativeInfinity, big = 1500, option = null, text = "é\u0001" };
        // The record gets id 1, and _currentUids then holds 2, the next id to give out.
        sample.AppendToCollection("records", new PurchaseModel { id = "x" }, sample.records);

        Assert.Equal(
            """
            {"flag":true,"text":"é\u0001","whole":0,"count":0,"single":1E+10,"real":"-Infinity","big":"1500",
            "part":{"priceUsdCents":0,"timeOfPurchase":0},"parts":[],"table":{},
            "records":{"1":{"priceUsdCents":0,"timeOfPurchase":0,"id":"x"}},"_currentUids":{"records":2}}
            """.ReplaceLineEndings(""),
            sample.ToJsonString());

        // Reading its own output back must accept the missing option and the infinity written as
        // text.
        sample.SetValuesFromJsonString(sample.ToJsonString(), false);
        Assert.Null(sample.option);
        Assert.Equal(double.NegativeInfinity, sample.real);
    }

    [Fact]
    public void Missing_keys_are_reported_on_request()
    {
        // timeOfPurchase is missing too, but the error names the member that comes first in the
        // written order.
        var error = Assert.ThrowsAny<JsonException>(() => new PurchaseModel().SetValuesFromJsonString("{\"id\":\"a\"}", true));
        Assert.Equal("Field 'priceUsdCents' is missing from JSON data in Logic.Saves.PurchaseModel", error.Message);
    }

    [Fact]
    public void Ids_are_never_given_twice()
    {
        var items = new ItemsModel();
        // The counter is kept under the collection's name, and the new id is returned.
        uint Add() => items.AppendToCollection("items", new ItemModel(), items.items);
        Assert.Equal((1u, 2u), (Add(), Add()));
        // The highest id is removed before saving. Ids derived from the remaining entries would
        // give 2 again; the saved counter makes it 3.
        items.items.Remove(2);

        var read = new ItemsModel();
        read.SetValuesFromJsonString(items.ToJsonString(), false);
        items = read;
        Assert.Equal(3u, Add());

        // An entry placed by hand occupies the id that the counter would give next. Adding must
        // throw instead of overwriting it, and must not use up the id: once 4 is free again, 4 is
        // given.
        items.items[4] = new ItemModel();
        Assert.Throws<InvalidOperationException>(() => Add());
        items.items.Remove(4);
        Assert.Equal(4u, Add());
    }

    [Fact]
    public void Server_replies_read_what_is_there()
    {
        var clan = new GuildInfoResponseModel();
        // A null guild is taken over as null, while parts that the reply lacks keep their empty
        // defaults, so guildMembers and raid can be used without a null check.
        clan.SetValuesFromJsonString("""{"success":true,"result":{"guild":null,"user":{"uid":"7"}}}""", false);
        Assert.True(clan.success);
        Assert.Null(clan.result.guild);
        Assert.Equal("7", clan.result.user.uid);
        Assert.Empty(clan.result.guildMembers);
        Assert.Equal(0, clan.result.raid.level);

        var store = new AvailableSKUsModel();
        store.SetValuesFromJsonString("""{"code":0,"data":{"skus":["a","b"]}}""", false);
        Assert.Equal(["a", "b"], store.data.skus);

        // The result type is generic, so a plain dictionary has to be read as well as a model.
        var health = new GuildServerResponseModel<Dictionary<string, string>>();
        health.SetValuesFromJsonString("""{"result":{"3":"1e20"}}""", false);
        Assert.Equal("1e20", health.result["3"]);
    }
}

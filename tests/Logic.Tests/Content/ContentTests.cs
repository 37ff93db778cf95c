/*
 * Runs the rules of ContentRules over the game's content: once as it stands, where no fault may be
 * found, and then with one piece spoilt at a time. A spoilt table is put into Machine.Content
 * under its file name, and the next Check reads it from there in place of the real one.
 */
using ContentCheck;
using Logic.Machine;

namespace Logic.Tests.Content;

/// <summary>The rules for content are those of tools/ContentCheck.</summary>
public sealed class ContentTests : LogicTest
{
    [Fact]
    public void The_content_is_complete() => Assert.Empty(ContentRules.Check().Faults);

    /// <summary>
    /// Each case gives a table, a text in it, the text to put in its place and a part of the
    /// message that must follow. Moving skill 4's upgrade to skill 3, for instance, leaves skill 4
    /// without a teacher.
    /// </summary>
    [Theory]
    [InlineData("heroes", "\"baseCost\": \"", "\"baseCost\": \"-", "2: baseCost -")]
    [InlineData("heroes", "\"baseCost\"", "\"basecost\"", "there is no field \"basecost\"")]
    [InlineData("heroes", "\"id\": 7,", "\"id\": 6,", "6: this id is used twice")]
    [InlineData("upgrades", "\"upgradeFunction\": \"upgradeGetSkill\", \"upgradeParams\": \"4\"",
        "\"upgradeFunction\": \"upgradeGetSkill\", \"upgradeParams\": \"3\"", "skill 4 must be taught by one upgrade")]
    [InlineData("upgrades", "upgradeEveryonePercent", "upgradeEverybody", "does not know the upgradeFunction \"upgradeEverybody\"")]
    [InlineData("zones", "\"monsterIds\": \"", "\"monsterIds\": \",", "1: monsterIds")]
    [InlineData("zones", "\"background\": ", "\"background\": 9", "there is no Art/Backgrounds/bg09")]
    [InlineData("assets", "\"fileName\": \"dandy-lion\"", "\"fileName\": \"dandy-tiger\"", "there is no Art/Monsters/dandy-tiger.svg")]
    [InlineData("assets", "\"fileName\": \"bye-pop\"", "\"fileName\": \"bye-bang\"", "there is no Audio/bye-bang.ogg")]
    [InlineData("monsters", "\"id\": 86,", "\"id\": 87,", "86: the game asks for this monster")]
    [InlineData("ancients", "\"levelAmountParams\": \"", "\"levelAmountParams\": \"1", "11: the effect must stay below 100")]
    [InlineData("achievements", "\"totalKills\"", "\"totalKisses\"", "the game does not count \"totalKisses\"")]
    public void Faults_are_found(string table, string right, string wrong, string fault)
    {
        string json = Platform.GetStaticDataJson(table + ".json")!;
        // If the text were no longer in the table, Replace would change nothing and the case would
        // test sound content.
        Assert.Contains(right, json);
        // Replace changes all places where the text stands, so more faults than the expected one
        // may come up. The check below therefore looks for one among them.
        Machine.Content[table + ".json"] = json.Replace(right, wrong);
        Assert.Contains(ContentRules.Check().Faults, found => found.Contains(fault));
    }

    [Fact]
    public void A_translation_that_cannot_be_read_is_found()
    {
        // The comma between the two pairs is missing, so the text is no valid JSON. Single also
        // demands that this raises no further faults.
        Machine.Content["Translations/de_DE.json"] = """{"Gold": "Gold" "Ruby": "Rubin"}""";
        Assert.Contains("Translations/de_DE.json", Assert.Single(ContentRules.Check().Faults));
    }
}

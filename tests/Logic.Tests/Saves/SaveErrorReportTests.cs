/*
 * Checks the JSON report that is made when a save cannot be loaded. Report builds one from a fixed
 * exception and a save; the tests parse or search the text. A readable save is included with its
 * password hash emptied, and one that cannot be read is left out altogether.
 */
using System.Text.Json.Nodes;
using Logic.Core;
using Logic.Machine;
using Logic.Saves;

namespace Logic.Tests.Saves;

public class SaveErrorReportTests : LogicTest
{
    private const string Secret = "fae1d0c0ffee";
    private const string Json = $$"""{"rubies":5,"passwordHash":"{{Secret}}","language":"日本"}""";

    private static string Report(string? save) =>
        Funcs.GenerateSaveDataErrorJsonMessage(new InvalidDataException("broken"), "Error loading save data", save);

    /// <summary>
    /// The same save comes once as plain JSON and once compressed behind a prefix of 32 characters;
    /// both must give the same report.
    /// </summary>
    public static TheoryData<string> Forms =>
        [Json, "7e8bb5a89f2842ac4af01b3b7e228592" + SaveManager.CompressToBase64(Json)];

    [Theory]
    [MemberData(nameof(Forms))]
    public void Holds_the_save_without_its_password_hash(string save)
    {
        List<string> log = [];
        Log.Write = message => log.Add(message.ToString()!);
        Machine.Display = DisplayKind.Phone;

        string text = Report(save);

        var report = JsonNode.Parse(text)!.AsObject();
        Assert.Equal(
            ["message", "save", "error", "stackTrace", "buildNumber", "platform", "gameCenterId"],
            report.Select(member => member.Key));
        // The hash member stays but is empty, and the Japanese text shows that the rest comes
        // through unchanged.
        Assert.Equal("""{"rubies":5,"passwordHash":"","language":"日本"}""", (string?)report["save"]);
        Assert.Equal(("Error loading save data", "broken", "steam"),
            ((string?)report["message"], (string?)report["error"], (string?)report["platform"]));
        Assert.StartsWith("{\n  \"message\": \"", text);
        // Exactly one message may be logged, and the content of the save must not be in it.
        Assert.DoesNotContain("rubies", Assert.Single(log));
    }

    /// <summary>
    /// The rows are JSON cut short, JSON with a brace too many, the hash given twice, a prefix
    /// without usable data, and no save. In each the whole member "save" is missing, so a hash
    /// cannot slip through in unread text.
    /// </summary>
    [Theory]
    [InlineData($$"""{"passwordHash":"{{Secret}}",""")]
    [InlineData("{\"passwordHash\":\"" + Secret + "\"}}")]
    [InlineData($$"""{"passwordHash":"{{Secret}}","passwordHash":"{{Secret}}"}""")]
    [InlineData("7e8bb5a89f2842ac4af01b3b7e228592AAAA")]
    [InlineData(null)]
    public void Leaves_out_a_save_that_it_cannot_read(string? save)
    {
        string text = Report(save);
        Assert.DoesNotContain(Secret, text);
        Assert.DoesNotContain("\"save\"", text);
    }
}

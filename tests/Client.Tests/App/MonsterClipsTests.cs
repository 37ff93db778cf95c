/*
 * Compares the drawings of the monsters with the clips that move them. For each asset in use it
 * finds the clip set by the asset's motion, reads the ids from the SVG file and subtracts the
 * parts that the idle clip moves and those in _still. Whatever is left fails the test by name.
 */
using System.Text.RegularExpressions;
using Client.App;
using Logic.Content;
using Logic.Saves;

namespace Client.Tests.App;

public sealed partial class MonsterClipsTests : ClientTest
{
    /// <summary>Groups that only follow.</summary>
    private static readonly string[] _still = ["shadow", "back", "front", "luggage", "eyes-shut", "mouth"];

    /// <summary>A group or a way to move that is misspelt would just stand still.</summary>
    [Fact]
    public void Monsters_and_their_groups_move_as_the_clips_know()
    {
        Play(new UserDataModel());
        // Monsters may share a drawing, so each asset is looked at once.
        foreach (uint id in StaticData.GetAllData<MonsterData>().Select(monster => monster.assetId).Distinct())
        {
            var asset = StaticData.GetData<AssetData>(id)!;
            var clips = MonsterClips.Find(asset.motion);
            Assert.True(clips != null, $"{asset.fileName} moves in an unknown way: \"{asset.motion}\".");

            string drawing = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, $"content/Art/Monsters/{asset.fileName}.svg"));
            var unknown = GroupName().Matches(drawing).Select(match => match.Groups[1].Value)
                .Except(clips.Find("idle")!.Select(track => track.Part)).Except(_still);
            Assert.True(!unknown.Any(), $"No clip knows these groups of {asset.fileName}: {string.Join(", ", unknown)}");
        }
    }

    /// <summary>
    /// Finds an id only where it is the first attribute of its element.
    /// </summary>
    [GeneratedRegex("""<\w+ id="([^"]+)""")]
    private static partial Regex GroupName();
}

/*
 * Runs ArtCheck over the real content folder, which must be free of faults, and over a small
 * folder made anew for each case, where one sketch and one picture provoke one fault or none. The
 * folder is deleted after each case.
 */
using System.Runtime.CompilerServices;
using Draw;

namespace Engine.Tests.Graphics;

/// <summary>The game's pictures, by the rules of tools/Draw.</summary>
public sealed class ArtTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("art").FullName;

    [Fact]
    public void All_pictures_are_what_their_sketches_draw_and_can_be_seen() => Assert.Empty(ArtCheck.FindFaults(FindContent()));

    [Theory]
    [InlineData("box red 160,160 100x100", "is not what this draws", "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 320 320\"/>")]
    [InlineData("box red 160,10 100x100", "cut at the edge")]
    [InlineData("box night 160,160 200x200\neyes 160,160 24 blink", "shut eyes stand out only 1")]
    [InlineData("box red 160,160 100x100\nline lemon 4 40,40 80,80", "the light stroke #FFE08A")]
    [InlineData("box red 160,160 100x100\nline ink 9 40,40 80,80\nline lemon 4 40,40 80,80\neyes 160,160 24 blink", "")]
    public void Faults_are_found(string sketch, string fault, string? picture = null)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "Art", "Monsters"));
        Directory.CreateDirectory(Path.Combine(_folder, "Sketches", "Monsters"));
        File.Copy(Path.Combine(FindContent(), "Sketches", "colors.txt"), Path.Combine(_folder, "Sketches", "colors.txt"));
        string file = Path.Combine(_folder, "Sketches", "Monsters", "lump.sketch");
        File.WriteAllText(file, "title Lump\n" + sketch);
        // Unless a case brings its own picture, it is drawn from the sketch itself, so the two
        // agree and a reported fault must come from the sketch.
        File.WriteAllText(Path.Combine(_folder, "Art", "Monsters", "lump.svg"), picture ?? Sketch.Draw(file, _folder));

        string[] found = ArtCheck.FindFaults(_folder);
        // Exactly one fault may be found, so a sketch that also breaks a second rule fails its
        // case.
        if (fault == "")
            Assert.Empty(found);
        else
            Assert.Contains(fault, Assert.Single(found));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// The compiler fills in this file's path. The first step up removes the file name, the other
    /// three lead out of Graphics, Engine.Tests and tests.
    /// </summary>
    private static string FindContent([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(file, "../../../../content"));
}

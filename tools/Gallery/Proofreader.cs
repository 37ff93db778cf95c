using Client.Popups;
using Engine.Hosts;
using Engine.Widgets;
using GameScenes;
using Logic.Core;

namespace Gallery;

/// <summary>Looks through all pages of the running game for texts that can't be read whole, or that are not translated.</summary>
static class Proofreader
{
    /// <summary>Pages that speak English to everybody.</summary>
    private static readonly string[] _forDevelopers = ["monster-checker", "popup-developer-console", "popup-store"];

    /// <summary>What players see of the running game.</summary>
    public static IEnumerable<Exhibit> Pages =>
        Exhibits.All.Values.Where(exhibit => exhibit.Save != null && !_forDevelopers.Contains(exhibit.Name));

    /// <summary>Prints what is wrong in these languages, apart from what English has as well: things that fly over texts, mostly.</summary>
    public static bool Check(string[] languages, Options options)
    {
        bool isClean = true;
        foreach (var exhibit in Pages.Where(exhibit => exhibit.IsOn(options.Display)))
        {
            var usual = FindFaults(exhibit, options with { Language = "en-us" }).Unreadable.Select(KindOf).ToHashSet();
            foreach (string language in languages)
            {
                (var unreadable, var untranslated) = FindFaults(exhibit, options with { Language = language });
                foreach (string fault in unreadable.Where(fault => !usual.Contains(KindOf(fault))).Concat(untranslated.Select(text => $"not translated: {text}")))
                {
                    isClean = false;
                    Console.WriteLine($"{language} {exhibit.Name}: {fault}");
                }
            }
        }
        return isClean;
    }

    public static IReadOnlyCollection<string> FindUntranslated(Exhibit exhibit, Options options) => FindFaults(exhibit, options).Untranslated;

    private static (List<string> Unreadable, IReadOnlyCollection<string> Untranslated) FindFaults(Exhibit exhibit, Options options)
    {
        using var host = new HeadlessHost(options.Width, options.Height);
        using var game = Photographer.Open(exhibit, options, host)!;
        host.Run(options.After);
        host.Render().Dispose();
        return (TextFaults.Find(host, Popup.GetTopMostPopup()?.Object), [.. game.Untranslated, .. FindEnglish(host)]);
    }

    /// <summary>Texts that have a translation, but were put on the screen without asking for it.</summary>
    private static IEnumerable<string> FindEnglish(HeadlessHost host) =>
        from label in host.Stage.FindAll<Label>()
        from line in label.Text.Split('\n')
        where Localizer.GetTranslation(line) != line
        select $"{line} ({label.Object.Path})";

    /// <summary>The part of a fault that is the same for any text in the same place.</summary>
    private static string KindOf(string fault) => fault[(fault.LastIndexOf('"') + 1)..];
}

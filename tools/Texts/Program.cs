using Logic.Core;
using Logic.Machine;
using Texts;

// Takes the game's texts to translators and back: see docs/texts.md. Run it in the project's folder.
const string Help = """
    texts missing LANGUAGE FOLDER   writes the texts without a translation into numbered batches, for example for de_DE
    texts review LANGUAGE FOLDER    writes all texts with their translations, to be read again
    texts take LANGUAGE FOLDER      reads the answers (NAME.done.txt beside NAME.txt), and tells what is wrong with them
    texts rename OLD NEW            keeps the translations of an English text that was reworded
    texts check                     counts what is missing in each language, and tells what is wrong
    """;

Platform.Install(new FileBridge(new LaunchArguments("--data", Path.GetTempPath()), new HostServices()));
Log.Write = _ => { };
string root = Environment.CurrentDirectory;
var catalogue = TextCatalogue.Read();
var toTranslate = catalogue.Where(entry => !entry.IsJoke).ToList();

switch (args)
{
    case ["missing" or "review", var language, var folder]:
        Console.WriteLine($"{Batches.Write(Translation.Open(root, language), toTranslate, folder, isReview: args[0] == "review")} texts");
        return 0;
    case ["take", var language, var folder]:
        var translation = Translation.Open(root, language);
        var faults = Batches.Read(translation, folder);
        translation.Save(catalogue.Select(entry => entry.Text));
        faults.ForEach(Console.WriteLine);
        return faults.Count == 0 ? 0 : 1;
    case ["rename", var text, var newText]:
        foreach (var each in Translation.OpenAll(root))
            each.Rename(text, newText);
        return 0;
    case ["check"]:
        return Check() ? 0 : 1;
    default:
        Console.WriteLine(Help);
        return 2;
}

bool Check()
{
    bool isRight = true;
    foreach (var each in Translation.OpenAll(root))
    {
        int missing = 0;
        foreach (var (text, _) in toTranslate)
        {
            if (each.Find(text) is not { } known)
                missing++;
            else if (Faults.Find(each.Language, text, known) is { } fault)
                Console.WriteLine($"{each.Language}: {fault}: {text}");
            else
                continue;
            isRight = false;
        }
        Console.WriteLine($"{each.Language}: {toTranslate.Count - missing} of {toTranslate.Count}");
    }
    return isRight;
}

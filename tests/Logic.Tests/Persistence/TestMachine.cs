using System.Reflection;
using System.Runtime.CompilerServices;
using Logic.Persistence;

namespace Logic.Tests.Persistence;

/// <summary>
/// A machine without files, network or time: every question is answered with nothing unless a test says otherwise.
/// The content tables are those that ship with the game.
/// </summary>
public class TestMachine : DispatchProxy
{
    public const long Now = 1_767_225_600_000;

    private readonly Dictionary<string, Func<object?[], object?>> _answers = [];

    /// <summary>Installs the machine, loads the game's content and sets the clock.</summary>
    public static TestMachine Start(long now = Now)
    {
        IPlatformBridge bridge = Create<IPlatformBridge, TestMachine>();
        var machine = (TestMachine)(object)bridge;
        machine.Answer(nameof(IPlatformBridge.GetStaticDataJson), name => ReadContent((string)name[0]!));
        Platform.Install(bridge);
        ContentTables.Load();
        ServerTimeKeeper.synchronize(null, "", now, false, null, 0);
        return machine;
    }

    public void Answer(string question, Func<object?[], object?> answer) => _answers[question] = answer;

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        if (_answers.TryGetValue(method!.Name, out Func<object?[], object?>? answer))
            return answer(arguments!);
        Type type = method.ReturnType;
        if (type == typeof(string))
            return "";
        return type.IsValueType && type != typeof(void) ? RuntimeHelpers.GetUninitializedObject(type) : null;
    }

    private static string? ReadContent(string fileName)
    {
        string path = Path.Combine(FindRepository(), "content", "StaticData", fileName);
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }

    private static string FindRepository([CallerFilePath] string thisFile = "") =>
        Path.GetFullPath(Path.Combine(Path.GetDirectoryName(thisFile)!, "..", "..", ".."));
}

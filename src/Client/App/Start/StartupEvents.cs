using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.App;

public static class StartupEvents
{
    /// <summary>What the start is doing; empty for nothing worth telling.</summary>
    [AllowNull]
    public static Action<string> SetStatus { get => _setStatus.value; set => _setStatus.value = value; }
    private static readonly EventWrapper<Action<string>> _setStatus = new(_ => { });
}

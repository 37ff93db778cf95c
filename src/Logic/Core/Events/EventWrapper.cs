using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>
/// Holds the handlers of one event. The chain is never empty, so whoever raises the event just calls it.
/// </summary>
public sealed class EventWrapper<T>(T defaultValue) : IDisposable
    where T : Delegate
{
    private T _default = defaultValue;
    private T _value = defaultValue;

    /// <summary>Setting it to null, as removing the last handler does, brings back the default handler.</summary>
    [AllowNull]
    public T value
    {
        get => _value;
        set => _value = value ?? _default;
    }

    /// <summary>Lets go of all handlers when the owner of the event goes away; the event is not raised again.</summary>
    public void Dispose() => _default = _value = null!;
}

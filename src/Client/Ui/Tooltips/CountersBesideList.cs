using Engine.Scenes;

namespace Client.Ui;

/// <summary>Around counters that stand beside a list: what explains the list's rows stays below them.</summary>
public sealed class CountersBesideList : Component;

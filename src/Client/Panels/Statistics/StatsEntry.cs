using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;

namespace Client.Panels;

/// <summary>A section of the statistics: a heading and its lines.</summary>
public sealed class StatsEntry : Component
{
    private string _headerText = "";
    private Func<string> _statsCallback = () => "";

    public Label? _header;
    public ChangingLines _stats = null!;

    /// <param name="headerText">In English; it is translated anew whenever the language changes.</param>
    public void Init(string headerText, Func<string> statsCallback)
    {
        (_headerText, _statsCallback) = (headerText, statsCallback);
        RefreshHeader();
    }

    public void Refresh() => _stats.SetText(_statsCallback());

    public void RefreshAll()
    {
        RefreshHeader();
        Refresh();
    }

    private void RefreshHeader() => TextFuncs.SetText(_header, StringFuncs.Localize(_headerText));
}

using Engine.Scenes;
using Engine.Widgets;

namespace Client.Ui;

/// <summary>
/// A text in which numbers tick. Each of its lines is laid out for itself, so those that stay as they are cost nothing.
/// Goes on an object with a column.
/// </summary>
public sealed class ChangingLines : Component
{
    /// <summary>Keeps an empty line as high as the others.</summary>
    private const string NoBreakSpace = "\u00A0";

    private readonly List<Label> _lines = [];

    public required Func<Label> linePrefab;

    /// <summary>Where a line breaks, at the latest.</summary>
    public float lineWidth = float.PositiveInfinity;

    public void SetText(string text)
    {
        int count = 0;
        foreach (var line in text.AsSpan().Split('\n'))
        {
            if (count == _lines.Count)
                AddLine();
            var label = _lines[count++];
            label.Object.Active = true;
            bool isSame = text.AsSpan(line).SequenceEqual(label.Text);
            TextFuncs.SetText(label, isSame ? label.Text : line.Start.Equals(line.End) ? NoBreakSpace : text[line]);
        }
        for (; count < _lines.Count; count++)
            _lines[count].Object.Active = false;
    }

    private void AddLine()
    {
        var label = linePrefab();
        Object.Children.Add(new("Line", label) { Box = { MaxWidth = lineWidth } });
        _lines.Add(label);
    }
}

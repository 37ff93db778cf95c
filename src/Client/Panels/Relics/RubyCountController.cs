/*
 * Writes a ruby price into its label as plain digits, without separators between thousands.
 */
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A price in rubies.</summary>
public sealed class RubyCountController : Component
{
    public Label _label = null!;

    public void UpdateCost(long amount) => _label.Text = amount.ToString();
}

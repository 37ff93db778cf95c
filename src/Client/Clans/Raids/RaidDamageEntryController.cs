/*
 * Holds one row of a damage list, with a name, a shortened amount and one of two grounds.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;

namespace Client.Clans;

/// <summary>What one member did in a raid.</summary>
public sealed class RaidDamageEntryController : Component
{
    public Label nameField = null!;
    public Label damageField = null!;
    public SceneObject normalBackground = null!;
    public SceneObject playerBackground = null!;

    /// <summary>
    /// Sets everything the row shows, so a row reused from a cache keeps nothing of another member.
    /// </summary>
    public void Init(string? name, BigNumber damageDone, bool isPlayer)
    {
        TextFuncs.SetText(nameField, name);
        damageField.Text = NumericFuncs.Shorten(damageDone);
        (normalBackground.Active, playerBackground.Active) = (!isPlayer, isPlayer);
    }
}

/*
 * Fills the damage popup from a table of scores: RaidScores.Show has AddEntry make a row for each
 * member and returns the sum for the footer.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Texts;

namespace Client.Clans;

/// <summary>How much damage each member has dealt in a raid.</summary>
public sealed class RaidDamagePopupView : Component
{
    public Label header = null!;
    public Label footer = null!;
    public Label nameField = null!;
    public Label damageField = null!;
    public SceneObject holder = null!;

    public void Init(string title, Dictionary<string, string>? scores)
    {
        TextFuncs.SetText(header, DTexts.damage_done + " - " + title);
        TextFuncs.SetText(nameField, NTexts.name);
        TextFuncs.SetText(damageField, DTexts.damage_done);
        // No ranking is asked for, so the rows aren't sorted and the player's own isn't marked.
        // Null gives no rows and a total of 0.
        var total = RaidScores.Show(scores ?? [], AddEntry);
        TextFuncs.SetText(footer, TTexts.total_damage_done_s.Localize(NumericFuncs.Shorten(total)));
    }

    private RaidDamageEntryController AddEntry()
    {
        var entry = RaidDamageEntryTemplate.Build();
        holder.Children.Add(entry.Object);
        return entry;
    }
}

/*
 * Ties the tooltips of an ancient to the parts of its row: icons and level button explain the
 * ancient, the level texts explain its levels. The handlers read _model when they run and not when
 * they are added, so they follow the row to another ancient. They need a model, which a row has
 * once FindAncient has found one.
 */
using Client.Ui;
using Engine.Scenes;
using Logic.Gameplay;

namespace Client.Panels;

/// <summary>What an ancient does, and where its levels come from.</summary>
public sealed partial class AncientEntryController
{
    private void ExplainAtPointer()
    {
        foreach (var icon in icons)
            ExplainAtPointer(icon.Object.GetOrAdd<UIEventHandler>());
        ExplainAtPointer(levelUpButton);
        foreach (var text in levelTexts)
        {
            // Makes the label take part in hit tests, so that the pointer events reach the
            // handlers added below.
            text.IsHitTarget = true;
            var pointer = text.Object.GetOrAdd<UIEventHandler>();
            pointer.IsWorthReading = true;
            pointer
                .AddListener(UIEventType.MouseEnter, _ => ShowLevelTooltip(text.Object))
                .AddListener(UIEventType.MouseExit, _ => AncientTooltip.Hide(null));
        }
    }

    private void ExplainAtPointer(UIEventHandler target) => target
        .AddListener(UIEventType.MouseEnter, _ => ShowTooltip())
        .AddListener(UIEventType.MouseExit, _ => AncientTooltip.Hide(Object));

    private void ShowTooltip()
    {
        // The desktop tooltip gets functions instead of finished strings, so it can ask for the
        // text again while it is open.
        if (_isDesktop)
            Tooltip.ShowTooltipDynamic(GetName, () => AncientTooltipText.GetBody(_model!), Object);
        else
            AncientTooltip.ShowTooltip(GetName(), AncientTooltipText.GetBody(_model!), Object);
    }

    private void ShowLevelTooltip(SceneObject anchor) => AncientTooltip.ShowTooltip(GetName(), AncientTooltipText.GetLevels(_model!), anchor);

    private string GetName() => Controllers.ancientsController.GetAncientName(_model!);
}

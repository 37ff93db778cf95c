using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;

namespace Client.Ui;

/// <summary>A zone in the strip of zones: its badge and its number. A click travels there.</summary>
public sealed class ZoneSelectorButtonController : Component
{
    private const int Thousand = 1_000, Million = 1_000_000;

    /// <summary>Shown on the zone that is played.</summary>
    public SceneObject glow = null!;
    public Image zoneIcon = null!;

    /// <summary>Shown where something waits for the player.</summary>
    public SceneObject attention = null!;
    public Label zoneText = null!;
    public Label zoneTextThousands = null!;
    public Label zoneTextMillions = null!;

    public int level;

    public void SetLevel(int zoneLevel)
    {
        level = zoneLevel;
        int millions = level / Million, thousands = level % Million / Thousand;
        TextFuncs.SetText(zoneTextMillions, millions > 0 ? millions + "M" : "");
        TextFuncs.SetText(zoneTextThousands, thousands > 0 ? thousands + "K" : "");
        TextFuncs.SetText(zoneText, (level % Thousand).ToString());
        // Longer numbers would run into their neighbours.
        zoneTextMillions.Size = zoneTextThousands.Size = zoneText.Size = ZoneSelectorButtonTemplate.NumberSize * (millions > 0 ? 0.75f : 1);
        UIFuncs.SetSprite(zoneIcon, Sprites.GetZoneButtonIcon(level).At(ZoneSelectorButtonTemplate.IconWidth));
    }

    public void SetActive(bool isCurrent) => glow.Active = isCurrent;
    public void SetAttention(bool isWaiting) => attention.Active = isWaiting;

    /// <summary>Travels to the zone as if the player had clicked.</summary>
    public void Select() => ZoneEvents.ZoneSelected(level);

    protected override void OnStarted()
    {
        Object.GetOrAdd<UIEventHandler>().AddListener(UIEventType.LeftClick, _ => Select());
        UIFuncs.ShowFingerCursorOnMouseOver(this);
    }
}

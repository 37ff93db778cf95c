using Client.Popups;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using GameScenes;
using Logic.Gameplay;

namespace Client.Tests;

/// <summary>Whether a phone's screens can be read, and pressed with a thumb, from the smallest phone to a tablet.</summary>
[Collection("Logic")]
public sealed class PhoneFitTests
{
    /// <summary>What a thumb needs, on a screen that is 360 points wide.</summary>
    private const float ThumbPoints = 44, ScreenPoints = 360;

    private static readonly (int Width, int Height)[] _windows = [(360, 640), (540, 960), (390, 844), (768, 1024)];

    private static readonly string[] _tabs = ["HeroesTab", "SkillsTab", "AncientsTab", "OutsidersTab", "MercenariesTab", "ShopTab"];

    private static readonly Action[] _popups =
    [
        () => Popup.ShowHeroDetailPopup(Controllers.heroesController.GetHero(3)),
        () => Popup.ShowItemsPopup(),
        () => Popup.ShowAchievementPopup(),
        () => Popup.ShowStatsPopup(),
        () => Popup.ShowOptionsPopup(),
        () => Popup.ShowSoundSettingsPopup(),
        () => Popup.ShowNotificationSettings(),
        () => Popup.ShowVFXSettingsPopup(),
        () => Popup.ShowLanguageSelectPopup(),
        Popup.ShowAscensionPopup,
        () => Popup.ShowTranscensionPopup(),
        Popup.ShowHardResetPopup,
        () => Popup.ShowSummonAncientPopup(),
        () => Popup.ShowTimelapsePurchasePopup(),
        () => Popup.ShowAutoclickerSelectPopup(),
        Popup.ShowGildedHeroesPopup,
        () => Popup.ShowStatsTablePopup(StatTableType.Transcension),
        Popup.ShowBossFailedHint,
    ];

    public static TheoryData<string> Languages => ["en-us", "de-de", "ru-ru", "ar-sa", "ja-jp"];

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_tab_can_be_read_and_pressed(string language)
    {
        using var game = Open(language);
        var faults = new List<string>();
        foreach (string tab in _tabs)
        {
            game.Host.Click(tab);
            game.Host.Run(0.5f);
            faults.AddRange(FindFaults(game.Host, tab, null));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_popup_can_be_read_and_pressed(string language)
    {
        using var game = Open(language);
        var faults = new List<string>();
        for (int i = 0; i < _popups.Length; i++)
        {
            Popup.CloseAllPopups();
            game.Host.Run(0.1f);
            _popups[i]();
            game.Host.Run(0.7f);
            if (Popup.GetTopMostPopup() is { } popup)
                faults.AddRange(FindFaults(game.Host, popup.GetContent()!.Name, popup.Object));
            else
                faults.Add($"Popup {i} doesn't open");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    private static GameScene Open(string language)
    {
        var game = new GameScene(save =>
        {
            LateGame.MakeUp(save);
            save.language = language;
            (save.ancientSouls, save.rubies) = (31, 100_000);
        }, arguments: ["--display", "phone"]);
        game.Host.Device.PixelSize = _windows[0];
        LateGame.Play();
        game.Host.Run(8); // The messages are gone.
        Popup.CloseAllPopups();
        return game;
    }

    private static IEnumerable<string> FindFaults(HeadlessHost host, string place, SceneObject? within)
    {
        foreach (var window in _windows)
        {
            host.Device.PixelSize = window;
            host.Step();
            host.Render().Dispose(); // Fits the canvases to the new window.
            host.Step();
            foreach (string fault in TextFaults.Find(host, within).Concat(FindSmallButtons(host, within ?? host.Stage.Root)))
                yield return $"{place}, {window.Width}x{window.Height}: {fault}";
        }
        host.Device.PixelSize = _windows[0];
        host.Step();
    }

    private static IEnumerable<string> FindSmallButtons(HeadlessHost host, SceneObject within)
    {
        float point = host.Stage.Camera.PixelRect.Width / host.Stage.Camera.CanvasSize.X * 480 / ScreenPoints;
        return
            from button in within.GetAllInChildren<UIEventHandler>()
            where button is ButtonView or HelpButtonView or CloseButtonController || button.Object.Get<CheckboxButtonView>() != null
            let reach = button.Object.Find("ThumbReach") ?? button.Object
            let area = host.AreaOf(reach)
            where host.IsVisible(button.Object) && Math.Min(area.Width, area.Height) < ThumbPoints * point - 0.5f
            select $"{button.Object.Path} is too small for a thumb: {area.Width / point:0} x {area.Height / point:0}";
    }
}

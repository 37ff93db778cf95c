using Client.Panels;
using Client.Screen;
using Client.Ui;
using Engine.Hosts;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Gameplay;
using SkiaSharp;

namespace Album;

/// <summary>
/// Plays the phone's layout with one thumb: it taps, holds and drags, and nothing is under it in between. Between the
/// fights it is curious, and looks once behind every button that it finds.
/// </summary>
sealed class ThumbPlayer(HeadlessHost host, Camera camera, float clicksPerSecond) : Player(host, camera, clicksPerSecond)
{
    private const float SecondsToOpen = 0.7f;
    private const int PressesOfCuriosity = 12, MostUpgrades = 8;

    /// <summary>
    /// Whoever presses one of these buttons ends the game, speaks another language or buys ten levels at a time from then on.
    /// </summary>
    private static readonly string[] _avoided = ["Step", "HardReset", "LanguageSelect", "Close", "Quit", "Exit"];

    private readonly Camera _camera = camera;
    private readonly HashSet<string> _known = [];

    protected override void Click(SceneObject target)
    {
        Host.MovePointer(Middle(target));
        Host.Press();
        Step();
        Step();
        Host.Release();
        Lift();
    }

    protected override void Hit(SKPoint near)
    {
        Host.MovePointer(near);
        Host.Press();
        Host.Release();
    }

    protected override void Sweep()
    {
        foreach (var coin in Host.Stage.FindAll<GoldPickupController>())
        {
            if (!coin.Exists() || !coin.IsActive)
                continue;
            Hit(Middle(coin.Object));
            Step();
        }
    }

    protected override void Spend()
    {
        OpenTab("HeroesTab");
        if (Host.Stage.Find("HeroList") is not { } list)
            return; // Something opened by itself and took the tap.
        Scroll(list, Rounds % 3 == 2 ? 1 : -1);
        for (int i = 0; i < 10 && ChooseLevel() is { } button; i++)
            Click(button);
        if (Rounds % 4 == 1)
            BuyUpgrades();
        OpenTab("HeroesTab");
        Explore();
    }

    protected override void UseSkills()
    {
        if (Rounds % 5 != 3 || Host.Stage.Find("SkillsTab") == null)
            return;
        OpenTab("SkillsTab");
        foreach (var skill in Host.Stage.FindAll<MobileSkillEntryController>())
            if (!skill.isAdOffer && Controllers.skillsController.CanPlayerActivateSkill(skill.id) && Host.IsVisible(skill.icon.Object))
                Click(skill.icon.Object);
        OpenTab("SkillsTab");
    }

    /// <summary>Opens a tab, or closes it when it is the open one.</summary>
    private void OpenTab(string name)
    {
        CloseAll();
        Click(Host.Find(name));
        Wait(0.5f);
    }

    /// <summary>Upgrades stand behind the rows of their heroes.</summary>
    private void BuyUpgrades()
    {
        foreach (var row in Host.Stage.FindAll<MobileHeroEntryController>().Where(row => row.IsActive && IsInReach(row.damageText!.Object)).ToList())
        {
            Click(row.damageText!.Object);
            Wait(SecondsToOpen);
            for (int i = 0; i < MostUpgrades && Host.Stage.FindAll<UpgradeEntryController>().Find(CanBuy) is { } upgrade; i++)
                Click(upgrade.purchaseButton.Object);
            CloseAll();
        }

        bool CanBuy(UpgradeEntryController upgrade) =>
            upgrade.purchaseButton.Object.Get<Button>() is { Interactable: true }
                && Host.IsVisible(upgrade.purchaseButton.Object) && IsUnderThumb(upgrade.purchaseButton.Object);
    }

    /// <summary>Presses what it has never pressed before, the nearest first, and goes back when there is nothing new.</summary>
    private void Explore()
    {
        for (int i = 0; i < PressesOfCuriosity; i++)
        {
            var place = OpenPopups.Topmost;
            if (FindUnknown(place) is { } button)
            {
                Click(button);
                Wait(SecondsToOpen);
                _camera.Shoot("press-" + NameOf(button, place));
            }
            else if (place != null)
                ClosePopup();
            else
                return;
        }
    }

    private SceneObject? FindUnknown(SceneObject? place) =>
        (place ?? Host.Stage.Root).GetAllInChildren<UIEventHandler>()
            .Where(button => button.IsStop)
            .Select(button => button.Object)
            .FirstOrDefault(button => button.Get<Button>() is not { Interactable: false } && Host.IsVisible(button) && IsUnderThumb(button)
                && !_avoided.Any(NameOf(button, place).Contains) && _known.Add(NameOf(button, place)));

    private static string NameOf(SceneObject button, SceneObject? place) =>
        (place?.Get<Client.Popups.PopupView>()?.GetContent()?.Name ?? "Screen") + "-" + button.Name.Split('_')[0];

    private bool IsUnderThumb(SceneObject item)
    {
        var middle = Middle(item);
        var hit = Host.Stage.Pointer.FindAllAt(new(middle.X, Host.Device.PixelSize.Height - middle.Y)).FirstOrDefault();
        for (; hit != null; hit = hit.Parent)
            if (hit == item)
                return true;
        return false;
    }

    /// <summary>A drag over most of the list, and a moment for it to run out.</summary>
    private void Scroll(SceneObject list, int direction)
    {
        var area = Host.AreaOf(list);
        float way = area.Height * 0.35f * direction;
        Host.MovePointer(new SKPoint(area.MidX, area.MidY - way));
        Host.Press();
        for (int i = -4; i <= 4; i++)
        {
            Host.MovePointer(new SKPoint(area.MidX, area.MidY + way * i / 4));
            Step();
        }
        Host.Release();
        Lift();
        Wait(0.5f);
    }

    private void Lift()
    {
        Host.Send(new(Engine.Inputs.InputKind.PointerLeft));
        Step();
    }
}

/*
 * Shows one cloud save as a row and decides whether the player may select it. Init must come
 * first: it stores the save, fills the labels from the save and its notes, and works out the lock
 * from the build and platform. A click on an unlocked row goes to OnSaveSelected, which reports to
 * the popup and then highlights the row; OnSaveDeselected takes the highlight away. On desktop
 * displays a tooltip adds further details.
 */
using System.Globalization;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Texts;
using TallowmereSdk;

namespace Client.Services;

/// <summary>One cloud save. Those that this version of the game can't open are locked.</summary>
public sealed class CloudSaveEntryController : Component
{
    private const string MarkColor = "#CCFF00", PlatformColor = "#ffffff";

    private CloudSavePopupView _popup = null!;

    public Label saveName = null!;
    public Label saveDuration = null!;
    public Label lastTimePlayed = null!;
    public Label savedFrom = null!;
    public Label updateHint = null!;
    public SceneObject bgSelected = null!;
    public SceneObject bgLocked = null!;
    public ButtonView button = null!;
    public ButtonView deleteButton = null!;

    public CloudSave Save { get; private set; } = null!;
    public bool locked { get; private set; }

    /// <summary>Whether the running game is backed up in this cloud save.</summary>
    public bool IsCurrent => CloudBackupService.IsLiveCloudSave(Save);

    public void Init(CloudSave save, CloudSavePopupView popup)
    {
        (Save, _popup) = (save, popup);
        string alias = CloudBackupService.GetAlias(save);
        TextFuncs.SetText(saveName, TextFuncs.AsWritten(alias.Length > 0 ? alias : "NoSaveName"));
        string mark = IsCurrent ? " " + TextManager.Colorize($"({CTexts.current_game})", MarkColor) : "";
        TextFuncs.SetText(savedFrom, STexts.saved_from_s.Localize(TextManager.Colorize(save.Platform.ToString(), PlatformColor)) + mark);
        SetLine(saveDuration, DescribeDuration());
        SetLine(lastTimePlayed, DescribeLastPlayed());
        // Saves open only within their own pool. A Desktop save on Android compares 1 with 2 and
        // is foreign, while a Web save on Desktop is not. Pool 0 is foreign even to itself.
        bool isForeign = GetPlatformPool(save.Platform) == 0 || GetPlatformPool(save.Platform) != GetPlatformPool(TallowmereConfig.GetCurrentPlatform());
        // The hint is kept from foreign saves, since they stay locked after an update.
        SetLine(updateHint, IsTooNew() && !isForeign ? UTexts.update_the_game_to_load_this_save : "");
        locked = IsTooNew() || isForeign;
        bgLocked.Active = locked;
        button.SetCallback(OnSaveSelected).Toggle(!locked);
        deleteButton.SetCallback(popup.OnDeleteClicked);
        Show(false);
    }

    public void OnSaveSelected()
    {
        if (locked)
            return;
        // The popup comes first, so this row ends up highlighted even if the popup calls
        // OnSaveDeselected on it meanwhile.
        _popup.SetCurrentSelectedSave(this);
        Show(true);
    }

    public void OnSaveDeselected() => Show(false);

    protected override void OnStarted()
    {
        if (Platform.IsDesktopDisplay())
            Object.GetOrAdd<UIEventHandler>().Explain(ShowTooltip);
    }

    /// <summary>
    /// Without this, a row removed while its tooltip is open could leave the tooltip behind.
    /// </summary>
    protected override void OnDestroyed() => Tooltip.Hide(Object);

    private static int GetPlatformPool(GamePlatform platform) => platform switch
    {
        GamePlatform.Web or GamePlatform.Desktop => 1,
        GamePlatform.Android or GamePlatform.Ios => 2,
        _ => 0,
    };

    private static void SetLine(Label line, string text)
    {
        line.Object.Active = text.Length > 0;
        TextFuncs.SetText(line, text);
    }

    /// <summary>
    /// With build 120 running, a save from 120 opens and one from 121 is locked. A missing or
    /// unreadable version reads as -1 and counts as too new.
    /// </summary>
    private bool IsTooNew() =>
        Save.Read("internal_version", -1L) is var version && (version < 0 || version > Controllers.userDataController.GetUserDataModel().latestBuildLoaded);

    private string DescribeDuration()
    {
        // A missing or unreadable duration reads as -1 and, like one above int.MaxValue, hides the
        // line. 90061 seconds become 1 day, 1 hour and 1 minute; the odd second is dropped.
        long seconds = Save.Read("save_duration_in_seconds", -1L);
        if (seconds is < 0 or > int.MaxValue)
            return "";
        var time = TimeSpan.FromSeconds(seconds);
        return STexts.save_duration_s.Localize($"{time.Days}{DTexts.d} {time.Hours}{HTexts.h} {time.Minutes}{MTexts.m}");
    }

    private string DescribeLastPlayed()
    {
        // A missing or unreadable time gives an empty line. Text without an offset is taken as
        // UTC, so the label below holds for it too.
        if (!DateTimeOffset.TryParse(Save.Read("last_played_at", ""), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var time)
            || time == DateTimeOffset.UnixEpoch) // Nobody has pressed anything yet.
        {
            return "";
        }
        string text = time.UtcDateTime.ToString("MMM. dd, yyyy HH'h'mm'm'ss's'", CultureInfo.InvariantCulture) + "(UTC)";
        return Platform.IsDesktopDisplay() ? LTexts.last_time_played_s.Localize(text) : text;
    }

    private void Show(bool isSelected)
    {
        bgSelected.Active = isSelected;
        // The save of the running game never offers its delete button, even when selected.
        deleteButton.Object.Active = isSelected && !IsCurrent;
    }

    private void ShowTooltip() => Tooltip.ShowTooltip(TextFuncs.AsWritten(Save.Filename), string.Join("\n\n",
        TextManager.Colorize(PTexts.platform_s.Localize(Save.Platform), MarkColor),
        GTexts.game_version_s.Localize(TextFuncs.AsWritten(Save.GameVersion)),
        CTexts.created_at_s.Localize(Save.CreatedAt.ToString("g", CultureInfo.CurrentCulture)),
        UTexts.updated_at_s.Localize(Save.UpdatedAt.ToString("g", CultureInfo.CurrentCulture))), Object);
}

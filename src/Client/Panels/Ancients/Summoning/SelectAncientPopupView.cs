/*
 * Runs the summoning popup from the offer to the purchase. OnStarted writes the texts and prices,
 * then GetAncientChoices fills the holder, and does so again after each successful reroll. A click
 * on a choice stores its id and reveals the confirm button, and OnConfirm buys that id. The
 * dictionary of avatars mirrors the current offer, so it has to change together with the buttons
 * in the holder.
 */
using System.Numerics;
using Client.Popups;
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using Logic.Texts;
using SkiaSharp;

namespace Client.Panels;

/// <summary>Offers up to four ancients. The player takes one of them, or pays for others.</summary>
public sealed class SelectAncientPopupView : Component
{
    private const float DropHeight = 1, DropSeconds = 0.25f;

    private static readonly SKColorF _dimmed = new(0.7f, 0.7f, 0.7f);

    private readonly Dictionary<uint, AncientChoice> _ancientAvatars = [];
    /// <summary>
    /// Zero while nothing is chosen; the confirm button is hidden during that time.
    /// </summary>
    private uint _selectedId;
    private Tweens _tweens = null!;

    public Label text = null!;
    public SceneObject ancientsHolder = null!;

    /// <summary>Shown once an ancient is chosen.</summary>
    public ButtonView confirmButton = null!;
    public Label confirmCost = null!;

    /// <summary>Shown only while there are others to offer.</summary>
    public ButtonView rerollButton = null!;
    public Label rerollCost = null!;

    /// <summary>Points at the chosen ancient.</summary>
    public SceneObject pointer = null!;

    /// <summary>The ancients are explained beside this object.</summary>
    public SceneObject tooltipTarget = null!;

    protected override void OnStarted()
    {
        // Has to come before GetAncientChoices, which uses the tweens for the fall.
        _tweens = Object.Add<Tweens>();
        var price = Controllers.ancientsController.GetPriceToPurchase();
        Popup.FrameOf(this)?.SetTitle(STexts.summon_a_new_ancient);
        TextFuncs.SetText(text, CTexts.choose_one_ancient_to_summon_for_s_hero_souls.Localize(price));
        TextFuncs.SetText(confirmCost, price.ToString());
        TextFuncs.SetText(rerollCost, Controllers.ancientsController.GetRerollAncientsCost().ToString());
        confirmButton.SetText(ATexts.accept).SetCallback(OnConfirm);
        rerollButton.SetText(RTexts.reroll).SetCallback(OnReroll).Hesitate();
        GetAncientChoices();
    }

    /// <summary>
    /// An explanation still on view would otherwise outlast the choice it belongs to.
    /// </summary>
    protected override void OnDestroyed() => Tooltip.Hide(null);

    private void GetAncientChoices()
    {
        Tooltip.Hide(null);
        var offer = Controllers.ancientsController.GetAncientsToChooseFrom();
        // A new offer voids the old choice, so the id, the confirm button and the pointer are
        // reset together until the next click.
        _selectedId = 0;
        confirmButton.Object.Active = pointer.Active = false;
        // With four on offer and four remaining there is nothing else to draw, and the button is
        // hidden. With five remaining it shows.
        rerollButton.Object.Active = Controllers.ancientsController.GetNumAncientsRemaining() > offer.Count;
        ClearButtons();
        foreach (var (id, ancient) in offer)
            AddChoice(id, ancient);
        // On a desktop the holder falls from one unit above its place, and the tooltips are
        // attached when it has landed. Elsewhere there is no fall, so they are attached at once.
        if (Platform.IsDesktopDisplay())
            _tweens.FromWorldPosition(ancientsHolder, ancientsHolder.Position + new Vector3(0, DropHeight, 0), DropSeconds, Tweens.Y)
                .InvokeOnComplete(EnableTooltips);
        else
            EnableTooltips();
    }

    private void AddChoice(uint id, AncientModel ancient)
    {
        var choice = SelectAncientPopupTemplate.BuildChoice(ancient);
        choice.Button.SetCallback(() => OnAncientClicked(id));
        ancientsHolder.Children.Add(choice.Button.Object);
        choice.ShowName(Controllers.ancientsController.GetAncientName(ancient));
        _ancientAvatars[id] = choice;
    }

    private void ClearButtons()
    {
        // Destroying the buttons and clearing the dictionary belong together: a late click on an
        // old choice then finds no entry in OnAncientClicked.
        foreach (var choice in _ancientAvatars.Values)
            choice.Button.Object.Destroy();
        _ancientAvatars.Clear();
    }

    /// <summary>Nobody reads while the ancients are falling into their places.</summary>
    private void EnableTooltips()
    {
        // Goes through the avatars, so it must run after the choices have been added.
        foreach (var (id, choice) in _ancientAvatars)
            choice.Button.Object.Add(new PurchaseAncientTooltip { ancientId = id, tooltipTarget = tooltipTarget });
    }

    private void OnAncientClicked(uint id)
    {
        if (!_ancientAvatars.TryGetValue(id, out var chosen)) // Others are offered since this frame.
            return;
        _selectedId = id;
        // Visits every choice, not just the new one, so that the one chosen before is dimmed and
        // loses its mark.
        foreach (var (other, choice) in _ancientAvatars)
        {
            choice.Picture.Color = other == id ? SKColors.White : _dimmed;
            choice.Button.Object.Require<ButtonLook>().IsChosen = other == id;
        }
        confirmButton.Object.Active = pointer.Active = true;
        // Moves the first selection to the confirm button; without a frame nothing happens.
        Popup.FrameOf(this)?.FirstSelection = confirmButton.Object;
        // Only X is replaced, which keeps the pointer at its height above the row.
        pointer.Position = pointer.Position with { X = chosen.Picture.Object.Position.X };
    }

    private void OnReroll()
    {
        // The offer is rebuilt only if the reroll went through. Otherwise the present offer and
        // selection stay.
        if (Controllers.ancientsController.RerollAncients())
            GetAncientChoices();
        else
            ShowInsufficientFundsMessage();
    }

    private void OnConfirm()
    {
        Tooltip.Hide(null);
        // When the purchase fails, the popup stays open with its selection, and only the
        // notification appears.
        if (!Controllers.ancientsController.PurchaseAncient(_selectedId))
        {
            ShowInsufficientFundsMessage();
            return;
        }
        Popup.ClosePopup(this);
        AudioEvents.PlaySFX(SoundIds.LevelUp);
    }

    private static void ShowInsufficientFundsMessage() => Popup.ShowNotification(new() { PopupMessage = YTexts.you_need_more_hero_souls });
}

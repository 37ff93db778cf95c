/*
 * Builds the window that asks whether the player wants to watch an advertisement or see offers.
 * Build first rules out devices that can't show one, then creates the view and the scene tree
 * around the same labels and buttons, and at last hands the view its AdHandler from GetHandler.
 */
using Client.Popups;
using Client.Ui;
using Engine.Layout;
using Engine.Scenes;
using Logic.Economy;
using Logic.Machine;

namespace Client.Services;

static class AdPromptPopupTemplate
{
    private const float Width = 380, ButtonWidth = 130;

    /// <returns>Null where no advertisement can be shown.</returns>
    public static SceneObject? Build(AdPrompt prompt)
    {
        // && binds tighter than ||, so a missing connection counts only while the checker is
        // watching; unwatched, it doesn't stop the window.
        if (!Platform.bridge.CanSystemHandleAds() || InternetConnectivityChecker.IsWatching && !InternetConnectivityChecker.IsConnected)
            return null;
        var view = new AdPromptPopupView
        {
            message = Labels.Speech(),
            rubyPrompt = Labels.Body(),
            rubyAmount = Labels.Title(),
            hourGlass = Icons.Of("hourglass", 48),
        };
        var content = new SceneObject("AdPrompt", view, new Column { Spacing = 18, Align = Align.Middle })
        {
            Children =
            {
                new("Message", view.message) { Box = { Width = Width } },
                (view.rubyRewards = new("Rubies", new Row { Spacing = 8, Align = Align.Middle })
                {
                    Children = { new("Prompt", view.rubyPrompt), new("Ruby", Icons.Of("ruby", 28)), new("Amount", view.rubyAmount) },
                }),
                new("HourGlass", view.hourGlass),
                new("Buttons", new Row { Spacing = 16 })
                {
                    Children =
                    {
                        Wide(Buttons.Primary("Yes", view.confirmButton = new ButtonView())),
                        Wide(Buttons.Secondary("No", view.cancelButton = new ButtonView())),
                    },
                },
            },
        };
        // Must come after the tree, because Setup switches rubyRewards on or off and that field is
        // filled inside the initializer above.
        view.Setup(GetHandler(prompt));
        return content;
    }

    private static AdHandler GetHandler(AdPrompt prompt)
    {
        // Offers take neither a preceding message nor a gold amount from the prompt.
        if (prompt.Reward == AdRewardType.OfferwallRubies)
            return AdNetworkHandler.GetOfferwallAdHandler(prompt.Source);
        var handler = AdNetworkHandler.GetRewardVideoAdHandler(prompt.Reward, prompt.Source);
        handler.preceedingMessage = prompt.PrecedingMessage;
        // With zero or less the handler keeps the gold amount it already has.
        if (prompt.GoldAmount > 0)
            handler.SetGoldAwardAmount(prompt.GoldAmount);
        return handler;
    }

    private static SceneObject Wide(SceneObject button)
    {
        button.Box.MinWidth = ButtonWidth;
        return button;
    }
}

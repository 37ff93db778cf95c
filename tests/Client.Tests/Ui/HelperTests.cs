/*
 * Checks four small helpers that have nothing to do with each other: the choice of font by
 * language, an action that waits, events that can be cleared, and colours packed in a number. The
 * font test needs the most setting up: translations and the Japanese font are registered before
 * the game starts and LanguageManager.Init runs. After that, SetText is the call that changes the
 * font of a label, not the change of language.
 */
using Client.Screen;
using Client.Ui;
using Engine.Scenes;
using Engine.Typography;
using Engine.Widgets;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;
using Logic.Saves;
using SkiaSharp;

namespace Client.Tests.Ui;

public sealed class HelperTests : ClientTest
{
    [Fact]
    public void Texts_take_the_font_of_the_language_and_give_it_back()
    {
        foreach (string code in LanguageManager.GetRegisteredLanguages())
            Localizer.RegisterLocalizationFile(code, Platform.GetTranslationFilePath(LanguageManager.GetFileNameForLanguage(code)));
        var (english, japanese) = (new Font("Noto Serif"), new Font("Noto Sans CJK JP", "ja-jp"));
        Fonts.SetFont("ja-jp", japanese);
        var (name, sign, untouched) = (Text(english), Text(english), Text(english));
        // Makes this label keep its font when the language of the game changes.
        TextFuncs.AlwaysUseOriginalFont(sign);
        Play(new UserDataModel());
        LanguageManager.Init();

        Controllers.userDataController.SetLanguage("ja-jp");
        TextFuncs.SetText(name, "勇者");
        TextFuncs.SetText(sign, "12");
        // An empty text leaves the font alone, so this label stays English.
        TextFuncs.SetText(untouched, "");
        Assert.Equal((japanese, english, english), (name.Font, sign.Font, untouched.Font));

        // A language without a font of its own changes nothing.
        Controllers.userDataController.SetLanguage("de-de");
        TextFuncs.SetText(name, "Held");
        Assert.Equal(japanese, name.Font);

        Controllers.userDataController.SetLanguage("en-us");
        TextFuncs.SetText(name, "Hero");
        Assert.Equal(english, name.Font);
        // A language named in the call wins over AlwaysUseOriginalFont.
        TextFuncs.SetText(sign, "日本語", "ja-jp");
        Assert.Equal(japanese, sign.Font);
    }

    [Fact]
    public void A_delayed_action_starts_over_when_it_is_switched_on_again()
    {
        int calls = 0;
        var delayed = Show(new DelayedActionController());
        delayed.Setup(1.5f, () => calls++);
        Host.Run(1, 0.1f);
        delayed.Enabled = false;
        Host.Run(2, 0.1f);
        delayed.Enabled = true;
        // With the first second kept, 1 + 1.3 = 2.3 s would be past the 1.5 s, so no call yet
        // means that the wait began anew.
        Host.Run(1.3f, 0.1f);
        Assert.Equal(0, calls);
        // Now 3.3 s have passed since the restart, more than twice the wait, and still there is
        // just one call: the action doesn't repeat.
        Host.Run(2, 0.1f);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void Events_never_lose_their_default_handler()
    {
        var heard = new List<string>();
        void First(BigNumber amount, bool isPlatinum, System.Numerics.Vector3 place) => heard.Add("first");
        void Second(BigNumber amount, bool isPlatinum, System.Numerics.Vector3 place) => heard.Add("second");
        GoldPickupEvents.ShowGoldPickedUp += First;
        GoldPickupEvents.ShowGoldPickedUp += Second;
        GoldPickupEvents.ShowGoldPickedUp(1, false, default);
        // Setting the event to null drops both listeners, yet the next call must not throw,
        // because a default handler stays behind.
        GoldPickupEvents.ShowGoldPickedUp = null;
        GoldPickupEvents.ShowGoldPickedUp(1, false, default);
        Assert.Equal(["first", "second"], heard);
    }

    /// <summary>
    /// ToRGB gives a colour without transparency. ToRGBA takes the lowest byte as alpha: 0x12345678
    /// becomes red 0x12, green 0x34, blue 0x56 and alpha 0x78.
    /// </summary>
    [Fact]
    public void Packed_colours_are_unpacked() =>
        Assert.Equal((new SKColor(0xFF, 0x88, 0x44), new SKColor(0x12, 0x34, 0x56, 0x78)), ((SKColor)IntFuncs.ToRGB(0xFF8844), (SKColor)IntFuncs.ToRGBA(0x12345678u)));

    private Label Text(Font font)
    {
        var label = new Label { Font = font };
        Host.Show(new SceneObject("Text", label));
        return label;
    }
}

/*
 * Plays the flash that follows a purchase, and checks which animation it picks and when it goes
 * away. ShowFlash starts a fresh game and shows a newly built flash, after which the tests move
 * time on with Host.Run.
 */
using Client.Ui;
using Engine.Animation;
using Logic.Machine;
using Logic.Saves;

namespace Client.Tests.Screen;

public sealed class LevelUpTests : ClientTest
{
    [Theory]
    [InlineData(DisplayKind.Desktop, 1, "LevelUp1")]
    [InlineData(DisplayKind.Desktop, 4, "LevelUp100")]
    [InlineData(DisplayKind.Desktop, 5, "LevelUp1")]
    [InlineData(DisplayKind.Phone, 4, "LevelUp1")]
    public void Large_purchases_flash_brighter_on_a_desktop(DisplayKind display, uint type, string state)
    {
        // Has to come before ShowFlash, so that the flash is built for this display.
        Machine.Display = display;
        var flash = ShowFlash();
        flash.Play(type);
        Host.Run(0.1f);
        Assert.Equal(state, flash.Get<Animator>()!.StateName);
    }

    [Fact]
    public void A_flash_hides_itself_five_seconds_after_the_last_purchase()
    {
        var flash = ShowFlash();
        int completed = 0;
        flash.animationComplete += _ => completed++;
        flash.Play(1);
        Host.Run(3);
        flash.Play(1);
        // Now 7.9 seconds have passed since the first Play but 4.9 since the second, so the second
        // must have started the five seconds anew.
        Host.Run(4.9f);
        Assert.True(flash.Object.Active);
        Host.Run(0.2f);
        Assert.False(flash.Object.Active);
        Assert.Equal(1, completed);

        flash.Play(1);
        flash.Hide();
        Host.Run(6);
        Assert.Equal(1, completed);
    }

    private LevelUpAnimationController ShowFlash()
    {
        Play(new UserDataModel());
        var flash = LevelUpTemplate.Build(436, 80);
        Host.Show(flash.Object);
        return flash;
    }
}

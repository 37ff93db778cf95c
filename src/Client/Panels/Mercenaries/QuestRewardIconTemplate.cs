using Client.Ui;
using Engine.Layout;
using Engine.Scenes;

namespace Client.Panels;

static class QuestRewardIconTemplate
{
    /// <summary>The signs of a new mercenary, gold, hero souls, relics, skills, rubies and presents.</summary>
    private static readonly string[] _signs = ["tab-mercenaries", "coin", "hero-soul", "tab-relics", "star-lit", "ruby", "present"];

    public static QuestRewardIconController Build(float size)
    {
        var view = new QuestRewardIconController { rewardIcons = [.. _signs.Select(sign => new SceneObject(sign, Icons.Of(sign, size)) { Active = false })] };
        new SceneObject("Reward", view, new Stack()) { Box = { Size = new(size, size) }, Children = { view.rewardIcons } };
        return view;
    }
}

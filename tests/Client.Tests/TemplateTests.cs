using System.Reflection;
using Client.Panels;
using Client.Screen;
using Client.Ui;
using Engine.Scenes;
using Logic.Persistence;

namespace Client.Tests;

/// <summary>Builds every template once. Add yours to the list.</summary>
public sealed class TemplateTests : ClientTest
{
    private static readonly Dictionary<string, Func<SceneObject>> _templates = new()
    {
        ["button"] = () => Buttons.Primary("Buy", new ButtonView(), "Buy"),
        ["level button"] = () => Buttons.LevelUp("Level up", new LevelUpButtonView()),
        ["tick box"] = () => Buttons.Checkbox("Music", new CheckboxButtonView(), "Music"),
        ["play field"] = () => PlayFieldTemplate.Build(Icons.Of("coin", 32)),
        ["level-up flash"] = () => LevelUpTemplate.Build(436, 80).Object,
        ["tooltip"] = () => TooltipTemplate.Build().Object,
        ["upgrade"] = () => UpgradeButtonTemplate.Build().Object,
        ["zone button"] = () => ZoneSelectorButtonTemplate.Build().Object,
        ["help button"] = () => HelpButtonTemplate.Build().Object,
        ["hero"] = () => HeroEntryTemplate.Build().Object,
        ["hero footer"] = () => HeroFooterTemplate.Build().Object,
        ["relics"] = () => RelicsPanelTemplate.Build().Object,
        ["mercenaries"] = () => MercenariesPanelTemplate.Build().Object,
        ["quest"] = () => QuestButtonTemplate.Build().Object,
        ["shop"] = ShopPopupTemplate.Build,
        ["timelapses"] = PurchaseTimelapsePopupTemplate.Build,
        ["skins"] = AutoclickerSelectPopupTemplate.Build,
        ["presents"] = YulbrightPresentPopupTemplate.Build,
        ["side panel"] = SidePanelTemplate.Build,
    };

    public static TheoryData<string> Names => [.. _templates.Keys];

    /// <summary>A slot that may stay empty is declared with a question mark.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Every_template_fills_the_slots_of_its_views(string name)
    {
        Sprites.Init();
        Play(new UserDataModel());
        var view = _templates[name]();
        var nullability = new NullabilityInfoContext();
        var empty =
            from component in view.GetAllInChildren<Component>(withInactive: true)
            where component.GetType().Assembly == typeof(Theme).Assembly
            from slot in component.GetType().GetFields()
            where !slot.FieldType.IsValueType && slot.GetValue(component) == null
            where nullability.Create(slot).WriteState == NullabilityState.NotNull
            select $"{component.GetType().Name}.{slot.Name}";
        Assert.Empty(empty);
        Host.Show(view);
    }
}

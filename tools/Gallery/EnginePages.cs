using Gallery.Pages;

namespace Gallery;

/// <summary>The illustrated manual of the engine: one page for each facility.</summary>
static class EnginePages
{
    public static void Register(Exhibits exhibits)
    {
        exhibits.Add(new("engine-layout", "How boxes hold to their parent, and rows, columns and grids", _ => LayoutPage.Build()));
        exhibits.Add(new("engine-widgets", "Buttons, toggles, fields, bars and pictures", _ => WidgetsPage.Build(), WidgetsPage.Play));
        exhibits.Add(new("engine-text", "Sizes, colours, outlines, line breaking", _ => TextPage.Build()));
        exhibits.Add(new("engine-languages", "The scripts of all 25 languages", LanguagesPage.Build));
        exhibits.Add(new("engine-scrolling", "Scroll areas, bars, masks and groups", _ => ScrollingPage.Build(), ScrollingPage.Play));
        exhibits.Add(new("engine-animation", "Figures, clips and states", _ => AnimationPage.Build(), AnimationPage.Play));
        exhibits.Add(new("engine-field", "World units, draw order and flying numbers", _ => FieldPage.Build(), FieldPage.Play));
        exhibits.Add(new("engine-pointer", "Who hears of a click", _ => PointerPage.Build(), PointerPage.Play));
    }
}

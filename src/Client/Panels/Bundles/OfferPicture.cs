using Client.Ui;
using Engine.Graphics;
using Logic.Economy;
using Logic.Gameplay;
using Logic.Saves;

namespace Client.Panels;

/// <summary>For an offer that the server sent no artwork with: a chest out of which jumps what is in it.</summary>
static class OfferPicture
{
    private const int Most = 7, MostInRow = 4;
    private const float Middle = 200, Height = 66, BetweenRows = 36, WidthOfRow = 330;
    private const float Smallest = 66, Largest = 116, Emphasis = 1.3f, LeanPerUnit = 0.11f, DropPerUnit = 0.0009f;

    public static Picture Draw(OfferModel offer, float width)
    {
        var stage = UiPictures.Load("offer-stage");
        var picture = stage.With(hidden: ["front"]);
        // What no row below the picture shows comes first, and so to the middle, where it is seen best.
        (Drawing Drawing, bool HasRow)[] goods = [.. from reward in offer.rewards
            let drawing = Find(reward.Key, reward.Value)
            where drawing != null
            let hasRow = OfferRewardEntry.GetIcon(reward.Key, reward.Value) != null
            orderby hasRow
            select (drawing, hasRow)];
        goods = [.. goods.Take(Most)];
        float apart = WidthOfRow / (goods.Length + 1), size = Math.Clamp(apart * 1.25f, Smallest, Largest);
        float last = (goods.Length - 1) / 2f;
        int[] places = [.. Enumerable.Range(0, goods.Length).OrderBy(place => Math.Abs(place - last))];
        // The goods in the middle lie over the others. Where they get crowded, every second one jumps higher.
        for (int i = goods.Length - 1; i >= 0; i--)
        {
            float aside = (places[i] - last) * apart;
            float jump = goods.Length <= MostInRow ? 0 : places[i] % 2 == 0 ? -BetweenRows / 2 : BetweenRows / 2;
            picture = picture.With(goods[i].Drawing, new(Middle + aside, Height - jump + aside * aside * DropPerUnit),
                goods[i].HasRow ? size : Math.Min(size * Emphasis, Largest), aside * LeanPerUnit);
        }
        return new(picture.Under(stage.With(hidden: ["back"])), width);
    }

    public static Drawing? Find(string reward, double amount)
    {
        if (Controllers.autoClickController.GetAutoclickerWithItemId(reward) is { } skin)
            return Sprites.LoadDrawing($"Helpers/helper{skin.id}.svg");
        string? sign = OfferRewardEntry.GetIcon(reward, amount) ?? reward switch
        {
            RubyItemIds.DAMAGE_X_2 => "shop-2xdamage",
            RubyItemIds.FASTER_MONSTER_RESPAWN => "shop-fastermonsterrespawn",
            RubyItemIds.HIRE_MERCENARY => "tab-mercenaries",
            RubyItemIds.REROLL_QUESTS_FOR_MERCENARY => "refresh",
            RubyItemIds.TITAN_FIGHT => "skull",
            _ => null,
        };
        return sign == null ? null : UiPictures.Load(sign);
    }
}

using Client.Ui;
using Engine.Graphics;
using Logic.Gameplay;
using Logic.Persistence;

namespace Client.Panels;

/// <summary>For an offer that the server sent no artwork with: a chest out of which jumps what is in it.</summary>
static class OfferPicture
{
    private const int Most = 7, MostInRow = 4;
    private const float Middle = 200, Height = 66, BetweenRows = 36, WidthOfRow = 330;
    private const float Smallest = 66, Largest = 116, LeanPerUnit = 0.11f, DropPerUnit = 0.0009f;

    public static Picture Draw(OfferModel offer, float width)
    {
        var stage = UiPictures.Load("offer-stage");
        var picture = stage.With(hidden: ["front"]);
        Drawing[] goods = [.. offer.rewards.Select(reward => Find(reward.Key, reward.Value)).OfType<Drawing>().Take(Most)];
        float apart = WidthOfRow / (goods.Length + 1), size = Math.Clamp(apart * 1.25f, Smallest, Largest);
        float last = (goods.Length - 1) / 2f;
        // The ones in the middle lie over the others. Where they get crowded, every second one jumps higher.
        foreach (int i in Enumerable.Range(0, goods.Length).OrderByDescending(i => Math.Abs(i - last)))
        {
            float aside = (i - last) * apart;
            float jump = goods.Length <= MostInRow ? 0 : i % 2 == 0 ? -BetweenRows / 2 : BetweenRows / 2;
            picture = picture.With(goods[i], new(Middle + aside, Height - jump + aside * aside * DropPerUnit), size, aside * LeanPerUnit);
        }
        return new(picture.Under(stage.With(hidden: ["back"])), width);
    }

    private static Drawing? Find(string reward, double amount)
    {
        if (Controllers.autoClickController.GetAutoclickerWithItemId(reward) is { } skin)
            return Sprites.LoadDrawing($"Helpers/helper{skin.id}.svg");
        string? sign = OfferRewardEntry.GetIcon(reward, amount) ?? reward switch
        {
            RubyItemIds.DAMAGE_X_2 => "shop-2xdamage",
            RubyItemIds.FASTER_MONSTER_RESPAWN => "shop-fastermonsterrespawn",
            RubyItemIds.HIRE_MERCENARY or RubyItemIds.REROLL_QUESTS_FOR_MERCENARY => "tab-mercenaries",
            RubyItemIds.TITAN_FIGHT => "skull",
            _ => null,
        };
        return sign == null ? null : UiPictures.Load(sign);
    }
}

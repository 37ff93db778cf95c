/*
 * Keeps the lines for each occasion in a mercenary's life and hands out random ones. The death
 * phrases work differently from the quips: AddRandomMercenary draws one with the saved generator
 * and stores its untranslated text in the mercenary, and RenewDeathPhrase checks that text against
 * the list. The quips are drawn anew with Rnd at each call and are not stored here.
 */
using Logic.Core;
using Logic.Saves;
using Logic.Texts;

namespace Logic.Economy;

/// <summary>What mercenaries say, and what is said of them.</summary>
public sealed partial class MercenaryController
{
    /// <summary>
    /// The position of a phrase decides which draw yields it, so reordering or changing the number
    /// of entries alters what a saved generator brings. A phrase taken out is replaced in old saves
    /// by RenewDeathPhrase.
    /// </summary>
    private static readonly GameText[] _deathPhrases =
    [
        ETexts.eaten_in_the_dark, BTexts.bit_the_dust, KTexts.kicked_the_bucket, BTexts.bought_the_farm,
        WTexts.went_to_a_better_place, OTexts.on_permanent_vacation, PTexts.paid_the_piper,
        WTexts.was_immortality_challanged, ITexts.is_now_room_temperature, QTexts.quote_ascended,
        FTexts.forgot_to_bring_water, ATexts.ate_bad_food, HTexts.had_an_unfortunate_fall, GTexts.got_dysentery,
        ETexts.encountered_an_immortal, BTexts.bae_caught_me_slippin,
    ];

    /// <summary>
    /// This list and the other quips can grow or shrink without touching the saved generators, but
    /// none may become empty.
    /// </summary>
    private static readonly GameText[] _creationQuips =
    [
        ITexts.im_ready_for_action, ITexts.im_here_excl, WTexts.what_chu_wan_do, ITexts.im_ready_for_adventures,
        PTexts.put_me_in_coach, WTexts.what_do_you_need_boss, RTexts.rise_and_shine,
    ];

    private static readonly GameText[] _reviveQuips =
    [
        ITexts.im_unvincible, WTexts.what_a_lie_in_that_was, NTexts.not_today, TTexts.thanks_boss,
        ITexts.i_thought_i_was_dead, ATexts.am_i_getting_sent_out_again, VTexts.vertical_again, ITexts.im_back_baby,
        TTexts.the_man_cant_keep_me_down, ITexts.it_was_so_dark_down_there, YTexts.you_wont_regret_it_boss,
        PTexts.phew_that_was_close,
    ];

    private static readonly GameText[] _startQuips =
    [
        ITexts.im_off_to_work, ITexts.i_hope_i_dont_die, VTexts.very_well_i_am_off, LTexts.lets_go,
        TTexts.this_forest_looks_kinda_dark, TTexts.time_to_quest, CTexts.come_back_later_and_see_what_i_got,
        TTexts.this_path_looks_kinda_safe, ITexts.i_hope_i_didnt_leave_the_oven_on, YTexts.you_got_it_boss,
        MTexts.my_life_for_a_bun, WTexts.work_tea_work, ZTexts.zig_then_zag, ITexts.ill_make_you_proud_boss, BTexts.brb,
    ];

    private static readonly GameText[] _completionQuips =
    [
        ITexts.i_made_it, ITexts.im_still_alive, PTexts.phew_that_was_hard, DTexts.donezo,
        ATexts.am_i_missing_any_limbs, ITexts.i_hope_i_didnt_leave_anything_behind, MTexts.mission_accomplished,
        GTexts.great_success, TTexts.task_complete, ITexts.its_a_long_walk_home, ITexts.im_the_best,
    ];

    /// <summary>The words of a mercenary's end stand in the save. Those that the game no longer knows can't be translated.</summary>
    internal static void RenewDeathPhrase(MercenaryModel mercenary)
    {
        // The comparison uses the untranslated text, since that is what was stored. A null or
        // empty phrase matches no entry either and gets the substitute, which is itself in the
        // list, so a second run changes nothing.
        if (!_deathPhrases.Any(phrase => phrase.GetUntranslatedText() == mercenary.phrase2))
            mercenary.phrase2 = ETexts.eaten_in_the_dark.GetUntranslatedText();
    }

    public string GetRandomCreationQuip() => GetRandomQuip(_creationQuips);
    public string GetRandomStartQuip() => GetRandomQuip(_startQuips);
    public string GetRandomReviveQuip() => GetRandomQuip(_reviveQuips);
    public string GetRandomCompletionQuip() => GetRandomQuip(_completionQuips);

    /// <summary>
    /// The length is passed as the upper bound, so the pick relies on ToInteger staying below it.
    /// </summary>
    private static string GetRandomQuip(GameText[] quips) => quips[Rnd.ToInteger(quips.Length)];
}

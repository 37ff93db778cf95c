/*
 * Connects the code that deals with adverts to its listeners through static delegate properties,
 * each kept in its own wrapper that is created with an empty handler. They are not C# events, so
 * other classes can invoke them as well as subscribe.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>Adverts and the rewards for them.</summary>
public static class AdEvents
{
    [AllowNull]
    public static AdRevenueEventDelegate AdRevenueEvent { get => _adRevenueEvent.value; set => _adRevenueEvent.value = value; }
    private static readonly EventWrapper<AdRevenueEventDelegate> _adRevenueEvent = new((_, _, _) => { });

    /// <summary>Carries the granted amount without the bonus of its tier.</summary>
    [AllowNull]
    public static Action<double> TapjoyOfferwallRewardsGranted { get => _tapjoyOfferwallRewardsGranted.value; set => _tapjoyOfferwallRewardsGranted.value = value; }
    private static readonly EventWrapper<Action<double>> _tapjoyOfferwallRewardsGranted = new(_ => { });

    /// <summary>
    /// Carries no data: it only asks for the form.
    /// </summary>
    [AllowNull]
    public static Action ShowPrivacyForm { get => _showPrivacyForm.value; set => _showPrivacyForm.value = value; }
    private static readonly EventWrapper<Action> _showPrivacyForm = new(() => { });
}

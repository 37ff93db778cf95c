/*
 * Reports the outcome of redeeming a code to whoever shows it. Success and refusal pass the code
 * with a message, while errors come in two forms: one with the code and its exception, the other
 * with a text alone. The events are independent, so a listener that wants every outcome has to
 * subscribe to all of them.
 */
using System.Diagnostics.CodeAnalysis;

namespace Logic.Core;

/// <summary>What came of a code that the player typed in.</summary>
public static class CodeRedeemEvents
{
    /// <summary>
    /// Both arguments are strings, code first; swapped ones would still compile. The refusal
    /// delegate has the same shape but is a type of its own.
    /// </summary>
    public delegate void CodeRedemptionSuccessDelegate(string code, string message);
    public delegate void CodeRedemptionInvalidDelegate(string code, string message);
    public delegate void CodeRedemptionErrorDelegate(string code, Exception e);

    [AllowNull]
    public static CodeRedemptionInvalidDelegate InvalidCode { get => _onInvalidCode.value; set => _onInvalidCode.value = value; }
    private static readonly EventWrapper<CodeRedemptionInvalidDelegate> _onInvalidCode = new((_, _) => { });

    [AllowNull]
    public static CodeRedemptionSuccessDelegate CodeSuccessfullyRedeemed { get => _onRedeemSuccess.value; set => _onRedeemSuccess.value = value; }
    private static readonly EventWrapper<CodeRedemptionSuccessDelegate> _onRedeemSuccess = new((_, _) => { });

    [AllowNull]
    public static CodeRedemptionErrorDelegate CodeRedeemError { get => _onRedeemError.value; set => _onRedeemError.value = value; }
    private static readonly EventWrapper<CodeRedemptionErrorDelegate> _onRedeemError = new((_, _) => { });

    /// <summary>Carries the error message.</summary>
    [AllowNull]
    public static Action<string> CodeRedeemNewError { get => _onRedeemNewError.value; set => _onRedeemNewError.value = value; }
    private static readonly EventWrapper<Action<string>> _onRedeemNewError = new(_ => { });
}

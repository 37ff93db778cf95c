/*
 * Passes a mercenary's words and their place in the world to whoever displays them, through one
 * static delegate.
 */
using System.Diagnostics.CodeAnalysis;
using Logic.Core;

namespace Client.Ui;

/// <summary>What mercenaries say.</summary>
public static class MercenaryPanelEvents
{
    [AllowNull]
    public static ShowMercenaryQuipDelegate ShowMercenaryQuip { get => _showMercenaryQuip.value; set => _showMercenaryQuip.value = value; }
    private static readonly EventWrapper<ShowMercenaryQuipDelegate> _showMercenaryQuip = new((_, _) => { });
}

namespace Logic.Economy;

/// <summary>The ways to the offerwall.</summary>
public enum OfferwallDisplayType
{
    ButtonInShop,
    ButtonInHUD,
    ExplanationPopup,
}

/*
 * Registers the method that builds the account popup with the popup assets.
 */
using Client.Popups;

namespace Client.Account;

public static class AccountPopups
{
    public static void Register() => PopupAssets.TallowmereAccountPopupPrefab = TallowmereAccountPopupTemplate.Build;
}

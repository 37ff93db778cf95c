/*
 * Gives the arguments of the static UI hooks names that a plain Action would not show.
 */
using System.Numerics;
using Engine.Scenes;
using Logic.Core;

namespace Client.Ui;

public delegate void SkillStartedDelegate(uint skillId, SceneObject button);
/// <summary>
/// Serves both PickupItem and ReleaseItem, so a changed signature reaches the handlers of both.
/// </summary>
public delegate void ItemSlotDelegate(uint slotId);
public delegate void DropAutoclickerDelegate(AutoclickTarget target);
public delegate void ShowMercenaryQuipDelegate(string quip, Vector3 worldPosition);
public delegate void AchievementRewardCollectedDelegate(uint achievementId, Vector3 worldPosition);
public delegate void ShopItemPurchasedDelegate(BigNumber amount, Vector3 worldPosition);
public delegate void AdRevenueEventDelegate(string network, double revenueAmount, Dictionary<string, string> otherParams);

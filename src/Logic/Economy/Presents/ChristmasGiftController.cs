using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Economy;

/// <summary>Presents of the winter season. None can be opened yet.</summary>
public sealed class ChristmasGiftController : BaseController
{
    public ChristmasGiftController(UserDataModel userData) { }

    public uint GetNumUnopenedYulbrightGifts() => 0;
    public Dictionary<string, uint> OpenYulbrightPresents(uint boxes) => [];
    public void GiveYulbrightRewards(Dictionary<string, uint> rewards) { }
}

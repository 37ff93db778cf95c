using Logic.Gameplay;
using Logic.Persistence;

namespace Logic.Tests.Persistence;

/// <summary>A test that plays a save.</summary>
public abstract class SavedGameTest : LogicTest
{
    protected SavedGameTest()
    {
        StaticData.SetSource<LocalStaticDatabase>();
        StaticData.BuildTable<HeroData>("""[{"id": 1}, {"id": 2}]""", false, null, false);
        StaticData.BuildTable<SoundEffectData>("[]", false, null, false);
    }

    protected static UserDataModel Play(UserDataModel save)
    {
        Controllers.Init(save, true, false);
        return save;
    }
}

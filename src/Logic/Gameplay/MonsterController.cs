using Logic.Core;
using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class MonsterController : BaseController
{
    public MonsterModel GetDefaultMonster() => throw new NotImplementedException();
    public MonsterModel SpawnMonster(MonsterModel monster) => throw new NotImplementedException();
    public bool IsAlive(MonsterModel monster) => throw new NotImplementedException();
    public bool IsSpecialMonster(MonsterModel monster) => throw new NotImplementedException();
    public void TakeDamage(MonsterModel monster, ZoneModel zone, BigNumber damage) => throw new NotImplementedException();
    public BigNumber GetLegacyImmortalMaxHealth(int level) => throw new NotImplementedException();
}

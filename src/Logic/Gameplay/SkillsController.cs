using Logic.Persistence;

namespace Logic.Gameplay;

public sealed class SkillsController : BaseController
{
    public SkillsController(UserDataModel userData) { }
}

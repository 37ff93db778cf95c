/*
 * Holds the icon id of one static data record.
 */
namespace Logic.Persistence;

public sealed class SkillImageData : Data
{
    public uint iconId;
}

/*
 * Adds just an icon number to the id and live mark.
 */
namespace Logic.Content;

public sealed class SkillImageData : Data
{
    public uint iconId;
}

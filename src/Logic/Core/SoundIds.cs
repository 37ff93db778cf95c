namespace Logic.Core;

/// <summary>All sounds that the code asks for. What clickables and monsters sound like stands in their tables.</summary>
public static class SoundIds
{
    public const uint Click = 1;

    /// <summary>For a popup that opens by itself, without a press of the player.</summary>
    public const uint PopupOpens = 3;
    public const uint PopupCloses = 4;
    public const uint Reward = 36;

    /// <summary>Something is bought, collected, hired, salvaged or made better.</summary>
    public const uint Deal = 38;

    /// <summary>A relic, or a zone where nobody has been before.</summary>
    public const uint Discovery = 40;
    public const uint LevelUp = 43;
    public const uint GildedHero = 44;
    public const uint RelicMoved = 49;
    public const uint OutsidersRealm = 50;
    public const uint BossAppears = 60;
    public const uint BossBeaten = 61;
    public const uint BossEscapes = 62;
    public const uint Skill = 64;
    public const uint SkillReady = 65;
    public const uint Achievement = 66;
    public const uint Ascension = 67;
    public const uint Transcension = 68;

    /// <summary>Something that can be clicked has come into the land.</summary>
    public const uint Visitor = 69;

    /// <summary>A mercenary is back, or will never be.</summary>
    public const uint Knock = 74;

    /// <summary>The sounds of a hit. Chance decides which.</summary>
    public const uint Hit1 = 37, Hit2 = 41, Hit3 = 42;

    public const uint Journey = 39, Teatime = 70, Caravan = 71, Snowglobe = 72, Lullaby = 73;
}

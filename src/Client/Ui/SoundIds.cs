namespace Client.Ui;

/// <summary>The effects that views ask for by name. The rules and the monsters bring their own.</summary>
public static class SoundIds
{
    public const uint Click = 1;
    public const uint Refusal = 2;

    /// <summary>The game has something to say, and nobody has pressed anything.</summary>
    public const uint PopupOpens = 3;
    public const uint PopupCloses = 4;
    public const uint Coin = 36;

    /// <summary>A deal is made: collected, hired, salvaged, made better.</summary>
    public const uint Reward = 38;
    public const uint RelicFound = 40;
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
}

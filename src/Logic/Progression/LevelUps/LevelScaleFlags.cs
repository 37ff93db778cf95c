namespace Logic.Progression;

/// <summary>What a purchase step is told apart by: whom it is for, its place in the row of buttons, its key.</summary>
public static class LevelScaleFlags
{
    public const int HERO_FLAG = 1;
    public const int ANCIENT_FLAG = 2;
    public const int OUTSIDER_FLAG = 4;

    public const int LEVEL_SCALE_1 = 8;
    public const int LEVEL_SCALE_2 = 16;
    public const int LEVEL_SCALE_3 = 32;
    public const int LEVEL_SCALE_4 = 64;
    public const int LEVEL_SCALE_5 = 128;
    public const int LEVEL_SCALE_6 = 256;

    public const int LEVEL_KEY_SHIFT = 512;
    public const int LEVEL_KEY_CTRL = 1024;
    public const int LEVEL_KEY_Z = 2048;
    public const int LEVEL_KEY_Q = 4096;
    public const int LEVEL_KEY_V = 8192;
}

/*
 * Splits packed integers into channels from 0 to 1, red in the highest byte used and alpha, where
 * there is one, in the lowest.
 */
using SkiaSharp;

namespace Client.Ui;

/// <summary>Colours packed into integers, one byte for each channel.</summary>
public static class IntFuncs
{
    public static SKColorF ToRGB(int value) => new((value >> 16) / 255f, Byte(value >> 8), Byte(value));
    public static SKColorF ToRGB(uint value) => new((value >> 16) / 255f, Byte(value >> 8), Byte(value));
    public static SKColorF ToRGBA(int value) => new((value >> 24) / 255f, Byte(value >> 16), Byte(value >> 8), Byte(value));
    /// <summary>
    /// 0xFF800040 gives red 1, green 0.502, blue 0 and alpha 0.251.
    /// </summary>
    public static SKColorF ToRGBA(uint value) => new((value >> 24) / 255f, Byte(value >> 16), Byte(value >> 8), Byte(value));

    private static float Byte(long value) => (value & 255) / 255f;
}

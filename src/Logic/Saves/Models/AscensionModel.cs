/*
 * The record of one ascension, tied to its transcension by transcensionId. Hero souls are kept as
 * text, starting from "0".
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class AscensionModel : Model
{
    [Saved] public uint id;
    [Saved] public uint transcensionId;
    [Saved] public int highestZoneEver;
    [Saved] public long startTime;
    [Saved] public long endTime;
    [Saved] public string? heroSoulsStart = "0";
    [Saved] public string? heroSoulsEnd = "0";
}

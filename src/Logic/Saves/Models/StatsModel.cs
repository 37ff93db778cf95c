/*
 * Past transcensions by number, beside the current transcension and ascension, which are null
 * until set.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class StatsModel : Model
{
    [Saved] public Dictionary<uint, TranscensionModel> transcensions = [];
    [Saved] public TranscensionModel? currentTranscension;
    [Saved] public AscensionModel? currentAscension;
}

using Logic.Core;

namespace Client.Services;

/// <summary>The surveys that were offered on this machine, with the time of that.</summary>
public sealed class SurveyModel : Model
{
    [Saved] public Dictionary<uint, long> seenSurveys = [];
}

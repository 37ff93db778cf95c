namespace Client.Popups;

/// <summary>Which history a table of statistics shows.</summary>
public enum StatTableType
{
    Ascension,
    Transcension,
}

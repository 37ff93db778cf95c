using Logic.Texts;

namespace Client.Panels;

/// <param name="GetLines">Reads the values and writes them down.</param>
sealed record StatsSection(GameText Header, Func<IEnumerable<string>> GetLines);

/*
 * Builds an SVG page in memory and writes it to disk in one go. Save works out the page size,
 * writes a line of text for each aim through the private Draw, and then sets the panels in a grid
 * below. Each panel gets its own shifted group, so it can draw as if it stood alone at the origin.
 */
using System.Text;

namespace Balance.Charts;

/// <summary>The aims, and diagrams side by side below them, in one SVG file.</summary>
internal static class Sheet
{
    private const int Gap = 16;
    private const int Columns = 2;
    private const int LineHeight = 26;

    public static void Save(string path, Aim[] aims, params Panel[] panels)
    {
        int top = aims.Length * LineHeight + 2 * Gap;
        // Rounds up, so that a last row that is not full still gets its height: three panels give
        // (3 + 1) / 2 = 2 rows.
        int rows = (panels.Length + Columns - 1) / Columns;
        int width = Columns * (Panel.Width + Gap) + Gap;
        int height = top + rows * (Panel.Height + Gap) + Gap;
        var svg = new StringBuilder();
        svg.AppendLine($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}' font-family='sans-serif' font-size='12' fill='#3B2347'>");
        svg.AppendLine($"<rect width='{width}' height='{height}' fill='#F3ECDD'/>");
        for (int i = 0; i < aims.Length; i++)
            Draw(svg, aims[i], Gap + (i + 1) * LineHeight);
        for (int i = 0; i < panels.Length; i++)
        {
            svg.AppendLine($"<g transform='translate({Gap + i % Columns * (Panel.Width + Gap)} {top + Gap + i / Columns * (Panel.Height + Gap)})'>");
            panels[i].Draw(svg);
            svg.AppendLine("</g>");
        }
        svg.AppendLine("</svg>");
        // GetFullPath gives even a bare file name a directory; without it CreateDirectory would
        // get an empty path and throw.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllText(path, svg.ToString());
    }

    private static void Draw(StringBuilder svg, Aim aim, int y)
    {
        string color = aim.IsReached ? "#2E7D4F" : "#C9374A";
        svg.AppendLine($"<g font-size='16'><text x='{Gap * 2}' y='{y}'>{aim.What}</text><text x='{Panel.Width - 200}' y='{y}'>{aim.Wanted}</text>");
        svg.AppendLine($"<text x='{Panel.Width + 100}' y='{y}' font-weight='bold' fill='{color}'>{aim.Measured}</text></g>");
    }
}

using System.Text;

namespace Balance.Charts;

/// <summary>Diagrams side by side in one SVG file.</summary>
internal static class Sheet
{
    private const int Gap = 16;
    private const int Columns = 2;

    public static void Save(string path, params Panel[] panels)
    {
        int rows = (panels.Length + Columns - 1) / Columns;
        int width = Columns * (Panel.Width + Gap) + Gap;
        int height = rows * (Panel.Height + Gap) + Gap;
        var svg = new StringBuilder();
        svg.AppendLine($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}' font-family='sans-serif' font-size='12' fill='#3B2347'>");
        svg.AppendLine($"<rect width='{width}' height='{height}' fill='#F3ECDD'/>");
        for (int i = 0; i < panels.Length; i++)
        {
            svg.AppendLine($"<g transform='translate({Gap + i % Columns * (Panel.Width + Gap)} {Gap + i / Columns * (Panel.Height + Gap)})'>");
            panels[i].Draw(svg);
            svg.AppendLine("</g>");
        }
        svg.AppendLine("</svg>");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllText(path, svg.ToString());
    }
}

/*
 * Splits an element tree into separately rendered pictures, each with a parent and a pivot. Cut
 * lets Collect walk the tree and fill the shared list of pieces in document order, renders them,
 * and then builds one part from each. Rendering comes first because a pivot depends on the area of
 * a whole group, whose later pieces and inner groups stand further down the list.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Engine.Graphics;

/// <summary>Cuts a drawing at its named groups.</summary>
internal sealed class FigureCutter(string name, XElement root, Func<XElement, SKBitmap> render, float density)
{
    /// <summary>What a group draws without a break by an inner group.</summary>
    private sealed record Piece(XElement Group, List<XElement> Elements);

    /// <summary>
    /// Cut only appends to it, so an instance is good for one call.
    /// </summary>
    private readonly List<Piece> _pieces = [];

    public IReadOnlyList<FigurePart> Cut()
    {
        Collect(root, root, []);
        var pictures = _pieces.Select(p => Draw(p.Elements)).ToList();
        var parts = new List<FigurePart>();
        var partOf = new Dictionary<XElement, FigurePart>();
        // Without a group called "body", all that is drawn counts as the body.
        var body = AreaOf(pictures, _pieces.Find(p => Id(p.Group) == "body")?.Group ?? root);
        for (int i = 0; i < _pieces.Count; i++)
        {
            var group = _pieces[i].Group;
            var (picture, area) = pictures[i];
            // The first piece of a group looks upwards for its parent; a later piece finds the
            // group itself. With a path, a group "hand" and another path inside "arm", the parts
            // are "arm", "hand" and a nameless one, the last two both children of "arm".
            bool isNamed = group != root && !partOf.ContainsKey(group);
            var parent = group.AncestorsAndSelf().Select(partOf.GetValueOrDefault).FirstOrDefault(p => p != null);
            var part = isNamed
                ? new FigurePart(Id(group)!, parent, picture, area, PivotOf(group, AreaOf(pictures, group), body, parent != null), !IsHidden(group))
                : new FigurePart("", parent, picture, area, parent?.Pivot ?? default, true);
            parts.Add(part);
            if (isNamed)
                partOf[group] = part;
        }
        return parts;
    }

    /// <param name="loose">Elements of the group that no piece holds yet.</param>
    private void Collect(XElement element, XElement group, List<XElement> loose)
    {
        foreach (var child in element.Elements().Where(e => !DrawingPainter.Unseen.Contains(e.Name.LocalName)))
        {
            if (IsPart(child))
            {
                // Closes the piece drawn before the inner group, to keep the drawing order. A
                // named group with nothing drawn yet still enters the list here, as its inner
                // groups need it as their parent.
                Finish(group, loose);
                if (child.HasElements)
                    Collect(child, child, []);
                else
                    Finish(child, [child]);
            }
            else if (child.Descendants().Any(IsPart))
                Collect(child, group, loose);
            else
                loose.Add(child);
        }
        // An unnamed wrapper leaves its loose elements to the caller, where they can join those
        // that follow it in one piece.
        if (element == group)
            Finish(group, loose);
    }

    private void Finish(XElement group, List<XElement> loose)
    {
        bool isNew = group != root && !_pieces.Exists(p => p.Group == group);
        if (loose.Count > 0 || isNew)
            _pieces.Add(new(group, [.. loose]));
        loose.Clear();
    }

    private static bool IsPart(XElement element) => Id(element) != null;
    private static string? Id(XElement element) => (string?)element.Attribute("id");
    private static bool IsHidden(XElement element) => (string?)element.Attribute("display") == "none";

    private (Picture? Picture, SKRect Area) Draw(List<XElement> elements)
    {
        if (elements.Count == 0)
            return default;
        // The elements' groups stay around them, as they may move or colour them.
        var kept = elements.SelectMany(e => e.DescendantsAndSelf()).Concat(elements.SelectMany(e => e.Ancestors())).ToHashSet();
        // The copy starts at the root, so pixel positions divided by the density are positions in
        // the figure.
        using var bitmap = render(Copy(root, kept));
        var area = Pixels.Visible(bitmap, bitmap.Info.Rect);
        if (area.IsEmpty)
            return default;
        using var cut = new SKBitmap();
        bitmap.ExtractSubset(cut, area);
        var place = new SKRect(area.Left / density, area.Top / density, area.Right / density, area.Bottom / density);
        return (new(name, SKImage.FromBitmap(cut), place.Width, place.Height), place);
    }

    private XElement Copy(XElement element, HashSet<XElement> kept)
    {
        var copy = new XElement(element.Name, element.Attributes());
        // A hidden group is rendered all the same; IsShown carries its state instead.
        if (IsPart(element))
            copy.SetAttributeValue("display", null);
        foreach (var child in element.Elements().Where(kept.Contains))
            copy.Add(Copy(child, kept));
        return copy;
    }

    private SKRect AreaOf(List<(Picture?, SKRect Area)> pictures, XElement group)
    {
        var whole = SKRect.Empty;
        for (int i = 0; i < _pieces.Count; i++)
        {
            // An empty area must not take part, as its zeros would stretch the union to the
            // origin.
            if (pictures[i].Area.IsEmpty || !_pieces[i].Group.AncestorsAndSelf().Contains(group))
                continue;
            whole = whole.IsEmpty ? pictures[i].Area : SKRect.Union(whole, pictures[i].Area);
        }
        return whole;
    }

    /// <summary>
    /// A group may name its pivot (<c>data-pivot="160 290"</c>). Otherwise what lies in another part turns around its middle,
    /// body and shadow stand on their lower edge, and limbs turn where they come nearest to the body's middle.
    /// </summary>
    private static SKPoint PivotOf(XElement group, SKRect area, SKRect body, bool isInner)
    {
        if ((string?)group.Attribute("data-pivot") is { } given)
        {
            float[] numbers = DrawingPainter.Numbers(given);
            return new(numbers[0], numbers[1]);
        }
        if (isInner)
            return new(area.MidX, area.MidY);
        if (Id(group) is "body" or "shadow")
            return new(area.MidX, area.Bottom);
        // With the body's middle at 100, 150, a limb covering 120 to 160 across and 140 to 220
        // down turns around 120, 150.
        return new(Math.Clamp(body.MidX, area.Left, area.Right), Math.Clamp(body.MidY, area.Top, area.Bottom));
    }
}

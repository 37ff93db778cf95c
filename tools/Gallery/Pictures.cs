/*
 * Holds three drawings written as SVG in the source and parsed when the type is initialized, so
 * pages share one instance of each. Coin and Ribbon become pictures for Image widgets; Dragon
 * becomes a figure, and the ids on its groups, such as arm-left or eyes, name its parts. Its
 * eyes-shut group starts undisplayed, so the open eyes show at first. If one text failed to parse,
 * none of the three could be used, because they share one type initializer.
 */
using Engine.Graphics;

namespace Gallery;

/// <summary>Small drawings of the manual's own, so that its pages need no game content.</summary>
static class Pictures
{
    /// <summary>
    /// SVG paints in document order: the disc, its shade, the star and last the gleam, so moving
    /// the disc down would hide the rest. The outline is centred on the circle's edge, so the coin
    /// reaches 28 + 4 / 2 = 30 units from its centre at 32 and spans 2 to 62 of the 64, with
    /// nothing cut off.
    /// </summary>
    public static Picture Coin { get; } = new(Drawing.Parse("coin", """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
          <circle cx="32" cy="32" r="28" fill="#F8C63D" stroke="#3B2347" stroke-width="4"/>
          <path d="M14 46a23 23 0 0 0 41-22a28 28 0 0 1-41 22Z" fill="#DB9426"/>
          <path d="M32 15l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1Z" fill="#FFE48A" stroke="#B9761B" stroke-width="2" stroke-linejoin="round"/>
          <path d="M13 26q4-10 13-13" fill="none" stroke="#FFF6D6" stroke-width="4" stroke-linecap="round"/>
        </svg>
        """), 52);

    /// <summary>
    /// The border keeps the corners whole when the ribbon is stretched. In the drawing's units the
    /// studs lie 8 to 16 from their nearest edges, within borders of 22 and 20. What stretches is
    /// the middle, 72 - 2 × 22 = 28 wide and 52 - 2 × 20 = 12 high, so a stud moved in there would
    /// be pulled out of shape.
    /// </summary>
    public static Picture Ribbon { get; } = new(Drawing.Parse("ribbon", """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 52">
          <rect x="2" y="2" width="68" height="48" rx="12" fill="#5B3F8C" stroke="#3B2347" stroke-width="3"/>
          <rect x="7" y="7" width="58" height="38" rx="8" fill="none" stroke="#E9A93A" stroke-width="2"/>
          <circle cx="12" cy="12" r="4" fill="#F8C63D"/><circle cx="60" cy="12" r="4" fill="#F8C63D"/>
          <circle cx="12" cy="40" r="4" fill="#F8C63D"/><circle cx="60" cy="40" r="4" fill="#F8C63D"/>
        </svg>
        """), 72) { Border = (22, 20, 22, 20) };

    /// <summary>A sock puppet of a dragon: enough parts to show what clips can move.</summary>
    public static Figure Dragon { get; } = Drawing.Parse("dragon", """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 320" stroke-linejoin="round" stroke-linecap="round">
          <ellipse id="shadow" cx="160" cy="290" rx="92" ry="13" fill="#3B2347" fill-opacity="0.18"/>
          <g id="back"><path d="M216 196q66-22 74-84q-26 16-44 8q0 26-36 36Z" fill="#F2705B" stroke="#3B2347" stroke-width="5"/></g>
          <g id="arm-right"><path d="M222 214q30 4 32 30q-18 10-38-4Z" fill="#5F9488" stroke="#3B2347" stroke-width="5"/></g>
          <g id="body">
            <path d="M160 62c62 0 84 52 84 118s-20 110-84 110s-84-44-84-110s22-118 84-118Z" fill="#6FB7A6" stroke="#3B2347" stroke-width="5"/>
            <path d="M240 150c10 78-16 134-80 136c42-16 66-62 80-136Z" fill="#4F9384"/>
            <path d="M160 190c36 0 50 30 50 58s-16 40-50 40s-50-12-50-40s14-58 50-58Z" fill="#F7E8B8" stroke="#3B2347" stroke-width="3"/>
            <path d="M120 226h80M116 252h88" stroke="#D9C07E" stroke-width="4" fill="none"/>
            <path d="M124 68l8-34 22 26 18-32 14 34" fill="#F2705B" stroke="#3B2347" stroke-width="5"/>
            <path d="M96 112q10-26 34-34" stroke="#D6F2E6" stroke-width="7" fill="none"/>
            <ellipse cx="102" cy="176" rx="13" ry="8" fill="#F58FA8" fill-opacity="0.7"/><ellipse cx="218" cy="176" rx="13" ry="8" fill="#F58FA8" fill-opacity="0.7"/>
            <g id="eyes">
              <ellipse cx="126" cy="136" rx="21" ry="25" fill="#FFFFFF" stroke="#3B2347" stroke-width="4"/><ellipse cx="194" cy="136" rx="21" ry="25" fill="#FFFFFF" stroke="#3B2347" stroke-width="4"/>
              <ellipse cx="131" cy="140" rx="11" ry="14" fill="#3B2347"/><ellipse cx="189" cy="140" rx="11" ry="14" fill="#3B2347"/>
              <circle cx="127" cy="134" r="5" fill="#FFFFFF"/><circle cx="185" cy="134" r="5" fill="#FFFFFF"/>
            </g>
            <g id="eyes-shut" display="none"><path d="M106 138q20 16 40 0M174 138q20 16 40 0" fill="none" stroke="#3B2347" stroke-width="6"/></g>
            <g id="mouth"><path d="M138 174q22 20 44 0" fill="none" stroke="#3B2347" stroke-width="5"/><path d="M150 181l5 10 6-8Z" fill="#FFFFFF" stroke="#3B2347" stroke-width="3"/></g>
          </g>
          <g id="arm-left"><path d="M96 214q-30 4-32 30q18 10 38-4Z" fill="#6FB7A6" stroke="#3B2347" stroke-width="5"/></g>
        </svg>
        """).ToFigure(1.5f);
}

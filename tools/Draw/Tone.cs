namespace Draw;

/// <summary>A colour and the darker one that it has on the side away from the light, both as #RRGGBB.</summary>
internal readonly record struct Tone(string Color, string Shade);

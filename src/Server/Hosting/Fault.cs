namespace Server.Hosting;

/// <summary>Something that a test lets go wrong with a request: see <see cref="Faults"/>.</summary>
public delegate Task Fault(HttpContext context, RequestDelegate next);

using Microsoft.AspNetCore.Http.Metadata;

namespace Server.Hosting;

/// <summary>Marks the few addresses that take more than others.</summary>
internal sealed record LargestBody(long? MaxRequestBodySize) : IRequestSizeLimitMetadata;

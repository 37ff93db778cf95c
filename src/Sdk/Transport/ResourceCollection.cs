using System.Text.Json.Nodes;

namespace TallowmereSdk;

/// <summary>How the services wrap a list of records.</summary>
internal record ResourceCollection<T>(JsonObject? Meta, JsonObject? Links)
{
    public List<T> Data { get; init => field = value ?? []; } = [];
}

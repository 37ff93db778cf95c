using System.Text.Json.Nodes;

namespace TallowmereSdk;

/// <summary>How the services wrap one record.</summary>
internal record Resource<T>(T? Data, JsonObject? Meta, JsonObject? Links);

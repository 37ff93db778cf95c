namespace Client.Services;

/// <summary>Reports crashes to those who can mend them.</summary>
public interface ICrashKit
{
    bool IsThere { get; }
    void Start(string environment, string release);

    /// <summary>Goes along with all later reports.</summary>
    void SetContext(string userId, IReadOnlyDictionary<string, string> tags);
}

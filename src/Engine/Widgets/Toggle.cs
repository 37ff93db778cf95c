namespace Engine.Widgets;

/// <summary>On or off; a click changes it.</summary>
public sealed class Toggle : Button
{
    public Toggle() => Clicked += () =>
    {
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    };

    public event Action<bool>? Changed;

    /// <summary>Setting it tells nobody.</summary>
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    /// <summary>Seen only while it is on.</summary>
    public Graphic? Mark
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    private void ShowMark()
    {
        Mark?.Enabled = IsOn;
    }
}

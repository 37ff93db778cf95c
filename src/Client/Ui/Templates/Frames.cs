using Engine.Widgets;

namespace Client.Ui;

/// <summary>Grounds that other things stand on: <c>new("Head", Frames.Inner(), new Row { … })</c>.</summary>
public static class Frames
{
    /// <summary>For the side panel and popups.</summary>
    public static Image Panel() => Of("panel");

    /// <summary>For strips such as the one with the zones.</summary>
    public static Image Small() => Of("panel-small");

    /// <summary>For what is sunk into a panel.</summary>
    public static Image Inner() => Of("panel-inner");

    public static Image Tooltip() => Of("tooltip");

    public static Image Badge() => Of("badge");

    public static Image Field() => Of("field");

    /// <summary>Any frame of <c>frames.json</c>.</summary>
    public static Image Of(string name) => new() { Picture = UiPictures.Frame(name) };
}

using Engine.Hosts;

namespace Client.Tests;

static class Answers
{
    /// <summary>Says yes to a question as somebody does who has read it: at first it takes no answer.</summary>
    public static void Agree(this HeadlessHost host, string button = "Button A")
    {
        host.Run(0.6f);
        host.Click(button);
    }
}

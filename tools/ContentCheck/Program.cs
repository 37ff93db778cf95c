using ContentCheck;
using Logic.Core;
using Logic.Machine;

// Checks the game's content and lists which pictures are still to be drawn. With --quiet it tells only what is wrong.
var arguments = new LaunchArguments(args);
Platform.Install(new FileBridge(new LaunchArguments("--data", Path.GetTempPath()), new HostServices()));
ServerTimeKeeper.synchronize(null, "", DateTimeOffset.UtcNow.ToUnixTimeMilliseconds(), useLocal: false, null, 0);

Log.Write = _ => { };

var findings = ContentRules.Check();
foreach (string fault in findings.Faults)
    Console.WriteLine(fault);
if (!arguments.Has("quiet"))
{
    foreach (string remark in findings.Remarks)
        Console.WriteLine(remark);
    Console.WriteLine(findings.Faults.Count == 0 ? "The content is complete." : $"{findings.Faults.Count} faults.");
}
return findings.Faults.Count == 0 ? 0 : 1;

using Client.Benchmarks;

// Whole frames of the whole game in its window:
//   xvfb-run -s "-screen 0 1920x1080x24" dotnet run -c Release --project bench/Client.Benchmarks -- FRAMES [FRAMES-A-SECOND [desktop|phone [MOMENT]]]
// A moment is one of those that LateGame names. It is played again and again.
return LateGame.Run(
    args.Length > 0 ? int.Parse(args[0]) : 2000, args.Length > 1 ? int.Parse(args[1]) : 100_000, args.ElementAtOrDefault(2) ?? "desktop", args.ElementAtOrDefault(3));

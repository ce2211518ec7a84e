// bench [name]: without a name, everything.
(string Name, Action Run)[] all =
[
    ("world", WorldBench.Run),
    ("squads", SquadBench.Run),
    ("clubs", ClubBench.Run),
    ("faces", FaceBench.Run),
    ("figures", FigureBench.Run),
    ("staff", StaffBench.Run),
    ("season", SeasonBench.Run),
    ("match", MatchBench.Run),
    ("days", DayBench.Run),
    ("market", MarketBench.Run),
    ("screens", ScreenBench.Run),
    ("live", LiveBench.Run),
    ("moments", MomentBench.Run),
    ("ground", GroundBench.Run),
];
foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name)) run();

namespace Pitchvane.Game;

/// <summary>What is fixed about a continental competition.</summary>
/// <param name="GroupRound">The round that is played in groups.</param>
/// <param name="Regions">Where its clubs come from.</param>
/// <param name="Hosts">The final is played in the first of these countries that neither club is from.</param>
/// <param name="Rounds">Their days, with so many matches on each.</param>
/// <param name="Prizes">By round and result; null stands for any.</param>
public sealed record ContinentalPlan(
    string ID, Phrase Name, string ShortName, FixtureType Type, int GroupRound, Country[] Regions, Country[] Hosts,
    (DayOfWeek Day, int Matches, int[] Weeks)[] Rounds, (int Round, int? Result, int Money)[] Prizes)
{
    public FixtureGenerator.TargetDate[] Dates { get; } =
        [.. Rounds.SelectMany((x, i) => x.Weeks.Select(week => new FixtureGenerator.TargetDate(week, x.Day, x.Matches, (byte)(i + 1))))];

    public bool IsFor(Country country) => Regions.Contains(Utils.GetRegionFromCountry(country));

    public int GetPrize(int round, int result) =>
        Array.Find(Prizes, x => x.Round == round && (x.Result ?? result) == result).Money;
}

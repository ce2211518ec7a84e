namespace Pitchvane.Game;

public sealed partial class CupData
{
    /// <summary>Half of those who are in play come through. Only a country's first cup has replays, up to the quarter-finals.</summary>
    private void AddRounds(CupPlan plan)
    {
        var ties = 0;
        HashSet<int> tiers = [];
        for (var i = 0; i < plan.Rounds.Length; i++)
        {
            var round = plan.Rounds[i];
            ties = (ties + round.Entrants.Sum(x => x.Count)) / 2;
            if (round.KeptFree is not null) tiers.Clear();
            tiers.UnionWith(round.KeptFree ?? round.Entrants.Select(x => x.Tier));
            var type = round.Return is not null ? RoundType.TwoLeg : plan.Tier == 1 && ties > 2 ? RoundType.ReplayOnDraw : RoundType.OneLeg;
            var dates = round.Return is var (week, day) ? [(round.Week, round.Day), (week, day)] : new[] { (round.Week, round.Day) };
            AddRound(
                i + 1, NameRound(i + 1, ties, plan.Qualifying), type,
                [.. Catalogue.Leagues.Where(x => x.Country == plan.Country && tiers.Contains(x.Tier)).Select(x => x.ID)],
                [.. dates.Select(x => new FixtureGenerator.TargetDate(x.Week, x.Day, ties, 0))],
                [.. round.Entrants.Select(x => new Participants(x.Tier, plan.Country, x.Count, x.Order))]);
        }
    }

    private static string NameRound(int round, int ties, int qualifying) => ties switch
    {
        1 => "Final",
        2 => "Semi Final",
        4 => "Quarter Final",
        _ => round <= qualifying ? $"Qualifying Round {round}" : $"Round {round - qualifying}",
    };
}

namespace Pitchvane.Game;

/// <summary>Every Monday, the best eleven of the user's league and the manager with the best week.</summary>
public sealed partial class GameController
{
    private const int FewestCandidates = 30, FewestFixtures = 3, Substitutes = 7;

    public void CalculateTeamOfTheWeek(Club? myClub)
    {
        if (myClub?._currentLeague is not { } league) return;
        var today = DateManager.gameDate;
        var fixtures = FixtureManager.GetAllFixturesForCompetitionBetweenDates(league._compID!, today.AddDays(-8), today.AddDays(-1));
        if (fixtures.Count < FewestFixtures) return;
        var candidates = DataManager.Players.Where(x => x._currentClub?._currentLeague == league && x.PlayedLastMatch)
            .OrderByDescending(x => x._matchRating[0]).ToList();
        if (candidates.Count < FewestCandidates) return;

        var formation = ChooseFormation(candidates);
        List<Player?> team = [];
        for (var slot = 0; slot < 11; slot++)
        {
            var pick = GetBestPlayerForPosition(candidates, FormationManager.GetRoleForPos(formation, slot));
            team.Add(pick);
            if (pick != null) candidates.Remove(pick);
        }
        var bench = PickBench(candidates);
        // A week without one of ours is not worth a letter.
        if (team.Concat(bench).Any(x => x?._currentClub == myClub))
            MailManager.AddMail(Mail.MailType.TeamOfTheWeek, MailManager.GetFromMyClubAddress(), 6, 0, Mail.Done,
                carries: new WeeksEleven(formation, FindManagerOfTheWeek(league, fixtures)?._staffID ?? -1, team, bench));
    }

    /// <summary>Somebody who plays there, or could nearly as well.</summary>
    public static Player? GetBestPlayerForPosition(List<Player> orderedPotentialPlayers, PlayingPosition pos) =>
        orderedPotentialPlayers.Find(x => x._position == pos)
        ?? orderedPotentialPlayers.Find(x => x.GetPositionalEffectiveness(pos) > SquadAdvice.outOfPositionAllowance);

    /// <summary>At most two of a kind sit on the bench.</summary>
    public static Player? GetBestSub(List<Player> orderedPotentialPlayers, List<PlayingPosition> rolesUsed) =>
        orderedPotentialPlayers.Find(x => rolesUsed.Count(y => y == x._position) < 2);

    /// <summary>The week's five best outfield players say how the team lines up.</summary>
    private static FormationID ChooseFormation(List<Player> candidates)
    {
        var best = candidates.Where(x => x._position != PlayingPosition.GK).Take(5).Select(x => x._position).ToList();
        if (best.Exists(x => x is PlayingPosition.LWB or PlayingPosition.RWB)) return FormationID.Preset_352;
        if (!best.Contains(PlayingPosition.CAM) && best.Exists(x => x is PlayingPosition.LM or PlayingPosition.RM))
            return FormationID.Preset_442;
        return best.Count(x => x == PlayingPosition.CDM) >= 2 ? FormationID.Preset_4231 : FormationID.Preset_433;
    }

    private static List<Player?> PickBench(List<Player> candidates)
    {
        List<Player> bench = [];
        List<PlayingPosition> rolesUsed = [];
        while (bench.Count < Substitutes && GetBestSub(candidates, rolesUsed) is { } pick)
        {
            bench.Add(pick);
            rolesUsed.Add(pick._position);
            candidates.Remove(pick);
        }
        return [.. bench.OrderBy(x => x._position), .. Enumerable.Repeat<Player?>(null, Substitutes - bench.Count)];
    }

    /// <summary>Level on points, the better-placed club's manager.</summary>
    private static Staff? FindManagerOfTheWeek(League league, List<Fixture> fixtures) =>
        league.GetLeagueTable().FindAll(x => Staff.IsReal(x.GetStaffMember(StaffType.Manager)))
            .MaxBy(club => fixtures.Where(x => x.Involves(club)).Sum(x => x.GetWinner() is not { } winner ? 1 : winner == club ? 3 : 0))
            ?.GetStaffMember(StaffType.Manager);
}

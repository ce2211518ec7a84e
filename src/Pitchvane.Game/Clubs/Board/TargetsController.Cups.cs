namespace Pitchvane.Game;

/// <summary>How far the board expects the club to go in a cup, by its strength among the entrants.</summary>
public sealed partial class TargetsController
{
    public static CupTarget GetDomesticCupTarget() =>
        MyClub is { } club
            ? GetDomesticCupTarget(DataManager.Clubs.FindAll(x => x._countryID == club._countryID))
            : CupTarget.FirstRound;

    public static CupTarget GetDomesticCupTarget(List<Club> teams) => GetPlaceAmong(teams) switch
    {
        null => CupTarget.FirstRound,
        < 4 => CupTarget.Final,
        < 8 => CupTarget.SemiFinals,
        < 16 => CupTarget.QuarterFinals,
        < 32 => CupTarget.Last16,
        < 50 => CupTarget.ThirdRound,
        _ => CupTarget.FirstRound,
    };

    public static CupTarget GetContinentalCupTarget(List<Club> qualifiedTeams, string cupID) => GetPlaceAmong(qualifiedTeams) switch
    {
        null => CupTarget.FirstRound,
        < 4 => CupTarget.Final,
        < 8 => CupTarget.SemiFinals,
        < 16 => CupTarget.QuarterFinals,
        < 26 => CupTarget.Last16,
        < 32 when cupID == Catalogue.EuropaLeague.ID => CupTarget.Last16,
        _ => CupTarget.FirstRound,
    };

    /// <summary>The first rounds go by the names that the cup gives them: some begin with qualifying rounds.</summary>
    public static string GetCompetitionTargetString(string compID, CupTarget target) => target switch
    {
        CupTarget.Final => Texts.Get("Final"),
        CupTarget.SemiFinals => Texts.Get("Semifinals"),
        CupTarget.QuarterFinals => Texts.Get("Quarterfinals"),
        CupTarget.Last16 => Texts.Get("Last16"),
        _ => CompetitionManager.GetRoundName(compID, GetRoundAskedFor(compID, target)),
    };

    /// <summary>Whether the club has come as far as it should; <paramref name="current"/> says how far it is.</summary>
    public static bool HasHitCupTarget(string compID, CupTarget cupTarget, out string current)
    {
        current = "";
        if (MyClub is not { } club || compID.Length == 0) return false;
        if (CompetitionManager.GetCompetitionWinner(compID) == club)
        {
            current = Texts.Get("RewardCupWin");
            return true;
        }
        var round = -1;
        foreach (var game in FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, compID)) round = Math.Max(round, game._round);
        if (round >= 0) current = CompetitionManager.GetRoundName(compID, round);
        return round >= GetRoundAskedFor(compID, cupTarget);
    }

    /// <summary>Without having come so far, the club was missing when the next round was drawn.</summary>
    private static bool HasMissed(string compID, CupTarget cupTarget)
    {
        if (MyClub is not { } club || HasHitCupTarget(compID, cupTarget, out _)) return false;
        var games = FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, compID);
        if (games.Count == 0 || games.Exists(x => !x._played)) return false;
        var last = games.Max(x => x._round);
        return FixtureManager.InCompetition(compID).Exists(x => x._round > last && x._homeTeam is not null);
    }

    /// <summary>How far the club has come in a continental cup, whose rounds have no names of their own.</summary>
    public static string GetContinentalStage(TargetType target)
    {
        if (MyClub is not { } club || CompetitionManager.FindContinental(GetCupID(target)) is not { } cup) return "";
        var games = FixtureManager.GetAllFixturesForClubInCompetition(club._clubID, cup.ID);
        if (games.Count == 0) return "";
        var round = games.Max(x => x._round);
        return round < cup.GroupRound ? Texts.Get("UI_QualifyingRound", round)
            : round == cup.GroupRound ? Texts.Get("GroupStage")
            : cup.FinalRound - round is var left and <= (int)CupTarget.Last16 ? GetCompetitionTargetString(cup.ID, (CupTarget)left)
            : Texts.Get("Finals");
    }

    private static int GetRoundAskedFor(string compID, CupTarget target) => target switch
    {
        CupTarget.Final or CupTarget.SemiFinals or CupTarget.QuarterFinals or CupTarget.Last16 =>
            CompetitionManager.GetRoundCount(compID) - (int)target,
        CupTarget.ThirdRound => Math.Min(3, CompetitionManager.GetRoundCount(compID) - (int)CupTarget.Last16),
        _ => compID == Catalogue.ChampionsLeague.ID ? 3 : 1,
    };

    public bool HasHitDomesticCupTarget()
    {
        var slot = Array.IndexOf(targets, TargetType.CupTarget);
        return slot >= 0 && HasHitCupTarget(GetCupID(TargetType.CupTarget), (CupTarget)targetValues[slot], out _);
    }

    public bool HasHitInterantionalCupTarget(out TargetType internationTarget, out int targetSlot)
    {
        targetSlot = Array.FindIndex(targets, IsContinental);
        internationTarget = targetSlot < 0 ? TargetType.None : targets[targetSlot];
        return targetSlot >= 0 && HasHitCupTarget(GetCupID(internationTarget), (CupTarget)targetValues[targetSlot], out _);
    }

    public static bool IsContinental(TargetType target) => target is >= TargetType.ChampsLeagueTarget and <= TargetType.CopaLibatoresTarget;

    /// <summary>The cup that a target is about.</summary>
    public static string GetCupID(TargetType target) => target switch
    {
        TargetType.CupTarget => MyClub is { } club ? CompetitionManager.GetCupID(club._countryID, 1) : "",
        TargetType.ChampsLeagueTarget => Catalogue.ChampionsLeague.ID,
        TargetType.EuropaLeagueTarget => Catalogue.EuropaLeague.ID,
        TargetType.CopaLibatoresTarget => Catalogue.Copa.ID,
        _ => "",
    };

    /// <summary>How many are stronger than the user's club; -1 when it does not take part, null without a club.</summary>
    private static int? GetPlaceAmong(List<Club> teams)
    {
        if (MyClub is not { } own) return null;
        var index = teams.IndexOf(own);
        if (index < 0) return -1;
        var rating = own.GetClubRating();
        return teams.Where((x, i) => x.GetClubRating() > rating || (i < index && x.GetClubRating() == rating)).Count();
    }
}

namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    /// <summary>Every finished competitive fixture passes here once.</summary>
    /// <param name="skipChecks">Set for results that were invented, not played.</param>
    public static void ReportMatchResult(Fixture fixture, bool skipChecks)
    {
        if (!fixture.IsCompetitive) return;
        MoveFans(fixture);
        if (WillFixtureBeTelevised(fixture, null))
        {
            var share = GetTVShare(fixture);
            fixture._homeTeam!._financeController.AwardTvMoney(share);
            fixture._awayTeam!._financeController.AwardTvMoney(share);
            // For a small club it is more than the rest of the year: who has nobody to announce it is told the morning after.
            if (fixture._fixtureType == FixtureType.Playoffs && MyClub is { } club && fixture.Involves(club)
                && club.GetStaffMember(StaffType.CommercialManager) is null)
                MailManager.AddMail(Mail.MailType.PlayoffTelevision, MailManager.GetFromMyClubAddress(), 7, 1, Mail.WantsAttention,
                    carries: new Amount(share));
        }
        FindOwner(fixture)?.ReportMatchResult(fixture, skipChecks);
        if (fixture._fixtureType is FixtureType.Champs or FixtureType.Euro) EuroLeague.DrawGroupsWhenDue();
        DataManager.CurrentUser?.diary?.UpdateForNewFixtures();
    }

    public static bool GoToExtraTime(Fixture fixture) => GetCompetition(fixture._compID).GoToExtraTime(fixture);

    public static int GetRevenueType(Fixture f) => GetCompetition(f._compID).GetRevenueType(f);

    /// <summary>The name of the ground. Continental finals go to a country of neither club.</summary>
    public static string GetFixtureVenue(Fixture fixture)
    {
        if (FindContinental(fixture._compID) is { } continental && fixture._round == continental.FinalRound)
        {
            var host = Array.Find(continental.Plan.Hosts, x => x != fixture._homeTeam?._countryID && x != fixture._awayTeam?._countryID);
            return GetTopRatedClubFromCountry(host)?.GetGroundName() ?? Texts.Get("NationalStadium");
        }
        return fixture.IsOnNeutralGround ? Texts.Get("NationalStadium") : fixture._homeTeam?.GetGroundName() ?? "";
    }

    /// <summary>Whether the fixture belongs to a knockout tie, and to which kind.</summary>
    public static bool GetCupFixtureDetails(Fixture fixture, out int numRounds, out CupData.RoundType roundType)
    {
        roundType = CupData.RoundType.OneLeg;
        numRounds = -1;
        if (FindContinental(fixture._compID) is { } continental)
        {
            numRounds = continental.FinalRound;
            if (fixture._round != continental.GroupRound && fixture._round != numRounds) roundType = CupData.RoundType.TwoLeg;
            return fixture._round != continental.GroupRound;
        }
        if (FindCup(fixture._compID) is not { } cup) return false;
        numRounds = cup.GetRoundCount();
        roundType = cup.GetRound(fixture._round)?._roundType ?? CupData.RoundType.OneLeg;
        return true;
    }

    public static void CheckForCompetitionMessages(int result, Fixture fixture, int ourRank, Club opponent, int opponentRank)
    {
        if (fixture._fixtureType != FixtureType.WinnersCup)
            FindOwner(fixture)?.CheckForCompetitionMessages(result, fixture, ourRank, opponent, opponentRank);
    }

    internal static bool SendDrawMail(Fixture fixture, bool final)
    {
        if (MyClub is not { } club || !fixture.Involves(club)) return false;
        MailManager.AddMail(
            final ? Mail.MailType.CupDrawFinal : Mail.MailType.CupDraw, MailManager.GetFromMyClubAddress(), 7, 1,
            club: fixture.GetOpponentOf(club), carries: new NextMatch(fixture), fixedString: fixture._compID);
        return true;
    }

    /// <summary>Some of the loser's followers go over to the winner.</summary>
    private static void MoveFans(Fixture fixture)
    {
        if (fixture.GetWinner() is not { } winner || fixture.GetLoser() is not { } loser) return;
        var fans = Math.Min(2000, Math.Min(loser._fanbase / 1000, winner._fanbase / 1000));
        winner.AdjustFanbase(fans);
        loser.AdjustFanbase(-fans);
    }

    private static Competition? FindOwner(Fixture fixture) => fixture._fixtureType switch
    {
        FixtureType.DomCup => FindCup(fixture._compID),
        FixtureType.League or FixtureType.Playoffs => FindLeague(fixture._compID),
        FixtureType.Euro or FixtureType.Champs or FixtureType.Copa => FindContinental(fixture._compID),
        FixtureType.WinnersCup => GetCompetition(fixture._compID),
        _ => null,
    };
}

namespace Pitchvane.Game;

/// <summary>What the strip of news tells today: the moves of the last days, or the day's matches.</summary>
public static class NewsBarTexts
{
    private const int DaysTold = 5;

    public static List<string> GetTransferMessages()
    {
        List<string> texts = [];
        foreach (var move in TransferMarket.globalTransferHistory)
            if (move.player != null && (DateManager.gameDate - move.timeStamp).Days <= DaysTold) texts.Add(Tell(move, move.player));
        foreach (var move in StaffTransferMarket.globalStaffTransferHistory)
            if (move.staff != null && Tell(move, move.staff) is { } text) texts.Add(text);
        return texts;
    }

    /// <summary>Each match after the name of its competition, where that changes.</summary>
    public static List<string> GetFixtureMessages()
    {
        List<string> texts = [];
        string? competition = null;
        foreach (var fixture in ChooseFixtures())
        {
            if (!fixture._played) continue;
            if (fixture._compID != competition || texts.Count == 0) texts.Add(CompetitionManager.GetCompetitionName(fixture._compID));
            competition = fixture._compID;
            if (fixture is { _homeTeam: not null, _awayTeam: not null }) texts.Add(Tell(fixture));
        }
        return texts;
    }

    private static string Tell(TransferHistory move, Player player)
    {
        string name = player._playerName, to = move.to?._clubName ?? "", from = move.from?._clubName ?? "";
        if (move.IsLoan) return Texts.Get(GetLoanKey(player._loanExpiryMonth), name, to, from);
        var isPromoted = player.WasScholar && move.from == null && move.to == MyClub; // others sign those whom the academy let go
        if (move.fee == 0) return Texts.Get(isPromoted ? "NewsBarYouthPromoted" : "NewsBarFreeTransfer", name, to);
        if (!move.IsRenewal) return Texts.Get("NewsBarTransfer", name, to, from, Utils.GetSumInShort(move.fee));
        return Texts.Get("NewsbarTopPlayer", name, player.GetContractExpiryYear() - DateManager.gameDate.Year, to,
            Money(move.NewWage));
    }

    private static Phrase GetLoanKey(int lastMonth)
    {
        var (month, end) = (DateManager.gameDate.Month, DateManager.GetEndOfSeasonDate().Month);
        if (lastMonth == end || (lastMonth == 0 && month < end)) return "NewsBarEndofSeason";
        if (lastMonth == 0) return "NewsBarLoan";
        if (lastMonth == 12) return "NewsBarEndofDec";
        return lastMonth - month + (month > lastMonth ? 12 : 0) <= 1 ? "NewsBarLoan1m" : "NewsBarLoan3m";
    }

    private static string? Tell(StaffTransferHistory move, Staff staff)
    {
        var type = staff.GetStaffRole(false);
        string role = Utils.GetRoleString(type), from = move.from?._clubName ?? "";
        return type switch
        {
            StaffType.Manager => move.to == null
                ? Texts.Get("NewsBarManagerSacked", staff._name, role, from)
                : Texts.Get("NewsBarManagerAppointed", staff._name, role, move.to._clubName, move.term),
            StaffType.AssistantManager1 or StaffType.AssistantManager2 or StaffType.HeadCoach => move.to == null
                ? Texts.Get("NewsBarStaffLeft", role, staff._name, from)
                : Texts.Get("NewsBarStaffAppointed", staff._name, move.to._clubName, role),
            _ => null,
        };
    }

    /// <summary>All matches of the day; on the user's match day those that he will ask about.</summary>
    private static IEnumerable<Fixture> ChooseFixtures()
    {
        var today = FixtureManager.GetFixturesForDate(DateManager.gameDate);
        if (GameController.Instance is not { _myClub: { } club, _todaysFixture: { } ours }) return today;
        var playOff = ours._fixtureType == FixtureType.Playoffs;
        if (!playOff && ours._compID?.Length > 3)
            return today.Where(x => x._compID == ours._compID && x._homeTeam != null && x._awayTeam != null);
        return today.Where(x => (!playOff || x._fixtureType == FixtureType.Playoffs)
            && x._homeTeam?._countryID == club._countryID && x._awayTeam?._countryID == club._countryID)
            .OrderBy(x => x._homeTeam!.GetTier(false));
    }

    private static string Tell(Fixture fixture) => fixture.PlayoffStage == PlayoffStage.Final && fixture._played
            ? Texts.Get("NewsBarPlayOffFinal", fixture.GetWinner()?._clubName, CompetitionManager.GetCompetitionName(fixture._compID))
            : Scoreline.WithClubs(fixture);
}

namespace Pitchvane.Game;

/// <summary>The user's second team: an opponent on Monday, a squad on Thursday, a friendly on Friday.</summary>
public sealed partial class Club
{
    private const int mostU23Tiers = 3, enoughU23Opponents = 15, u23MailExpiry = 7;

    private Staff? U23Manager => GetStaffMember(StaffType.U23Manager);

    private static Club? U23Opponent => DataManager.GetClub(DataManager.CurrentUser?.U23OpponentClubID ?? -1);

    /// <summary>What the day that has just begun brings the user's second team.</summary>
    public void CheckU23Week()
    {
        if (DataManager.CurrentUser is not { } user) return;
        var today = DateManager.gameDate;
        if (today is { DayOfWeek: DayOfWeek.Monday, Month: > 8 or < 4 }) CheckForU23Game();
        if (user.U23OpponentClubID == -1) return;
        switch (today.DayOfWeek)
        {
            case DayOfWeek.Thursday: SendU21PreMatchAlertAndSetUpSquad(); break;
            case DayOfWeek.Friday: SendU21MatchAlert(); break;
            case DayOfWeek.Sunday: user.U23OpponentClubID = -1; break;
        }
    }

    /// <summary>Not in summer, not while the nations play, and not when the first team plays in the middle of the week.</summary>
    public bool CanPlayU23GameThisWeek() => DateManager.gameDate.Month is not (>= 5 and <= 7)
        && !CompetitionManager.IsInternationalBreak()
        && U23Manager is not null
        && FixtureManager.GetNextFixtureForClub(this) is { } next
        && next._matchDate.DayOfWeek is not (DayOfWeek.Tuesday or DayOfWeek.Wednesday or DayOfWeek.Thursday);

    public void CheckForU23Game()
    {
        if (DataManager.CurrentUser is not { } user) return;
        var opponent = CanPlayU23GameThisWeek() ? SelectU23OpponentAndSendMail() : null;
        user.U23OpponentClubID = opponent?._clubID ?? -1;
    }

    public Club? SelectU23OpponentAndSendMail()
    {
        if (DataManager.CurrentUser is not { } user || U23Manager is not { } manager) return null;
        var tiers = Math.Min(CompetitionManager.GetLeagueCountForCountry(GetCountry()), mostU23Tiers);
        var neighbours = DataManager.Clubs.FindAll(x => x._tier >= 1 && x._tier <= tiers && x.GetCountry() == GetCountry()
            && x != this && x._clubID != user.U23OpponentClubID);
        var candidates = neighbours.FindAll(x => x.U23Manager is not null
            && x._squadController._allPlayers.Exists(player => player._squadStatus == SquadStatus.Prospects));
        if (candidates.Count < enoughU23Opponents) candidates = neighbours;
        if (candidates.Count == 0) return null;
        var opponent = candidates[Rng.Next(0, candidates.Count)];
        user.userMessageData.FirstTeamPlayersApprovedForNextU23Match = true;
        var helpers = ProposeU23Squad();
        if (user is { watchU23Matches: true, InBoardroom: true })
            MailManager.AddMail(Mail.MailType.U23GameThisWeek, manager._name, u23MailExpiry, club: opponent, fixedString: helpers);
        return opponent;
    }

    /// <summary>
    /// Whoever manages the club hears who would play now, and if he wants to watch, he has the last word. A boardroom has been told on
    /// Monday.
    /// </summary>
    public void SendU21PreMatchAlertAndSetUpSquad()
    {
        if (DataManager.CurrentUser is not { InBoardroom: false } user) return;
        if (GetAssistantManager() is not { } assistant || U23Manager is null || U23Opponent is not { } opponent) return;
        var helpers = ProposeU23Squad();
        if (user.watchU23Matches)
            MailManager.AddMail(Mail.MailType.U23GameThisWeekToManager, assistant._name, u23MailExpiry, 0, Mail.DecideNow, club: opponent,
                fixedString: helpers);
    }

    /// <summary>Plays the match, unless the user may want to watch it.</summary>
    public void SendU21MatchAlert()
    {
        if (DataManager.CurrentUser is not { } user) return;
        if (!user.watchU23Matches) QuickSimU23Match();
        else if (U23Manager is { } manager && U23Opponent is { } opponent && user.userMessageData.PlayersApprovedForNextU23Match.Count > 1)
            MailManager.AddMail(Mail.MailType.WatchU23Match, manager._name, u23MailExpiry, 0, Mail.DecideNow, club: opponent);
    }

    /// <summary>Notes who is to play, and names those of the first team.</summary>
    private string? ProposeU23Squad()
    {
        var proposed = _squadController.GetAllPlayersInU23Match(true);
        var approved = DataManager.UserMsgData()!.PlayersApprovedForNextU23Match;
        approved.Clear();
        approved.AddRange(proposed.Select(x => x._pID));
        var helpers = proposed.FindAll(x => x._squadStatus == SquadStatus.Reserves);
        return helpers.Count == 0 ? null : string.Join(Texts.Get("NewLine"), helpers.Select(x => x._playerName));
    }

    /// <summary>Today's match, at home as often as not. It never joins the season's fixtures.</summary>
    public Fixture? GetU23MatchFixture()
    {
        if (U23Manager is null || U23Opponent is not { } opponent) return null;
        var fixture = new Fixture { _compID = Catalogue.U23, _fixtureType = FixtureType.U23, _matchDate = DateManager.gameDate };
        if (Rng.Next(0, 100) > 50) fixture.SetClubs(this, opponent);
        else fixture.SetClubs(opponent, this);
        return fixture;
    }

    public void QuickSimU23Match()
    {
        if (GetU23MatchFixture() is not { } fixture) return;
        List<int> borrowed = [];
        var home = fixture._homeTeam!._squadController.GetU23MatchDaySquad(true, borrowed);
        var away = fixture._awayTeam!._squadController.GetU23MatchDaySquad(true, borrowed);
        new MatchEngine().QuickSimU23Fixture(fixture, home, away);

        var ours = (fixture._homeTeam == this ? home : away)._activePlayers.OfType<Player>()
            .Where(x => x._clubID == _clubID || x._clubID == YouthManager.SecondYearClubID).ToList();
        if (ours.Count < 2) return;
        var first = ours[Rng.Next(0, ours.Count)];
        ours.Remove(first);
        var second = ours[Rng.Next(0, ours.Count)];
        SendU23Report(fixture, first, second);
    }

    /// <summary>After a match that the user has watched: who was best, and who came next.</summary>
    public void SendU23Report(Fixture fixture)
    {
        var squad = _squadController;
        var played = squad.GetLastStarters(fixture).Concat(squad.GetLastUsedSubs(fixture))
            .Where(x => x._lastMatchStats is not null && (x._currentClub == this || x.IsScholar))
            .OrderByDescending(SquadController.GetPlayerMatchPoints).ThenByDescending(SquadController.GetPlayerExtraMatchPoints).ToList();
        if (played is [var first, var second, ..]) SendU23Report(fixture, first, second);
    }

    private void SendU23Report(Fixture fixture, Player first, Player second)
    {
        if (U23Manager is not { } manager) return;
        MailManager.AddMail(Mail.MailType.U23Game, manager._name, u23MailExpiry, club: fixture.GetOpponentOf(this),
            carries: new BestPlayers(first, second), fixedString: Scoreline.WithClubs(fixture));
    }

    public static void ShowDebugInfoU23(MatchSquad squad1, MatchSquad squad2)
    {
        foreach (var side in (MatchSquad[])[squad1, squad2])
        {
            var players = side._activePlayers.OfType<Player>().Concat(side._reserves).ToList();
            var mean = players.Count == 0 ? 0 : players.Sum(x => x.GetRoundedOverallRating()) / players.Count;
            Log.Info($"{side._manager?._currentClub?._clubName}: "
                + string.Join(", ", players.Select(x => $"{x._playerName} {x.GetRoundedOverallRating()}")) + $"; mean {mean}");
        }
    }
}

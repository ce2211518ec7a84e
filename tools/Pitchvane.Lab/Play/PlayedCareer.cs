namespace Pitchvane.Lab;

/// <summary>A career by hand, and what has to happen in it beside the days that pass.</summary>
internal sealed class PlayedCareer(Hand hand)
{
    /// <summary>In weeks. In a small country few clubs look for somebody in winter.</summary>
    private const int patience = 8;

    private readonly List<string> events = [];
    private readonly Tour tour = new(hand);
    private Club? club;

    public IReadOnlyList<string> Events => events;

    /// <summary>Three weeks into the last one, so that the game is known to go on after it.</summary>
    public void PlayThroughSummers(int count)
    {
        hand.Wait();
        for (var year = DateManager.startYear; year < DateManager.startYear + count; year++)
        {
            PlayUntil(new DateTime(year, 7, 5));
            BidForSomebody(isAlone: true);
            PlayUntil(new DateTime(year, 7, 12));
            BidForSomebody(isAlone: false);
            PlayUntil(new DateTime(year, 10, 3));
            LeaveAndComeBack(toTitle: true);
            PlayUntil(new DateTime(year, 11, 20));
            if (year == DateManager.startYear && hand.Role is PVXUser.UserRole.Manager or PVXUser.UserRole.Director) GetSacked();
            PlayUntil(new DateTime(year + 1, 3, 1));
            LeaveAndComeBack(toTitle: false);
            PlayUntil(new DateTime(year + 1, 6, 7));
            if (hand.Role == PVXUser.UserRole.Coach) Resign();
            PlayUntil(new DateTime(year + 1, 7, 1));
            events.Add($"{DateManager.gameDate:d MMMM yyyy}: {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB in use");
        }
    }

    /// <summary>Until he stands in his office on that day or later.</summary>
    private void PlayUntil(DateTime day)
    {
        while (GameController.Instance is null || DateManager.gameDate < day || hand.Screen is not HomeScreen_Panel)
        {
            if (!tour.GoOn()) hand.GoOn();
            NoteJob();
        }
    }

    /// <summary>The board has lost its patience. It says so first, and acts when the next match has changed nothing.</summary>
    private void GetSacked()
    {
        var before = events.Count;
        DataManager.CurrentUser!._currentClubRecords!._startDate = "6/10/2013"; // a newcomer who is near his target would be spared
        for (var talks = 0; talks < 3 && events.Count == before; talks++)
        {
            DataManager.UserMoraleData()!.boardConfidenceInYou = 1;
            MoraleManager.UpdateBoardConfidenceInYou(-1);
            PlayUntil(DateManager.gameDate.AddDays(10));
        }
        for (var weeks = 0; club is null && weeks < patience; weeks++) PlayUntil(DateManager.gameDate.AddDays(7));
        if (events.Count == before) throw new PlayFailure("The board sacked him, and he is still there");
        if (club is null) throw new PlayFailure("Nobody gives him another job");
    }

    /// <summary>The best of those who are up for sale and would come. He thinks it over when another club wants him, too.</summary>
    private static void BidForSomebody(bool isAlone)
    {
        if (GameController.Instance is not { _myClub: { } club }) return;
        var wanted = DataManager.Players
            .Where(x => x.IsTransferListed() && PlayerApproach.CanBid(x) && BoardVeto.OfFee(x.GetGenericPlayerValuation(), club) is null
                && x.GetApproachResponsForRole(club) == Player.ClubApproachResponse.Interested)
            .MaxBy(x => x._overall);
        if (wanted is null) return;
        if (!isAlone)
        {
            var rival = DataManager.Clubs.First(x => x != club && x != wanted._currentClub && x._currentLeague == club._currentLeague);
            TransferMarket.MakeOffer(wanted,
                new() { _linkedRequestID = -1, _club = rival, _clubID = rival._clubID, _wageAmount = wanted._wage / 2 });
        }
        Destinations.Go(new Way(Destination.PlayerBid, wanted));
    }

    /// <summary>In June, when the clubs get ready for their season without him.</summary>
    private void Resign()
    {
        if (club is not null)
        {
            PanelManager.Show<MyProfilePanel>();
            hand.Wait();
            if (!hand.Press("UI_Resign") || !hand.Listen() || !hand.Press("BtnYes")) throw new PlayFailure("Nobody lets him go");
            NoteJob();
        }
        while (DateManager.gameDate.Day < 16 && hand.PressMain()) NoteJob();
    }

    /// <summary>By the settings to the title, or out of the game, which is then started again.</summary>
    private void LeaveAndComeBack(bool toTitle)
    {
        var before = DescribeCareer();
        var hasLeft = toTitle ? hand.Press("UI_Settings") && hand.Press("UI_SaveAndLeave") : hand.Quit();
        if (!hasLeft || hand.Screen is not LoadSaveGamePanel) throw new PlayFailure("There is no way out");
        var saved = new SavedFiles();
        while (GameController.Instance is null) hand.GoOn();
        // He may read some news at once.
        if (SavedFiles.Write().FindChange(saved, "UserBinary", "Mailbox", "TickerMessage") is { Length: > 0 } change)
            throw new PlayFailure($"What he has come back to is not what he had saved: {change}");
        PlayUntil(DateManager.GetGameStartDate());
        if (DescribeCareer() is var after && after != before) throw new PlayFailure($"Left with {before}, came back to {after}");
    }

    private static string DescribeCareer() =>
        $"{DateManager.gameDate:d MMMM yyyy}, {GameController.Instance?._myClub?._clubName}, {DataManager.CurrentUser?._coins} coins, "
        + $"{DataManager.Players.Count} players, {FixtureManager.AllFixtures.Count(x => x._played)} matches played";

    private void NoteJob()
    {
        if (GameController.Instance is not { } game || game._myClub?._clubID == club?._clubID) return;
        club = game._myClub;
        events.Add($"{DateManager.gameDate:d MMMM yyyy}: {(club is null ? "out of work" : $"to {club._clubName}")}");
    }
}

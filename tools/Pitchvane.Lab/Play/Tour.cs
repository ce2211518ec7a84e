namespace Pitchvane.Lab;

/// <summary>
/// He pulls the window about, and once a month he looks into every room of his office: nothing may break or stand outside the window,
/// every room needs a way back, and whoever only looks changes nothing. After it a load has to change nothing either.
/// </summary>
internal sealed class Tour(Hand hand)
{
    private const int pressesInAWindow = 20;

    /// <summary>Letters are read there, and visitors have their say at home in between.</summary>
    private static readonly string[] changing = ["Mailbox", "TickerMessage"];

    private readonly Queue<Type> left = [];
    private int month;

    /// <summary>
    /// Through the rooms until somebody wants something of him; false when he has seen them all this month, or has no office.
    /// </summary>
    public bool GoOn()
    {
        if (hand.Presses % pressesInAWindow == 0) hand.PullWindow();
        if (hand.Screen is not HomeScreen_Panel home || GameController.Instance is not { _myClub: not null }) return false;
        var rooms = home.GetParentGroup()!.Panels;
        if (month != DateManager.gameDate.Month)
        {
            month = DateManager.gameDate.Month;
            foreach (var room in rooms.Where(x => x is not (HomeScreen_Panel or InterviewPanel))) left.Enqueue(room.GetType());
        }
        if (left.Count == 0) return false;
        var before = WriteSortedOut();
        while (hand.Screen == home && left.TryDequeue(out var next)) Visit(rooms.First(x => x.GetType() == next));
        if (hand.Screen == home && SavedFiles.Write().FindChange(before, changing) is { Length: > 0 } change)
            throw new PlayFailure($"He has only looked around, and the career is another: {change}");
        if (hand.Screen == home && left.Count == 0) DayAfterLoad.Compare(hand);
        return true;
    }

    /// <summary>Whoever looks at a squad wants to know who plays for his place: clubs find that out when somebody asks.</summary>
    private static SavedFiles WriteSortedOut()
    {
        foreach (var club in DataManager.Clubs) club._squadController.UpdateSquadStatuses(setSquadNumbers: false);
        return SavedFiles.Write();
    }

    private void Visit(BasePanel room)
    {
        ChooseSubject(room);
        room.BringIn();
        hand.Wait();
        hand.Look();
        hand.PullWindow();
        hand.Look();
        hand.Press(Key.Escape);
        if (hand.Screen == room) throw new PlayFailure("There is no way back");
    }

    /// <summary>Some rooms are about somebody, who is another each time; in his own club he looks at its people.</summary>
    internal static void ChooseSubject(BasePanel room, Club? own = null)
    {
        var (players, staffs) = own is null
            ? (DataManager.Players, DataManager.Staffs)
            : (own._squadController._allPlayers, [.. own._staffController._allStaff.OfType<Staff>()]);
        switch (room)
        {
            case PlayerInfo_Panel player: player.SetPlayer(Any(players)); break;
            case MyStaffDataCard member: member.SetStaff(Any(staffs)); break;
            case SquadList_Panel squad: squad.SetClub(own ?? Any(DataManager.Clubs)); break;
            case Staff_Panel staff: staff.SetUpForClub(own ?? Any(DataManager.Clubs)); break;
            case OpponentReport_Panel opponent: opponent.SetUpForClub(Any(DataManager.Clubs)); break;
            case ClubOverviewPanel club: club.ShowClub((own ?? Any(DataManager.Clubs))._clubID, 0, backToLeague: false); break;
            case ScoutSearch_Panel search: search.SetStaff(GameController.Instance!._myClub!.GetStaffMember(StaffType.HeadScout)); break;
        }
    }

    private static T Any<T>(List<T> people) => people[Rng.Show.Next(0, people.Count)];
}

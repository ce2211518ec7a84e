using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>Everything that can be said to the user, on a living world. A new sort of message is one line here.</summary>
internal static class Messages
{
    private static readonly (IEnumerable<string> Kinds, Func<string, Said> Of)[] sorts =
    [
        (TalkSamples.Kinds, TalkSamples.Of),
        (MailSamples.Kinds, MailSamples.Of),
        (PageSamples.Kinds, PageSamples.Of),
        (CallSamples.Kinds, CallSamples.Of),
    ];

    private static Staff? manager;

    public static Club Club => GameController.Instance!._myClub!;

    public static IEnumerable<string> Kinds => sorts.SelectMany(x => x.Kinds).Distinct();

    /// <summary>Some things are said and written.</summary>
    public static IEnumerable<Said> Of(string kind) => sorts.Where(x => x.Kinds.Contains(kind)).Select(x => x.Of(kind));

    public static bool TryReadRoles(Arguments arguments, out UserRole[] roles)
    {
        roles = [UserRole.Director, UserRole.Chairman, UserRole.Manager, UserRole.Coach];
        if (arguments.Get("role") is not { } name) return true;
        if (!Enum.TryParse<UserRole>(name, ignoreCase: true, out var role) || !roles.Contains(role)) return false;
        roles = [role];
        return true;
    }

    /// <summary>Some have only something to say while nobody manages the team.</summary>
    public static void FillPost(bool isVacant) => Club._staffController._allStaff[(int)StaffType.Manager] = isVacant ? null : manager;

    /// <summary>After a load he is another object.</summary>
    public static void KnowManager() => manager = Club.GetStaffMember(StaffType.Manager);

    /// <summary>
    /// October at the best club of the land, which has its cares: somebody is hurt, one of the staff out of his depth. The month has time
    /// for a trip.
    /// </summary>
    public static void Open(UserRole role, bool hasAgent)
    {
        var club = MidSeason.Open(role: role);
        DataManager.CurrentUser!.currentAgent = hasAgent ? 1 : -1;
        DataManager.UserMsgData()!.PromotedAssistantManagerToManager = true;
        KnowManager();
        foreach (var day in DataManager.CurrentUser.diary.thisMonthsDiary) day.SetEvent(DiaryEvent.none, 0);
        var player = club._squadController._allPlayers[^1];
        (player._injuryIndex, player._fitness) = (3, 40);
        club._staffController._allStaff[(int)StaffType.OverseasScout] = null; // for whoever applies
        var physio = club.GetStaffMember(StaffType.Physiotherapist)!;
        physio.SetRating(20, StaffType.Physiotherapist);
        physio.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddYears(1));
    }
}

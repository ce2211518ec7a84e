namespace Pitchvane.Game;

/// <summary>Somebody who has something to say to the user today: in his own words, and where it leads.</summary>
/// <param name="Who">Null for somebody whom nobody here knows, such as a fan.</param>
/// <param name="About">Who he is, and what it is about.</param>
public sealed record Wish(Person? Who, string Words, string About, Way Way)
{
    /// <summary>What two lines hold in every language.</summary>
    private const int room = 72;

    /// <summary>Shorter beginnings say little of what was said.</summary>
    private const int leastNews = 50;

    /// <summary>Nobody can do much about the club's weaknesses from one day to the next.</summary>
    private const int daysOfPeace = 60;

    /// <summary>After that it is no news any more, and some of it no longer true. It still lies in the inbox.</summary>
    private const int daysOfNews = 14;

    /// <summary>Longer lines would be set too narrow to read.</summary>
    private const int longestAbout = 38;

    /// <summary>What light of the club's health it is about, if any.</summary>
    public HintType? Worry { get; private init; }

    /// <summary>Who speaks up when a light of the club's health is red.</summary>
    private static readonly Dictionary<HintType, StaffType[]> concerned = new()
    {
        [HintType.Injuries] = [StaffType.Physiotherapist],
        [HintType.SquadFitness] = [StaffType.SportsScientist, StaffType.Physiotherapist],
        [HintType.PlayerSharpness] = [StaffType.U23Manager, StaffType.AssistantManager1],
        [HintType.SquadMorale] = [StaffType.AssistantManager1, StaffType.Manager],
        [HintType.SquadDynamic] = [StaffType.AssistantManager1, StaffType.Manager],
        [HintType.TacticalEffectiveness] = [StaffType.HeadCoach, StaffType.AssistantManager1],
        [HintType.SquadDepth] = [StaffType.HeadScout, StaffType.AssistantManager1],
        [HintType.AverageAge] = [StaffType.HeadScout, StaffType.AcademyManager],
        [HintType.SquadRating] = [StaffType.HeadScout, StaffType.Manager],
        [HintType.StaffRating] = [StaffType.Manager, StaffType.AssistantManager1],
        [HintType.ProfitLoss] = [StaffType.CommercialManager],
        [HintType.Atrractiveness] = [StaffType.CommercialManager, StaffType.HeadScout],
    };

    /// <summary>
    /// Letters that want an answer, the most pressing first, then those that nobody has opened yet, the newest first. Of one matter
    /// one speaks for all. Whoever comes to say it himself is not among them.
    /// </summary>
    public static IEnumerable<Wish> InLetters() => MailManager.GetMail(unreadOnly: false)
        .Where(x => (x.IsOpen || IsNews(x)) && !Visitor.IsOne(x)).OrderBy(x => x.IsOpen ? x._requiresAction : int.MaxValue)
        .ThenByDescending(x => x._appearDate).GroupBy(Drafts.MatterOf).Select(x => Of(x.First(), x.Count() - 1));

    /// <summary>What has settled itself is none.</summary>
    private static bool IsNews(Mail mail) => mail.IsUnread() && !MailManager.IsStale(mail)
        && (DateManager.gameDate - mail._appearDate).Days <= daysOfNews && mail.GetBody() is not null;

    /// <summary>Until the post is filled, whoever stands next to it speaks for the team.</summary>
    public static IEnumerable<Wish> OfTeamWithoutManager()
    {
        if (DataManager.CurrentUser is { InBoardroom: true } && MyClub is { } club && !Staff.IsReal(club.GetStaffMember(StaffType.Manager)))
            yield return SaidBy(FindSpeaker([StaffType.AssistantManager1, StaffType.AssistantManager2, StaffType.HeadCoach]),
                Texts.Get("UI_TeamWithoutManager"), new(Destination.StaffRoom));
    }

    /// <summary>Somebody has to be answered before the days go on.</summary>
    public static bool IsAnyUrgent => MostUrgent is not null;

    public static Mail? MostUrgent => MailManager.GetMail(unreadOnly: false).Find(IsUrgent);

    public static bool IsUrgent(Mail mail) => mail.WaitsForUser && !Visitor.IsOne(mail);

    /// <summary>The user has read it and gone on: for a while others have the word.</summary>
    public void Hear()
    {
        if (Worry is { } worry) DataManager.CurrentUser!.worriesHeard[$"{worry}"] = Today;
    }

    /// <summary>
    /// Nobody has to listen to them today. Who is on holiday, has just come back from it, or has played his last match, need not be
    /// ready for one.
    /// </summary>
    public static IEnumerable<Wish> InPassing() => ClubHealth.GetRows().Where(x => !IsHeard(x))
        .Where(x => x is not (HintType.SquadFitness or HintType.PlayerSharpness or HintType.TacticalEffectiveness) || MustBeReady)
        .Where(x => ClubHealth.GetHealth(x) == Health.Poor).Select(Of).OfType<Wish>();

    /// <summary>It stands there all day.</summary>
    private static bool IsHeard(HintType worry) =>
        DataManager.CurrentUser!.worriesHeard.TryGetValue($"{worry}", out var day) && Today - day is > 0 and < daysOfPeace;

    private static int Today => DateOnly.FromDateTime(DateManager.gameDate).DayNumber;

    private static bool MustBeReady => DiaryManager.IsTrainingAvailable(DateManager.gameDate) && DateManager.gameDate.Month != 7
        && MyClub is { } club && FixtureManager.AnyRemainingSeasonFixturesForClub(club._clubID);

    /// <param name="others">Letters in the same matter.</param>
    private static Wish Of(Mail mail, int others)
    {
        var isRemark = mail._mailType == Mail.MailType.SaidInPassing;
        var header = mail.GetHeader();
        var isForToday = mail._requiresAction == Mail.DecideNow;
        var about = mail._requiresAction > Mail.DecideNow ? mail.Until
            : others > 0 && !isForToday ? Texts.Get("UI_AndMoreLetters", others)
            : header;
        var words = isRemark ? "" : mail.GetOpening(room, isKnown: about == header) ?? header;
        if (words.Length == 0) words = Sentences.Begin(mail.GetBody() ?? Texts.Get("E_Settled"), room, leastNews);
        if (header.StartsWith(words.TrimEnd('.'), StringComparison.Ordinal)) words = header; // which says the same, and more
        if (about == header && (isRemark || words.StartsWith(header, StringComparison.Ordinal)))
            about = isForToday ? Texts.Get("UI_Today") : Locale.ShortDate(mail._appearDate);
        var line = $"{mail._sender} · {about}";
        return new(mail.Writer, words, line.Length > longestAbout ? about : line, new(Destination.Inbox, Mail: mail));
    }

    private static Wish? Of(HintType worry)
    {
        var speaker = FindSpeaker(concerned.GetValueOrDefault(worry, []));
        return speaker is null ? null
            : SaidBy(speaker, Sentences.Begin(ClubHealth.GetWorry(worry), room), new(Destination.Hints)) with { Worry = worry };
    }

    private static Staff? FindSpeaker(StaffType[] posts) =>
        posts.Select(x => MyClub?.GetStaffMember(x)).FirstOrDefault(x => x is { IsYourself: false } && Staff.IsReal(x));

    private static Wish SaidBy(Staff? speaker, string words, Way way) => speaker is null ? new(null, words, "", way)
        : new(Person.Of(speaker), words, $"{speaker._name} · {Utils.GetRoleString(speaker)}", way);
}

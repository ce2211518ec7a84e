namespace Pitchvane.Game;

/// <summary>
/// Somebody who only tells the user something. He stops the days like everybody who speaks up, but needs no answer: he looks in at
/// home, and what the user has no time to read lies in his inbox.
/// </summary>
/// <param name="Name">With his trade.</param>
/// <param name="Matter">People who speak of the same come together.</param>
/// <param name="Leave">He has had his say, and waits no longer.</param>
/// <param name="LeaveLetter">Nobody has listened, so he leaves a letter.</param>
public sealed record Visitor(Person Who, string Name, string Matter, string Words, Action Leave, Action LeaveLetter)
{
    private const int mostWords = 180, mostDoors = 2, shortWords = 100, lettersStay = 14;

    /// <summary>For an answer that does not say itself where it leads.</summary>
    private static readonly Dictionary<Destination, Phrase> rooms = new()
    {
        [Destination.Player] = "ViewProfile",
        [Destination.Staff] = "ViewProfile",
        [Destination.StaffRoom] = "UI_Staff",
        [Destination.Squad] = "UI_Squad",
        [Destination.SquadReport] = "Squad Report",
        [Destination.Academy] = "UI_Academy",
        [Destination.Stadium] = "UI_Ground",
        [Destination.Diary] = "UI_Diary",
        [Destination.Board] = "UI_Board",
        [Destination.Finances] = "UI_Finances",
        [Destination.Investors] = "Raise Finance",
        [Destination.RaiseFinance] = "Raise Finance",
        [Destination.Budgets] = "Budgets",
    };

    /// <summary>The beginning of what he says about each matter, and more of it where there is room.</summary>
    public string Gist => field ??= Words.Length <= shortWords ? Words
        : string.Join(" ", Words.Split('\n').Select(Shorten));

    /// <summary>What is left of his letter when somebody else speaks for him.</summary>
    public string InBrief { get; init; } = "";

    /// <summary>All that is left of somebody who came himself and says the same.</summary>
    public string? ShortName { get; init; }

    private readonly Club? club = MyClub;

    /// <summary>While he waited the world went on, and maybe the user to another club.</summary>
    public bool IsStillTrue => club == MyClub && (Spoken is null || Conversation.Of(Spoken) is not null);

    /// <summary>Nobody has use for his news any more.</summary>
    public bool IsLate => DateManager.gameDate > Until;

    private TickerTapeEntry? Spoken { get; init; }

    private DateTime Until { get; init; } = DateTime.MaxValue;

    private IReadOnlyList<string> Agreeing { get; init; } = [];

    /// <summary>Rooms where what he speaks of can be seen.</summary>
    public IReadOnlyList<Answer> Doors { get; init; } = [];

    /// <summary>
    /// All who have something to tell now, talks before letters. Who has more to say than one thing comes once, and of several who
    /// say the same one speaks for all.
    /// </summary>
    public static List<Visitor> FindAll()
    {
        List<Visitor> visitors = [];
        foreach (var next in InPerson().Concat(WithLetters()))
        {
            var place = visitors.FindIndex(x => x.CanSpeakFor(next));
            if (place < 0) visitors.Add(next);
            else visitors[place] = visitors[place].SpeakingFor(next);
        }
        return [.. visitors.Select(x => x.NamingThoseWhoAgree())];
    }

    /// <summary>A board that has a question as well sits down with the user and leads up to it.</summary>
    public static bool IsOne(TickerTapeEntry talk) => OnlyTells(talk) && (talk.Voice.Club is not { } board
        || !TickerTapeList.GetDueEntries().SkipWhile(x => x != talk).Any(x => x.Voice.Club == board && !OnlyTells(x)));

    public static bool IsOne(Mail mail) =>
        mail._requiresAction == Mail.WantsAttention && mail.Writer is not null && Letter.Of(mail).OnlyTells;

    private static bool OnlyTells(TickerTapeEntry talk) => Conversation.Of(talk) is { OnlyTells: true };

    private static IEnumerable<Visitor> InPerson() =>
        from talk in TickerTapeList.GetDueEntries()
        where IsOne(talk)
        let said = Conversation.Of(talk)!
        orderby said.IsOfToday descending
        let speaker = said.Speaker!.Value
        let today = DateManager.gameDate
        select new Visitor(speaker.Who, Utils.NameWithTitle(speaker.Name, speaker.Title),
            talk.Voice.Player is null ? "" : $"{talk.panelType}", said.Text, () => Hear(said),
            () => Write(said, (DateManager.gameDate - today).Days))
        {
            ShortName = speaker.Name,
            Spoken = talk,
            Until = said.IsOfToday ? today : DateTime.MaxValue,
            Doors = FindDoors(said.Answers),
        };

    private static IEnumerable<Visitor> WithLetters() =>
        from mail in MailManager.GetMail(unreadOnly: false)
        where IsOne(mail)
        orderby mail._sender == MailManager.GetFromMyClubAddress() descending // who speaks for others knows the club
        let wish = Wish.Of(mail)
        where wish is not null
        let letter = Letter.Of(mail)
        select new Visitor(wish.Who, $"{mail._sender}", Drafts.MatterOf(mail),
            mail.GetOpening() ?? $"{letter.Header}. {wish.Words}", letter.Hear,
            mail.SetUnread)
        {
            InBrief = $"{letter.Header}.",
            Until = DateManager.gameDate.AddDays(mail._mailExpiry - 1),
            Doors = FindDoors(letter.Answers),
        };

    private static List<Answer> FindDoors(IEnumerable<Answer> answers) =>
    [
        .. answers.Where(x => x.ChangesNothing && x.Needs != Destination.Nowhere)
            .Select(x => x.Caption == "ButtonOkay" ? x with { Caption = rooms.GetValueOrDefault(x.Needs, "UI_SeeMore") } : x),
    ];

    /// <summary>Yesterday's routine is not worth a word today.</summary>
    internal static void PutInWriting(TickerTapeEntry talk)
    {
        if (Conversation.Of(talk) is not { IsRoutine: true } said) return;
        Hear(said);
        Write(said, daysAgo: 1);
    }

    private static void Write(Conversation said, int daysAgo = 0) => MailManager.AddMail(Mail.MailType.SaidInPassing,
        said.Speaker!.Value.Name, lettersStay, -daysAgo, carries: new UnheardTalk(said.Talk));

    private static void Hear(Conversation said)
    {
        TickerTapeList.RemoveEntry(said.Talk);
        if (Replies.IsNews(said.Talk)) said.Answers[0].Give();
    }

    private static string Shorten(string words)
    {
        var (gist, others) = Sentences.Open(words);
        while (others.Length > 0)
        {
            var (next, rest) = Sentences.Open(others);
            if (gist.Length + next.Length >= shortWords) return $"{gist} …";
            (gist, others) = ($"{gist} {next}", rest);
        }
        return gist;
    }

    private bool CanSpeakFor(Visitor other) => Matter.Length > 0 && Matter == other.Matter || HasTimeFor(other) || Repeats(other);

    private bool Repeats(Visitor other) => Name == other.Name && Words == other.Words;

    private bool HasTimeFor(Visitor other) => Name == other.Name && Words.Length + other.Words.Length < mostWords;

    private Visitor SpeakingFor(Visitor other)
    {
        if (Repeats(other)) return this with { Leave = Leave + other.Leave, LeaveLetter = LeaveLetter + other.LeaveLetter };
        var both = this with
        {
            Leave = Leave + other.Leave,
            LeaveLetter = LeaveLetter + other.LeaveLetter,
            Doors = [.. Doors.Concat(other.Doors).DistinctBy(x => x.Caption).Take(mostDoors)],
        };
        if (!HasTimeFor(other) && other.ShortName is { } name) return both with { Agreeing = [.. Agreeing, name] };
        return both with { Words = $"{Words}\n{(HasTimeFor(other) ? other.Words : other.InBrief)}" };
    }

    private Visitor NamingThoseWhoAgree() => Agreeing.Count == 0 ? this
        : this with { Words = $"{Words}\n{Texts.Get("UI_SoSays", Locale.ListWithinSentence(Agreeing), Agreeing.Count)}" };
}

namespace Pitchvane.Game;

/// <summary>
/// Somebody who only tells the user something. He stops the days like everybody who speaks up, but needs no answer: he looks in at
/// home, and what the user has no time to read lies in his inbox.
/// </summary>
/// <param name="Name">With his trade.</param>
/// <param name="Matter">People who speak of the same come together.</param>
/// <param name="Leave">He has had his say, and waits no longer.</param>
public sealed record Visitor(Person Who, string Name, string Matter, string Words, Action Leave)
{
    private const int mostWords = 180, mostDoors = 2, lettersStay = 14;

    /// <summary>What three lines hold in every language, and how much of it is needed before anybody knows what he has come for.</summary>
    private const int shortWords = 140, leastNews = 90;

    /// <summary>Of more than that nobody would understand the beginnings, so the last ones wait.</summary>
    private const int mostMatters = 2;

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
    public string Gist => field ??= Sentences.WidthOf(Words) <= shortWords ? Words
        : Words.Split('\n') is { Length: <= mostMatters } matters ? Locale.Sentences(ShortenEach(matters))
        : Shorten(Locale.Sentences(Words.Split('\n')), shortWords);

    /// <summary>What is left of his letter when somebody else speaks for him.</summary>
    public string InBrief { get; init; } = "";

    /// <summary>All that is left of somebody who came himself and says the same.</summary>
    public string? ShortName { get; init; }

    private IReadOnlyList<string> Agreeing { get; init; } = [];

    /// <summary>What he tells himself, and what his letters do.</summary>
    private IReadOnlyList<Conversation> Said { get; init; } = [];

    private IReadOnlyList<Mail> Letters { get; init; } = [];

    /// <summary>Rooms where what he speaks of can be seen.</summary>
    public IReadOnlyList<Answer> Doors { get; init; } = [];

    /// <summary>
    /// All who have something to tell now, talks before letters. Who has more to say than one thing comes once, and of several who
    /// say the same one speaks for all.
    /// </summary>
    public static List<Visitor> FindAll()
    {
        List<Visitor> visitors = [];
        foreach (var next in InPerson(TickerTapeList.GetDueEntries()).Concat(WithLetters()))
        {
            var place = visitors.FindIndex(x => x.CanSpeakFor(next));
            if (place < 0) visitors.Add(next);
            else visitors[place] = visitors[place].SpeakingFor(next);
        }
        return [.. visitors.Select(x => x.NamingThoseWhoAgree())];
    }

    /// <summary>The day is over, and nothing has stopped it: what was of use today is not worth a word tomorrow.</summary>
    internal static void WriteDownNewsOfToday()
    {
        var late = TickerTapeList.GetDueEntries().FindAll(x => Conversation.Of(x) is { IsOfToday: true, OnlyTells: true });
        foreach (var visitor in InPerson(late)) visitor.LeaveLetter();
    }

    /// <summary>
    /// What he came to say lies in the inbox, unless it only answers the user. Of several who say the same one writes.
    /// </summary>
    /// <param name="isKnown">The user has heard how it begins, so nobody points to it.</param>
    public void LeaveLetter(bool isKnown = false)
    {
        // who is still to be seen when the user goes may have written already
        var untold = Said.Where(x => !x.IsEcho && TickerTapeList.Messages.Contains(x.Talk)).DistinctBy(x => x.Text).ToList();
        Leave();
        foreach (var letter in Letters)
            if (!isKnown) letter.SetUnread();
        foreach (var (talk, speaker, _) in untold)
        {
            var sender = talk.Voice.Club is { } club && club == MyClub
                ? MailManager.GetFromMyClubAddress() // as in all its other letters
                : Phrase.Plain(speaker!.Value.Name);
            MailManager.AddMail(Mail.MailType.SaidInPassing, sender, lettersStay, staff: talk.Voice.Staff, carries: new Remark(talk));
            if (isKnown) MailManager.GetMail(unreadOnly: false)[^1].SetRead();
        }
    }

    /// <summary>A board that has a question as well sits down with the user and leads up to it.</summary>
    public static bool IsOne(TickerTapeEntry talk) => OnlyTells(talk) && (talk.Voice.Club is not { } board
        || !TickerTapeList.GetDueEntries().SkipWhile(x => x != talk).Any(x => x.Voice.Club == board && !OnlyTells(x)));

    public static bool IsOne(Mail mail) =>
        mail._requiresAction == Mail.WantsAttention && mail.Writer is not null && Letter.Of(mail).OnlyTells;

    private static bool OnlyTells(TickerTapeEntry talk) => Conversation.Of(talk) is { OnlyTells: true };

    private static IEnumerable<Visitor> InPerson(List<TickerTapeEntry> talks) =>
        from talk in talks
        where IsOne(talk)
        let said = Conversation.Of(talk)!
        orderby said.IsOfToday descending
        let speaker = said.Speaker!.Value
        select new Visitor(speaker.Who, Utils.NameWithTitle(speaker.Name, speaker.Title),
            talk.Matter, said.Text, () => Hear(said))
        {
            ShortName = speaker.Name,
            Said = [said],
            Doors = FindDoors(said.Answers),
        };

    private static IEnumerable<Visitor> WithLetters() =>
        from mail in MailManager.GetMail(unreadOnly: false)
        where IsOne(mail)
        orderby mail._sender == MailManager.GetFromMyClubAddress() descending // who speaks for others knows the club
        where mail.GetBody() is { Length: > 0 }
        let letter = Letter.Of(mail)
        select new Visitor(mail.Writer!.Value, $"{mail._sender}", Drafts.MatterOf(mail),
            mail.GetOpening() is { } opening ? Finish(opening) : OpenWithHeader(letter), letter.Hear)
        {
            InBrief = Finish(letter.Header),
            Letters = [mail],
            Doors = FindDoors(letter.Answers),
        };

    /// <summary>What only leads up to a list is left out, and the header of a letter about somebody who is gone.</summary>
    private static string OpenWithHeader(Letter letter) => Sentences.Open(letter.Text).First[^1] is ':' or '：'
        ? Finish(letter.Header)
        : $"{Finish(letter.Header)} {letter.Mail.GetOpening(isKnown: true)}".TrimStart();

    /// <summary>The lines of a list have no full stop, but somebody else may speak next. Many a sum ends with its currency.</summary>
    private static string Finish(string words) =>
        words.Length > 0 && (char.IsLetterOrDigit(words[^1]) || char.IsSymbol(words[^1])) ? $"{words}." : words;

    internal static List<Answer> FindDoors(IEnumerable<Answer> answers) =>
    [
        .. answers.Where(x => x.ChangesNothing && x.LeadsTo != Destination.Nowhere)
            .Select(x => x.Caption == "ButtonOkay" ? x with { Caption = rooms.GetValueOrDefault(x.LeadsTo, "UI_SeeMore") } : x),
    ];

    private static void Hear(Conversation said)
    {
        TickerTapeList.RemoveEntry(said.Talk);
        if (Replies.IsNews(said.Talk)) said.Answers[0].Give();
    }

    /// <summary>What one matter doesn't need is left for the others. Only the last breaks off: the next would seem to go on.</summary>
    private static IEnumerable<string> ShortenEach(string[] matters)
    {
        var share = (float)shortWords / matters.Length;
        var spare = matters.Sum(x => Math.Max(0, share - Sentences.WidthOf(x)));
        var room = (int)(share + spare);
        return [.. matters[..^1].Select(x => Sentences.Begin(x, room)), Shorten(matters[^1], room)];
    }

    private static string Shorten(string words, int room)
    {
        var gist = Sentences.Begin(words, room, leastNews * room / shortWords);
        return gist.Length >= words.Length || gist[^1] == '…' ? gist : $"{gist.TrimEnd('.', '。')}\u00A0…";
    }

    private bool CanSpeakFor(Visitor other) => Matter.Length > 0 && Matter == other.Matter || HasTimeFor(other) || Repeats(other);

    private bool Repeats(Visitor other) => Name == other.Name && Words == other.Words;

    private bool HasTimeFor(Visitor other) => Name == other.Name && Words.Length + other.Words.Length < mostWords;

    private Visitor SpeakingFor(Visitor other)
    {
        var both = this with
        {
            Leave = Leave + other.Leave,
            Said = [.. Said, .. other.Said],
            Letters = [.. Letters, .. other.Letters],
            Doors = [.. Doors.Concat(other.Doors).DistinctBy(x => x.Caption).Take(mostDoors)],
        };
        if (Repeats(other)) return both;
        if (!HasTimeFor(other) && other.ShortName is { } name) return both with { Agreeing = [.. Agreeing, name] };
        return both with { Words = $"{Words}\n{(HasTimeFor(other) ? other.Words : other.InBrief)}" };
    }

    private Visitor NamingThoseWhoAgree() => Agreeing.Count == 0 ? this
        : this with { Words = $"{Words}\n{Texts.Get("UI_SoSays", Locale.ListWithinSentence(Agreeing), Agreeing.Count)}" };
}

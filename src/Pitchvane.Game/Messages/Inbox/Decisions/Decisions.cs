using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>
/// What the user's answers to a mail do. Each theme has a file with a table of rows like these:
/// <code>
/// new(WageBudgetIncreaseRequest) { Left = Ends("Decline"), Right = Ends("PROCEED", RaiseWageBudget) },
/// new(Fixtures) { Left = Ends("Delete"), Right = Leads("EH_Fixtures", Destination.Fixtures) },
/// </code>
/// A kind without a row is only read.
/// </summary>
internal static class Decisions
{
    private static readonly Dictionary<Kind, Decision> decisions = new[]
        {
            SaleDecisions.Rows, SigningDecisions.Rows, ContractDecisions.Rows, StaffDecisions.Rows,
            SponsorDecisions.Rows, ClubDecisions.Rows, MatchDecisions.Rows,
        }.SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row)).ToDictionary(x => x.kind, x => x.row);

    /// <summary>Null when it is too late for any.</summary>
    public static List<Answer>? For(Mail mail)
    {
        if (!decisions.TryGetValue(Drafts.KindOf(mail), out var decision)) return [];
        if (decision.IsAboutOurs && !IsOurs(mail)) return null;
        return [.. new[] { decision.Left, decision.Right }.Select(x => x?.Invoke(mail)).OfType<Answer>().Select(x => Settling(mail, x))];
    }

    /// <summary>What the purse gains or loses by a yes.</summary>
    public static PurseChange GetChange(Mail mail) => decisions.GetValueOrDefault(Drafts.KindOf(mail))?.Changes?.Invoke(mail) ?? default;

    /// <summary>It is done, and the mail goes.</summary>
    public static MailAnswer Ends(Phrase caption, Action<Mail>? does = null) => mail => new(caption, () =>
    {
        does?.Invoke(mail);
        MailManager.DestroyMail(mail);
        return Outcome.Settled;
    })
    { ChangesNothing = does is null };

    /// <summary>It is done, and the mail stays to be read again.</summary>
    public static MailAnswer Stays(Phrase caption, Action<Mail>? does = null) => mail => new(caption, () =>
    {
        does?.Invoke(mail);
        return Outcome.Settled;
    })
    { ChangesNothing = does is null };

    /// <summary>The room is told of the mail and of everybody in it.</summary>
    /// <param name="mailWaits">It still wants an answer until the matter is settled in that room.</param>
    public static MailAnswer Leads(Phrase caption, Destination to, bool mailGoes = false, bool mailWaits = false) => mail =>
        new(caption, () =>
        {
            if (mailGoes) MailManager.DestroyMail(mail);
            return Outcome.To(new Way(to, mail.GetPlayer(), mail.GetStaff(), mail.GetClub(), Mail: mail));
        })
        { LeadsTo = to, ChangesNothing = true, IsSettledThere = mailWaits };

    /// <summary>Whom the mail is about.</summary>
    public static Answer? ViewProfile(Mail mail) => mail.GetPlayer() is not null ? Leads("ViewProfile", Destination.Player)(mail)
        : mail.GetStaff() is not null ? Leads("ViewProfile", Destination.Staff)(mail)
        : null;

    private static bool IsOurs(Mail mail) => MyClub is { } club && (mail.GetPlayer() is { } player
        ? player._currentClub == club || player.IsScholar || club._squadController.IsLoanedOutFromThisClub(player)
        : mail.GetStaff()?._currentClub == club);

    /// <summary>Whoever answers has decided, unless he is refused or only goes where he can decide.</summary>
    private static Answer Settling(Mail mail, Answer answer) => answer with
    {
        Choose = () =>
        {
            var wanted = mail._requiresAction;
            if (!answer.IsSettledThere) mail._requiresAction = Mail.Done;
            var outcome = answer.Choose();
            if (outcome.IsRefused) mail._requiresAction = wanted;
            return outcome;
        },
    };
}

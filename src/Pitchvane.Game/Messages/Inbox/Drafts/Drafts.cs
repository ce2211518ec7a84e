using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

/// <summary>
/// What every kind of mail says, also those that no rule sends. Each theme has a file with a table of rows like this:
/// <code>
/// new(PlayerSuspended) { Header = "EH_{0}Suspended", OtherWords = 5, Says = m => [m.PlayerName, Ban.Of(m).Matches] },
/// </code>
/// </summary>
internal static class Drafts
{
    private static readonly Dictionary<Kind, Draft> drafts = new[]
        {
            TransferDrafts.Rows, SigningDrafts.Rows, LoanDrafts.Rows, ContractDrafts.Rows, StaffDrafts.Rows, BoardDrafts.Rows,
            MoneyDrafts.Rows, SponsorDrafts.Rows, GroundDrafts.Rows, MatchDrafts.Rows, NationDrafts.Rows,
        }.SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row)).ToDictionary(x => x.kind, x => x.row);

    /// <summary>Several letters of these are one matter, whoever has signed them.</summary>
    private static readonly Dictionary<Kind, string> matters = new[]
        {
            (SponsorDrafts.Rows, "sponsors"), (ContractDrafts.Rows, "contracts"), (GroundDrafts.Rows, "the ground"),
        }.SelectMany(x => x.Rows.SelectMany(row => row.Kinds), (x, kind) => (kind, x.Item2)).ToDictionary();

    private static readonly PhraseFamily<Kind> texts = new("E_{0}", drafts.Where(x => x.Value.Text is null).Select(x => x.Key));

    private static readonly PhraseFamily<string> textsAgain = new("E_{0}",
        drafts.SelectMany(x => Enumerable.Range(1, x.Value.OtherWords), (x, number) => $"{x.Key}Again{number}"));

    public static Draft? Find(Mail mail) => drafts.GetValueOrDefault(KindOf(mail));

    /// <summary>For anything else it is who has sent it.</summary>
    public static string MatterOf(Mail mail) => matters.GetValueOrDefault(KindOf(mail), $"{mail._sender}");

    public static Phrase GetText(Mail mail)
    {
        var kind = KindOf(mail);
        var draft = drafts[kind];
        return (Talk.InDugout ? draft.TextForDugout : null)
            ?? (mail.GetStaff() is null ? draft.TextForVacancy : null)
            ?? FindOtherWords(mail, kind, draft.OtherWords)
            ?? draft.Text
            ?? texts[kind];
    }

    /// <summary>Which of its texts the user has not read for longest, 0 for the first. A letter keeps it.</summary>
    public static int ChooseWording(Kind kind) => drafts.GetValueOrDefault(kind)?.OtherWords is > 0 and var count
        ? DataManager.Wordings.Pick([.. Enumerable.Range(0, count + 1)], x => x == 0 ? $"E_{kind}" : $"E_{kind}Again{x}")
        : 0;

    private static Phrase? FindOtherWords(Mail mail, Kind kind, int count) =>
        mail._wording > 0 && mail._wording <= count ? textsAgain[$"{kind}Again{mail._wording}"] : default(Phrase?);

    /// <summary>
    /// Whose loan has ended, and whom the user may buy after it, may have lost his club meanwhile; who has none doesn't play abroad.
    /// Youngsters who are called up are only missed by an under-23 side where there is one.
    /// </summary>
    public static Kind KindOf(Mail mail) => mail._mailType switch
    {
        Kind.LoanToBuy when mail.GetPlayer() is { _currentClub: null } => Kind.LoanToBuyOutOfContract,
        Kind.LoanExpired when mail.GetPlayer() is { IsFreeAgent: true } => Kind.ShortlistPlayerFree,
        Kind.U23ManagerSigningReqSS when mail.GetPlayer() is { IsFreeAgent: true } => Kind.U23ManagerSigningReq,
        Kind.InternationalCallupsU21 when MyClub is { } club && club.GetStaffMember(StaffType.U23Manager) is null
            => Kind.InternationalCallups,
        var kind => kind,
    };
}

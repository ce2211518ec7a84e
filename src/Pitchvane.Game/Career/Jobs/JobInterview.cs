using static Pitchvane.Game.InterviewPanel;

namespace Pitchvane.Game;

/// <summary>
/// What a club's chairman offers somebody who could work there, all at once, and what comes of the answer. The same voice
/// tells newcomers, line by line, how the game works. Whoever buys a club to found his own in its place brings his plan.
/// </summary>
public sealed class JobInterview(Club? club, InterviewType type, int term, ClubCreationData? plan = null)
{
    private static readonly Phrase[] introduction =
    [
        "IntroWELCOME", "IntroRESP", "IntroDIR", "IntroRAT", "IntroREP", "IntroTACT", "IntroPHIL", "IntroMAN", "IntroCHAIR",
    ];

    /// <summary>He took the job, bought the club, or has heard enough.</summary>
    public event Action? Ended;

    public Club? Club => club;

    public ClubCreationData? Plan => plan;

    public InterviewType Type => type;

    /// <summary>In years; offers by letter leave it to the club.</summary>
    public int Term { get; } =
        type == InterviewType.PurchaseClub || club is null || term >= 1 ? term : club.GetDefaultDirectorJobTerm(type);

    public InterviewState State { get; private set; } =
        type == InterviewType.GameIntroduction ? InterviewState.GameIntro1 : InterviewState.summary;

    /// <summary>It settles everything at once.</summary>
    public bool IsOffer => State == InterviewState.summary;

    /// <summary>A chairman is glad to have somebody, unless his club isn't well.</summary>
    public Mood Mood => club is null ? Mood.Content : Feelings.OfBoard(club);

    public Phrase? DeclineCaption => IsOffer ? "Decline"
        : State == InterviewState.GameIntro9 ? (Phrase?)null
        : "Skip Intro";

    public Phrase AcceptCaption => IsOffer ? "Accept" : "ButtonOkay";

    private static PVXUser User => DataManager.CurrentUser!;

    public static PVXUser.UserRole GetJobRole(Club? club) =>
        User.InBoardroom || club is null ? PVXUser.UserRole.Director : club.GetManagerRoleAtClub();

    /// <summary>The letter that brought him here.</summary>
    public static InterviewType TypeOf(Mail offer) => offer._mailType switch
    {
        Mail.MailType.JobEmail1 => InterviewType.EmailJob1,
        Mail.MailType.JobEmail2 => InterviewType.EmailJob2,
        Mail.MailType.JobEmail3 when JobOffer.Of(offer).IsBestInLeague => InterviewType.EmailJob3BestInLeague,
        Mail.MailType.JobEmail4 => InterviewType.EmailJob4,
        Mail.MailType.JobEmail5 => InterviewType.EmailJob5,
        _ => InterviewType.EmailJob3PlusFive,
    };

    public string GetLine() => State >= InterviewState.GameIntro1 ? introduction[State - InterviewState.GameIntro1].ToString()
        : club is null ? ""
        : Locale.Sentences(type switch
        {
            InterviewType.PurchaseClub => [Introduce(club)],
            InterviewType.AnyClub => [.. NameOtherJob(club), .. NameFees(club), Introduce(club)],
            _ =>
            [
                Introduce(club), .. NameOtherJob(club), .. NameFees(club),
                Texts.Get("InterviewSummaryContract", Locale.Date(GetEndOfContract())),
            ],
        });

    public DateTime GetEndOfContract() => new(DateManager.gameDate.Year + Term, 6, 30);

    /// <summary>False when nothing came of it, since the coins don't stretch to the club.</summary>
    public bool Accept()
    {
        if (type == InterviewType.PurchaseClub) return Buy();
        if (IsOffer) SignOn(Term, GetJobRole(club));
        else if (State == InterviewState.GameIntro9) Ended?.Invoke();
        else State++;
        return true;
    }

    public void Decline() => Ended?.Invoke();

    private bool Buy()
    {
        if (!User.SpendCoins(club!.GetTakoverCost())) return false;
        if (plan is not null) ClubCreation.Convert(club, plan);
        SignOn(-1, PVXUser.UserRole.Chairman);
        return true;
    }

    private void SignOn(int years, PVXUser.UserRole role)
    {
        Ended?.Invoke();
        GameController.Create().SetClub(club, years, plan is not null || club!.IsCustomClub(), type == InterviewType.AnyClub, role);
        TransferMarket.ClearTransferHistory();
        TransferMarket.ClearGlobalTransferHistory();
    }

    /// <summary>Whoever wants to coach hears before he signs that he would manage, and the other way round.</summary>
    private static string[] NameOtherJob(Club club) => User.InBoardroom || GetJobRole(club) == User.userRole ? []
        : [Texts.Get(User.userRole == PVXUser.UserRole.Coach ? "InterviewAsManager" : "InterviewAsCoach")];

    /// <summary>Whoever could buy the club has read what he would have as its owner; as its director he has less.</summary>
    private string[] NameFees(Club club)
    {
        if (!User.WouldBuy(club)) return [];
        using var money = MoneyUnderUser.SimulateJob(club, type == InterviewType.AnyClub);
        return [MoneyTalk.NameFees(new Purse(club).FeesFromBoard)];
    }

    private string Introduce(Club club) => type switch
    {
        InterviewType.EmailJob1 or InterviewType.EmailJob2 => Texts.Get("InterviewIntoJob1"),
        InterviewType.EmailJob3BestInLeague => Texts.Get("InterviewIntoJobBestInLeague"),
        InterviewType.EmailJob3PlusFive => Texts.Get("InterviewIntoJobPlusFive"),
        InterviewType.EmailJob4 => Texts.Get("InterviewIntoJob4"),
        InterviewType.EmailJob5 => Texts.Get("InterviewIntoJob5"),
        InterviewType.AnyClub => Texts.Get("InterviewIntoJobanyclub", Locale.Number(club.GetHitTargetBonusCalc(anyClubMode: true))),
        InterviewType.PurchaseClub => Texts.Get("ClubPurchaseConf", Locale.Number(club.GetTakoverCost())),
        _ => Texts.Get("InterviewIntoStandard"),
    };
}

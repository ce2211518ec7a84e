using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;

namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    /// <summary>After the first leg, in the order of their questions; each standing has two of them.</summary>
    private static readonly string[] standings =
        ["PressConf2LGoodLead", "PressConf2Lead", "PressConf2Level", "PressConf2behind", "PressConf2behindalot"];

    private static readonly PhraseFamily<string> confident = new("{0}A1", standings), careful = new("{0}A2", standings);

    private static readonly PhraseFamily<PreConferenceType>
        questions = new("PressConf{0}Qtn", Between(ThoughtsOnManager, NoMajorAdditions)),
        positives = new("PressConf{0}Pos", Between(ThoughtsOnManager, NoMajorAdditions)),
        negatives = new("PressConf{0}Neg", Between(ThoughtsOnManager, NoMajorAdditions)),
        namedQuestions = new("{0}", Between(PressConfQ1, PressConf2behindalotQ2)),
        firstAnswers = new("{0}Answer1", Between(PressConfQ1, PressConfQ11)),
        secondAnswers = new("{0}Answer2", Between(PressConfQ1, PressConfQ11));

    /// <summary>What is asked, and what can be said for it and against it.</summary>
    public readonly record struct Wording(Phrase Question, Phrase Positive, Phrase Negative);

    public static Wording GetWording(PreConferenceType question) => question switch
    {
        BigGame when InDugout => new("PressConfBigGameQtnManHC", positives[BigGame], negatives[BigGame]),
        PressConfQ11 when InDugout => new("PressConfQ11HCMAN", "PressConfQ11ANS1HCMAN", "PressConfQ11ANS2HCMAN"),
        >= ThoughtsOnManager and <= NoMajorAdditions => new(questions[question], positives[question], negatives[question]),
        ManagerChange => new("PressManagerChangeQtn", "PressManagerChangePos", "PressManagerChangeNeg"),
        >= PressConfQ1 and <= PressConfQ11 => new(namedQuestions[question], firstAnswers[question], secondAnswers[question]),
        PressConfCanYouKeepStriker => new("PressConfCanYouKeepStriker", "PressConfCanYouKeepStrikerA1", "PressConfCanYouKeepStrikerA2"),
        >= PressConf2LGoodLeadQ1 and <= PressConf2behindalotQ2 =>
            new(namedQuestions[question], confident[Standing(question)], careful[Standing(question)]),
        OpponentAbove => new("PressConfOpponentAboveQtn", "PressConfOpponentAbovePos", "PressConfOpponentAboveNeg"),
        OpponentBelow => new("PressConfOpponentBelowQtn", "PressConfOpponentBelowPos", "PressConfOpponentBelowNeg"),
        PressConfOwnerQ1 => new("PressConfOwnerQ1", "PressConfOwnerQ1Answer1", "PressConfOwnerQ1Answer2"),
        PressConfOwnerAdminQ => new("PressConfOwnerAdminQ", "PressConfOwnerAdminAnswer1", "PressConfOwnerAdminAnswer2"),
        PressConfYouAppointMan => new("PressConfYouAppointMan", "PressConfYouAppointManA1", "PressConfYouAppointManA2"),
        _ => default,
    };

    public static string GetIntroText(Club club)
    {
        if (DataManager.CurrentUser is not { } user || Rng.Show.Next(1, 100) <= 50) return Texts.Get("PressConfIntro1");
        return Texts.Get(InDugout ? "PressConfIntroHCMAN" : IsChairman ? "PressConfIntro3" : "PressConfIntro2",
            user._firstName, user._lastName, club._clubName);
    }

    /// <summary>Nothing when it is about somebody who no longer exists.</summary>
    public static string GetQuestionText(PreConferenceType question, Club club)
    {
        string? about = null;
        if (question is SoldFirstStringPlayer or PressConfQ9 or PressConfCanYouKeepStriker)
        {
            if (Subject is not { } player) return "";
            about = player._playerName;
        }
        else if (question is OpponentAbove or OpponentBelow)
            about = GameController.Instance?._todaysFixture is { } match ? match.GetOpponentOf(club)?._clubName : null;
        else if (IsAboutManager(question)) about = club.GetStaffMember(StaffType.Manager)?._name;
        return Texts.Get(GetWording(question).Question, about);
    }

    private static bool IsAboutManager(PreConferenceType question) => question
        is ThoughtsOnManager or ManagerMorale or ManagerLowerThanSquad or ManagerHigherThanSquad
        or BoardConfInManager1 or BoardConfInManager2 or ManagerNoConfidence1 or ManagerNoConfidence2
        or FansConfInManager1 or FansConfInManager2;

    public static string GetFinishText() =>
        Rng.Show.Next(1, 100) > 50 ? Texts.Get("PressConfOutro2")
            : Texts.Get("PressConfOutro1", DataManager.CurrentUser?._firstName);

    /// <summary>The player whom the question was kept for.</summary>
    internal static Player? Subject => DataManager.GetPlayer(DataManager.UserMsgData()?.PendingPreMatchParam ?? -1);

    private static string Standing(PreConferenceType question) => standings[(question - PressConf2LGoodLeadQ1) / 2];

    private static IEnumerable<PreConferenceType> Between(PreConferenceType first, PreConferenceType last) =>
        Enum.GetValues<PreConferenceType>().Where(x => x >= first && x <= last);
}

using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What a board and the user settle before a season: the target and the money, and on the first evening the football. All who would
/// come with one matter each sit down at one table, and everything is answered at once.
/// </summary>
public sealed class TableTalk
{
    private static readonly HashSet<Kind>
        targets = [Kind.BoardBudgetsSet, Kind.BoardBudgetsSetHC, Kind.AdvisorTargets],
        football = [Kind.BoardSetPhilosophy, Kind.BoardSetPhilosophyForCustom, Kind.BoardIntroHeadCoachPhilosophy],
        wishes = [Kind.BoardTargetForSlot, Kind.AdvisorBoardTargets],
        told =
        [
            Kind.BoardWelcome, Kind.BoardWelcome1, Kind.BoardTargetsIntro, Kind.AdvisorIntroduction, Kind.AdvisorBudgets,
            Kind.AdvisorSetBudgets,
        ];

    /// <summary>Whoever has shaken hands needs no answer any more.</summary>
    private static readonly Kind[] thanks = [Kind.BoardTargetsAgreed, Kind.BoardPhilosopyResponse1, Kind.BoardPhilosopyResponse2];

    private TableTalk(List<Conversation> talks)
    {
        (Target, Football) = (talks.Find(x => targets.Contains(x.Talk.panelType)), talks.Find(x => football.Contains(x.Talk.panelType)));
        Wish = talks.FindLast(x => wishes.Contains(x.Talk.panelType))?.Text ?? "";
        (Targets, Styles) = (AnswersTo(Target), AnswersTo(Football));
    }

    public static bool IsWaiting => TickerTapeList.GetDueEntries().Exists(IsMatter);

    /// <summary>Null when they only speak of something else.</summary>
    public Conversation? Target { get; }

    public Conversation? Football { get; }

    /// <summary>Whoever has nothing to decide has none.</summary>
    public IReadOnlyList<Answer> Targets { get; }

    public IReadOnlyList<Answer> Styles { get; }

    /// <summary>What else the board would like to see this season.</summary>
    public string Wish { get; }

    /// <summary>Nobody else may come with it.</summary>
    public static bool Takes(TickerTapeEntry talk) =>
        IsMatter(talk) || ((wishes.Contains(talk.panelType) || told.Contains(talk.panelType)) && IsWaiting);

    /// <summary>Who knows the squad and tells what it is good for. Whose contract ends within days, he promises no season.</summary>
    public static Staff? FindHelper(Club club)
    {
        var helper = club.GetManagerOrAssistant();
        return Staff.IsReal(helper) && helper.GetRemainingContractMonths() > 0 ? helper : null;
    }

    public static TableTalk Take()
    {
        var due = TickerTapeList.GetDueEntries().FindAll(Takes);
        List<Conversation> talks = [.. due.Select(Conversation.Of).OfType<Conversation>()];
        due.ForEach(TickerTapeList.RemoveEntry);
        TickerTapeList.Unanswered = due;
        return new(talks);
    }

    public void Agree(Answer? target, Answer? style)
    {
        TickerTapeList.Unanswered = [];
        target?.Give();
        style?.Give();
        Array.ForEach(thanks, TickerTapeList.RemoveEntriesOfType);
        TickerTapeList.ShowNextMessage(); // or they would go on thanking him at home
    }

    /// <summary>He won't promise that: the board has to talk to him by itself.</summary>
    public void Refuse(Answer? style)
    {
        Agree(null, style);
        Target?.Back?.Give();
    }

    private static bool IsMatter(TickerTapeEntry talk) => targets.Contains(talk.panelType) || football.Contains(talk.panelType);

    /// <summary>An answer that stands for no place and no football is a mere nod.</summary>
    private static IReadOnlyList<Answer> AnswersTo(Conversation? talk) => talk is null ? [] : [.. talk.Answers.Where(x => x.StandsFor > 0)];
}

using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What people say in a conversation, by its kind. A kind without a rule here says the text of its name. A rule that says
/// nothing means that the conversation has lost its point: somebody it speaks of is gone, or has another job.
/// </summary>
internal static class Talk
{
    public delegate string? Rule(TickerTapeEntry entry);

    private static readonly Dictionary<Kind, Rule> rules =
        new[] { PlayerTalk.Rules, StaffTalk.Rules, ManagerTalk.Rules, BoardTalk.Rules, MoneyTalk.Rules, UserTalk.Rules }
            .SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row.Rule)).ToDictionary(x => x.kind, x => x.Rule);

    /// <summary>Their rules choose between other texts, or the words were made up where they arose.</summary>
    private static readonly Kind[] withoutTextOfTheirOwn =
    [
        Kind.BoardTargetForSlot, Kind.ManagersThoughts1, Kind.ManagersThoughts2, Kind.ManagersThoughts3,
        Kind.ManagerRequestSpecialistTraining, Kind.SpecialistRehab, Kind.PotentialReportPopRequest,
        Kind.GenericWarning, Kind.GenericWarningPlayer, Kind.GenericWarningStaff,
    ];

    private static readonly PhraseFamily<Kind>
        texts = new("{0}", Enum.GetValues<Kind>().Where(x => !x.ToString().StartsWith("Reserved", StringComparison.Ordinal))
            .Except(RenamedTalk.Texts.Keys).Except(withoutTextOfTheirOwn)),
        textsForDugout = new("{0}Manager",
        [
            Kind.PlayerDislikesManager, Kind.PlayerLikesManager, Kind.PlayerBehaviour4, Kind.BoardWelcome1, Kind.BoardConcernedWithForm,
            Kind.BoardProgressConcernsDec, Kind.BoardProgressConcernsJan, Kind.NewBoardWantsNewDirector,
        ]);

    /// <summary>Whoever plays a season hears these again and again, so there are other words for them.</summary>
    private static readonly Kind[] heardOften =
    [
        Kind.ManagerDontSellPlayer, Kind.SSSquadAdvice, Kind.ManagerWantsFocusFinishing, Kind.ManagerWantsFocusDefending,
        Kind.CoachThemeRequest, Kind.CoachSessionPlanned, Kind.SportsScientistPlayerFitnessLow, Kind.PlayerMoansAboutPlayer,
        Kind.PlayerComplainsTeam, Kind.TalkToManagerMonthly, Kind.PlayerLikesCoach, Kind.SquadMoraleHigh, Kind.BoardPleasedWithForm,
        Kind.ManagerConcernsSportsS, Kind.PlayerUnhappy, Kind.PlayerVeryUnhappy, Kind.PlayerWantsToJoinClub, Kind.BoardConcernedWithForm,
        Kind.ManagerTrainingGeneric1, Kind.ManagerTrainingGeneric3, Kind.ManagerTrainingVeryGood, Kind.ManagerTrainingGood,
        Kind.ManagerTrainingOkay, Kind.ManagerTrainingPoor, Kind.ScoutReqHire, Kind.SquadRecovery, Kind.SquadMoraleCamp,
        Kind.ManagerAwayTrip, Kind.ManagerMoraleLow, Kind.ManagerUpgradeRequest, Kind.ExtendPlayerDealAsCoach,
        Kind.ExtendPlayerDealAsCoachAgree, Kind.PlayerWantHigherWage, Kind.PlayerCultureChange, Kind.PlayerCultureChange1,
        Kind.ManagerSelectionQ, Kind.RetiringPerson, Kind.U23Needplayers, Kind.ManagerNotHappyWithPerformance,
        Kind.TalkToManagerPraisePerformanceAbove, Kind.TalkToManagerPraisePerformanceBelow,
        Kind.TalkToManagerPraiseDemandImprovementsBelowWageLower, Kind.TalkToManagerPraiseDemandImprovementsBelowWageHigher,
        Kind.ManagerNotInPlace, Kind.ManagerNotInPlacePlayer, Kind.TicketAvailability, Kind.StaffBreakReturn, Kind.TeamNightOutReturn,
        Kind.ManagerUnhappyWithSale, Kind.ManagerThanks, Kind.StaffNotGoodEnough, Kind.PLNotPicked, Kind.PLAResponseBal,
        Kind.AgentOffer,
    ];

    /// <summary>And these more than five times: somebody gets hurt or well every other week, and wants to play all year.</summary>
    private static readonly Kind[] heardMost =
    [
        Kind.PhysioPlayerReturn, Kind.PLLowGames, Kind.PLIambetter, Kind.PlANotSharp, Kind.PlayerInjured1, Kind.PlayerInjuredTraining,
        Kind.PlanForNextMonth, Kind.ManagerWantsFocusPossession, Kind.ManagerWantsFocusAttacking, Kind.PlayerINeedToPlayMore,
        Kind.PlayerChangePlaystyle, Kind.ManagerLadsPerformedWell, Kind.PlayerDislikesCoach, Kind.ManagerThanksSupport,
        Kind.TalkToManagerPraiseDemandImprovementsAbove, Kind.ManagerRedCard,
    ];

    private static int CountOtherWords(Kind kind) => heardMost.Contains(kind) ? 5
        : kind == Kind.ManagerDontSellPlayer ? 3
        : heardOften.Contains(kind) ? 2 : 0;

    private static readonly PhraseFamily<string> textsAgain =
        new("{0}", heardOften.Concat(heardMost)
            .SelectMany(kind => Enumerable.Range(1, CountOtherWords(kind)), (kind, number) => $"{kind}Again{number}"));

    public static PVXUser User => DataManager.CurrentUser!;

    /// <summary>The user is the manager or the coach himself.</summary>
    public static bool InDugout => DataManager.CurrentUser is { InBoardroom: false };

    public static string? Find(TickerTapeEntry entry)
    {
        if (DataManager.CurrentUser == null) return null;
        if (rules.TryGetValue(entry.panelType, out var rule)) return rule(entry);
        return texts.Has(entry.panelType) || RenamedTalk.Texts.ContainsKey(entry.panelType) ? Say(entry) : null;
    }

    public static string Say(Phrase key, params object?[] values) =>
        Texts.Get(key, [.. values.Select(x => x is int number ? Locale.Number(number) : x)]);

    public static string Say(TickerTapeEntry entry, params object?[] values) => Say(TextOf(entry), values);

    /// <summary>The same thing is said in other words to a manager or coach.</summary>
    public static string SayToRole(TickerTapeEntry entry, params object?[] values) =>
        Say(FindOtherWords(entry) ?? (InDugout ? textsForDugout[entry.panelType] : TextOf(entry)), values);

    private static Phrase TextOf(TickerTapeEntry entry) =>
        FindOtherWords(entry) ?? (RenamedTalk.Texts.TryGetValue(entry.panelType, out var text) ? text : texts[entry.panelType]);

    /// <summary>Which of its texts the user has not heard for longest, 0 for the first.</summary>
    public static int ChooseWording(Kind kind) => CountOtherWords(kind) is > 0 and var count
        ? DataManager.Wordings.Pick([.. Enumerable.Range(0, count + 1)], x => x == 0 ? $"{kind}" : $"{kind}Again{x}")
        : 0;

    /// <summary>When it is their turn. They suit every role.</summary>
    private static Phrase? FindOtherWords(TickerTapeEntry entry)
    {
        var key = $"{entry.panelType}Again{entry.wording % (CountOtherWords(entry.panelType) + 1)}";
        return textsAgain.Has(key) ? textsAgain[key] : default(Phrase?);
    }

    public static bool IsOurs(Staff? staff) => staff?._currentClub != null && staff._currentClub == MyClub;
}

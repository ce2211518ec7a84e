using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Lab;

/// <summary>One conversation of every kind, about people with long names and money in millions.</summary>
internal static class TalkSamples
{
    private static readonly Dictionary<Kind, TalkUse> uses = TalkUses.Find();

    public static IEnumerable<string> Kinds => Enum.GetNames<Kind>().Where(x => !x.StartsWith("Reserved") && x != nameof(ManagerRequestSpecialistTraining));

    public static Said Of(string name)
    {
        var kind = Enum.Parse<Kind>(name);
        Messages.FillPost(isVacant: kind is NoManagerIntroduction or PromoteAssistantManagerToManager or PromoteAssistantManagerToManagerAllSeason);
        var use = uses.GetValueOrDefault(kind) ?? new("", null, null, "ButtonOkay");
        Voice[] speakers = [SpeakerOf(kind, use), Messages.Club]; // some things a manager says to a director, and the board to a manager
        var talk = speakers.SelectMany(_ => Cast(kind), (speaker, values) => Begin(kind, speaker, use, values)).FirstOrDefault(x => x.GetMessage() is not null);
        if (talk is null || Conversation.Of(talk) is not { } held) return new(name, "", "", []);
        List<Answer> answers = [.. held.Answers];
        if (held.Back is { } back) answers.Add(back);
        return new(name, $"{held.Speaker?.Name}, {held.Speaker?.Title}", held.Text, answers, () => TickerTapeList.NewMessage(talk.Voice, kind, talk.backBtnText,
            talk.advanceBtnText, -1, talk.param1, talk.param2, talk.param3, talk.stringParam));
    }

    private static TickerTapeEntry Begin(Kind kind, Voice speaker, TalkUse use, (int P1, int P2, int P3) values) => new()
    {
        panelType = kind,
        Voice = speaker,
        backBtnText = use.Back,
        advanceBtnText = use.Advance,
        param1 = values.P1,
        param2 = values.P2,
        param3 = values.P3,
        stringParam = Texts.Get("AlreadySearchingForPlayersChangeCriteria"),
    };

    private static Voice SpeakerOf(Kind kind, TalkUse use)
    {
        var (name, club) = (kind.ToString(), Messages.Club);
        return use.Speaker switch
        {
            nameof(Club) => club,
            nameof(Player) => Somebody(club, 1),
            nameof(Int32) => use.Agent ?? 1,
            nameof(Staff) => club.GetStaffMember(RoleOf(name)),
            _ when name.StartsWith("Agent") => 1,
            _ when name.Contains("Retiring") || name.Contains("StaffRoleWanted") || name.StartsWith("Player") || name.StartsWith("PL")
                || name.StartsWith("PlA") => Somebody(club, 1),
            _ when name.StartsWith("Manager") || RoleOf(name) != StaffType.Manager => club.GetStaffMember(RoleOf(name)),
            _ => club,
        };
    }

    private static StaffType RoleOf(string kind) =>
        kind.Contains("Scout") ? StaffType.HeadScout
        : kind.StartsWith("Academy") || kind.StartsWith("Youth") ? StaffType.AcademyManager
        : kind.StartsWith("Physio") ? StaffType.Physiotherapist
        : kind.StartsWith("Sports") || kind.StartsWith("SS") ? StaffType.SportsScientist
        : kind.StartsWith("Coach") || kind.StartsWith("Staff") || kind.StartsWith("Role") || kind.StartsWith("Potential") ? StaffType.HeadCoach
        : kind.StartsWith("Com") || kind.StartsWith("Fan") ? StaffType.CommercialManager
        : kind.StartsWith("Assistant") ? StaffType.AssistantManager1
        : StaffType.Manager;

    /// <summary>What the kind needs to know; where that is a person or a club, each is tried until the speaker knows what to say.</summary>
    private static IEnumerable<(int, int, int)> Cast(Kind kind)
    {
        var club = Messages.Club;
        int player = Somebody(club, 0)._pID, staff = club.GetStaffMember(StaffType.HeadCoach)!._staffID,
            other = DataManager.Clubs.MaxBy(x => x._clubName.Length)!._clubID;
        return kind switch
        {
            ManagerPlayerNotInPlans => [(player, 3, -1)],
            SpecialistTrainingCommence => [(player, (int)PlayingPosition.CDM, -1)],
            PlayerInjured1 or PlayerInjuredTraining or InjuredOnDuty or PlayerReturnsRehab =>
                [(club._squadController._allPlayers.Find(x => x.IsInjured())!._pID, -1, -1)],
            ManagerPlayerTerminateRequest or TerminateClientContractPlayer => [(player, 12_500_000, -1)],
            StaffApproachBigComp or TerminateClientContractStaff => [(staff, 2_500_000, -1)],
            StaffUnderContractDiscussedCompensation or DirectorBidMade => [(player, 12_500_000, 185_000)],
            AgentBribe or DirectorPlayerNeedsPersuading or GenericWarningPlayer => [(player, -1, -1)],
            ManagerStaffNotWanted or ManagerStaffNotWanted2 or GenericWarningStaff or ThanksPersuade or TrainingConf or ExtendStaffDealAsCoach => [(staff, -1, -1)],
            BillionaireInvestment or BillionaireInvestmentNoDeal or SupportersCelebInvestment or AdministrationWarning2 => [(125_000_000, 40_000_000, 12_500_000)],
            NewBillionaireInvestment or NewBillionaireInvestmentNonewDeal => [(125_000_000, 3, -1)],
            Boardurgesimprovements or GlobalLocalInvestment or NewBoardInvestment or NewBoardReducedInvestment or BoardAnnouncesStadiumBuild or PersonalFundsResults
                or FansFundsResults or ClubAdministration or StadiumSellOff or BankIntro => [(125_000_000, -1, -1)],
            ManagerWantsImprovedDeal => [(185_000, -1, -1)],
            AssetSellOff => [(12_500_000, 4, -1)],
            ContractDismissCompensation or ManagerMoraleLow or ManagerRequestFitnessCamp or ManagerRequestMoraleCamp or DailyBonus or FundRaiserConfirm or CashInjConfirm
                or AdministratorClubSale or SellClub or CoinRewardSup or StaffWantsTraining => [(12_500, -1, -1)],
            AssistantManPromoteOfferYes => [(3, 185_000, -1)],
            TooManyPlayersNoU23Manager or TooManyPlayersU23ManagerHired => [(34, 4, -1)],
            ManagerRequestPlayerRehab => [(player, 12_500, -1)],
            >= ContractOfferWithAgent and <= ChooseAnyClubSalary or EndSeasonContractNewDeal2Year => [(80, 0, 2)],
            BoardOfferChooseAnyClub or BoardOfferChooseAnyClubLowOffer => [(80, 0, 4)],
            EndSeasonReviewCupTargetMissed => [((int)TargetsController.TargetType.ChampsLeagueTarget, -1, -1)],
            PlayersWantStyleChange or PlayerChangePlaystyle or ManagerReactionPhilosophyChange or CoachTrainingInfo or CoachTrainingAmend or ManagerRequestsBonus
                or AwardCoachingBadgeType or EndSeasonReviewCupWin1 or ScoutSearchResults or ScoutSearchNoResults or BankLoanApplied or CampaignConf or LowerPricesRequest
                or ManagerNewTacticsAfterPromotion or ManagerNewTacticsToImprove or ManagerNewTacticsBehindTarget or SupportStaffApplicants or BoardTargetForSlot
                or PromoteAssistantManagerToManagerAllSeason => [(1, 1, 1)],
            _ => [(player, staff, -1), (player, other, -1), (staff, -1, -1), (other, -1, -1)],
        };
    }

    /// <summary>Those with the longest names come first.</summary>
    private static Player Somebody(Club club, int place) => club._squadController._allPlayers.OrderByDescending(x => x._playerName.Length).ElementAt(place);
}

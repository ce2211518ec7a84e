using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>The user takes a job, changes it or loses it.</summary>
public sealed partial class GameController
{
    /// <summary>The user has a new club or a new job there, or is out of work.</summary>
    public static event Action? ClubChanged;

    /// <summary>What a change of job looks back on.</summary>
    private sealed record JobChange(Club? OldClub, Club? NewClub, UserRole OldRole, UserRole Role, bool AnyClubMode, bool SameClub,
        bool Leaving, int DaysInLastJob, float Reputation)
    {
        /// <summary>By when everybody in a boardroom has introduced himself.</summary>
        private const int fortnight = 14;

        /// <summary>As it was promised: once his predecessor has left, the job counts as a harder one.</summary>
        public int TargetBonus { get; } = NewClub?.GetHitTargetBonusCalc(AnyClubMode && Role != UserRole.Chairman) ?? 0;

        /// <summary>A club chosen freely pays only for success; its chairman pays himself.</summary>
        public bool PaysNoWage => AnyClubMode && Role != UserRole.Chairman;

        public bool InDugout => Role >= UserRole.Manager;

        /// <summary>A director who buys his club has worked with its people before.</summary>
        public bool IsKnown => SameClub && OldRole < UserRole.Manager && DaysInLastJob > fortnight;
    }

    /// <summary>A club that no league wants costs the user his job.</summary>
    public bool LeaveClubWithoutLeague()
    {
        if (_myClub is not { _currentLeague: null } || DataManager.CurrentUser is not { } user) return false;
        user.firedFromJob = true;
        SetClub(null, -1, false, false, user.userRole);
        return true;
    }

    /// <summary>No club leaves the user out of work. A term of -1 stands for none agreed.</summary>
    public void SetClub(Club? club, int term, bool customClub, bool anyClubMode, UserRole userRole)
    {
        if (DataManager.CurrentUser is not { } user) return;
        pauseMessagesWhileNewClubSetUp = true;
        var change = new JobChange(_myClub, club, user.userRole, userRole, anyClubMode,
            SameClub: club != null && club == _myClub && userRole != user.userRole,
            Leaving: _myClub != null && _myClub != club,
            DaysInLastJob: _myClub == null ? 0 : user.GetTimeInCurrentJob(),
            Reputation: user.GetReputation(true));

        var (wage, signingOnBonus) = GetPromisedPay(user, change);
        if (_myClub != null) LeavePost(user, _myClub, change);
        if (club != null && change.InDugout) TakeOverDugout(user, club, term);
        _myClub = club;
        if (club?._currentLeague != change.OldClub?._currentLeague) SocialMediaNews.HardReset(); // another league talks of others
        user.CustomClub = customClub ? club!._clubID : NoCustomClub;
        user.userRole = userRole;
        user.playingAnyClubMode = anyClubMode;
        user._club = club?._clubID ?? OutOfWork;
        var overdraftGranted = club != null && JoinClub(user, club, term, change);

        ForgetLastJob(user);
        if (club != null) WelcomeTo(user, club, term, change, overdraftGranted);
        user.userMessageData.NewClub(change.SameClub);
        if (!change.SameClub) ForgetOldClub(user, club);
        ForgetLoans(user, keepOverdraft: overdraftGranted);
        if (!change.SameClub) MeetNewClub(user, club);
        if (club != null) WatchFirstOpponent(club);
        if (club != null) AgreePay(user, club, change, wage, signingOnBonus);
        MoveReputation(user, change);
        TransferMarket.ClearManagerRequest(adjustMorale: false);
        pauseMessagesWhileNewClubSetUp = false;

        if (club != null) EnterOffice(user, club, change);
        else LookForWork();
        if (change.InDugout) return;
        JobManager.UpdateJobs();
        CheckForAgentJobOffers();
    }

    private static void LeavePost(PVXUser user, Club club, JobChange change)
    {
        if (!change.SameClub) club._staffController.DestroySupportStaffUponLeavingYourClub();
        if (change.Leaving) MoraleManager.ResetAllPlayersMorale(club);
        if (change.Leaving) RewardsList.SettleLastJob();
        if (change.Leaving) user.diary.CancelTrips();
        if (change.Leaving && club._leagueInfo.played > 0)
        {
            user.LastSeasonTargetRankDiff = club.GetLeadOverExpectation();
            if (club._currentLeague?.AllPlayed() == true)
            {
                KeepSeasonRecords(club);
                club.SettleSeason(user);
            }
        }
        if (!change.Leaving && !change.SameClub) return;
        var manager = club.GetStaffMember(StaffType.Manager);
        user.targets.OnLeaveJob();
        user.CheckManagersCareerForRecords(manager);
        if (manager is not { IsYourself: true } || (change.InDugout && !change.Leaving)) return;
        club._staffController.RemoveYouAsManager();
        user.ClearCurrentManagerRecords(); // whoever stands in for him has matches of his own
    }

    /// <summary>The side plays on as it did under the man before him, until he chooses otherwise.</summary>
    private static void TakeOverDugout(PVXUser user, Club club, int term)
    {
        if (club.GetStaffMember(StaffType.Manager) is { IsYourself: false } predecessor) user.AdoptTactics(predecessor);
        user.PlayIn(FormationFit.Suit(club._squadController, user.userFormation));
        user.TrainingFocus = (int)TrainingFocus.Balanced; // what his last manager worked on was that man's business
        if (club.GetStaffMember(StaffType.Manager) is { IsCaretaker: false, IsYourself: false } manager)
        {
            club._staffController.Fire(manager, severance: false, retiring: manager.RetirementRoll(), firedByBoard: false);
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.ManagerResigns, new(manager, club));
        }
        club._staffController.SetPlayerAsManager(term, GetWageAsManager(club));
    }

    /// <summary>Signs the contract; true when the bank lends a new chairman money.</summary>
    private static bool JoinClub(PVXUser user, Club club, int term, JobChange change)
    {
        if (!change.SameClub) club._financeController.SetSponsorsForNewManager();
        if (!change.SameClub && change.PaysNoWage) club._financeController.CalculateBudgets(false, false);
        if (change.PaysNoWage) user.AnyClubModePurchased = false;
        var overdraftGranted = false;
        if (change.Role == UserRole.Chairman)
        {
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.BuyAClub);
            (club._boardStyle, club._boardType) = (1, 2);
            overdraftGranted = club._financeController._financialHealth >= 2;
            if (overdraftGranted) user.ApplyOverDraft(club._financeController.GetOverdraftLimit());
        }
        user.SignContract(term);
        if (!change.SameClub)
        {
            club._staffController.KeepThoseWhoWouldGo();
            club._staffController.GenerateSupportingStaffWhenPlayerJoinsClub();
            club.UpdateStaffRating();
        }
        if (change.Role == UserRole.Coach)
        {
            user.sportingDirectorStyle = club._boardStyle;
            user.PreferredPlaystyle = club._playingStyle;
            user.GetYourselfAsManager()._preferredPlaystyle = club._playingStyle;
        }
        return overdraftGranted;
    }

    private void ForgetLastJob(PVXUser user)
    {
        _matchDay = false;
        user.userMessageData.PendingPhoneCall = 0;
        MailManager.ClearMail(includingPending: true);
        TickerTapeList.ClearForNewJob();
        user.userMessageData.newspaperData.Clear();
        user.ClearCurrentClubRecords();
    }

    private static void WelcomeTo(PVXUser user, Club club, int term, JobChange change, bool overdraftGranted)
    {
        club.SetupNewClubMessage(change.Leaving, term, change.SameClub, change.IsKnown);
        if (overdraftGranted)
            PanelManager.ShowTickerTapeMessage(Utils.BankManager, TickerTapeEntry.TickerTapePanelType.BankIntro, null, "ButtonOkay", 5,
                new Amount(user._overdraftLimit));
        if (user.HasManagedInAnotherCountry(club._countryID))
            AchievementManager.UnlockAchievement(AchievementManager.Achievement.ManageClubInDifferentCountry);
    }

    private static void ForgetOldClub(PVXUser user, Club? club)
    {
        TransferMarket.ClearTransferHistory();
        TransferMarket.openPlayerBids.Clear(); // what his last club has bid is not the next one's to pay
        StaffTransferMarket.openPlayerBids.Clear();
        if (club is not null)
        {
            TransferMarket.ForgetOffersAt(club);
            StaffTransferMarket.WithdrawOffersOf(club);
        }
        user.ClearCurrentManagerRecords();
        user.ClearLoanOffers();
        user.ClearLoanPlayerData();
        user.ForceManagerToMatchYourPlayStyle = user.ForceCoachToMatchYourPlayStyle = 0;
        user.ResetForNewJob();
        user.RelegatedLastSeason = false;
        user.U23OpponentClubID = -1;
        user.campaignController.ChangeClub(club);
        user._managerHireConditions = ManagerControl.None;
        user.hittingTargetBonus = 0;
        // What he has asked of his last board, and overspent there, the next one does not hold against him.
        user.userMessageData.BudgetChangedRequested = user.userMessageData.DaysOverTransferBudget = 0;
        user.worriesHeard.Clear();
    }

    private static void ForgetLoans(PVXUser user, bool keepOverdraft)
    {
        user.reviewScoreOneYearAgo = user.reviewScoreTwoYearsAgo = 0;
        user._bankLoanOutstanding = user._bankLoanMonthlyPayment = user._bankLoanInterestRate = user._adminFundsRecieved = 0;
        if (!keepOverdraft) user._overdraftLimit = 0;
    }

    /// <summary>Nobody has played a match for the user yet after which his scout would look at the next.</summary>
    private static void WatchFirstOpponent(Club club)
    {
        if (FixtureManager.GetNextFixtureForClub(club) is { _fixtureType: not FixtureType.Friendly } next)
            club.CalculateAITacticsAndTacticalEffectivenessForOurNextMatch(next, next.GetOpponentOf(club));
    }

    private static void MeetNewClub(PVXUser user, Club? club)
    {
        Array.Clear(user.upgradesThisSeason);
        if (club == null) return;
        user.diary.Prepare(isNew: true);
        user.diary.InitialiseDiary();
        var rating = club.GetClubRating();
        user.userMessageData.SquadRatingAtStartOfTransferWindow = rating;
        var lead = user.GetRating() - rating;
        var trust = user.userMoraleData;
        trust.fansConfidenceInYou = Math.Clamp(trust.fansConfidenceInYou + lead, 45, 85);
        trust.boardConfidenceInYou = Math.Clamp(trust.boardConfidenceInYou + lead, 45, 85);
        club._staffController.AdjustStaffMoraleForAnyClubMode();
        club._squadController.AdjustSquadMoraleForAnyClubMode();
        foreach (var player in club._squadController._allPlayers.Concat(club._squadController._loanedOut))
        {
            player._totalMatchesPlayedForClub = 0;
            TransferMarket.RemoveShortlistedPlayer(player);
        }
        foreach (var player in club._squadController._loanedOut) user.LoanOutPlayer(player);
    }

    private static void EnterOffice(PVXUser user, Club club, JobChange change)
    {
        if (change.InDugout)
            MatchDayPrePressConference.SetPendingPreMatchQuestion(MatchDayPrePressConference.PreConferenceType.PressConfYouAppointMan, -1);
        if (!change.SameClub)
        {
            var coach = club.GetStaffMember(StaffType.AcademyManager) is { IsCaretaker: false } academyManager
                ? academyManager
                : club.GetStaffMember(StaffType.Manager);
            if (coach != null) user.youthGenerationFormation = coach._preferredFormation;
            YouthManager.GenerateYouthAtNewClub();
        }
        ClubChanged?.Invoke();
    }

    /// <summary>If this makes the days pass, they stop tomorrow.</summary>
    private void LookForWork()
    {
        ClubChanged?.Invoke();
        HaltAdvance();
        PanelManager.ShowJobScreenAfterJobLoss();
    }
}

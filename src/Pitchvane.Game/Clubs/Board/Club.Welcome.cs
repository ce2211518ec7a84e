using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>The user's first days at a new club.</summary>
public sealed partial class Club
{
    /// <summary>A user this far below somebody is not taken for full.</summary>
    private const int farBelow = 14, farBelowForPress = 12;

    /// <summary>Coins for the first job of a career, for those who have few.</summary>
    private static readonly (int Below, int Chairman, int Founder, int Director)[] firstJobGifts =
        [(44_000, 10_000, 25_000, 15_000), (55_000, 8_000, 12_000, 10_000)];

    /// <param name="wasHere">He has only taken on another role.</param>
    /// <param name="isKnown">He has sat in this boardroom for a while, in another chair.</param>
    public void SetupNewClubMessage(bool switchedFromAnotherClub, int term, bool wasHere = false, bool isKnown = false)
    {
        if (DataManager.CurrentUser is not { } user) return;
        Utils.ResetAllAgentsConfidenceInYou();
        if (switchedFromAnotherClub) ReportMove(user);
        else ReportAppointment(user, term);
        IntroduceStaff(user, isKnown);
        WelcomeByBoard(user);
        ShowNewSeasonMessagesFromMisc(0);
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
            if (role != StaffType.AssistantManager2 // the letter about the first one names the same people
                && StaffTransferMarket.NeedToSetUpStaffApplicatsForRole(role, this) && !Staff.IsReal(GetStaffMember(role)))
                StaffTransferMarket.SetUpStaffApplicants(role);
        if (DateManager.gameDate.Month == 6 && !IsSeasonEnding) StartSeason(wasHere);
    }

    private void ReportAppointment(PVXUser user, int term) => Newspaper.SetPendingNewspaper(
        user.userRole == UserRole.Chairman ? Newspaper.NewsPaperHeadline.BuysClub
            : !IsCustomClub() && user.GetRating() + farBelowForPress < GetClubRating() ? Newspaper.NewsPaperHeadline.YouAppointedNeg
            : Newspaper.NewsPaperHeadline.YouAppointed, new(term), delay: 0);

    /// <summary>Leaving a club for another costs a little of his good name.</summary>
    private static void ReportMove(PVXUser user)
    {
        if (user._playerClubRecords.LastOrDefault() is not { } last) return;
        Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.LeaveClubToJoinClub, DataManager.GetClub(last._clubID));
        user.AdjustReputation(-1, useModifiers: true);
    }

    private void IntroduceStaff(PVXUser user, bool isKnown)
    {
        var rating = user.GetRating() + farBelow;
        if (user.userRole == UserRole.Chairman) Tell(0, TickerTapePanelType.AdvisorIntroduction);
        if (user.InBoardroom)
        {
            if (!isKnown && GetStaffMember(StaffType.CommercialManager) is { } seller)
                Introduce(seller, TickerTapePanelType.ComManagerIntroduction, "CommercialProfile", 14);
            if (GetStaffMember(StaffType.Manager) is not { } manager || !Staff.IsReal(manager))
                Tell(3, TickerTapePanelType.NoManagerIntroduction);
            else if (!isKnown)
            {
                var doubts = rating < manager.GetRating();
                Introduce(manager, doubts ? TickerTapePanelType.ManagerQuestionsYourAbility : TickerTapePanelType.ManagerIntroduction,
                    "ManagerProfile", 3);
            }
        }
        if (user.userRole != UserRole.Chairman && rating < GetClubRating())
            PanelManager.ShowTickerTapeMessage(GetAssistantManager(),
                TickerTapePanelType.AssistantManPlayerConcerns, null, "ButtonOkay", 3);

        static void Introduce(Staff speaker, TickerTapePanelType greeting, Phrase profile, int delay) =>
            PanelManager.ShowTickerTapeMessage(speaker, greeting, "ButtonOkay", profile, delay);
    }

    private void WelcomeByBoard(PVXUser user)
    {
        var (isChairman, isCustom) = (user.userRole == UserRole.Chairman, IsCustomClub());
        if (!isChairman) Tell(0, isCustom ? TickerTapePanelType.CustomClubIntro : TickerTapePanelType.BoardWelcome);
        AgreeTargets(user, isChairman);
        if (user.userRole == UserRole.Coach) Tell(0, TickerTapePanelType.BoardIntroHeadCoachPhilosophy);
        else if (isChairman || isCustom) Tell(0, TickerTapePanelType.BoardSetPhilosophyForCustom);
        else Tell(0, TickerTapePanelType.BoardSetPhilosophy);
        if (user.userRole == UserRole.Director) Tell(0, TickerTapePanelType.BoardWelcome1);
        if (user._playerClubRecords.Count > 0) return;
        Tell(4, TickerTapePanelType.BoardIntroductionadvice);
        if (GetFirstJobGift(user) is > 0 and var coins) Tell(0, TickerTapePanelType.CoinRewardSup, new Amount(coins));
    }

    /// <summary>From March until the next one is drawn up, which empties the table.</summary>
    private bool IsSeasonEnding => DateManager.gameDate.Month is >= 3 and < DateManager.startMonth
        || (DateManager.gameDate.Month == DateManager.startMonth && _leagueInfo.played > 0);

    /// <summary>Nobody sets targets for the last weeks of a season, and none were set for a club that is only founded.</summary>
    private void AgreeTargets(PVXUser user, bool isChairman)
    {
        var today = DateManager.gameDate;
        if (IsSeasonEnding)
        {
            if (!isChairman && today.Month < DateManager.startMonth) Tell(0, TickerTapePanelType.BoardTargetsLateInSeason);
            // The review that announces the next ones is over.
            if (today.Date == DateManager.GetEndOfSeasonDate()) ShowNewSeasonMessagesFromClub(1);
            return;
        }
        user.targets.SetupSeasonTargets();
        if (today is { Month: 2 } or { Month: 6, Day: <= 10 } || IsCustomClub()) ShowNewSeasonMessagesFromClub(0);
        else if (!isChairman) Tell(0, TickerTapePanelType.TargetsSetMidSeason,
            new Amount(new Purse(this)[Pocket.Fees]));
    }

    private int GetFirstJobGift(PVXUser user)
    {
        var gift = Array.Find(firstJobGifts, x => user._coins < x.Below);
        return user.userRole switch
        {
            UserRole.Chairman => gift.Chairman,
            UserRole.Director when IsCustomClub() => gift.Founder,
            UserRole.Director when !user.playingAnyClubMode => gift.Director,
            _ => 0,
        };
    }

    /// <summary>Whoever comes with the season still gets its first letters.</summary>
    private void StartSeason(bool wasHere)
    {
        FixtureManager.SendFixtureEmails();
        SendTVMoneyEmail();
        if (!wasHere) _financeController.StartSeasonSponsorship();
        else _financeController.RecalculateRemainingAdvertisingOffers(renewal: false); // the letter with the offers has gone
    }
}

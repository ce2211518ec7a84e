using System.Collections;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Transfer windows open and close.</summary>
public sealed partial class GameController
{
    private const int DaysOfWarning = 2;

    /// <summary>The market's day. It is busiest in a window's first week.</summary>
    public IEnumerator ProcessTransferWindow(DateTime today)
    {
        var tomorrow = today.AddDays(1);
        var opens = tomorrow == TransferMarket.GetSummerWindowStartDate() || tomorrow == TransferMarket.GetWinterWindowStartDate();
        var closes = today == TransferMarket.GetSummerWindowEndDate() || today == TransferMarket.GetWinterWindowEndDate();
        if (opens) yield return OpenTransferWindow(tomorrow);
        if (tomorrow == TransferMarket.GetSummerWindowStartDate() && _myClub is { } club)
            yield return club.TransferWindowOpenCheckManagersThoughts();
        if (closes) yield return CloseTransferWindow();
        else if (TransferMarket.IsOpen())
        {
            for (var steps = TransferMarket.GetSteps(today); steps > 0; steps--)
                yield return TransferMarket.UpdateWindow();
            if (TransferMarket.GetDaysLeftOfTransferWindow() == DaysOfWarning) WarnAboutClosingTransferWindow();
        }
        yield return null;
        Utils.UpdateAllAgentsConfidenceInYou();
        if (opens || (TransferMarket.IsOpen() && !closes)) TransferMarket.RecommendOverseasPlayer();
        else TransferMarket.OutOfTransferWindowUpdate();
    }

    /// <summary>On the eve of the first day.</summary>
    public IEnumerator OpenTransferWindow(DateTime tomorrowDate)
    {
        TransferMarket.Reset();
        if (tomorrowDate == TransferMarket.GetSummerWindowStartDate()) TransferMarket.ForgetLastSeason();
        TransferMarket.ClearPlayerBids();
        foreach (var club in DataManager.Clubs) club._squadController.ResetTransferStates();
        if (_myClub != null) WelcomeWindow(_myClub, tomorrowDate == TransferMarket.GetSummerWindowStartDate());
        yield return Mishaps.ForEach(DataManager.Clubs, x => x._squadController.TransferWindowUpdate(WindowState.Opening));
        yield return TransferMarket.ExpediteSearches();
    }

    /// <summary>Lies in the inbox until there is nothing left to warn of.</summary>
    public void WarnAboutClosingTransferWindow()
    {
        if (_myClub != null)
            MailManager.AddMail(Mail.MailType.TransferWindowClosing, MailManager.GetFromMyClubAddress(),
                DaysOfWarning + 1, 0, Mail.WantsAttention);
    }

    /// <summary>On the last day, in place of the market's own step.</summary>
    public IEnumerator CloseTransferWindow()
    {
        var inSummer = TransferMarket.IsSummerWindow();
        yield return Mishaps.ForEach(DataManager.Clubs, LendProspect);
        yield return TransferMarket.ProcessOffers(true);
        if (inSummer)
        {
            yield return PromoteYouthForOpenSearches();
            yield return FillGapsForSeason();
        }
        TransferMarket.WipeSearches();
        foreach (var club in DataManager.Clubs) club._squadController.ClearActiveSearch();
        yield return null;
        TransferMarket.DistributeFreeYouth();
        yield return null;
        TransferMarket.EndPlayerBids();
        TransferMarket.ClearPlayerBids();
        DataManager.CurrentUser?.ClearLoanOffers();
        foreach (var club in DataManager.Clubs) club._squadController.ResetTransferStates();
        if (_myClub != null)
        {
            MailManager.AddMail(Mail.MailType.TransferWindowClosed, MailManager.GetFromMyClubAddress(), 2, 0, Mail.WantsAttention);
            if (inSummer) CheckManagersThoughtsOnSummerWindow();
            else CheckManagersThoughtsOnWinterWindow();
        }
        foreach (var player in DataManager.Players)
            if (!player.IsOnLoan()) player._optionToBuy = false;
    }

    public void CheckManagersThoughtsOnSummerWindow() => LetManagerJudgeWindow((club, manager, signings, grew) => signings switch
    {
        >= 5 => TickerTapePanelType.ManagerImpressedWithRecruitment,
        >= 2 => grew ? TickerTapePanelType.ManagerImpressedWithRecruitment : null,
        _ => club.GetClubRating() < manager.GetRating()
            && club.GetPlaceOfSquad() > club.GetExpectedFinishLowerBound()
                ? TickerTapePanelType.ManagerNotImpressedWithSquadInvestment
                : null,
    });

    public void CheckManagersThoughtsOnWinterWindow() => LetManagerJudgeWindow((club, manager, signings, grew) =>
    {
        var leaves = signings <= 2 && club._leagueRank >= club.GetExpectedFinishLowerBound() + 6
            && club.GetClubRating() < manager.GetRating() && manager._personality >= Staff.Assertive && HasAskedForPlayers(manager);
        if (leaves) return TickerTapePanelType.ManagerQuitsNoInvestmentAndBehindTarget;
        return grew || TransferMarket.GetNumPlayersBoughtByUsThisWindow() >= 5 ? TickerTapePanelType.ManagerImpressedWithRecruitment : null;
    });

    /// <summary>Managers say in the first days of July whom they want.</summary>
    private static bool HasAskedForPlayers(Staff manager) =>
        manager.GetTimeInJob() >= (DateManager.gameDate - new DateTime(DateManager.gameDate.Year - 1, 7, 1)).Days;

    /// <summary>Clubs that are short of players for tomorrow's match call their lent ones home.</summary>
    public void CheckForLoanRecalls(DateTime today)
    {
        foreach (var fixture in FixtureManager.GetFixturesForDate(today.AddDays(1)))
        {
            fixture._homeTeam?._squadController.CheckSquadSizeAndRecallLoanPlayersIfLess18();
            fixture._awayTeam?._squadController.CheckSquadSizeAndRecallLoanPlayersIfLess18();
        }
    }

    /// <summary>Who still looks for somebody brings up a youngster, before the searches are forgotten.</summary>
    private IEnumerator PromoteYouthForOpenSearches() => Mishaps.ForEach(DataManager.Clubs, x =>
    {
        if (x != _myClub) x._squadController.GenerateYouthToFillSearchRequests();
    });

    /// <summary>Searches may have failed; but no season is played with one keeper or without a coach.</summary>
    private IEnumerator FillGapsForSeason() => Mishaps.ForEach(DataManager.Clubs, x =>
    {
        if (x == _myClub || x._clubID == TransferMarket.YouthPoolClubID) return;
        x._squadController.FindSecondKeeper();
        x._staffController.FillKeyPosts();
    });

    private static void LendProspect(Club club)
    {
        if (club.GetTier(false) == 1 && club._squadController.GetProspectPlayers() is { Count: > 1 } prospects
            && club._squadController.CanLoanOutPlayer(prospects[0])) TransferMarket.QuickLoanPlayer(prospects[0]);
    }

    private static void WelcomeWindow(Club myClub, bool summer)
    {
        if (Newspaper.CanShowHeadlineToday(Newspaper.NewsPaperHeadline.Squadnotgoodenough))
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.Squadnotgoodenough);
        MailManager.AddMail(summer ? Mail.MailType.TransferWindowOpenSummer : Mail.MailType.TransferWindowOpenWinter,
            MailManager.GetFromMyClubAddress(), 3, 0, Mail.WantsAttention);
        if (!summer) myClub.TransferWindowOpenCheckSquad();
        if (DataManager.UserMsgData() is { } story) story.SquadRatingAtStartOfTransferWindow = myClub.GetClubRating();
        TransferMarket.CheckPreOffersOnWIndowOpening();
    }

    private void LetManagerJudgeWindow(Func<Club, Staff, int, bool, TickerTapePanelType?> judge)
    {
        if (_myClub?.GetStaffMember(StaffType.Manager) is not { } manager
            || DataManager.CurrentUser is not { userMessageData: var story } user)
            return;
        if (!user.InBoardroom) return;
        if (manager.GetTimeInJob() < TransferMarket.DaysIntoWindow()) return;
        var signings = TransferMarket.transferHistory.Count(x => x.to == _myClub);
        var grew = _myClub.GetClubRating() > story.SquadRatingAtStartOfTransferWindow + 3;
        if (judge(_myClub, manager, signings, grew) is { } verdict)
            PanelManager.ShowTickerTapeMessage(manager, verdict, null, "ButtonOkay");
    }
}

using System.Collections;

namespace Pitchvane.Game;

/// <summary>The market's days: a cycle of three steps while a window is open, and the user's own limits.</summary>
public static partial class TransferMarket
{
    private const int stepsOfCycle = 3;

    public static void TransferWindowUpdate() => LongWork.Finish(UpdateWindow());

    public static IEnumerator UpdateWindow()
    {
        UpdateScoutSearches();
        switch (s_searchDay++)
        {
            case 0:
                yield return Mishaps.ForEach(DataManager.Clubs, x => x._squadController.TransferWindowUpdate(WindowState.During));
                break;
            case 2:
                yield return ProcessOffers(false);
                s_searchDay = 0;
                break;
            default:
                CountDownManagerRequest();
                yield return SearchPass.Run();
                break;
        }
    }

    /// <summary>Free agents can sign at any time, and wait as long for an answer as everybody else.</summary>
    public static void OutOfTransferWindowUpdate()
    {
        UpdateScoutSearches();
        if (++s_searchDay < stepsOfCycle) return;
        s_searchDay = 0;
        LongWork.Finish(ProcessOffers(false));
    }

    public static void DailyUpdate()
    {
        UpdatePlayerBids();
        WithdrawBids();
        ResetDailyOffers();
        UpdateShortListedPlayers();
        UpdateGlobalTransferHistory();
    }

    /// <summary>Clubs look for players at once, whatever step is due.</summary>
    public static IEnumerator ExpediteSearches() => SearchPass.Run();

    public static void ResetDailyOffers()
    {
        if (DataManager.UserMsgData() is { } story) story.TransferOffersMadeToday = 0;
    }

    public static void PlayerOrStaffOfferMade()
    {
        if (DataManager.UserMsgData() is { } story) story.TransferOffersMadeToday++;
    }

    public static bool HasReachedMaxDailyOffers() => DataManager.UserMsgData()?.TransferOffersMadeToday >= maxDailyOffers;

    /// <summary>The user has made his offers and nothing else waits for him today.</summary>
    public static bool NeedToAdvanceNow()
    {
        if (!HasReachedMaxDailyOffers()) return false;
        if (MailManager.IsMailWaiting()) return false;
        if (DateManager.gameDate.Month is 6 or 7) return true;
        return !FixtureManager.GetFixturesForDate(DateManager.gameDate)
            .Exists(x => !x._played && x._homeTeam != null && x._awayTeam != null && x.Involves(MyClub));
    }
}

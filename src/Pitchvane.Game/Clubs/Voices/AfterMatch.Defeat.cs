using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;
using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>After a defeat everybody looks for somebody to blame.</summary>
internal sealed partial class AfterMatch
{
    private const int defeatsToExplain = 3;

    private static readonly NewsPaperHeadline[]
        blame =
        [
            PlayersLackPassion, SimplyNotGoodEnough, ChangesNeededToImprove, PlayersNotPlayingForTheShirt, PlayersNotGoodEnough,
            FansBlastManagerSelection, PlayersToBlame, BlastTeammatesPerformance, BlameUs, PlayersLettingTheFansDown, FansDeserveMore,
        ],
        harshBlame = [.. blame, ManagerClueless, ChangesNeededFromTopDown];

    /// <summary>
    /// After every third in a row somebody who has sat beside the pitch says what cost most. Of the head coach he doesn't say it each time.
    /// </summary>
    private void ExplainDefeats()
    {
        if (CountRun(HasLost) is var defeats && defeats % defeatsToExplain != 0) return;
        if ((Assistant ?? ManagerOrCoach) is not { } witness) return;
        var costs = MatchCosts.Of(Club, opponent).Where(x => x.What != Weakness.HeadCoach || IsNews(x.What)).ToList();
        if (costs is not [var worst, .. var others]) return;
        Ask(witness, AssistantExplainsDefeats, "ButtonOkay", default, new Defeats(defeats, worst, others is [var next, ..] ? next : null));
    }

    /// <summary>True when somebody has said enough for today. On the last day the table says more than a defeat: nobody comes in.</summary>
    private bool TakeDefeat()
    {
        WriteAboutDefeat();
        WriteAboutEffort();
        if (isSeasonOn && (DoesPlayerSpeakOut() || DoesManagersMoodHurt())) return true;
        DecideAboutManager();
        if (isSeasonOn && !hasManagerLeft && InBoardroom && opponent._tier == Club._tier && OurRank < TheirRank - 7 && !AreTheyBetter)
        {
            // A thrashing by much weaker opponents is a matter of attitude.
            if (OurRank < TheirRank - 10 && match.Margin >= 3) Tell(Manager, ManagerNotHappyWithAttitude);
            else Ask(Manager, ManagerNotHappyWithPerformance, "ButtonOkay", "MeetTheManager");
            return true;
        }
        if (isSeasonOn) WriteAboutPressure();
        return false;
    }

    private void WriteAboutDefeat()
    {
        if (!IsPressWeek || Rank <= Expected + 8) return;
        var pages = Rank > Expected + 12 && GetPoints(6) is <= 5 ? harshBlame : blame;
        var page = pages[Rng.Next(0, pages.Length)];
        Print(page, opponent);
        switch (page)
        {
            case PlayersLackPassion or SimplyNotGoodEnough or PlayersNotGoodEnough when InEveryOtherCase(): Question(PressConfQ2); break;
            case ManagerClueless or ChangesNeededFromTopDown when InEveryOtherCase(): Question(PressConfQ3); break;
            case BlastTeammatesPerformance: Question(PressConfQ4); break;
        }
    }

    private void WriteAboutEffort()
    {
        if (!InBoardroom || Today.Month is > 4 and < 9 || Week % 5 != 0 || Rank <= Expected) return;
        if (Starters.Count(HadPoorMatch) < 6 || Starters.Average(x => x.GetWorkRate()) >= 99) return;
        Print(SlamsHisPlayersForLackOfEffort, opponent);
        if (InEveryOtherCase()) Question(PressConfQ11);
    }

    private static bool HadPoorMatch(Player player) => SquadController.GetPlayerMatchPoints(player) < 5.7f;

    /// <summary>One of the four best, in the first half of the season.</summary>
    private bool DoesPlayerSpeakOut()
    {
        if (Rng.Next(0, 100) > 19 || Today.Month < 8) return false;
        var byClass = Starters.OrderBy(x => x._overall).ToList();
        if (byClass.ElementAtOrDefault(byClass.Count - 1 - Rng.Next(0, 4)) is not { } player || HadPoorMatch(player)) return false;
        if (InEveryOtherCase() || byClass.Find(x => x != player && !x.IsInjured() && HadPoorMatch(x)) is not { } weakest)
            Ask(player, PlayerComplainsTeam, "ButtonOkay", "Squad");
        else Ask(player, PlayerMoansAboutPlayer, "ButtonOkay", "Squad", weakest);
        return true;
    }

    private bool DoesManagersMoodHurt()
    {
        if (!InBoardroom || !IsManagerKnown || Manager is not { morale: < 35 } manager || DrawFrom(Starters) is not { } player)
            return false;
        if (IsNews(ManagersMoodNotHelping)) Ask(player, ManagersMoodNotHelping, "ButtonOkay", "ManagerProfile", manager, delay: 2);
        return true;
    }

    /// <summary>
    /// An erratic board does not ask its director, but spares whoever came in mid-season or was promised peace; nobody goes behind an
    /// owner's back. And a manager may have had enough himself.
    /// </summary>
    private void DecideAboutManager()
    {
        if (!InBoardroom || Manager is not { IsCaretaker: false } manager) return;
        if (!IsChairman && Today.Month is 12 or <= 4 && Trust.boardConfidenceInManager < 40 && Club._boardStyle == 5
            && !Story.ManagerHiredMidSeason && !Story.TalkToBoardManagerBacked
            && Rank > Club.GetExpectedFinishLowerBound() + 5 && match.Margin >= 2 && Rng.Next(0, 100) <= 29)
        {
            Club._staffController.Fire(manager, severance: true, retiring: false, firedByBoard: true);
            Tell(Club, BoardSacksManagerWithoutTelling, manager);
            hasManagerLeft = true;
        }
        else if (IsLeaving(manager))
        {
            Tell(manager, ManagerResignsUnhappy);
            hasManagerLeft = true;
        }
    }

    private bool IsLeaving(Staff manager) => isAtHome && Today.Month is >= 11 or <= 5 && manager.morale < 30
        && Trust.boardConfidenceInManager < 30 && (Rank > Expected + 5 || Rank > Club._currentLeague?.GetTeamCount() - 3)
        && Club.GetClubRating() < manager.GetRating() && User.GetRating() < manager.GetRating();

    private void WriteAboutPressure()
    {
        if (InBoardroom && OurRank < TheirRank - 17) Print(PoorResult1, opponent);
        else if (Rank > Expected + 4 && IsLongBall(Manager?._preferredPlaystyle) && Club._playingStyle == (int)PlayStyle.Possession
            && IsTimeFor(ref Story.PoorStyleNotPassingHeadline, 9))
            Print(PoorStyleNotPassing);
        else if (Rank > Expected + 4 && Manager?._preferredPlaystyle == (int)PlayStyle.Possession && IsLongBall(Club._playingStyle)
            && IsTimeFor(ref Story.PoorStyleNotLongBallDirectHeadline, 9))
            Print(PoorStyleNotLongBallDirect);
        else if (isAtHome && Today.Month is >= 11 or <= 4 && Trust.fansConfidenceInYou < 25
            && IsTimeFor(ref Story.FansWantYouSackedHeadline, 5))
            Print(FansWantYouSacked);
    }

    private static bool IsLongBall(int? style) => (PlayStyle?)style is PlayStyle.Direct or PlayStyle.LongBall;
}

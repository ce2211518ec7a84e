using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using static Pitchvane.Game.Timetable;

namespace Pitchvane.Game;

/// <summary>What players and staff think of each other. True when somebody has spoken.</summary>
internal sealed partial class Fortnight
{
    /// <summary>Praise that three people give in the same words is worth nothing.</summary>
    private const int aSeason = 52;

    /// <summary>The young and well-behaved are patient. Others go on talking.</summary>
    private bool WantsToPlay()
    {
        if (Today.Month is > May and < November || Today is { Month: November, Day: < 16 }) return false;
        var idle = Players.FindAll(x => x._squadStatus is SquadStatus.FirstString or SquadStatus.SecondString or SquadStatus.Reserves
            && IsInTraining(x) && !x.PlayedLastMatch && x._seasonStats.HasHardlyPlayed);
        if (idle.Count == 0) return false;
        var drawn = Rng.Next(0, idle.Count);
        if (idle.Where(x => x.GetAge() > 21 || x._behaviour <= 34).ElementAtOrDefault(drawn) is { } player
            && IsTimeFor(ref Story.NeedToPlayMoreMessageShown, 3))
            Tell(player, PlayerINeedToPlayMore);
        return false;
    }

    private bool PlayersWantOtherStyle()
    {
        if (Assistant is not { } assistant || Today.Month == July || Club.GetGamesPlayed() < 16 || !InEveryOtherCase()) return false;
        var wanted = Players.GroupBy(x => x._preferredPlaystyle).OrderBy(x => x.Key)
            .FirstOrDefault(x => x.Key != Manager?._preferredPlaystyle && x.Count() >= Players.Count / 2.5f)?.Key;
        if (wanted is not { } style || !IsTimeFor(ref Story.PlayerStyleMessageShown, 13)) return false;
        Tell(assistant, PlayersWantStyleChange, new PlayingStyle(style));
        return true;
    }

    private bool CoachDoesNotSuitManager()
    {
        if (Assistant is not { } assistant || !InBoardroom || isMarketOpen || Rank < 5) return false;
        if (!Staff.IsReal(Manager) || !Staff.IsReal(Coach) || Manager._preferredPlaystyle == Coach._preferredPlaystyle) return false;
        if ((Story.CoachDoesntSuitManagerMessageShown != 0 && !InEveryOtherCase())
            || !IsTimeFor(ref Story.CoachDoesntSuitManagerMessageShown, 9)) return false;
        Tell(assistant, CoachDoesntSuitManager);
        return true;
    }

    private bool PlayersJudgeManager()
    {
        if (Assistant is not { } assistant || Manager is not { } manager || !IsManagerKnown) return false;
        var rating = manager.GetRating();
        if (Rank >= 5 && rating <= Rating - 2 && manager._personality == Staff.Controlling)
        {
            if (DrawFrom(Squad.GetFirstStringPlayers()) is not { } player
                || !IsTimeFor(ref Story.PlayerLikesManagerMessageShown, 7)) return false;
            if (InBoardroom) Ask(assistant, PlayerDislikesManager, "ButtonOkay", "ManagerProfile", player);
            else Tell(assistant, PlayerDislikesManager, player);
            return true;
        }
        if (Club.IsInTrouble || rating <= Rating || (int)Squad.GetSquadsPrefferedPlayStyle() != manager._preferredPlaystyle
            || !IsTimeFor(ref Story.PlayerLikesManagerMessageShown, aSeason)) return false;
        Tell(assistant, PlayerLikesManager);
        return true;
    }

    private bool DislikesCoach()
    {
        if (Assistant is not { } assistant || Coach is not { } coach || Rank < 5) return false;
        if (DrawFrom(Players.FindAll(x => x._preferredPlaystyle != coach._preferredPlaystyle && IsInTraining(x))) is not { } player
            || !IsTimeFor(ref Story.PlayerDoesntLikeCoachMessageShown, 7)) return false;
        Ask(assistant, PlayerDislikesCoach, "ButtonOkay", "CoachesProfile", new Dislike(player, coach));
        return true;
    }

    private bool LikesCoach()
    {
        if (Coach is not { } coach || coach.GetRating() < Rating) return false;
        if (DrawFrom(Players.FindAll(x => x._preferredPlaystyle == coach._preferredPlaystyle && IsInTraining(x))) is not { } player
            || !IsTimeFor(ref Story.PlayerLikesCoachMessageShown, 7)) return false;
        Tell(player, PlayerLikesCoach);
        return true;
    }

    private bool LikesManagersStyle()
    {
        if (isMarketOpen || Manager is not { } manager || !IsManagerKnown || Club.IsInTrouble) return false;
        var friends = Players.FindAll(x => x._preferredPlaystyle == manager._preferredPlaystyle);
        if (friends.Count <= 0.4f * Players.Count
            || DrawFrom(friends.FindAll(x => x._squadStatus == SquadStatus.FirstString && IsInTraining(x))) is not { } player
            || !IsTimeFor(ref Story.PlayerLikesManagerStyleMessageShown, aSeason)) return false;
        Tell(player, PlayerLikesManagerStyle, InBoardroom ? manager : null);
        return true;
    }

    private bool ManagerIsTooGood()
    {
        if (!InBoardroom || Manager?.GetRating() is not { } rating || rating <= Rating + 3 || rating > 85
            || !IsTimeFor(ref Story.PlayerSquadNotGoodEnoughMessageShown, 9)) return false;
        Ask(Manager, ManagerSquadBelow, "ButtonOkay", "Squad");
        return true;
    }

    private bool PlayerIsTooGood()
    {
        if (!TransferMarket.IsOpen()
            || DrawFrom(Players.FindAll(x => x.GetRoundedOverallRating() > Rating + 5 && IsInTraining(x))) is not { } player
            || !IsTimeFor(ref Story.PlayerSquadNotGoodEnoughMessageShown, 9)) return false;
        Ask(player, PlayerSquadNotStrongEnough, "ButtonOkay", "Squad");
        return true;
    }

    private bool StaffWantTraining()
    {
        if (Today.Month is not (September or December or March) || Manager?.GetRating() is not { } best) return false;
        var weak = Club._staffController._allStaff.Skip(1).OfType<Staff>()
            .Where(x => !x.IsCaretaker && x.GetRating() < best - 5 && !x.IsPastContractDeadline() && StaffDealings.CanTrain(x)).ToList();
        if (DrawFrom(weak) is not { } member) return false;
        Ask(member, StaffWantsTraining, "BtnNo", "BtnYes", new Amount(StoreManager.GetStaffTrainingPrice(member)));
        return true;
    }

    private bool ScoutWantsColleague()
    {
        if (Club._tier > 4 || At(StaffType.OverseasScout) is not null || Scout is not { } scout
            || !IsTimeFor(ref Story.ScoutReqHireMsgShown, 9)) return false;
        Tell(scout, ScoutReqHire);
        return true;
    }

    /// <summary>Others go on talking.</summary>
    private bool CountsYouth()
    {
        if (At(StaffType.U23Manager) is not { } manager || Squad.GetU23Squad() is not { } youth) return false;
        if (youth.Count <= 11 && IsTimeFor(ref Story.U23NeedplayersMsgShown, 4)) Tell(manager, U23Needplayers);
        else if (isMarketOpen && youth.Count >= 15 && IsTimeFor(ref Story.U23Loanplayers, 4))
            Ask(manager, U23Loanplayers, "Decline", "ButtonOkay", DrawFrom(youth.FindAll(x => x.GetAge() < 23 && !x.IsOnLoan())));
        return false;
    }

    /// <summary>Above an owner there is nobody who could want his head.</summary>
    private bool ManagerIsUnhappyWithUser()
    {
        if (!InBoardroom || IsChairman || Today.Month > April || Trust.boardConfidenceInManager >= 40
            || Manager is not { IsCaretaker: false, morale: < 50 } manager || Rank <= Club.GetExpectedFinishLowerBound() + 4
            || !IsTimeFor(ref Story.ManagerUnhappyAtYouMsgShown, 4)) return false;
        Tell(manager, ManagerUnhappyAtYou);
        return true;
    }
}

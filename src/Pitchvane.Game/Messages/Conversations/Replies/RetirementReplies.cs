using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Somebody wants to end his career, and the user has another idea.</summary>
internal static class RetirementReplies
{
    private const int tiredOfFootball = 10, persuadedBefore = 25;
    private const float moraleOfRefused = 25, raiseForLastYear = 1.2f;

    public static readonly Reply[] Rows =
    [
        new(RetiringPerson) { Accept = (talk, answer) => Settle(() => Answer(talk, answer)) },
        new(PostponeRetiring) { Accept = PayForOneMoreYear, Decline = Disappoint },
        new(StaffRoleWanted) { Accept = (talk, answer) => Settle(() => JoinStaff(talk, answer)) },
    ];

    private static void Answer(TickerTapeEntry talk, int answer)
    {
        if (answer == 0) return;
        if (answer == 1 && PeopleButtons.OpenRoles(talk).Count > 0)
            Say(talk.Voice, Rng.Next(0, 100) < tiredOfFootball ? NoStaffRoleWanted : StaffRoleWanted);
        else if (IsPersuaded(talk)) Say(talk.Voice, PostponeRetiring, "Reject", "ButtonOkay");
        else Say(talk.Voice, StillRetiring);
    }

    /// <summary>The happier and younger, the likelier; a second time is harder.</summary>
    private static bool IsPersuaded(TickerTapeEntry talk)
    {
        var story = Talk.User.userMessageData;
        var (morale, age, isSecondTime) = talk.Voice switch
        {
            { Staff: { } staff } => (staff.morale, staff.GetAge(), story.staffTalkedOutOfRetirement.Contains(staff._staffID)),
            { Player: { } player } => (player._morale, player.GetAge(), story.playersTalkedOutOfRetirement.Contains(player._pID)),
            _ => default,
        };
        return Rng.Next(0, 100) < (int)morale - age - (isSecondTime ? persuadedBefore : 0);
    }

    private static Outcome PayForOneMoreYear(TickerTapeEntry talk, int answer) => talk.Voice switch
    {
        { Staff: { } staff } when Talk.IsOurs(staff) => ForPoints(StoreManager.GetPersuadeContractRenewCost(staff), () => Settle(() => Keep(staff))),
        { Player: { Owner: { } owner } player } when owner == MyClub
            => ForPoints(StoreManager.GetPersuadeContractRenewCost(player), () => Settle(() => Keep(player))),
        _ => Outcome.Settled,
    };

    private static void Keep(Staff staff)
    {
        var wage = Raise(staff._wage);
        staff.ExtendContract(1, -1);
        (staff._wage, staff._retiring) = (wage, false);
        Talk.User.userMessageData.staffTalkedOutOfRetirement.Add(staff._staffID);
        if (staff.GetStaffRole(true) == StaffType.Manager || staff.GetRating() > MyClub!.GetClubRating())
            Print(NewsPaperHeadline.PersonOneMoreYear, about: staff._staffID);
    }

    private static void Keep(Player player)
    {
        var wage = Raise(player.ContractWage);
        player.ExtendContract(1, -1);
        player.ContractWage = wage;
        player.SetRetiring(false);
        Talk.User.userMessageData.playersTalkedOutOfRetirement.Add(player._pID);
        if (player.GetRoundedOverallRating() > MyClub!.GetClubRating()) Print(NewsPaperHeadline.PersonOneMoreYear, more: player._pID);
    }

    private static int Raise(int wage) => (int)Utils.RoundToSignificantFigure(wage * raiseForLastYear);

    private static void Disappoint(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff() is { } staff) staff.morale = moraleOfRefused;
        else if (talk.GetMsgPlayer() is { } player) player._morale = moraleOfRefused;
    }

    private static void JoinStaff(TickerTapeEntry talk, int answer)
    {
        if (MyClub is not { } club || talk.GetMsgPlayer() is not { } player || player._currentClub != club) return;
        var member = club._staffController.MovePlayerIntoStaffRoleWithinClub(player, PeopleButtons.OpenRoles(talk)[answer]);
        Print(NewsPaperHeadline.PlayerJoinsStaff, member._staffID);
        Say(member, RoleAccepted);
    }
}

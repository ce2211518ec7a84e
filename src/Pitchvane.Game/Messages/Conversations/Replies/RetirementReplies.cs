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
        new(RetiringPerson)
        {
            Answers = talk =>
            [
                Ends("ButtonOkay"),
                FindVacancies(talk).Count > 0 ? Ends("OfferStaffRole", () => OfferRole(talk.Voice)) : null,
                Ends("PlayAnotherSeason", () => AskForOneMoreYear(talk)),
            ],
        },
        new(PostponeRetiring)
        {
            Answers = talk => [new(talk.Yes, () => PayForOneMoreYear(talk)) { Note = SayPrice(talk.Voice) }],
            Decline = Disappoint,
        },
        new(StaffRoleWanted)
        {
            Answers = talk =>
                [.. FindVacancies(talk).Select(post => Ends(Phrase.Plain(Utils.GetRoleString(post)), () => JoinStaff(talk, post)))],
        },
    ];

    /// <summary>Those that a player who ends his career could fill.</summary>
    private static List<StaffType> FindVacancies(TickerTapeEntry talk) =>
        talk.Voice.Player is { _currentClub: { } club } player ? club.GetAvailableStaffRoleForRetiringPlayer(player) : [];

    private static void OfferRole(Voice player) => Say(player, Rng.Next(0, 100) < tiredOfFootball ? NoStaffRoleWanted : StaffRoleWanted);

    private static void AskForOneMoreYear(TickerTapeEntry talk)
    {
        if (IsPersuaded(talk)) Say(talk.Voice, PostponeRetiring, "Reject", "ButtonOkay");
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

    private static Outcome PayForOneMoreYear(TickerTapeEntry talk) => talk.Voice switch
    {
        { Staff: { } staff } when Talk.IsOurs(staff) => ForPoints(StoreManager.GetPersuadeContractRenewCost(staff), () => Keep(staff)),
        { Player: { Owner: { } owner } player } when owner == MyClub
            => ForPoints(StoreManager.GetPersuadeContractRenewCost(player), () => Keep(player)),
        _ => Outcome.Settled,
    };

    private static void Keep(Staff staff)
    {
        staff._wage = Raise(staff._wage);
        staff.ExtendContract(1, -1);
        staff._retiring = false;
        Talk.User.userMessageData.staffTalkedOutOfRetirement.Add(staff._staffID);
        if (staff.GetStaffRole(true) == StaffType.Manager || staff.GetRating() > MyClub!.GetClubRating())
            Print(NewsPaperHeadline.PersonOneMoreYear, staff);
    }

    private static void Keep(Player player)
    {
        player.ContractWage = Raise(player.ContractWage);
        player.ExtendContract(1, -1);
        player.SetRetiring(false);
        Talk.User.userMessageData.playersTalkedOutOfRetirement.Add(player._pID);
        if (player.GetRoundedOverallRating() > MyClub!.GetClubRating())
            Print(NewsPaperHeadline.PersonOneMoreYear, PageTopic.Retiree(player));
    }

    private static Phrase SayPrice(Voice who) => AgentTerms.SayPrice(
        who.Staff is { } staff ? staff.GetPriceOfSigning(Raise(staff._wage), 1)
        : who.Player is { } player ? player.GetPriceOfSigning(Raise(player.ContractWage), 1) : default);

    private static int Raise(int wage) => (int)Utils.RoundToSignificantFigure(wage * raiseForLastYear);

    private static void Disappoint(TickerTapeEntry talk)
    {
        if (talk.GetMsgStaff() is { } staff) staff.morale = moraleOfRefused;
        else if (talk.GetMsgPlayer() is { } player) player._morale = moraleOfRefused;
    }

    private static void JoinStaff(TickerTapeEntry talk, StaffType post)
    {
        if (MyClub is not { } club || talk.GetMsgPlayer() is not { } player || player._currentClub != club) return;
        var member = club._staffController.MovePlayerIntoStaffRoleWithinClub(player, post);
        Newspaper.ClearFarewell(player);
        Print(NewsPaperHeadline.PlayerJoinsStaff, member);
        Say(member, RoleAccepted);
    }
}

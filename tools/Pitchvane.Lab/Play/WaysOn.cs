using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Lab;

/// <summary>
/// What somebody presses who wants to get on. Most screens need no line here: he takes the button that the screen is for, and
/// leaves a room that has none. In a pop-up, and in a room that he is sent to again, he takes what stands out, or else any
/// other answer.
/// </summary>
internal static class WaysOn
{
    private static readonly ButtonStyle[] answers = [ButtonStyle.Strong, ButtonStyle.Plain];

    /// <summary>By screen, what comes before all that. False when there was nothing to press.</summary>
    private static readonly Dictionary<Type, Func<Hand, bool>> ways = new()
    {
        [typeof(NewGame_Panel)] = x =>
            x.Press(x.Role is UserRole.Director or UserRole.Chairman ? "Director of Football" : "Manager")
            && x.Choose(Utils.GetCountryString(x.Country))
            && x.Write("UI_FirstName", "Alex") && x.Write("UI_LastName", "Taylor") && x.Press("Continue"),
        [typeof(HomeScreen_Panel)] = x => x.PressOnceToday("UI_FindAClub") || (x.SkipsMatches && x.Press("Skip")),
        [typeof(JobsScreen_Panel)] = x => x.Role == UserRole.Coach && MakeName() && x.PressOnceToday("UI_AnyClub"),
        [typeof(ClubOverviewPanel)] = x => GameController.Instance?._myClub is null
            && (x.Role == UserRole.Chairman ? MakeMoney() && x.PressOnceToday("UI_BuyTheClub") : x.PressOnceToday("UI_ApplyForTheJob")),
        [typeof(MailBox_Panel)] = x => AnswerMail(x) || x.Leave(),
        [typeof(TickerTapePopUp)] = x => (IsRefused && x.Leave()) || !x.Listen(),
        [typeof(SetTicketPricePopUp)] = x => x.Press("UI_SetPrice"),
        [typeof(TransfersMakeOfferPopUp)] = x => x.Listen() && (x.PressOnceToday("SUBMIT OFFER")
            || x.Press("Offer Contract") || x.Press("PullOut") || x.Press("ButtonOkay") || x.Press("Back")),
        [typeof(TransfersRecieveOfferPopUp)] = x => x.Press("Reject") || x.Press("ButtonOkay") || x.Listen(),
        [typeof(StaffRenewContractPopUp)] = x => x.PressOnceToday("SUBMIT OFFER") || x.PressOnceToday("Accept")
            || x.Press("No Thanks") || x.Press("PullOut") || x.Press("ButtonOkay") || x.Listen(),
        [typeof(TeamSelection_Panel)] = x => x.SkipsMatches && x.Press("Skip"),
        [typeof(EndMatchPanel)] = x => !x.SkipsMatches && x.PressOnceToday("Assistant Manager"),
        [typeof(PMResults_Panel)] = x => x.PressOnceToday("UI_PressConference"),
        [typeof(ActiveMatch_Panel)] = x => x.Press("Continue") || x.Press("UI_ToTheWhistle"),
        [typeof(PlayerInfo_Panel)] = x => x.PressOnceToday("UI_RenewContract") || x.PressOnceToday("Offer Contract")
            || x.PressOnceToday("Make Approach") || x.Leave(),
        [typeof(ManagerAdvice_Panel)] = x => x.PressOnceToday("UI_ManagersReport") || x.Leave(),
        [typeof(MyStaffDataCard)] = x => x.PressOnceToday("UI_HireNow") || x.Leave(),
        [typeof(YouthAcademyPanel)] = x => x.PressOnceToday("UI_Promote") || x.Leave(),
        [typeof(CorruptData)] = _ => throw new PlayFailure("The career cannot be loaded"),
        [typeof(SeasonFailed)] = _ => throw new PlayFailure("The new season cannot be drawn up"),
    };

    public static void GoOn(Hand hand)
    {
        if (hand.Speak()) return;
        if (hand.Screen is { } screen && ways.TryGetValue(screen.GetType(), out var way) && way(hand)) return;
        if (hand.PressMain() || (!hand.IsAsked && hand.Leave())) return;
        if (!Array.Exists(answers, hand.Press)) hand.Press(Key.Escape);
    }

    /// <summary>Only the best divisions employ a coach and no manager, and they want somebody known.</summary>
    private static bool MakeName()
    {
        var user = DataManager.CurrentUser!;
        (user.managerReputation, user.managerialRating) = (95, 95);
        return true;
    }

    /// <summary>Whoever wants to sit in the chair has to pay for it.</summary>
    private static bool MakeMoney()
    {
        DataManager.CurrentUser!._coins = 300_000;
        return true;
    }

    /// <summary>A notice says why an answer cannot be given, so it is no use giving it again.</summary>
    private static bool IsRefused => NotificationPopUp.Instance is { IsShown: true };

    /// <summary>Whoever wants something hears yes on one day and no on the next, unless that settles nothing.</summary>
    private static bool AnswerMail(Hand hand) => hand.OpenLetter()
        && ((SaysNo(hand) && hand.Refuse()) || hand.Press("Accept") || hand.Press(ButtonStyle.Main) || hand.Press(ButtonStyle.Strong));

    /// <summary>Whoever is in a hurry sits down with nobody only to reject whatever he offers.</summary>
    private static bool WantsNoTalks(Hand hand) => hand.SkipsMatches && hand.Sees("Negotiate");

    private static bool SaysNo(Hand hand) => IsRefused || WantsNoTalks(hand)
        || (DateManager.gameDate.Day % 2 == 0 && hand.IsNewToday($"{MailManager.GetMail(false).Count(x => x.WaitsForUser)} letters"));
}

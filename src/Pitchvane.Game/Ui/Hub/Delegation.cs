using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Game;

/// <summary>What the user decides himself, and what he leaves to his people; a press changes it.</summary>
internal static class Delegation
{
    private const float step = 0.1f, mostIgnored = 0.75f, leastIgnored = 0.3f;

    private static PVXUser User => DataManager.CurrentUser!;

    public static Column Card(Action changed)
    {
        var decider = !Ui.IsUpright && Ui.Size.X < StaffDataCard.Roomy ? 164 : 190;
        var card = new Column(gap: Ui.IsLow ? 2 : 3)
        {
            new Label("UI_WhoDecides", Font.Head22), new Line(color: Palette.Ink).Margin(new Sides(Top: 6)),
        };
        if (User.InBoardroom) Add("UI_ListingForTransfer", User.handleTransferListings ? "UI_You" : "Manager",
            () => User.handleTransferListings ^= true);
        Add("UI_LoansOut", User.leaveLoaningOutPlayersToStaff ? "UI_TheAssistant" : "UI_You",
            () => User.leaveLoaningOutPlayersToStaff ^= true);
        if (User.InBoardroom)
        {
            Add("UI_StadiumBoards", User.leaveAddBoardsToStaff ? "UI_TheCommercialManager" : "UI_You",
                () => User.leaveAddBoardsToStaff ^= true);
            Add("UI_TipsOnPlayers", User.recievePlayerRecommendations ? "BtnYes" : "BtnNo",
                () => User.recievePlayerRecommendations ^= true);
        }
        Add("UI_WatchU23", User.watchU23Matches ? "BtnYes" : "BtnNo", () => User.watchU23Matches ^= true);
        if (User.InBoardroom)
        {
            Add("UI_IgnoreBidsUnder", Phrase.Plain(Texts.Get("UI_ShareOfValue", (int)MathF.Round(User.transferOfferCutOffVal * 100))),
                StepCutOff);
            Fixed("UI_HiringSeniorStaff", ManagerControl.HireMajorStaff);
            Fixed("UI_HiringOtherStaff", ManagerControl.HireMinorStaff);
        }
        if (User.userRole != UserRole.Coach) Fixed("UI_StyleOfPlay", ManagerControl.Philosophy);
        if (User.InBoardroom) Fixed("UI_TeamSelectionBy", ManagerControl.TeamSelection, "UI_Everybody");
        return card;

        void Add(Phrase what, Phrase who, Action change) => card.Add(new Row(gap: 10, height: Ui.IsLow ? 32 : 34)
        {
            new Label(what).Soft().Grow(), new Button(who, () =>
            {
                change();
                changed();
            }, size: ButtonSize.Small, iconAfter: "market") { Width = decider, Justify = Justify.Between },
        });

        // His manager may have had it written into his contract.
        void Fixed(Phrase what, ManagerControl control, Phrase? otherwise = null) =>
            card.Add(new Row(gap: 10, height: 30)
            {
                new Label(what).Soft().Grow(),
                new Label(User._managerHireConditions <= control ? "Manager" : otherwise ?? "UI_You", Font.Bold15)
                    .Padding(new Sides(Left: 12)).Width(decider),
            });
    }

    /// <summary>In tenths, and from the top back to three of them.</summary>
    private static void StepCutOff() => User.transferOfferCutOffVal = User.transferOfferCutOffVal + step > mostIgnored ? leastIgnored
        : User.transferOfferCutOffVal + step;
}

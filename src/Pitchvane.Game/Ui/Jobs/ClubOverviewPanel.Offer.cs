using static Pitchvane.Game.InterviewPanel;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Game;

/// <summary>What the user can do about a club, on a card beside its side.</summary>
public sealed partial class ClubOverviewPanel
{
    private IEnumerable<Element?> OurClub(Club own)
    {
        var trust = User.userMoraleData;
        var isChairman = User.userRole == PVXUser.UserRole.Chairman;
        yield return new Label("UI_YourClub", Font.Head34);
        foreach (var (caption, value) in isChairman
            ? [("UI_ManagersTrust", own.GetStaffMember(Manager)?.morale ?? 0), ("UI_FansTrust", trust.fansConfidenceInYou)]
            : new (Phrase, float)?[]
            {
                ("UI_BoardsTrust", trust.boardConfidenceInYou),
                User.InBoardroom ? ("UI_TrustInManager", trust.boardConfidenceInManager) : null,
                ("UI_TrustInFinances", own._financeController.GetFinancialConfidence()),
            }.OfType<(Phrase, float)>())
            yield return Facts.Gauge(caption, value, gap: 6);
        yield return new Button("UI_ClubHealth", PanelManager.Show<HintsAndTipsPanel>, ButtonStyle.Strong, "heart", ButtonSize.Large);
        yield return isChairman ? new Button("UI_SellTheClub", OnSellClub)
            : new PricedButton("UI_BuyTheClub", own.GetTakoverCost(), OnPurchaseClub, size: ButtonSize.Normal, isAsked: true);
    }

    private IEnumerable<Element?> OtherClub(Club other)
    {
        var isOpen = IsOpen(other);
        yield return new Column
        {
            isOpen && HolderAt(other) is { } holder ? new Text(Texts.Get("UI_HasThePost", holder._name)) { IsName = true, IsSoft = true }
                : isOpen && !User.CanTakeJobAtThisStageOfSeason(other) ? null // nobody has advertised it
                : new Label(isOpen ? "UI_Wanted" : "UI_NoJobNow").Soft(),
            new Text(Texts.Get(NameOf(JobInterview.GetJobRole(other))), Ui.IsLow ? Font.Head28 : Font.Head34) { IsName = true },
        };
        if (isOpen)
        {
            foreach (var condition in Asked(other)) yield return condition;
            foreach (var (caption, coins) in JobSummary.PayAt(other, IsAnyClub)) yield return Coins(caption, coins);
        }
        var isBuyer = User.WouldBuy(other);
        if (isBuyer) yield return Buy(other, ButtonStyle.Main, ButtonSize.Large);
        if (User.MayApplyAt(other))
            yield return isBuyer ? new Button("UI_ApplyForTheJob", ApplyPressed)
                : new Button("UI_ApplyForTheJob", ApplyPressed, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right")
                    .Height(Ui.IsLow ? 48 : 60);
        if (User.CanHaveManagerRemoved(other))
            yield return new PricedButton("UI_HaveManagerRemoved", StoreManager.GetPersuadeClubForManagementRoleCost(other), OnPersuade,
                inPoints: true, size: ButtonSize.Normal);
        if (!isBuyer) yield return Buy(other, ButtonStyle.Plain, ButtonSize.Normal);
    }

    private PricedButton? Buy(Club other, ButtonStyle style, ButtonSize size) => other.GetPriceFor(User) is { } price
        ? new("UI_BuyTheClub", price, OnPurchaseClub, style: style, size: size, isAsked: true) : null;

    /// <summary>In winter few clubs look for somebody, but others listen to whoever applies; the one just left doesn't.</summary>
    private static bool IsOpen(Club other) => !User.HasManangedClubInTheLastYear(other)
        && (User.CanTakeJobAtThisStageOfSeason(other) || User.MayApplyAt(other));

    /// <summary>Whoever makes way for the user, should he come.</summary>
    private static Staff? HolderAt(Club other) =>
        !User.InBoardroom && other.GetStaffMember(Manager) is { IsCaretaker: false } manager ? manager : null;

    /// <summary>A name or a certificate: one of them is enough. Who has neither works for nothing, where he may.</summary>
    private IEnumerable<Element> Asked(Club other)
    {
        int tier = other.GetTier(true), licence = Math.Clamp(7 - tier, 1, 6), degree = Math.Clamp(6 - tier, 1, 4);
        var rating = PVXUser.RatingFor(other);
        yield return new Line();
        yield return Condition(new RatingColour(rating, Font.Head22, 42, 34),
            User.MaxRatedJobYouCanApplyFor() < other.GetClubRating() && User.IsRatedFor(other) ? Texts.Get("UI_GladOfAnybody")
                : Texts.Get("UI_ARatingOf", rating),
            Texts.Get("UI_YouAreRated", (int)User.GetRating()), User.IsRatedFor(other));
        yield return User.InBoardroom
            ? Condition(new Image(AvatarManager._businessBadges[degree - 1], 42, 42), Staff.GetBusinessStringForLevel(degree),
                Texts.Get("UI_YouHold", User.GetBusinessLevelString()), User.HasBadgeFor(other))
            : Condition(new Image(AvatarManager._coachingBadges[licence - 1], 42, 42), Staff.GetCoachingStringForLevel(licence) ?? "",
                Texts.Get("UI_YouHold", User.GetCoachingLevelString()), User.HasBadgeFor(other));
        yield return new Label(IsAnyClub ? "UI_NeitherWillPay" : "UI_EitherWillDo", Font.Text14).Soft();
    }

    private static Row Condition(Element mark, string asked, string held, bool isMet) => new(gap: 12)
    {
        mark,
        new Column(grow: 1) { new Text(asked, Font.Bold15), new Text(held, Font.Text14).Soft() },
        new Icon(isMet ? "can-apply" : "cannot-apply", 22, isMet ? Palette.Good : Palette.Bad),
    };

    private static Row Coins(Phrase caption, int coins) => new() { new Label(caption).Grow(), Facts.Coins(coins, Font.Head20, coin: 17) };
}

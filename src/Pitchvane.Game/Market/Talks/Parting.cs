namespace Pitchvane.Game;

/// <summary>One of the user's people goes before his contract ends: what his agent wants for it, and what it does to the club.</summary>
/// <param name="Style">The style of play he likes; by it the agents share out their clients.</param>
/// <param name="Saving">A week; whoever stands in is paid, too.</param>
/// <param name="Effects">Each in a sentence.</param>
public sealed record Parting(string Name, int Style, int Wage, int Saving, int Months, int Price, IReadOnlyList<string> Effects,
    Action Agree)
{
    /// <summary>A smaller change of mood goes unnoticed.</summary>
    private const float felt = 1;

    /// <summary>A last month that has begun is one.</summary>
    public string AgentsWords => Price == 0
        ? Texts.Get("UI_PartForNothing")
        : Texts.Get("UI_PartAsFriends", Math.Max(Months, 1), Money(Wage));

    public static Parting With(Staff member)
    {
        var price = member.GetDefaultSeverence();
        var standIn = MyClub!._staffController.GetStandIn(member);
        var saving = IsReplacedAtOnce(member) ? 0 : member._wage - (standIn is { IsCaretaker: true } ? standIn._wage : 0);
        return new(member._name, member._preferredPlaystyle, member._wage, saving, member.GetRemainingContractMonths(), price,
            [.. GetEffects(member, standIn, MyClub, price)], () => StaffDismissal.Propose(member, severance: price > 0));
    }

    public static Parting With(Player player)
    {
        var club = MyClub!;
        var price = club._squadController.GetDefaultSeverence(player);
        return new(player._playerName, player._preferredPlaystyle, player._wage, player._wage, player.GetRemainingContractMonths(), price,
            [.. Haggle(price, player._morale), .. TellMood(MoraleManager.GetMoodWithout(player, club))],
            () => PlayerContractReplies.ReleaseOnRequest(player));
    }

    private static IEnumerable<string> GetEffects(Staff member, Staff? standIn, Club club, int price)
    {
        var post = member.GetStaffRole(true);
        var isManager = post == StaffType.Manager;
        if (!isManager) foreach (var words in Haggle(price, member.morale)) yield return words;
        if (standIn is not null) yield return Texts.Get("UI_StandsIn", standIn._name);
        else if (!IsReplacedAtOnce(member)) yield return Texts.Get("UI_NobodyStandsIn");
        if (TransferMarket.GetScoutSearch(post) is not null) yield return Texts.Get("UI_SearchEnds");
        foreach (var words in isManager ? TellTrust(member, club, price) : TellMood(MoraleManager.GetMoodWithout(member, club)))
            yield return words;
    }

    /// <summary>A coach's club finds itself another commercial manager on that day, for about as much.</summary>
    private static bool IsReplacedAtOnce(Staff member) =>
        member.GetStaffRole(true) == StaffType.CommercialManager && Talk.User.userRole == PVXUser.UserRole.Coach;

    private static IEnumerable<string> Haggle(int price, float morale) =>
        price == 0 ? [] : [Texts.Get("UI_MoodSetsPrice", Utils.GetMoraleString(morale))];

    private static IEnumerable<string> TellMood(float change) => change switch
    {
        <= -felt => [Texts.Get("UI_MoodWouldSuffer")],
        >= felt => [Texts.Get("UI_MoodWouldLift")],
        _ => [],
    };

    /// <summary>Nobody has to trust a chairman but the fans.</summary>
    private static IEnumerable<string> TellTrust(Staff manager, Club club, int price)
    {
        if (DataManager.CurrentUser is not { } user) return [];
        var (board, fans) = MoraleManager.GetTrustAfterSacking(club, user.userMoraleData, manager.GetRating(), severance: price > 0,
            firedByBoard: false);
        if (user.userRole == PVXUser.UserRole.Chairman) board = 0;
        Phrase? words = (board < 0, fans < 0) switch
        {
            (true, true) => "UI_BoardAndFansWouldMind",
            (true, false) => "UI_BoardWouldMind",
            (false, true) => "UI_FansWouldMind",
            _ => board > 0 || fans > 0 ? "UI_TrustWouldRise" : (Phrase?)null,
        };
        return words is { } told ? [Texts.Get(told)] : [];
    }
}

using static Pitchvane.Game.Player.ClubApproachResponse;

namespace Pitchvane.Game;

public static partial class PlayerInfoEntry
{
    private const float roomForDetails = 1400;

    /// <summary>
    /// Players of the whole world: whose they are, what they would cost, and whether they would come. What has not been scouted is
    /// not told, and what the user cannot pay is faint.
    /// </summary>
    public static Table<Player> MakeMarketList(Action<Player> pressed)
    {
        var list = new Table<Player>(pressed, rowHeight: Ui.IsUpright ? 56 : 44)
        {
            { "", 12, _ => new Element() },
            { "", 40, x => Face(x, 34) },
            { "UI_Position", 42, x => PositionPlate(x._position), x => x._position, TextAlign.Left },
            { "UI_Name", Ui.IsUpright ? Length.Rest : Length.Share(0.9f),
                x => new Row(gap: 6, padding: (0, 8))
                {
                    new Text(x._playerName, Font.Bold15) { IsName = true, Grow = 1 }, Marks(x), WouldCome(x),
                }, x => x.GetSurname(), TextAlign.Left },
            { "UI_Rating", 56, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall, TextAlign.Left },
            { "Aged", 36, x => new Text($"{x.GetAge()}"), x => x.GetAge(), TextAlign.Left },
            { "", 30, x => Flag(x._countryID, 22), x => Utils.GetCountryString(x._countryID), TextAlign.Left },
        };
        var hasRoom = Ui.Size.X >= roomForDetails;
        if (!Ui.IsUpright) list.Add("UI_Club", Length.Rest, ClubWithBadge, ClubOf, TextAlign.Left);
        if (hasRoom) list.Add("UI_Style", 84,
            x => new Text(PlayerInfo_Panel.Known(x, Utils.GetPlayingStyleString(x._preferredPlaystyle)), Font.Text14));
        if (!Ui.IsUpright) list.Add("UI_WageColumn", 72,
            x => x.IsFreeAgent ? new Text("–")
                : x.PlayerScouted() ? Price(x._wage, Pocket.Wages) : Unknown(),
            x => x.PlayerScouted() && !x.IsFreeAgent ? x._wage : null, TextAlign.Right);
        list.Add("UI_ValueColumn", 100,
            x => x.IsFreeAgent ? new Text("–") : Price(x.GetGenericPlayerValuation(), Pocket.Fees),
            x => x.IsFreeAgent ? 0 : x.GetGenericPlayerValuation(), TextAlign.Right);
        list.Add("", 14, _ => new Element());
        if (hasRoom) list.Add("UI_Until", 44, x => new Text(PlayerInfo_Panel.Known(x, x.GetContractExpiryYearString())),
            x => x.PlayerScouted() && !x.IsFreeAgent ? x.GetContractExpiryYear() : null);
        if (!Ui.IsUpright) list.Add("UI_Status", 124, Status, x => ContractStatusColour.Of(x), TextAlign.Left);
        list.Add("", 40, FoundBy, x => TransferMarket.GetShortlistedBy(x));
        return list;

        static Text Unknown() => new(PlayerInfo_Panel.GetUnScoutedInforString(1));
        static Text Price(int price, Pocket pocket) => MyClub is { } club && price <= new Purse(club)[pocket]
            ? new Text(Money(price), Font.Bold15)
            : new Text(Money(price), color: Palette.InkFaint);
    }

    internal static Row ClubWithBadge(Player player) => new(gap: 8, padding: new Sides(Right: 10))
    {
        new ClubBadge(player._currentClub, 22).Shown(player._currentClub is not null), new Text(ClubOf(player)) { IsName = true, Grow = 1 },
    };

    internal static string ClubOf(Player player) => player._currentClub?._clubName ?? Texts.Get("FreeAgent");

    /// <summary>Whom the league keeps out is marked by that alone.</summary>
    private static IEnumerable<Element?> WouldCome(Player player)
    {
        if (MyClub is not { } club || player._currentClub == club) yield break;
        if (BoardVeto.OfLeague(player, club) is { } rule)
        {
            yield return Mark("lock", Palette.Bad, rule);
            yield break;
        }
        if (player.IsPlayerLoanableByClub(club, true))
            yield return LoanApproach.WouldFitIn(player, club) ? Mark("loanable", Palette.Ink, Texts.Get("Loanable"))
                : Mark("loanable", Palette.Bad, Texts.Get("UI_OtherFootball"));
        yield return player.GetApproachResponsForRole(club) switch
        {
            Interested => Mark("interested", Palette.Good, Texts.Get("UI_WouldComeMark")),
            Persuadable => Mark("persuadable", Palette.Warn, Texts.Get("Persuadable")),
            _ => null,
        };
    }

    /// <summary>Whoever put him on the shortlist.</summary>
    private static Element FoundBy(Player player)
    {
        if (!TransferMarket.IsShortlisted(player)) return new Element();
        var (by, face) = (TransferMarket.GetShortlistedBy(player), new Portrait(30));
        if (by == StaffType.Max) face.Avatar.Show(Person.Of(DataManager.CurrentUser!));
        else if (MyClub?.GetStaffMember(by) is { } member) face.Avatar.SetFromStaff(member);
        else face.Avatar.SetNullAvatar();
        return face.Tip(by == StaffType.Max ? Texts.Get("You") : Utils.GetRoleString(by));
    }
}

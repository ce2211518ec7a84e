using static Pitchvane.Game.Player.ClubApproachResponse;

namespace Pitchvane.Game;

public static partial class PlayerInfoEntry
{
    private const float roomForDetails = 1400;

    private static bool HasRoom => Ui.Size.X >= roomForDetails;

    /// <summary>
    /// Players of the whole world: whose they are, what they would cost, and whether they would come. What has not been scouted is
    /// not told, and what the user cannot pay is faint.
    /// </summary>
    public static Table<Player> MakeMarketList(Action<Player> pressed)
    {
        var list = new Table<Player>(pressed, rowHeight: Ui.IsUpright ? 56 : 40)
        {
            { "", 16, _ => new Element() },
            { "", 42, Head },
            { "UI_Position", 46, x => PositionPlate(x._position), x => x._position, TextAlign.Left },
            { "UI_Name", Ui.IsUpright ? Length.Rest : Length.Share(0.9f),
                x => new Row(gap: 6, padding: new Sides(Right: 8))
                {
                    new Text(x._playerName, Font.Bold15) { IsName = true, Grow = 1 }, Marks(x), HasRoom ? [] : ToUs(x, inWords: false),
                }, x => x.GetSurname(), TextAlign.Left },
            { "UI_RatingColumn", 54, x => new RatingColour(x.GetRoundedOverallRating()), x => x._overall, TextAlign.Left },
            { "Aged", 38, x => new Text($"{x.GetAge()}"), x => x.GetAge(), TextAlign.Left },
            { "", 34, x => Flag(x._countryID, 20), x => Utils.GetCountryString(x._countryID), TextAlign.Left },
        };
        if (!Ui.IsUpright) list.Add("UI_Club", Length.Rest, ClubWithBadge, ClubOf, TextAlign.Left);
        if (HasRoom) list.Add("UI_Style", 96,
            x => x.PlayerScouted() ? new Text(Utils.GetPlayingStyleString(x._preferredPlaystyle)) : new Blank(44, 18));
        if (!Ui.IsUpright) list.Add("UI_WageColumn", 78,
            x => x.IsFreeAgent ? new Text("–") : x.PlayerScouted() ? Price(x._wage, Pocket.Wages) : new Blank(44, 18),
            x => x.PlayerScouted() && !x.IsFreeAgent ? x._wage : null, TextAlign.Right);
        list.Add("UI_ValueColumn", 100,
            x => x.IsFreeAgent ? new Text("–") : Price(x.GetGenericPlayerValuation(), Pocket.Fees),
            x => x.IsFreeAgent ? 0 : x.GetGenericPlayerValuation(), TextAlign.Right);
        list.Add("", 18, _ => new Element());
        if (HasRoom) list.Add("UI_Until", 56,
            x => x.IsFreeAgent ? new Text("–") : x.PlayerScouted() ? new Text(x.GetContractExpiryYearString()) : new Blank(44, 18),
            x => x.PlayerScouted() && !x.IsFreeAgent ? x.GetContractExpiryYear() : null);
        if (!Ui.IsUpright) list.Add("UI_Status", 126, StatusInWords, x => ContractStatusColour.Of(x), TextAlign.Left);
        if (HasRoom) list.Add("UI_ToUs", 190, x => new Row(gap: 6) { ToUs(x) }, Answer, TextAlign.Left);
        list.Add("", 44, x => FoundBy(x, 30), x => TransferMarket.GetShortlistedBy(x));
        return list;

        static Text Price(int price, Pocket pocket) => MyClub is { } club && price <= new Purse(club)[pocket]
            ? new Text(Money(price), Font.Bold15)
            : new Text(Money(price), color: Palette.InkFaint);
        static IComparable? Answer(Player player) => MyClub is { } club ? player.GetApproachResponsForRole(club) : null;
    }

    internal static Row ClubWithBadge(Player player) => new(gap: 8, padding: new Sides(Right: 10))
    {
        new ClubBadge(player._currentClub, 22).Shown(player._currentClub is not null), new Text(ClubOf(player)) { IsName = true, Grow = 1 },
    };

    internal static string ClubOf(Player player) => player._currentClub?._clubName ?? Texts.Get("FreeAgent");

    /// <summary>Whether he would come to the user's club. Whom the league keeps out is marked by that alone.</summary>
    /// <param name="inWords">Marks say it where there is no room.</param>
    public static IEnumerable<Element?> ToUs(Player player, bool inWords = true)
    {
        if (MyClub is not { } club || player._currentClub == club) yield break;
        if (BoardVeto.OfLeague(player, club) is { } rule)
        {
            yield return Mark("lock", Palette.Bad, rule);
            yield return inWords ? new Label("UI_LeagueSaysNo", Font.Text14).Tip(rule) : null;
            yield break;
        }
        var answer = player.GetApproachResponsForRole(club);
        if (answer is Interested or Persuadable)
        {
            Phrase words = answer == Interested ? "UI_WouldComeMark" : "Persuadable";
            yield return answer == Interested ? Mark("interested", Palette.Good, Texts.Get(words))
                : Mark("persuadable", Palette.Warn, Texts.Get(words));
            yield return inWords ? new Label(words, Font.Text14) : null;
        }
        if (player.IsPlayerLoanableByClub(club, true))
            yield return LoanApproach.WouldFitIn(player, club) ? Mark("loanable", Palette.Ink, Texts.Get("Loanable"))
                : Mark("not-loanable", Palette.Bad, Texts.Get("UI_OtherFootball"));
    }

    /// <summary>The face of whoever put him on the shortlist.</summary>
    public static Element FoundBy(Player player, float size)
    {
        if (!TransferMarket.IsShortlisted(player)) return new Element();
        var (by, face) = (TransferMarket.GetShortlistedBy(player), new Portrait(size));
        if (by == StaffType.Max) face.Avatar.Show(Person.Of(DataManager.CurrentUser!));
        else if (MyClub?.GetStaffMember(by) is { } member) face.Avatar.SetFromStaff(member);
        else face.Avatar.SetNullAvatar();
        return face.Fill(Palette.Sheet).Corner(size / 2).Clip().Tip(by == StaffType.Max ? Texts.Get("You") : Utils.GetRoleString(by));
    }

    /// <summary>Most are under contract, which nobody has to read a thousand times, and whoever has no club says so already.</summary>
    private static Element StatusInWords(Player player)
    {
        var status = ContractStatusColour.Of(player);
        if (status == Utils.ContractStatus.UnderContract || player.IsFreeAgent) return new Element();
        var colour = Palette.Legible(RulePlate.Calm(Utils.GetContractStatusColour(status)), Palette.Sheet);
        return new Text(Utils.GetContractStatusString(status), Font.Bold15, colour) { IsName = true };
    }
}

namespace Pitchvane.Game;

/// <summary>The head of the hub in the club's colours: who we are, what the user has, and what day it is.</summary>
public sealed class ClubBand : ClubBar
{
    private readonly Text clubName = new(Font.Head28), place = new(Font.Text14), coins = new(Font.Bold17), points = new(Font.Bold17);
    private readonly Text weekday = new(Font.Bold17, align: TextAlign.Right), date = new(Font.Head22, align: TextAlign.Right);
    private readonly Row people = new(gap: 20, padding: new Sides(Right: 16));
    private PVXUser? owner;

    public ClubBand() : base(TitleBand.Tall, tab: 84, far: Ui.IsUpright ? 300 : 372, gap: 16)
    {
        Add([
            new Tile(ShowClub) { new Column { clubName, place } }.Grow(),
            Ui.IsUpright ? null : people,
            Ui.IsUpright
                ? new Column
                {
                    new Row(gap: 14, justify: Justify.End)
                    {
                        Camera(), ToBoosts(Amount("coin", "UI_Coins", coins)), Amount("directors-point", "UI_DirectorsPoints", points),
                    },
                    date,
                }
                : new Row(gap: 22)
                {
                    Camera(), ToBoosts(Amount("coin", "UI_Coins", coins)), Amount("directors-point", "UI_DirectorsPoints", points),
                    new Column { weekday, date },
                },
        ]);
    }

    protected override void Entered()
    {
        Margin = new(Left: -BasePanel.LeftOf(this));
        owner = DataManager.CurrentUser;
        owner?.BalanceChanged += Count;
    }

    protected override void Left()
    {
        owner?.BalanceChanged -= Count;
        owner = null;
    }

    private void Count()
    {
        coins.Value = Locale.Number(owner?._coins ?? 0);
        points.Value = Locale.Number(owner?._directorsPoints ?? 0);
    }

    public void Show(Club? club, PVXUser user)
    {
        Wear(club);
        clubName.Value = club?._clubName ?? Texts.Get("UI_WithoutClub");
        var role = user.GetRoleString();
        place.Value = string.Join(" · ", PlaceOf(club).Append(role));
        people.Replace(club is null || Ui.IsUpright ? [] : HomeCards.People(club));
        coins.Value = Locale.Number(user._coins);
        points.Value = Locale.Number(user._directorsPoints);
        var today = DateManager.gameDate;
        weekday.Value = Locale.Weekday(today);
        date.Value = Locale.Date(today);
    }

    /// <summary>The club on a page.</summary>
    private static void ShowClub()
    {
        if (MyClub is not { } club || PanelManager.Get<ClubOverviewPanel>() is not { } overview) return;
        overview.ShowClub(club._clubID, 0, backToLeague: false);
        overview.BringIn();
    }

    /// <summary>Before the first match nobody has a place in the table.</summary>
    internal static IEnumerable<string> PlaceOf(Club? club)
    {
        if (club?._currentLeague is not { } league) yield break;
        yield return CompetitionManager.GetCompetitionName(league._compID);
        if (club._leagueInfo.played > 0) yield return club.GetCurrentPositionString();
    }

    /// <summary>Coins lead to what they can do.</summary>
    private static Tile ToBoosts(Element amount) => new(() => Destinations.Go(new Way(Destination.Boosts)), padding: (2, 6)) { amount };

    /// <summary>A picture of the hub, to be shown to others.</summary>
    private static Tile Camera() =>
        new Tile(SocialManager.ShareScreenshot, padding: (2, 6)) { new Icon("photo", 18) }.Tip(Texts.Get("UI_SharePicture"));

    private static Row Amount(IconName icon, Phrase hint, Text amount) => new Row(gap: 5) { new Icon(icon, 18), amount }.Tip($"{hint}");
}

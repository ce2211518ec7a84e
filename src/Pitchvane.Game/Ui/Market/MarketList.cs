namespace Pitchvane.Game;

/// <summary>
/// Players who could be had: the first few in large, the others as rows, and what the marks mean; or the reason why there is nobody.
/// Where there are only very few, they have the page to themselves.
/// </summary>
internal sealed class MarketList : Element
{
    private const int veryFew = 3;

    private readonly Table<Player> players = PlayerInfoEntry.MakeMarketList(x => Destinations.Go(new Way(Destination.Player, x)));
    private readonly EmptyNote nobody;
    private readonly Element few = Ui.IsUpright ? new Column(grow: 1) : new Row(align: Align.Stretch, grow: 1);
    private readonly Text count = new(Font.Text14), tooMuch = new(Font.Text14, Palette.InkFaint);
    private readonly Row foot;
    private IReadOnlyList<Player> first = [];

    /// <param name="whereNobodyIs">One of the <see cref="EmptyScenes"/>.</param>
    /// <param name="way">Where it goes on from there.</param>
    public MarketList(Action<Canvas, float> whereNobodyIs, Element? way = null)
    {
        nobody = new(whereNobodyIs, "UI_NobodyFound", way: way);
        (Grow, MinHeight, Background) = (1, 320, Palette.Sheet);
        players.Feature(6, x =>
        {
            var row = PlayerOnOffer.Row(x, before: first);
            first = x;
            return row;
        });
        Add(nobody);
        Add(players);
        Add(few);
        Add(foot = new Row(gap: 24, padding: (0, 24), height: 40, fill: Palette.Paper)
        {
            count, new Spacer(),
            Ui.Size.X >= 1400 ? null : Legend(new Icon("interested", 16, Palette.Good), "UI_WouldComeMark"),
            Ui.Size.X >= 1400 ? null : Legend(new Icon("persuadable", 16, Palette.Warn), "Persuadable"),
            Legend(new Icon("loanable", 16), "Loanable"),
            Ui.IsUpright ? null : Legend(new Icon("not-loanable", 16, Palette.Bad), "UI_OtherFootball"),
            Ui.IsUpright ? null : Legend(new Blank(44, 18), "UI_ScoutWouldKnow"),
            Ui.IsUpright || MyClub is null ? null : Legend(tooMuch, "UI_BeyondOurMeans"),
        });
    }

    public void Show(List<Player> found, Phrase whyNobody)
    {
        var areFew = found.Count <= veryFew;
        few.Replace(areFew ? found.Select(x => new PlayerOnOffer(x).Grow().With(y => y.Basis = 0)) : []);
        players.Items = areFew ? [] : found;
        nobody.Why = whyNobody;
        count.Value = Texts.Get("UI_PlayersCount", Locale.Number(found.Count));
        if (MyClub is { } club) tooMuch.Value = Money(BeyondMeansOf(club));
        (nobody.Visible, foot.Visible) = (found.Count == 0, found.Count > 0);
        (few.Visible, players.Visible) = (found.Count > 0 && areFew, !areFew);
    }

    /// <summary>The first round sum that can't be paid.</summary>
    private static int BeyondMeansOf(Club club)
    {
        var round = TransferTalks.RoundDown(Math.Max(new Purse(club)[Pocket.Fees], 10_000));
        return round + Utils.GetSignificantFigureInterval(round, goingUp: true);
    }

    private static Row Legend(Element mark, Phrase words) => new(gap: 6) { mark, new Label(words, Font.Text14) };
}

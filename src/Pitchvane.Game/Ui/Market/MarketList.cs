namespace Pitchvane.Game;

/// <summary>Players who could be had, with what the marks in their rows mean, or the reason why there is nobody.</summary>
internal sealed class MarketList : Card
{
    private readonly Table<Player> players = PlayerInfoEntry.MakeMarketList(x => Destinations.Go(new Way(Destination.Player, x)));
    private readonly EmptyNote nobody = new("market", "UI_NobodyFound");
    private readonly Text count = new(Font.Text14);
    private readonly Row foot;

    public MarketList() : base(padding: 0, gap: 0, grow: 1)
    {
        MinHeight = 420;
        Add(nobody);
        Add(players);
        Add(foot = new Row(gap: 20, padding: (10, 16), wraps: true, fill: Palette.SheetAlt)
        {
            count.Soft().With(x => x.Shrink = 0), new Spacer(),
            Legend("interested", Palette.Good, "UI_WouldComeMark"), Legend("persuadable", Palette.Warn, "Persuadable"),
            Legend("loanable", Palette.Ink, "Loanable"),
            Legend("loanable", Palette.Bad, "UI_OtherFootball").Shown(!Ui.IsUpright),
            new Row(gap: 6)
            {
                new Text(Utils.GetFormattedCurrency(640_000), Font.Text14, Palette.InkFaint),
                new Label("UI_BeyondOurMeans", Font.Text14).Soft(),
            }.Shown(!Ui.IsUpright),
        });
    }

    public void Show(List<Player> found, Phrase whyNobody)
    {
        players.Items = found;
        nobody.Why = whyNobody;
        count.Value = Texts.Get("UI_PlayersCount", Locale.Number(found.Count));
        (nobody.Visible, players.Visible, foot.Visible) = (found.Count == 0, found.Count > 0, found.Count > 0);
    }

    private static Row Legend(string icon, Color color, Phrase words) =>
        new(gap: 6) { new Icon(icon, 16, color), new Label(words, Font.Text14).Soft() };
}

namespace Pitchvane.Game;

/// <summary>What a bidder would pay, made out to the user's club; the smaller cheque before it is torn up.</summary>
internal sealed class Cheque : Column
{
    private static readonly Color paper = Color.Hex(0xE6EEE4), wave = Color.Hex(0xD3DFD2);

    public Cheque(ReceivedOfferTalks talks) : base(gap: 14, padding: (22, 28))
    {
        Theme = Theme.Paper;
        var manager = talks.Bidder.GetStaffMember(StaffType.Manager)?._name;
        Add(new Row(gap: 14)
        {
            new ClubBadge(talks.Bidder, 44), new Text(talks.Bidder._clubName, Font.Head28) { IsName = true, Grow = 1 },
            new Text(Locale.Date(DateManager.gameDate)).Soft(),
        });
        Add(new Row(gap: 24)
        {
            new Column(gap: 12, grow: 1) { Line("UI_ChequePay", MyClub?._clubName), Line("UI_ChequeFor", talks.Player._playerName) },
            new Row(padding: (8, 16), fill: Color.White)
            {
                new Text(Utils.GetFormattedCurrency(talks.LastOffer), Font.Head38.AsWritten),
            }.Frame(Palette.Ink, 2),
        });
        Add(new Row(gap: 24)
        {
            new Column(grow: 1) { new Text(manager ?? talks.Bidder._clubName, Font.Serif22), new Line(color: Palette.Ink) },
            talks.OfferBefore == 0 ? null : new Layers
            {
                new Text(Utils.GetFormattedCurrency(talks.OfferBefore), Font.Head22.AsWritten, Palette.InkSoft),
                new Element { Background = Palette.Bad, Height = 2, Width = Length.Part(1) }.Centred(Length.Part(0.5f), Length.Part(0.5f)),
            },
        });
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, paper);
        for (var y = 20f; y < box.Height; y += 26)
            for (var x = 0f; x < box.Width; x += 40) canvas.Line(x, y, Math.Min(x + 20, box.Width), y - 5, wave, 1.5f);
        canvas.Fill(new(0, 0, box.Width, 10), Palette.Ink);
    }

    private static Row Line(Phrase caption, string? words) => new(gap: 12, align: Align.End)
    {
        new Label(caption).Soft().Width(44), new Column(grow: 1) { new Text(words ?? "", Font.Serif22), new Line(color: Palette.InkSoft) },
    };
}

namespace Pitchvane.Game;

/// <summary>What a bidder would pay, made out to the user's club; what he offered before is struck out.</summary>
internal sealed class Cheque : Column
{
    private static readonly Color paper = Color.Hex(0xF6EFD9), wave = Color.Hex(0xEBE2C6);

    private readonly Club bidder;

    public Cheque(ReceivedOfferTalks talks) : base(gap: 10, padding: new Sides(22, 26, 22, 12))
    {
        (bidder, Theme) = (talks.Bidder, Theme.Paper);
        var manager = bidder.GetStaffMember(StaffType.Manager)?._name;
        Add(new Row(gap: 12)
        {
            new ClubBadge(bidder, 40), new Text(bidder._clubName, Font.Head22) { IsName = true, Grow = 1 },
            new Text(Locale.Date(DateManager.gameDate), Font.Text14).Soft(),
        });
        Add(new Row(gap: 16)
        {
            new Column(grow: 1)
            {
                new Text(Texts.Get("UI_ChequePay", MyClub?._clubName), Font.Serif17) { IsName = true },
                new Text(Texts.Get("UI_ChequeFor", talks.Player._playerName), Font.Serif17) { IsName = true },
            },
            new Column(align: Align.End)
            {
                new Row(padding: (4, 14), fill: Color.White)
                {
                    new Text(Money(talks.LastOffer), (DealRoom.IsNarrow ? Font.Head22 : Font.Head38).AsWritten),
                }.Frame(Palette.Ink, 2),
                talks.OfferBefore == 0 ? null : new Layers
                {
                    new Text(Money(talks.OfferBefore), Font.Head17.AsWritten, Palette.InkSoft),
                    new Element().Fill(Palette.Bad).Size(Length.Part(1), 2).Centred(Length.Part(0.5f), Length.Part(0.5f)),
                },
            },
        });
        Add(new Spacer());
        Add(new Row(gap: 10, align: Align.End)
        {
            new Signature(Palette.Ink).Show(true).Size(160, 38),
            new Text(manager ?? "", Font.Text14).Soft(),
        });
    }

    protected override bool IsSolid => true;

    protected override float Bleed => 12;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box.Move(6, 8), Color.Hex(0x2A190D).Fade(0.5f));
        canvas.Fill(box, paper);
        for (var y = 26f; y < box.Height; y += 26)
            for (var x = 0f; x < box.Width; x += 40) canvas.Line(x, y, Math.Min(x + 20, box.Width), y - 5, wave, 1.5f);
        Cloth.Of(bidder).Draw(canvas, box with { Height = 12 });
    }
}

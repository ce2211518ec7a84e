namespace Pitchvane.Game;

/// <summary>The notepad beside the phone: whom or what the call is about, and the figures so far.</summary>
internal sealed class CallPad : Column
{
    private const float ringDistance = 34;

    private static readonly Color sheet = Color.Hex(0xFFFDF7), hole = Color.Hex(0x6A4529), wire = Color.Hex(0xC9CFCB),
        ink = Color.Hex(0x1B4FA8), crossedOut = Palette.Bad;

    public CallPad(PhoneCall call, IEnumerable<Button> answers)
        : base(gap: 22, padding: Ui.IsUpright ? new Sides(24, 44, 24, 24) : new Sides(36, 48, 36, 32))
    {
        (Theme, Corner) = (Theme.Paper, 4);
        Add(call switch
        {
            LoanCall loan => About(loan),
            SponsorCall deal => About(deal),
            _ => About(MyClub),
        });
        Add(new Row(gap: 12, justify: Justify.End, wraps: true) { answers });
    }

    protected override float Bleed => 16;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box.Move(8, 10), Palette.Ink.Fade(0.22f), Corner);
        canvas.Fill(box, sheet, Corner);
        for (var x = ringDistance; x < box.Width - ringDistance / 2; x += ringDistance)
        {
            canvas.Disc(new(x, 18), 6, hole);
            canvas.StrokeShape(Shape.Svg($"M{x - 3} 18V-8a5 5 0 0 1 10 0"), wire, 4);
        }
    }

    private static IEnumerable<Element> About(LoanCall loan)
    {
        var player = loan.Player;
        var wage = player.ContractWage;
        yield return new Row(gap: 16)
        {
            PlayerInfoEntry.Face(player, 88).Fill(Theme.Paper.Track).Corner(4).Clip(),
            new Column(gap: 8, grow: 1)
            {
                new Text(player._playerName, Font.Head34),
                new Row(gap: 8)
                {
                    PlayerInfoEntry.PositionPlate(player._position), new RatingColour(player.GetRoundedOverallRating()),
                    new Text($"{player.GetAge()}").Soft(),
                },
            },
            Figure("UI_OnLoanUntil", Locale.Month(loan.EndMonth)),
        };
        yield return new Line();
        yield return Haggling("UI_LoanAWeek", Money(loan.WeeklyFee), loan.FeeBefore is { } before ? Money(before) : "",
            Figure("UI_HisWage", Money(wage)));
        yield return new Row(height: 56, align: Align.Stretch)
        {
            Share("UI_TheyPay", Math.Min(loan.WeeklyFee, wage), Utils.HexToColor(loan.Caller.Club!._color1)),
            Share("UI_WePay", Math.Max(wage - loan.WeeklyFee, 0), Palette.Club1),
            Share("UI_LoanFeePart", Math.Max(loan.WeeklyFee - wage, 0), Palette.Good),
        }.Corner(4).Clip();
    }

    private static IEnumerable<Element> About(SponsorCall deal)
    {
        yield return new Row(gap: 20)
        {
            new Image(SponsorshipManager.GetSponsorImage(deal.Caller.Sponsor), 120),
            new Column(grow: 1)
            {
                new Text(deal.Caller.Role, Font.Head34), new Text(SponsorshipManager.GetSponsorShipTypeString(deal.Type)).Soft(),
            },
        };
        yield return new Line();
        yield return Haggling("UI_MoneyAYear", Money(deal.AnnualOffer), deal.OfferBefore is { } before ? Money(before) : "",
            Figure("UI_Years", $"{deal.Years}"));
    }

    /// <summary>What remains of a job: its figures.</summary>
    private static IEnumerable<Element> About(Club? club)
    {
        var user = DataManager.CurrentUser!;
        yield return new Row(gap: 20)
        {
            new ClubBadge(club, 72),
            new Column(grow: 1) { new Text(user.GetFormalName(), Font.Head34), new Text(user.GetRoleString()).Soft() },
            Figure("UI_InThisJob", Texts.Get("UI_DaysAmount", user.GetTimeInCurrentJob())),
        };
        yield return new Line();
        yield return new Text(Utils.GetRecordAsString(user._currentClubRecords ?? new()), Font.Bold17, lines: 2);
    }

    /// <summary>The new figure has a ring around it, the one before is crossed out.</summary>
    private static Column Haggling(Phrase caption, string offer, string before, Element beside) => new(gap: 12)
    {
        new Label(caption).Soft(),
        new Row(gap: 44)
        {
            new Layers { new Text(before, Font.Head38.AsWritten, Palette.InkFaint), new Drawing(CrossOut) }.Shown(before.Length > 0),
            new Layers(padding: (10, 26))
            {
                new Text(offer, (Ui.IsUpright ? Font.Head38 : Font.Head66).AsWritten), new Drawing(Encircle).At(0, 0, 0, 0),
            },
            new Spacer(), beside,
        },
    };

    private static void CrossOut(Canvas canvas, Rect box) => canvas.StrokeShape(
        Shape.Svg($"M-8 {box.Height * 0.6f}Q{box.Width / 2} {box.Height * 0.2f} {box.Width + 10} {box.Height * 0.45f}"), crossedOut, 4);

    private static void Encircle(Canvas canvas, Rect box) => canvas.StrokeShape(Shape.Arc(box, -100, 350), ink, 4);

    private static Column Figure(Phrase caption, string value) => new(gap: 4)
    {
        new Label(caption, align: TextAlign.Right).Soft(), new Text(value, Font.Head28.AsWritten, align: TextAlign.Right),
    };

    private static Row Share(Phrase caption, int amount, Color colour) => new Row(padding: (0, 18), fill: colour)
    {
        new Text(Texts.Get(caption, Money(amount)), Font.Bold17),
    }.With(x => (x.Grow, x.Basis, x.MinWidth, x.Theme) = (amount, 0, amount > 0 ? 150 : 0, Theme.On(colour)));
}

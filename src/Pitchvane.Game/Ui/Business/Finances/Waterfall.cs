namespace Pitchvane.Game;

/// <summary>How the money of today becomes that of the season's end: what comes in lifts it, what goes out lowers it.</summary>
internal sealed class Waterfall : Element
{
    private const float LabelHeight = 40, Between = 0.3f, RoomForWords = 30;

    private static readonly Color inHand = Color.Hex(0xF3C13A), comingIn = Color.Hex(0x3FAE6E), goingOut = Color.Hex(0xD5574C);

    private readonly List<(Phrase Name, long From, long To)> steps = [];

    public Waterfall(FinanceController money)
    {
        var forecast = money.GetForecast();
        long balance = money._balance, income = forecast.Income - money.GetAnnualRevenue(), repaid = forecast.LoanRepayments,
            closing = forecast.ClosingBalance;
        steps.Add(("UI_Today", 0, balance));
        steps.Add(("UI_StillToComeIn", balance, balance + income));
        steps.Add(("UI_StillToGoOut", balance + income, closing + repaid));
        if (repaid > 0) steps.Add(("UI_BankLoan", closing + repaid, closing));
        steps.Add((Phrase.Plain(Locale.Date(DateManager.GetEndOfSeasonDate())), 0, closing));
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        var (most, least) = (Math.Max(1, steps.Max(x => Math.Max(x.From, x.To))), Math.Min(0, steps.Min(x => Math.Min(x.From, x.To))));
        var top = RoomForWords;
        var height = box.Height - LabelHeight - top - (least < 0 ? RoomForWords : 0);
        var width = box.Width / steps.Count;
        canvas.Fill(new(0, Y(0), box.Width, 1), Color.White.Fade(0.5f));
        for (var i = 0; i < steps.Count; i++)
        {
            var (name, from, to) = steps[i];
            var isSum = i == 0 || i == steps.Count - 1;
            var bar = new Rect(i * width + width * Between / 2, Math.Min(Y(from), Y(to)), width * (1 - Between),
                Math.Max(3, Math.Abs(Y(from) - Y(to))));
            var colour = isSum ? to < 0 ? goingOut : inHand : to >= from ? comingIn : goingOut;
            canvas.Fill(bar, colour);
            if (i < steps.Count - 1) canvas.Dash(Shape.Polyline(new(bar.Right, Y(to)), new(bar.Right + width * Between, Y(to))),
                Color.White.Fade(0.5f), 1.5f, 3, 4, round: false);
            var isInside = bar.Height >= RoomForWords;
            var words = isInside ? bar : bar with
            {
                Y = to < 0 && isSum ? bar.Bottom + 2 : bar.Y - RoomForWords + 2,
                Height = RoomForWords - 4,
            };
            words = new Rect(words.X - width * Between / 3, words.Y, words.Width + width * Between / 1.5f, words.Height);
            canvas.Write(isSum ? Sums.Money(to) : Sums.Signed(to - from), words, Font.Head20.AsWritten,
                isInside ? Palette.TextOn(colour) : Color.White, TextAlign.Centre);
            canvas.Write($"{name}", new(i * width + 2, box.Height - LabelHeight + 12, width - 4, 20),
                i == steps.Count - 1 ? Font.Bold14 : Font.Text14, Palette.NightSoft, TextAlign.Centre);
        }

        float Y(long amount) => top + height * (most - amount) / (most - least);
    }
}

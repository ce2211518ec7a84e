using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A card from somebody who is out on loan: the ground there as it is today, himself in its shirt, and how he does.</summary>
internal sealed class Postcard : Tile
{
    private static readonly GroundCamera near = new(-24, 13, 128, 40, new(0.2f, 0.2f)), far = new(-24, 15, 130, 40, new(0.22f, 0.2f));

    private readonly LoanRecord his;
    private readonly bool isLarge;

    private Postcard(LoanRecord his, bool isLarge, Action pressed) : base(pressed)
    {
        (this.his, this.isLarge, Theme) = (his, isLarge, Theme.Paper);
        (Flow, Align, Padding) = (Flow.Column, Align.Stretch, isLarge ? 12 : 8);
    }

    private Player Player => his.Player;

    /// <summary>All that is known. Pressed, it leads to him.</summary>
    public static Postcard Large(LoanRecord his)
    {
        var card = new Postcard(his, isLarge: true, () => Destinations.Go(new Way(Destination.Player, his.Player)));
        card.Add(card.Picture().Grow().Least(height: Ui.IsLow ? 130 : 200));
        card.Add(new Row(gap: 20, padding: new Sides(12, 14, 8, 10))
        {
            new Text(LoanLetter.Of(his), Font.Serif22, lines: 0).Grow(), new Drawing(card.PaintStamp).Size(150, 96),
        });
        card.Add(new Line());
        card.Add(new Column(gap: 10, padding: new Sides(12, 12, 12, 6)) { card.Who(Font.Head34), card.Figures() });
        return card;
    }

    /// <summary>In short. Pressed, it comes forward.</summary>
    public static Postcard Small(LoanRecord his, Action pressed)
    {
        var card = new Postcard(his, isLarge: false, pressed);
        card.Add(card.Picture().Grow(9).Most(height: 172)); // it makes room for a long letter
        card.Add(new Text(LoanLetter.Of(his), Font.Serif17, lines: 4).Padding((8, 8)).Grow());
        card.Add(new Line());
        card.Add(new Column(gap: 4, padding: new Sides(8, 8, 8, 4))
        {
            card.Who(Font.Head22), new Text(Texts.Get("UI_GamesAndMinutes", his.Games, his.Minutes, his.Goals), Font.Text14).Soft(),
        });
        return card;
    }

    protected override bool IsSolid => true;

    protected override float Bleed => 16;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box.Move(5, 7), Color.Hex(0x5A3B1F).Fade(0.55f));
        canvas.Fill(box, Palette.Sheet);
        base.Paint(canvas, box);
    }

    private Layers Picture()
    {
        var picture = new Layers { Clips = true };
        if (Player._currentClub is { } club)
        {
            var (today, scene) = (DateManager.gameDate, new GroundScene(isLarge ? near : far));
            scene.Show(GroundDay.Of(club, today, GroundDay.HourOf(club, today)));
            picture.Add(scene);
            picture.Add(PlayerInfoEntry.Face(Player, 0).With(x => (x.Width, x.Height) = (Length.Auto, Length.Auto))
                .At(left: isLarge ? 8 : 2, top: Length.Part(0.3f), bottom: 0).Width(Length.Part(0.46f)));
            picture.Add(new Drawing((canvas, box) => PaintGreeting(canvas, box, club)));
        }
        return picture;
    }

    private Row Who(Font font) => new(gap: 10)
    {
        new Text(Player.GetSurname(), font) { IsName = true, Shrink = 1 }, PlayerInfoEntry.PositionPlate(Player._position),
        isLarge ? new RatingColour(Player.GetRoundedOverallRating()) : null, isLarge ? new Text($"{Player.GetAge()}") : null, new Spacer(),
        PlayerInfoEntry.Trend(Player._moraleChange, 16), PlayerInfoEntry.MoodIcon(Utils.GetMoraleState(Player._morale), 22),
        isLarge ? new Text(Utils.GetMoraleString(Player._morale), Font.Bold15) : null,
        new RulePlate(Locale.Decimal(his.Average, "0.0"), Player.GetAverageMatchRatingColor(his.Average), Font.Head17, 42, 26)
            .Shown(his.Minutes > 0),
    };

    private Row Figures() => new(gap: 24)
    {
        Figure("UI_LastGames", $"{his.Games}"), Figure("UI_Minutes", $"{Locale.Number(his.Minutes)}/{Locale.Number(his.PossibleMinutes)}"),
        Figure("UI_GoalsColumn", $"{his.Goals}"), Figure("UI_AssistsColumn", $"{his.Assists}"), Figure("UI_Star", $"{his.Stars}"),
        new Column(gap: 8, grow: 1)
        {
            Facts.Gauge("UI_Fitness", Player._fitness), Facts.Gauge("UI_Sharpness", Player._matchSharpness),
        },
    };

    private static Column Figure(Phrase caption, string value) =>
        new() { new Text(value, Font.Head28.AsWritten), new Label(caption, Font.Text14).Soft() };

    /// <summary>Letters as on old postcards, in one of the club's colours with an edge of the other.</summary>
    private void PaintGreeting(Canvas canvas, Rect box, Club club)
    {
        var (edge, size) = (isLarge ? 4f : 2.5f, isLarge ? 66 : 34);
        var (first, second) = club.Colours;
        var face = second.Contrast(first) < 2 ? Palette.TextOn(first) : second;
        var name = TextBlock.Fit([new(club._clubName)], isLarge ? Font.Head66 : Font.Head34, box.Width - 32, 1, isName: true);
        if (isLarge) canvas.Write(Texts.Get("UI_GreetingsFrom"), new(20, 14, box.Width, 24), Font.Bold17, Palette.Ink);
        var place = new Rect(isLarge ? 20 : 12, isLarge ? 38 : 10, box.Width - 32, size);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.Write(name, place.Move(cos * edge, sin * edge), first);
        }
        canvas.Write(name, place, face);
    }

    private void PaintStamp(Canvas canvas, Rect box)
    {
        var stamp = new Rect(box.Width - 76, 0, 70, 86);
        canvas.Fill(stamp, Color.Hex(0xFFFDF6));
        canvas.Frame(stamp, Palette.Rule);
        canvas.Fill(stamp.Shrink(6), Player._currentClub?.Colours.First ?? Palette.InkSoft);
        canvas.Draw(AvatarManager.GetFlag(Player._currentClub?._countryID ?? Player._countryID), Rect.Around(stamp.Centre, 44, 33));
        var (ink, middle) = (Color.Hex(0x3C4640).Fade(0.6f), new Vector2(36, 56));
        canvas.Ring(middle, 32, ink, 2);
        canvas.Ring(middle, 22, ink, 1.2f);
        canvas.Write(Locale.ShortDate(DateManager.gameDate), Rect.Around(middle, 44, 18), Font.Head14, ink, TextAlign.Centre);
        for (var line = 0; line < 4; line++)
            canvas.StrokeShape(Shape.Svg($"M70 {40 + line * 11}q10-6 18 0t18 0 18 0 18 0"), ink, 2);
    }
}

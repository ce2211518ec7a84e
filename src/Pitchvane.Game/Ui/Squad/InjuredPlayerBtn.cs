namespace Pitchvane.Game;

/// <summary>Somebody who is hurt in his bed, what he has and when he is back. Pressed, the physiotherapist offers a clinic.</summary>
public sealed class InjuredPlayerBtn : Tile
{
    private const float head = 222, waist = 462, size = 0.64f, cardTop = 596, longInjury = 28, shortInjury = 7;

    private static readonly Pose[] poses = [Gestures.Folds, Gestures.Reassures, Gestures.Thinks, Gestures.Listens];

    private static readonly Color steel = Color.Hex(0x5E7F8D), paleSteel = Color.Hex(0x7395A3), pillow = Color.Hex(0xF7F4EA),
        pillowShade = Color.Hex(0xDDD7C6), curtain = Color.Hex(0xB9D3DF), curtainFold = Color.Hex(0xCFE2EA), rail = Color.Hex(0x8FA3A0);

    /// <param name="player">Nobody, where the bed is free.</param>
    public InjuredPlayerBtn(Player? player, float width) : base(player is null ? null : () => Clinic.Offer(player), width: width)
    {
        Align = Align.Stretch;
        var unit = Reception.Unit;
        var room = new Layers(grow: 1)
        {
            Drawn((canvas, half) =>
            {
                PaintCurtains(canvas, half);
                PaintBed(canvas);
            }),
        };
        if (player is not null)
        {
            var person = Person.Of(player) with { Outfit = Outfit.Patient };
            room.Add(new StillFigure(person, poses[person.Number % poses.Length], size * unit)
                .Stand(width / 2, head * unit, (waist - head) / size + BodyShape.Hair));
        }
        room.Add(Drawn((canvas, _) => PaintBlanket(canvas, hasFeet: player is not null)));
        if (player is not null)
            room.Add(Card(player).At(left: width / 2 - 122 * unit, top: cardTop * unit)
                .Size(244 * unit, (Reception.High - cardTop - 36) * unit));
        Add(room);

        Scenery Drawn(Action<Canvas, float> paint) => new((canvas, box) =>
        {
            canvas.Move(box.Width / 2, 0);
            canvas.Scale(unit);
            paint(canvas, box.Width / 2 / unit);
        });
    }

    private static Column Card(Player player)
    {
        var days = player.GetEstimatedDaysLeftUntilRecovery();
        var isLow = Reception.Unit < 0.9f;
        return new(padding: (isLow ? 2 : 6, isLow ? 8 : 12), justify: Justify.Centre)
        {
            new Text(player.GetSurname(), isLow ? Font.Head20 : Font.Head28) { IsName = true },
            new Text(InjuryData.GetInjuryName(player._injuryIndex), isLow ? Font.Text12 : Font.Text14),
            new Text(player.GetEstimatedDaysLeftUntilRecoveryString(), isLow ? Font.Bold12 : Font.Bold15,
                days > longInjury ? Palette.Bad : days > shortInjury ? Palette.Warn : Palette.Good),
        };
    }

    private static void PaintCurtains(Canvas canvas, float half)
    {
        canvas.Fill(new(-half, 40, 2 * half, 7), rail);
        foreach (var side in (float[])[-half, half - 28])
            for (var i = 0; i < 2; i++) canvas.Fill(new(side + i * 14, 52, 14, 468 + i * 5), i == 0 ? curtainFold : curtain);
    }

    private static void PaintBed(Canvas canvas)
    {
        canvas.Fill(new(-104, 268, 208, 236), steel, 20);
        canvas.Fill(new(-104, 268, 18, 236), paleSteel, 9);
        canvas.Fill(new(-82, 262, 164, 120), pillow, 26);
        canvas.FillShape(Shape.Svg("M40 262h16q26 0 26 26v68q0 26-26 26h-16q18-60 0-120z"), pillowShade);
    }

    private static void PaintBlanket(Canvas canvas, bool hasFeet)
    {
        var cloth = Palette.ClubOnPaper;
        canvas.FillShape(Shape.Svg("M-100 462Q0 446 100 462L126 606H-126z"), cloth);
        canvas.FillShape(Shape.Svg("M30 455Q70 456 100 462L126 606H40z"), Color.Black.Fade(0.1f));
        canvas.FillShape(Shape.Svg("M-100 462Q0 446 100 462l5 26Q0 470-105 488z"), Palette.Sheet);
        foreach (var x in hasFeet ? (float[])[-52, 44] : [])
            canvas.Ellipse(new(x - 28, 550, 56, 48), Color.Lerp(cloth, Color.White, 0.18f));
        canvas.Fill(new(-128, 590, 256, 124), Color.Hex(0xC9D3CE), 8);
        canvas.Fill(new(-122, 596, 244, 112), Palette.Sheet, 4);
        foreach (var x in (float[])[-110, 110]) canvas.Disc(new(x, 718), 9, Palette.Ink);
    }
}

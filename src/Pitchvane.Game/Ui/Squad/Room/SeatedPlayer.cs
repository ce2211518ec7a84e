namespace Pitchvane.Game;

/// <summary>
/// A player on the bench below his shirt. How he sits says how he is: tired, he has a towel round his neck, hurt, a bandage round his
/// thigh. While he is away with his country his place is empty. He is painted once and kept.
/// </summary>
internal static class SeatedPlayer
{
    /// <summary>His elbows may reach so far into the neighbours' places.</summary>
    public const float Reach = 8;

    private const float shirtWidth = 112, shirtHeight = 144, hookHeight = 24;

    private static readonly PictureCache<Look> known = new(mostWindows: 3);
    private static readonly Shape shirt = Shape.Svg("M-24-14L24-14 56 10 42 44 32 38V122H-32V38L-42 44-56 10z"),
        hook = Shape.Svg("M-14-22q14-16 28 0"), collar = Shape.Svg("M-14-14h28a14 9 0 01-28 0z"),
        towel = Shape.Svg("M82 196Q128 236 174 196L190 214 186 372H154L156 244Q128 258 100 244L102 350H70L66 214z");
    private static readonly Color cotton = Color.Hex(0xF4F1E8), hem = Color.Hex(0xD9D2C2), wire = Color.Hex(0xC9C2B0);

    /// <summary>Everything that his picture shows.</summary>
    public readonly record struct Look(
        Person Who, Cloth Cloth, int Number, Utils.MoraleState Mood, bool IsTired, bool IsHurt, bool IsAway, PlaceSize Place,
        float PixelScale)
    {
        public static Look Of(Player player, PlaceSize place)
        {
            var club = player.KitClub;
            var who = Person.Of(player);
            var cloth = club is not null && player._position == PlayingPosition.GK
                ? new(ClothPattern.Plain, MatchKits.OfKeeper(club), Palette.Ink) : Cloth.Of(club);
            return new(who, cloth, player._shirtNumber, Utils.GetMoraleState(player._morale), player._fitness < Feelings.Tired,
                player.IsInjured(), player._onInternationalDuty, place, Ui.PixelScale);
        }
    }

    public static bool IsPainted(Look look) => known.Has(look);

    public static Bitmap Get(Look look) =>
        known.Get(look, () => Picture.Paint(look.Place.Width + 2 * Reach, look.Place.Height, x => Paint(x, look), look.PixelScale));

    private static void Paint(Canvas canvas, Look look)
    {
        var place = look.Place;
        var middle = Reach + place.Width / 2;
        canvas.Save();
        var size = Math.Min(place.Width * 0.6f / shirtWidth, (place.HairTop - PlaceSize.Beam + 8) / shirtHeight);
        canvas.Move(middle, PlaceSize.Beam + 4 + hookHeight * size);
        canvas.Scale(size);
        PaintShirt(canvas, look);
        canvas.Restore();
        if (look.IsAway) return;
        canvas.Clip(new Rect(0, 0, place.Width + 2 * Reach, place.Height - PlaceSize.Plate));
        canvas.Move(middle - BodyShape.Middle * place.Unit, place.HairTop - BodyShape.Hair * place.Unit);
        canvas.Scale(place.Unit);
        new FigureDrawing(InPlainShirt(look.Who)).Paint(canvas, PoseOf(look));
        if (look.IsHurt) PaintBandage(canvas);
        else if (look.IsTired) PaintTowel(canvas);
    }

    /// <summary>The pattern hangs above him.</summary>
    private static Person InPlainShirt(Person who) =>
        who.Outfit.Shirt > 1 ? who with { Outfit = who.Outfit with { Shirt = 2 } } : who;

    private static Pose PoseOf(Look look)
    {
        var pose = look.IsHurt ? Gestures.SeatedHurt : look.IsTired ? Gestures.SeatedTired : Gestures.Seated[(int)look.Mood];
        return pose with { Turn = look.Who.Number % 15 - 7 };
    }

    private static void PaintShirt(Canvas canvas, Look look)
    {
        var (cloth, ink) = (look.Cloth, Palette.TextOn(look.Cloth.First));
        canvas.StrokeShape(hook, wire, 4);
        canvas.Save();
        canvas.Clip(shirt);
        canvas.Save();
        canvas.Scale(1, 2); // so the pattern is fine enough for one shirt
        cloth.Draw(canvas, new(-shirtWidth / 2, -7, shirtWidth, 68));
        canvas.Restore();
        canvas.Fill(new(12, -14, 50, 140), Color.Black.Fade(0.13f));
        canvas.Restore();
        canvas.FillShape(collar, cloth.Second);
        if (look.Number < 1) return;
        canvas.Fill(new(-24, 14, 48, 48), cloth.Ground, 3);
        canvas.Write($"{look.Number}", new(-24, 12, 48, 52), new Font(Face.Condensed, 50, 50), ink, TextAlign.Centre);
    }

    private static void PaintTowel(Canvas canvas)
    {
        canvas.FillShape(towel, cotton);
        canvas.Fill(new(154, 344, 32, 9), hem);
        canvas.Fill(new(70, 322, 32, 9), hem);
    }

    private static void PaintBandage(Canvas canvas)
    {
        canvas.Fill(new(146, 556, 88, 34), cotton, 8);
        canvas.Fill(new(184, 563, 7, 20), Palette.Bad);
        canvas.Fill(new(177, 569, 21, 7), Palette.Bad);
    }
}

using System.Numerics;

namespace Pitchvane.Game;

/// <summary>Both elevens as numbers on a small pitch, the home side on the left.</summary>
internal sealed class SidesOnBoard(Fixture match) : Element
{
    private const float disc = 11;

    private static readonly Color chalk = Color.White.Fade(0.6f);

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, Palette.Pitch, 3);
        var field = box.Shrink(6);
        canvas.Frame(field, chalk, 2);
        canvas.Line(field.Centre.X, field.Y, field.Centre.X, field.Bottom, chalk, 2);
        canvas.Ring(field.Centre, box.Height * 0.14f, chalk, 2);
        var area = new Rect(field.X, field.Centre.Y - field.Height * 0.27f, field.Width * 0.13f, field.Height * 0.54f);
        canvas.Frame(area, chalk, 2);
        canvas.Frame(area with { X = field.Right - area.Width }, chalk, 2);
        PaintSide(canvas, field, match._homeTeam!, isHome: true);
        PaintSide(canvas, field, match._awayTeam!, isHome: false);
    }

    private static void PaintSide(Canvas canvas, Rect field, Club club, bool isHome)
    {
        var side = club._squadController._matchSquad;
        var places = FormationPitch.PlacesOf(side.GetFormation(true));
        for (var slot = 0; slot < places.Length; slot++)
        {
            if (side._activePlayers[slot] is not { } player) continue;
            var (along, across) = (0.04f + (0.9f - places[slot].Y) / 0.8f * 0.4f, places[slot].X);
            if (!isHome) (along, across) = (1 - along, 1 - across);
            var at = new Vector2(field.X + field.Width * along, field.Y + field.Height * across);
            var kit = MatchKits.Of(player, isHome);
            canvas.Disc(at, disc, kit.First);
            canvas.Ring(at, disc, kit.Second, 2);
            canvas.Write($"{ShirtNumbers.Of(player, side)}", Rect.Around(at, 24, 16), Font.Head14.Counting,
                Palette.TextOn(kit.First), TextAlign.Centre);
        }
    }
}

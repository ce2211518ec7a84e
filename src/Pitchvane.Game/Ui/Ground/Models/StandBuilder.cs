using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>Whether a seat, by the part of the stand, its deck and its row, has the club's second colour.</summary>
internal delegate bool SeatPattern(int part, int deck, int row, int rows);

/// <summary>Lays the rows, walls and roof of one stand along its rim.</summary>
internal sealed class StandBuilder(GroundModel model, RimPoint[] rim, StandKind kind, Color[] roofs, SeatPattern isSecond)
{
    private readonly float depth = kind.Depth, height = kind.Height, roof = kind.RoofHeight;
    private readonly RimPoint[] rim = kind.Short > 0 && rim.Length > 8 ? rim[kind.Short..^kind.Short] : rim;
    private RimPoint from, to;
    private Vector3 outward;
    private int part;

    private bool IsHanging => kind.Roof >= StandRoof.Hanging;

    private bool IsGreat => kind.Roof == StandRoof.Great;

    private Color Step => kind.IsTimber ? Timber : Concrete;

    /// <param name="joinsBefore">Another stand of its kind goes on there, so that no end wall is needed.</param>
    public void Build(bool joinsBefore, bool joinsAfter)
    {
        for (part = 0; part < rim.Length - 1; part++)
        {
            (from, to) = (rim[part], rim[part + 1]);
            outward = from.Outward + to.Outward;
            for (var i = 0; i < kind.Decks.Count; i++) BuildDeck(i);
            BuildBack();
            if (kind.Roof != StandRoof.None) BuildRoof();
        }
        if (!joinsBefore) Close(rim[0], rim[1]);
        if (!joinsAfter) Close(rim[^1], rim[^2]);
    }

    private void BuildDeck(int index)
    {
        var deck = kind.Decks[index];
        Strip(deck.Front, index > 0 ? deck.Foot - 1.3f : 0, deck.Front, deck.Foot, index > 0 ? Club1 : OldConcrete, -outward);
        if (index > 0)
        {
            var below = kind.Decks[index - 1];
            Strip(deck.Front, deck.Foot - 0.35f, deck.Front, deck.Foot - 0.1f, Club2, -outward);
            Strip(below.Back, below.Top, below.Back, deck.Foot + 1.2f, DarkGlass, -outward);
        }
        Strip(deck.Front, deck.Foot, deck.Back, deck.Top, Step, Vector3.UnitY);
        var aisle = MathF.Min(0.16f, 0.6f / MathF.Max(4, Vector2.Distance(new(from.X, from.Z), new(to.X, to.Z))));
        for (var row = 0; row < deck.Rows; row++)
        {
            var (distance, foot) = (deck.Front + row * StandKind.RowDepth + 0.3f, deck.Foot + row * deck.Rise);
            if (model.SeatHolders is { } holders)
            {
                var (left, right) = (from.At(distance, foot + 0.15f), to.At(distance, foot + 0.15f));
                holders.Fill(model, Vector3.Lerp(left, right, aisle), Vector3.Lerp(right, left, aisle), outward);
                continue;
            }
            var color = isSecond(part, index, row, deck.Rows) ? Club2 : Club1;
            Strip(distance, foot + 0.15f, distance, foot + 0.95f, color, -outward, aisle);
            Strip(distance, foot + 0.95f, distance + 0.55f, foot + 0.95f, color, Vector3.UnitY, aisle);
        }
    }

    private void BuildBack()
    {
        var top = kind.Roof == StandRoof.None ? height + 1 : roof;
        BuildWall(top);
        Strip(depth - 0.4f, height, depth - 0.4f, top, kind.Roof == StandRoof.None ? OldConcrete : UnderRoof, -outward);
        Strip(kind.Decks[^1].Back, height, depth, height, OldConcrete, Vector3.UnitY);
        if (kind.Roof == StandRoof.None) Strip(depth - 0.4f, top, depth, top, OldConcrete, Vector3.UnitY);
    }

    private void BuildRoof()
    {
        var lift = IsGreat ? 3.4f : IsHanging ? 2.2f : -0.5f;
        var (front, back) = (kind.Open * depth - (IsHanging ? 0 : 1.2f), depth + (IsGreat ? 2.6f : 1));
        var (eaves, thick, color) = (roof + lift, IsGreat ? 1.5f : 1.1f, roofs[part % roofs.Length]);
        if (IsHanging)
        {
            var edge = front + (back - front) * 0.16f;
            Strip(front, eaves + thick, edge, eaves + thick - 0.05f * lift, Glass, Vector3.UnitY);
            Strip(edge, eaves + thick - 0.05f * lift, back, roof + 0.5f, color, Vector3.UnitY);
        }
        else Strip(front, eaves + thick, back, roof + 0.6f, color, Vector3.UnitY);
        Strip(front, eaves, back, roof - 0.4f, UnderRoof, -Vector3.UnitY);
        Strip(front, eaves, front, eaves + thick, Club1, -outward);
        Strip(front - 0.06f, eaves + thick * 0.6f, front - 0.06f, eaves + thick * 0.85f, Club2, -outward);
        Strip(back, roof - 0.9f, back, roof + 0.6f, Club1, outward);
        if (IsHanging)
            model.Beam(from.At(front, eaves + thick + (IsGreat ? 0.5f : 0.25f)), from.At(back, roof + 0.6f + (IsGreat ? 0.5f : 0.25f)),
                IsGreat ? 0.7f : 0.5f, White);
        if (part % 2 == 1) return;
        if (IsHanging)
        {
            var (left, right) = (from.At(front + 0.5f, eaves - 1.1f), to.At(front + 0.5f, eaves - 1.1f));
            model.Beam(Vector3.Lerp(left, right, 0.2f), Vector3.Lerp(left, right, 0.8f), 0.8f, Lamp);
        }
        else
        {
            var post = from.At(1.6f, 0);
            model.Box(post.X, 0, post.Z, 0.36f, roof, 0.36f, Steel);
        }
    }

    private void BuildWall(float top)
    {
        switch (kind.Wall)
        {
            case StandWall.Earth:
                model.Face(Mown, outward + Vector3.UnitY,
                    from.At(depth, top - 1), to.At(depth, top - 1), to.At(depth + 4, 0), from.At(depth + 4, 0));
                break;
            case StandWall.Timber:
                Wall(0, top, Timber);
                break;
            case StandWall.Block:
                Wall(0, top, OldConcrete);
                break;
            case StandWall.Brick:
                Wall(0, top, Brick);
                Wall(top - 1.6f, top - 0.9f, Cream, 0.06f);
                if (top <= 7) break;
                Wall(1, 3, Iron, 0.06f, 0.3f, 0.3f);
                Wall(top * 0.5f, top * 0.5f + 1.7f, Glass, 0.06f, 0.15f, 0.58f);
                Wall(top * 0.5f, top * 0.5f + 1.7f, Glass, 0.06f, 0.58f, 0.15f);
                break;
            case StandWall.Panel:
                var middle = top * 0.62f;
                Wall(0, 4, OldConcrete);
                Wall(0.2f, 3.2f, Iron, 0.06f, 0.22f, 0.22f);
                Wall(4, middle, Cream);
                Wall(4.9f, middle - 1, Glass, 0.06f, 0.08f, 0.08f);
                Wall(middle, top, Club1);
                Wall(middle, middle + 0.5f, Club2, 0.06f);
                break;
            case StandWall.Fins:
                Wall(0, 4.6f, DarkGlass);
                Wall(4.6f, 5.6f, Club2, 0.08f);
                Wall(5.6f, top, part % 2 == 1 ? Cream : Plaster);
                Wall(7.4f, top - 3, Glass, 0.06f, 0.2f, 0.2f);
                foreach (var at in new[] { 0, 0.5f })
                    model.Beam(Vector3.Lerp(from.At(depth + 0.8f, 0), to.At(depth + 0.8f, 0), at),
                        Vector3.Lerp(from.At(depth + 1.2f, top), to.At(depth + 1.2f, top), at), 0.7f, Club1);
                break;
            default:
                Wall(0, 6, DarkGlass);
                Wall(0.2f, 4.6f, BrightGlass, 0.06f, 0.14f, 0.14f);
                model.Beam(from.At(depth + 0.5f, 6), to.At(depth + 0.5f, 6), 0.9f, Club1);
                model.Beam(from.At(depth + 0.8f, 0), from.At(depth + 0.6f, 6), 0.9f, White);
                break;
        }
    }

    /// <summary>A band of the outer wall, cut back from both ends by a part of its length.</summary>
    private void Wall(float foot, float top, Color color, float before = 0, float start = 0, float end = 0)
    {
        var (a, b, c, d) = (from.At(depth + before, foot), to.At(depth + before, foot), to.At(depth + before, top),
            from.At(depth + before, top));
        model.Face(color, outward, Vector3.Lerp(a, b, start), Vector3.Lerp(b, a, end), Vector3.Lerp(c, d, end), Vector3.Lerp(d, c, start));
    }

    private void Strip(float near, float low, float far, float high, Color color, Vector3 side, float cut = 0)
    {
        var (a, b, c, d) = (from.At(near, low), to.At(near, low), to.At(far, high), from.At(far, high));
        if (cut > 0) (a, b, c, d) = (Vector3.Lerp(a, b, cut), Vector3.Lerp(b, a, cut), Vector3.Lerp(c, d, cut), Vector3.Lerp(d, c, cut));
        model.Face(color, side, a, b, c, d);
    }

    private void Close(RimPoint end, RimPoint inner)
    {
        var away = new Vector3(end.X - inner.X, 0, end.Z - inner.Z);
        for (var i = 0; i < kind.Decks.Count; i++)
        {
            var deck = kind.Decks[i];
            var start = i > 0 ? kind.Decks[i - 1].Back : 0;
            var level = deck.HeightAt(start);
            Side(i > 0 ? Concrete : OldConcrete, away, (start, 0), (start, level), (deck.Back, deck.Top), (deck.Back, 0));
            if (i > 0) Side(Club1, away, (deck.Front, deck.Foot - 1.3f), (deck.Front, deck.Foot), (start, level), (start, level - 1.6f));
        }
        var last = kind.Decks[^1];
        var top = kind.Roof == StandRoof.None ? height : roof;
        Side(kind.Wall == StandWall.Brick ? Brick : OldConcrete, away, (last.Back, 0), (last.Back, top), (depth, top), (depth, 0));
        if (kind.Roof == StandRoof.None) return;
        var pane = (last.Front + last.Back * 1.4f) / 2.4f;
        ReadOnlySpan<(float, float)> glass = [(pane, last.HeightAt(pane)), (last.Back, last.Top), (last.Back, roof + 0.2f),
            (pane, roof + (IsHanging ? 1 : 0.2f))];
        Side(Glass, away, glass);
        Side(Glass, -away, glass);
        Side(UnderRoof, -away, (last.Back, height), (last.Back, roof), (depth, roof), (depth, height));

        void Side(Color color, Vector3 direction, params ReadOnlySpan<(float Distance, float Height)> corners) =>
            model.Face(color, direction,
                end.At(corners[0].Distance, corners[0].Height), end.At(corners[1].Distance, corners[1].Height),
                end.At(corners[2].Distance, corners[2].Height), end.At(corners[3].Distance, corners[3].Height));
    }
}

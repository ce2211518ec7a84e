using System.Numerics;
using static Pitchvane.Game.GroundColours;

namespace Pitchvane.Game;

/// <summary>What gives each stadium its life: a hut and sheep, turnstiles, a forecourt, masts or arches.</summary>
internal sealed partial class StadiumModel
{
    private void FurnishField()
    {
        model.House(-38, -46, 15, 7, 1, Cream, gable: 3.2f, hasDoor: false, floor: 3.2f, pane: 3);
        model.Box(-38, 0, -41.6f, 13, 0.3f, 2.2f, Timber);
        model.Flag(-27, -45, 10);
        model.Way(-48, -44, -84, 40, 2.6f, Sand);
        model.Shade(-48, -42);
        model.Box(30, 1.6f, -43, 9, 3.4f, 0.4f, Iron);
        foreach (var x in new[] { 27, 33 }) model.Box(x, 0, -43, 0.3f, 2, 0.3f, Wood);
        foreach (var x in new[] { 28.5f, 32 }) model.Box(x, 2.3f, -42.7f, 2, 2, 0.2f, White);
        model.Tree(-72, -34, 2.6f);
        for (var i = 0; i < 9; i++) model.Sheep(22 + i * 7 % 43, 56 + i * 5 % 17, i * 1.3f);
        for (var i = 0; i < 9 && model.IsForClip; i++) model.Sheep(59.4f + i * 3 % 5 * 0.6f, i * 13 % 66 - 32, i * 2.1f, 0.5f);
        if (model.SeatHolders is not { AreThere: true }) model.Players(0, 0, 84, 50, 12); // a match has men of its own
        model.Crowd(2, -39.4f, 100, 1.6f, 6 + step * 6, step);
        model.Cars(-74, 40, 3 + step, 1, 3);
        if (step > 1)
        {
            model.Crowd(-62, -20, 6, 16, 4, 2);
            model.Crowd(0, 39.2f, 96, 1.6f, step * 6, step + 20);
            model.Shade(-52, -45, Club2);
            model.Shade(-57, -41);
            if (step < 5) model.Crowd(-57.6f, 0, 1.6f, 56, step * 4, 32);
        }
        if (step == 3) model.Crowd(57.6f, 0, 1.6f, 56, 12, 31);
        if (step > 2) model.Box(66, 0, -34, 5, 2.6f, 3, Club1, Cream);
        if (step > 3) model.Crowd(62, 0, 3, 40, 10, 4);
    }

    private void FurnishParish()
    {
        model.House(-62, -47, 17, 9, 1, PaleBrick, gable: 3.4f);
        model.Cars(58, -47, 7, 1, 6);
        foreach (var x in new[] { -72, 72 })
            foreach (var z in new[] { -20, 4, 28 }) model.Tree(x, z, 0.9f, TreeKind.Small);
        model.Box(0, 0, -57, 156, 2.2f, 0.4f, PaleBrick, Cream);
        foreach (var side in new[] { -1, 1 })
        {
            model.Box(side * 78, 0, 0, 0.4f, 2.2f, 114, PaleBrick, Cream);
            model.Box(side * 44, 0, 57, 68, 2.2f, 0.4f, PaleBrick, Cream);
            model.House(side * 7, 57, 5, 4, 1, Brick, gable: 1.6f, hasDoor: false);
        }
        model.Sign(0, 4.6f, 57, 10, 1.8f);
        model.Crowd(0, 60, 16, 6, 6 + step * 2, step);
    }

    private void FurnishTown()
    {
        foreach (var x in new[] { -30, 0, 30 })
        {
            model.House(x, 68, 8, 4, 1, Brick, hasDoor: false);
            model.Crowd(x, 72, 9, 3, 3 + step, x + 40);
        }
        model.House(-78, -58, 16, 11, 2, Brick, gable: 3.6f);
        model.Cars(52, -66, 12, 1, 8);
        foreach (var x in new[] { -87, 87 })
            for (var z = -30; z < 50; z += 13) model.Tree(x, z, 0.85f, TreeKind.Small);
        foreach (var x in new[] { -52, -14, 14, 52 }) model.Bed(x, 70, 9, 2, x % 4 == 0 ? Club2 : Club1);
        foreach (var x in new[] { -10, 10 }) model.Flag(x, 70, 11);
    }

    /// <summary>Flags, flower beds and many people before the main entrance.</summary>
    private void FurnishForecourt()
    {
        var (z, flags) = (plan.EdgeZ - 4, tier * 2 - 2);
        for (var i = 0; i < flags; i++)
        {
            var (x, color) = (-plan.EdgeX * 0.62f + plan.EdgeX * 1.24f * i / (flags - 1), i % 2 == 1 ? Club1 : Slate);
            if (tier > 4) model.Banner(x, z, 9, color);
            else model.Flag(x, z, 11, color);
        }
        model.Crowd(0, z - 5, plan.EdgeX * 1.2f, 15, 6 + tier * 10 + step * 2, tier - 1);
        foreach (var part in new[] { -0.5f, -0.34f, -0.18f, 0.18f, 0.34f, 0.5f })
            model.Bed(part * plan.EdgeX, z - 9, 9, 2.2f, part is -0.5f or 0.5f ? Club1 : Club2);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 7; i++) model.Tree(side * (plan.EdgeX - 3), -plan.EdgeZ * 0.5f + i * plan.EdgeZ / 6, 0.85f, TreeKind.Small);
        var front = plan.HalfWidth + Depth(4);
        if (tier == 4)
        {
            model.Sign(0, Height(4) - 5, front + 0.6f, 20, 3);
            return;
        }
        model.Box(0, 0, front + 2.5f, 26, 9, 6, Cream);
        model.At(0, front + 2.5f, 0, m => m.Windows(26, 6, 0.4f, 7.4f, 0.86f, 4.3f));
        model.Box(0, 9, front + 3, 29, 1, 9, Club1);
        model.Sign(0, 10.2f, front + 6.6f, 17, 2.6f);
    }

    /// <summary>Twelve masts hold the roof of the arena.</summary>
    private void PutUpMasts()
    {
        var (x0, z0, high) = (plan.HalfLength + Depth(0) + 4, plan.HalfWidth + Depth(0) + 4, Height(0));
        for (var i = 0; i < 12; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.PI / 6);
            var (x, z) = (MathF.Sign(cosine) * MathF.Pow(MathF.Abs(cosine), 0.8f) * x0,
                MathF.Sign(sine) * MathF.Pow(MathF.Abs(sine), 0.8f) * z0);
            var top = new Vector3(x * 1.03f, high + 24, z * 1.03f);
            model.Beam(new(x, 0, z), top, 1.7f, White);
            foreach (var part in new[] { 0.62f, 0.78f }) model.Beam(top, new(x * part, high + 3.5f, z * part), 0.35f, White);
            model.Beam(top, new(x * 1.07f, 0, z * 1.09f), 0.35f, White);
            model.Box(top.X, top.Y, top.Z, 1.6f, 1.6f, 1.6f, Club1);
        }
    }

    /// <summary>Two arches carry the roof of the great bowl, and a tower stands at each corner.</summary>
    private void PutUpArches()
    {
        const int Parts = 28;
        var (deep, high) = (Depth(0), Height(0));
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < Parts; i++)
            {
                model.Beam(Bow(i), Bow(i + 1), 3, i % 2 == 1 ? White : Cream);
                if (i is <= 4 or >= Parts - 4 || i % 2 == 1) continue;
                var hook = Bow(i);
                model.Beam(hook, new(hook.X, high + 4.6f, side * (plan.HalfWidth + deep * 0.32f)), 0.35f, White);
            }

            Vector3 Bow(int part)
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * part / Parts);
                return new(-cosine * (plan.HalfLength + deep + 7), sine * (high + 42), side * (plan.HalfWidth * 0.62f - sine * 6));
            }
        }
        foreach (var east in new[] { -1, 1 })
            foreach (var south in new[] { -1, 1 })
            {
                var (x, z) = (east * (plan.HalfLength + deep - 9), south * (plan.HalfWidth + deep - 9));
                model.Tower(x, 0, z, 6.5f, 6.5f, high + 9, 10, White, Club1);
                for (var i = 1; i < 7; i++) model.Tower(x, i * (high + 5) / 7, z, 6.8f, 6.8f, 1.6f, 10, i % 2 == 1 ? Club1 : DarkGlass);
                model.Tower(x, high + 9, z, 7.4f, 0, 6, 10, Club1);
                model.Flag(x, z, high + 25);
            }
    }
}

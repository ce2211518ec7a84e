/*
 * Decides which clips exist, makes them and writes them with their database. Shelves say how many
 * of each ending a kind of shot gets, OrdersOf turns that into named orders, and Write has each
 * order made. Make repeats Attempt with a new seed until the critic finds no fault. Since every
 * random number comes from a Chance with a fixed seed, neither the order of the parallel work nor
 * a second run changes a clip.
 */
using System.Numerics;
using System.Text;
using Outcome = Pitchvane.Game.HighlightsDB.Outcome;
using Quality = Pitchvane.Game.HighlightsDB.Quality;

namespace Pitchvane.Lab.Clips;

/// <summary>How many clips a kind of shot has, and from which moves. A match shows about twenty: none may come back at once.</summary>
public sealed record Shelf(ShotType ShotType, int Goals, int Saves, int Corners, int Misses,
    Func<Chance, Script>[] Plays, params Func<Chance, Script>[] Offsides)
{
    /// <summary>
    /// More than 0 needs at least one play in Offsides, because OrdersOf takes the remainder by
    /// their count.
    /// </summary>
    public int OffsideGoals { get; init; }

    public int Count(Ending ending) => ending switch { Ending.Goal => Goals, Ending.Held => Saves, Ending.Corner => Corners, _ => Misses };
}

/// <summary>All clips that a match may show. The same on every machine.</summary>
public static class Library
{
    private const int Attempts = 400;

    /// <summary>
    /// The numbers are goals, saves, corners and misses. A change here adds or drops names, and
    /// Write deletes files whose names are gone.
    /// </summary>
    public static IReadOnlyList<Shelf> Shelves { get; } =
    [
        new(ShotType.ShortShot, 16, 12, 5, 14, [Plays.Through, Plays.OneTwo, Plays.Tackle, Plays.CutInside, Plays.LongBall, Plays.Counter,
            Plays.FlickOn], Plays.OffsideThrough) { OffsideGoals = 4 },
        new(ShotType.LongShot, 8, 8, 4, 10, [Plays.LongShot, Plays.LayOff, Plays.Burst]),
        new(ShotType.Cross, 8, 6, 3, 8, [Plays.Wing, Plays.LowCross, Plays.EarlyCross, Plays.CutBack, Plays.KnockDown, Plays.DivingHeader],
            Plays.OffsideCross) { OffsideGoals = 2 },
        new(ShotType.Corner, 8, 6, 3, 8, [Plays.NearCorner, Plays.FarCorner, Plays.EdgeCorner, Plays.ShortCorner]),
        new(ShotType.Freekick, 6, 5, 3, 6, [Plays.FreeKick, Plays.CrossedFreeKick, Plays.TouchedFreeKick]),
        new(ShotType.Penalty, 5, 5, 1, 4, [Plays.Penalty, Plays.StutteredPenalty]),
        new(ShotType.Rebound, 5, 4, 0, 4, [Plays.Rebound, Plays.HeaderRebound, Plays.FarRebound]),
    ];

    /// <summary>
    /// Must stay below Shelves: static initialisers run in the order of the text.
    /// </summary>
    public static IReadOnlyList<Order> Orders { get; } = [.. Shelves.SelectMany(OrdersOf)];

    /// <summary>The database is written last: where it is, all clips are. A game that runs meanwhile keeps those it knows.</summary>
    public static void Write(string folder)
    {
        Directory.CreateDirectory(folder);
        Parallel.ForEach(Orders, order => File.WriteAllBytes(Path.Combine(folder, order.Name), order.Make()));
        using var file = new BinaryWriter(File.Create(Path.Combine(folder, "HDB")));
        for (var outcome = Outcome.Goal; outcome < Outcome.Count; outcome++)
        {
            var clips = Orders.Where(x => x.Outcome == outcome).ToList();
            file.Write(clips.Count);
            foreach (var clip in clips)
            {
                // Written without a length, so a reader depends on each name having the same five
                // characters, such as GS001.
                file.Write(Encoding.ASCII.GetBytes(clip.Name));
                // The kinds are single bits and are stored as the bit's position: 8 becomes 3.
                file.Write((byte)BitOperations.Log2((uint)clip.Kind.Action));
                file.Write((byte)BitOperations.Log2((uint)clip.Kind.BuildUp));
                file.Write((byte)(clip.Ending == Ending.Corner ? Quality.Corner : clip.Kind.Quality));
            }
        }
        var names = Orders.Select(x => x.Name).Append("HDB").ToHashSet();
        // Whatever else lies directly in the folder is deleted, so it must belong to the clips
        // alone.
        foreach (var old in Directory.GetFiles(folder).Where(x => !names.Contains(Path.GetFileName(x)))) File.Delete(old);
    }

    /// <summary>Tries until nothing can be said against it.</summary>
    public static Scene Make(Func<Chance, Script> play, Ending ending, int seed, Dictionary<string, int>? faults = null)
    {
        for (var i = 0; i < Attempts; i++)
        {
            // Seed 1 tries 10007 to 10406. With 400 tries and steps of 10007 no two seeds share a
            // try.
            var (scene, fault) = Attempt(play, ending, seed * 10007 + i);
            if (fault is null) return scene;
            if (faults is not null) faults[fault] = faults.GetValueOrDefault(fault) + 1;
        }
        throw new InvalidOperationException($"{play.Method.Name} never ends with {ending}");
    }

    private static (Scene Scene, string? Fault) Attempt(Func<Chance, Script> play, Ending ending, int seed)
    {
        var chance = new Chance(seed);
        var scene = new Scene(play(chance).Stretch(chance.Between(0.96f, 1.05f)), ending, chance);
        // Everything after this follows the ball, so a play without one ends early.
        if (!new BallPlan(scene).Lay()) return (scene, "the ball cannot be played so");
        scene.Keeper.Rest(scene.Length);
        // The crowd runs once ball and keeper are complete, and the acting comes after the
        // running.
        new Crowd(scene).Run();
        Acting.Play(scene);
        return (scene, new Critic(scene).Fault());
    }

    private static IEnumerable<Order> OrdersOf(Shelf shelf)
    {
        // One letter for each ShotType by its number; a new type needs its letter at the same
        // position.
        var letter = "SLXCFPR"[(int)shelf.ShotType];
        (Ending, char, Outcome)[] endings =
        [
            (Ending.Goal, 'G', Outcome.Goal), (Ending.Held, 'S', Outcome.Save),
            (Ending.Corner, 'C', Outcome.Save), (Ending.Miss, 'M', Outcome.Miss),
        ];
        // The plays take turns: with seven of them the eighth goal uses the first again, under
        // another seed.
        foreach (var (ending, sign, outcome) in endings)
            for (var i = 0; i < shelf.Count(ending); i++)
                yield return new($"{sign}{letter}{i + 1:000}", outcome, ending, shelf.Plays[i % shelf.Plays.Length], i);
        for (var i = 0; i < shelf.OffsideGoals; i++)
            yield return new($"O{letter}{i + 1:000}", Outcome.OffsideGoal, Ending.Goal, shelf.Offsides[i % shelf.Offsides.Length], i);
    }
}

/// <summary>A clip to be made.</summary>
public sealed record Order(string Name, Outcome Outcome, Ending Ending, Func<Chance, Script> Play, int Number)
{
    /// <summary>
    /// Played once with seed 0, only to learn action, build-up and quality for the database.
    /// </summary>
    public Script Kind { get; } = Play(new(0));

    /// <summary>
    /// Hundreds keep the seeds of different endings apart as long as no ending has more than 100
    /// clips. Numbers 2, 3, 6, 7 and so on are mirrored.
    /// </summary>
    public byte[] Make() => ClipFile.Write(Library.Make(Play, Ending, Number + 1 + 100 * (int)Ending), isMirrored: Number / 2 % 2 == 1);
}

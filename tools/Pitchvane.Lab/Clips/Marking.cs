using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>Who stays with whom, and who goes to the ball.</summary>
public sealed class Marking(Scene scene, Player[] players, Shape shape)
{
    private readonly Script script = scene.Script;
    private Dictionary<int, int> marks = [];

    /// <summary>Closes the man with the ball down; and he who stands behind him.</summary>
    public Player? Presser { get; private set; }

    public Player? Cover { get; private set; }

    public Player? Of(Player defender) => marks.TryGetValue(defender.Id, out var man) ? players[man] : null;

    /// <summary>The attacker nearest to the goal first: each gets the closest defender who is free.</summary>
    public void Assign(int frame, Vector2 ball)
    {
        marks = new(script.Marks);
        if (script.IsSetPiece && frame < Film.Frames(script.SetPiece) + 8) return;
        var free = players[12..20].Where(x => IsFree(x) && !marks.ContainsKey(x.Id)).ToList();
        foreach (var attacker in players[1..11].Where(x => x.Place.Y > 26 && !marks.ContainsValue(x.Id))
            .OrderBy(x => (x.Place - Film.Goal).Length()))
        {
            if (free.Count == 0) return;
            var best = free.MinBy(Effort)!;
            if (Effort(best) >= 9) continue;
            marks[best.Id] = attacker.Id;
            free.Remove(best);

            float Effort(Player x) => ((attacker.Place - shape.Of(x, frame, ball)).Length() + (attacker.Place - x.Place).Length()) / 2;
        }
    }

    /// <summary>Whoever goes to the ball keeps going unless another is much nearer.</summary>
    public void Press(int frame, Vector2 ball)
    {
        if (script.IsSetPiece && frame <= Film.Frames(script.SetPiece)) return;
        var before = Presser;
        var near = players[12..20].Where(IsFree)
            .OrderBy(x => (x.Place - ball - new Vector2(0, 2.5f)).Length() - (x == before ? 2 : 0)).Take(2).ToList();
        (Presser, Cover) = (near.ElementAtOrDefault(0), near.ElementAtOrDefault(1));
    }

    private bool IsFree(Player x) => !scene.Actors.ContainsKey(x.Id) && !script.IsWall(x.Id);
}

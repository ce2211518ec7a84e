/*
 * Bends the wishes of the running players so that they keep apart and leave the ball's way free.
 * Make adds pushes to the wish he brings along, while Part moves his body directly when two have
 * come too close after all. Both go by the players' present places, so the result depends on who
 * is handled first.
 */
using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>Nobody runs through another, or stands in the way of a ball that is not his.</summary>
public sealed class Elbowroom(Scene scene, Player[] players)
{
    private const float Width = 0.82f;

    public Vector2 Make(Player player, int frame, Vector2 wish)
    {
        if (frame >= 0 && frame < scene.Decided) wish += OutOfTheWay(player, frame);
        foreach (var other in players)
        {
            if (other == player) continue;
            var way = player.Place - other.Place;
            var distance = way.Length();
            var room = Room(player, other, frame);
            // The push grows with what is missing: with room 1.25 and distance 1.05 it is 1. Two
            // on the same spot have no direction between them and are left alone.
            if (distance < room && distance > 0.001f) wish += way / distance * ((room - distance) * 5);
        }
        return wish;
    }

    /// <summary>Shoulder against shoulder, but no nearer.</summary>
    public void Part(Player player)
    {
        foreach (var other in players)
        {
            if (other == player) continue;
            var way = player.Place - other.Place;
            var distance = way.Length();
            // At most 0.035 yards a call, so that nobody visibly jumps aside.
            if (distance < Width && distance > 0.001f) player.Body.Place += way / distance * Math.Min(Width - distance, 0.035f);
        }
    }

    private float Room(Player player, Player other, int frame)
    {
        if (frame < scene.Decided && scene.Script.IsWall(player.Id) && scene.Script.IsWall(other.Id)) return 0.6f;
        var ball = scene.Ball[Math.Max(0, frame)];
        // An opponent close to a low ball is given a wider berth.
        return player.Defends != other.Defends && ball.Height < 1 && (other.Place - ball.Place).Length() < 1.4f ? 1.9f : 1.25f;
    }

    private Vector2 OutOfTheWay(Player player, int frame)
    {
        // a parried ball is slow, and nobody is meant to reach it but one
        var slowest = scene.FirstSave > 0 && frame > scene.FirstSave ? 2.5f : 9;
        // Looks 4 to 64 frames ahead in steps of 6 and never past Decided; the first near meeting
        // settles it.
        for (var ahead = 4; ahead <= 64 && frame + ahead <= scene.Decided; ahead += 6)
        {
            var ball = scene.Ball[frame + ahead];
            if (ball.Height > 2.3f) continue;
            var way = player.Place + player.Body.Speed * (ahead * Film.Step * 0.7f) - ball.Place;
            if (way.Length() >= 1.9f || ball.Pace < slowest) continue;
            // A quarter turn from the ball's way. The test for slow balls above also keeps this
            // division away from zero.
            var aside = new Vector2(-ball.Speed.Y, ball.Speed.X) / ball.Pace;
            player.IsGoing = true;
            // He leaves on the side where he already is, the harder the nearer: 0.9 yards off
            // gives 5.5.
            return aside * ((Vector2.Dot(way, aside) >= 0 ? 1 : -1) * (1.9f - way.Length()) * 5.5f);
        }
        return Vector2.Zero;
    }
}

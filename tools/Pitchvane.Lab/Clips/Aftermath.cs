using System.Numerics;

namespace Pitchvane.Lab.Clips;

/// <summary>It is decided, and everybody shows it.</summary>
public sealed class Aftermath(Scene scene, Player[] players)
{
    public Wish Of(Player player, int frame)
    {
        var shooter = players[scene.Shot.Man];
        if (scene.IsGoal && (!scene.Script.IsOffside || frame < scene.Flag + 20))
            return player.Defends ? RunOut(player, 1.5f) : Celebrate(player, shooter);
        if (scene.Script.IsOffside) return player.Defends ? new(player.Place - new Vector2(0, 4), 2.6f) : new(player.Place, 0);
        if (player == shooter) return RunOut(player, 2);
        if (player.Defends)
            return scene.Ending == Ending.Held
                ? new(new(player.Place.X * 1.15f, player.Place.Y - 7), 3.6f)
                : new(player.Place - new Vector2(0, 1.6f), 1.8f);
        return (player.Place - shooter.Place).Length() < 7
            ? new(player.Place + player.Body.Speed * 0.2f, 1.2f)
            : new(new(player.Place.X * 0.95f, player.Place.Y - 9), 3.4f);
    }

    /// <summary>The scorer turns away to his side, and whoever is near runs to him.</summary>
    private static Wish Celebrate(Player player, Player scorer)
    {
        if (player == scorer) return new(new(player.Place.X >= 0 ? 30 : -30, 53), 7.2f);
        var way = player.Place - scorer.Place;
        return way.Length() < 32 ? new(scorer.Place + Vector2.Normalize(way) * 1.6f, 6.6f) : new(player.Place + new Vector2(0, 1), 2);
    }

    private static Wish RunOut(Player player, float slower)
    {
        var place = player.Place + player.Body.Speed * 0.25f;
        return new(new(place.X, Math.Min(place.Y, 56.8f)), Math.Max(0, player.Body.Speed.Length() - slower));
    }
}

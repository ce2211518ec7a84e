using System.Numerics;

namespace Pitchvane.Lab;

/// <summary>Men at play from near: every stance, from the front and from behind.</summary>
internal static class CloseSheets
{
    private static readonly (Stance Stance, float Size)[]
        players =
        [
            (Stance.Stands, 0.19f), (Stance.Strides, 0.19f), (Stance.DrawsBack, 0.19f), (Stance.Strikes, 0.19f), (Stance.Follows, 0.176f),
            (Stance.Wheels, 0.19f), (Stance.Dribbles, 0.19f), (Stance.Slides, 0.19f), (Stance.Trips, 0.19f), (Stance.IsHurt, 0.19f),
            (Stance.Sits, 0.19f), (Stance.ShowsCard, 0.16f), (Stance.Despairs, 0.19f), (Stance.Walks, 0.19f),
            (Stance.Strikes.FromBehind(172), 0.19f),
        ],
        keepers =
        [
            (Stance.IsReady, 0.19f), (Stance.PushesOff, 0.15f), (Stance.Flies, 0.165f), (Stance.Lies, 0.155f),
            (Stance.IsReady.FromBehind(), 0.19f), (Stance.Flies.FromBehind(), 0.165f),
        ];

    public static Element Stances()
    {
        var squad = MidSeason.Open()._squadController._allPlayers;
        Player keeper = squad.First(x => x._position == PlayingPosition.GK), striker = squad.First(x => x._position == PlayingPosition.CF);
        return new Grid([.. Enumerable.Repeat(Length.Share(1), 7)], gap: 8)
        {
            players.Select(x => Man(striker, isKeeper: false, x.Stance, x.Size)),
            keepers.Select(x => Man(keeper, isKeeper: true, x.Stance, x.Size)),
        };
    }

    private static Element Man(Player player, bool isKeeper, Stance stance, float size) => new Drawing((canvas, box) =>
    {
        using var man = new ManAtPlay(Person.Of(player), isKeeper);
        canvas.Clip(box);
        canvas.Fill(box, Color.Hex(0x1F7049));
        var feet = new Vector2(box.Width / 2, box.Height - 16);
        ManAtPlay.PaintShadow(canvas, feet, size, stance, 0.14f, new(0.5f, 0.5f), Color.Black.Fade(0.3f));
        man.Paint(canvas, feet, size, stance, card: stance == Stance.ShowsCard ? 1 : 0);
    }).Height(280);

    /// <summary>One scene, moment by moment.</summary>
    public static Element Scene(Func<GroundDay, Player[], Player[], CloseScene> make, int tier, params float[] moments)
    {
        var match = LiveScreens.Prepare(MidSeason.Open(tier: tier));
        var scene = make(GroundDay.AtKickOff(match), Eleven(match._homeTeam!), Eleven(match._awayTeam!));
        return new Grid([Length.Rest, Length.Rest], gap: 8)
        {
            moments.Select(x => new Drawing((canvas, box) => scene.Paint(canvas, box, x)).Height(Ui.IsUpright ? 628 : 440)),
        };

        static Player[] Eleven(Club club) => club._squadController._matchSquad._activePlayers!;
    }
}

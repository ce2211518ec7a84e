using System.Numerics;

namespace Pitchvane.Game;

/// <summary>After a goal the clip is over, and everybody moves by himself for a while.</summary>
public sealed partial class KRBVisual
{
    private const float celebrationTime = 160, shortTime = 40;

    private readonly KRBPlayer?[] pPlayers = new KRBPlayer?[Replay.Players];
    private readonly KRBBall pBall = new();
    private float fCutSceneTime;

    private KRBPlayer? GetKeyPlayer() => rep!.iKeyPlayerID >= 0 ? pPlayers[rep.iKeyPlayerID] : null;

    private void SetCelebration()
    {
        fCutSceneTime = bShowCelebration ? celebrationTime : shortTime;
        for (var i = 0; i < pPlayers.Length; i++)
        {
            var delta = Step(i);
            pPlayers[i] = new(i, Place(i).At * KRBPlayer.WorldUnits, new Vector2(delta.X, delta.Z) * mirror, Seen(i));
        }
        var way = Step(Replay.Players);
        pBall.Take(Ball, new Vector3(way.X * mirror.X, way.Y, way.Z * mirror.Y));
        if (GetKeyPlayer() is not { } scorer) return;
        for (var i = 0; i < Men; i++) pPlayers[i]!.CelebrateInit(scorer, mirror.Y);
    }

    private void ApplyPlayers(float fRate)
    {
        var scorer = GetKeyPlayer();
        for (var s = 0; s < tSprites.Length; s++)
        {
            var player = pPlayers[PlayerOrder[s]]!;
            player.Update(fRate, scorer);
            var mood = PlayerOrder[s] >= Men ? Mood.Sad : player == scorer ? Mood.Scorer : Mood.Glad;
            tSprites[s] = new(player.vPos / KRBPlayer.WorldUnits, 0, player.Frame, mood);
        }
        Ball = pBall.Step(Ball);
        if (scorer is not null) Camera = (CamConstrain(scorer.vPos / KRBPlayer.WorldUnits) + 9 * Camera) / 10;
    }
}

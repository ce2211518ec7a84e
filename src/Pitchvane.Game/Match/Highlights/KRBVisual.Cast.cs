namespace Pitchvane.Game;

/// <summary>Who of today's men shows whom of the clip, and who is not there.</summary>
public sealed partial class KRBVisual
{
    /// <summary>Which man of the clip each sprite shows.</summary>
    private readonly int[] PlayerOrder = new int[Replay.Players];

    /// <summary>Sprites that are not on the pitch.</summary>
    private readonly bool[] isGone = new bool[Replay.Players];

    /// <summary>The sprite of the clip's shooter; -1 when it has none.</summary>
    public int KeySprite => rep is { iKeyPlayerID: >= 0 } ? Array.IndexOf(PlayerOrder, rep.iKeyPlayerID) : -1;

    public bool IsOnPitch(int sprite) => !isGone[sprite];

    /// <summary>The clip's shooter is shown by this man of the attacking side.</summary>
    public void SetKeyPlayer(int iIndex) => PlayerSwap(rep?.iKeyPlayerID ?? -1, iIndex);

    /// <summary>Whoever brings the ball in is shown by this man. Before a short corner that is who takes it.</summary>
    public void SetPasser(int iIndex, bool isCorner)
    {
        if (rep is null) return;
        var ball = rep.init.tBall;
        PlayerSwap(isCorner ? Enumerable.Range(0, Men).MinBy(x => Away(rep.init.tPlayers[x])) : rep.iSecondaryPlayerID, iIndex);

        int Away(Replay.TReplayObj man) => Math.Abs(man.iPX - ball.iPX) + Math.Abs(man.iPZ - ball.iPZ);
    }

    /// <summary>Nobody wears this shirt any more: of his side, the clip does without the man who has least to do with the ball.</summary>
    public void SendOff(ETeam team, int iIndex)
    {
        var (first, sprite) = ((int)team * Men, (int)team * Men + iIndex);
        var nearest = rep!.GetNearestToBall();
        var idle = Enumerable.Range(first, Men).Where(x => !isGone[x] && PlayerOrder[x] % Men != 0
            && PlayerOrder[x] != rep.iKeyPlayerID).MaxBy(x => nearest[PlayerOrder[x]]);
        (PlayerOrder[sprite], PlayerOrder[idle]) = (PlayerOrder[idle], PlayerOrder[sprite]);
        isGone[sprite] = true;
        Seek(fProgress);
    }

    /// <summary>Penalties after the match are between two men; the others wait at the centre circle.</summary>
    public void LeaveKickerAlone()
    {
        for (var s = 0; s < isGone.Length; s++) isGone[s] = PlayerOrder[s] != rep!.iKeyPlayerID && PlayerOrder[s] != Men;
    }

    private void PlayerSwap(int iP0, int iP1)
    {
        var from = Array.IndexOf(PlayerOrder, iP0);
        var to = focusTeam == ETeam.AWAY ? iP1 + Men : iP1;
        if (from < 0 || iP1 < 0 || to >= PlayerOrder.Length) return;
        (PlayerOrder[from], PlayerOrder[to]) = (PlayerOrder[to], PlayerOrder[from]);
        ApplyCurrentFrame();
    }
}

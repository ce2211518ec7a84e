namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    public bool IsSubAvailable(PlayingPosition pos) => _reserves.Exists(x => x._position == pos);

    [NotYet("the best substitute for a place")]
    public Player? GetBestSub(PitchCoord pos) => null;

    [NotYet("brings a substitute on")]
    public void SubstitutePlayer(int index, Player sub) { }
}

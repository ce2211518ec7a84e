namespace Pitchvane.Game;

public static partial class FormationManager
{
    /// <summary>Where a place lies while the side defends.</summary>
    public static PitchCoord GetPositionOrigin(FormationID form, int posNum, DefensiveTactic defStrat) => Move(form, posNum, defStrat switch
    {
        DefensiveTactic.HighPressing => 2,
        DefensiveTactic.DropOff => -1,
        _ => 0,
    });

    /// <summary>Where a place lies while the side has the ball.</summary>
    public static PitchCoord GetPositionOrigin(FormationID form, int posNum, Mentality ment) => Move(form, posNum, ment switch
    {
        Mentality.Attacking => 1,
        Mentality.Cautious => -1,
        _ => 0,
    });

    private static PitchCoord Move(FormationID form, int posNum, int rows)
    {
        var origin = GetPositionOrigin(form, posNum);
        if (posNum != 0) origin.y = (byte)Math.Max(origin.y + rows, 0);
        return origin;
    }
}

namespace Pitchvane.Game;

public static partial class FormationManager
{
    public static PlayingPosition GetPosForPitchCoord(PitchCoord loc) => loc switch
    {
        { y: < 2 } => PlayingPosition.GK,
        { x: < 4 } => loc.y switch
        {
            < 10 => PlayingPosition.LB,
            < 14 => PlayingPosition.LWB,
            < 17 => PlayingPosition.LM,
            _ => PlayingPosition.LW,
        },
        { x: > 16 } => loc.y switch
        {
            < 10 => PlayingPosition.RB,
            < 14 => PlayingPosition.RWB,
            < 17 => PlayingPosition.RM,
            _ => PlayingPosition.RW,
        },
        _ => loc.y switch
        {
            < 10 => PlayingPosition.CB,
            < 14 => PlayingPosition.CDM,
            < 16 => PlayingPosition.CM,
            < 20 => PlayingPosition.CAM,
            _ => PlayingPosition.CF,
        },
    };

    public static PlayerRole GetRoleForPitchCoord(PitchCoord loc) => loc.y switch
    {
        0 => PlayerRole.GoalKeeper,
        < 10 => PlayerRole.Defender,
        < 17 => PlayerRole.Midfielder,
        _ => PlayerRole.Forward,
    };
}

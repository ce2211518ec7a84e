namespace Pitchvane.Game;

/// <summary>Where a formation puts its players on the match grid.</summary>
public static partial class FormationManager
{
    private const int Slots = MatchSquad.Slots;

    /// <summary>The cells of slots 1 to 10; the keeper of slot 0 always stands on (10, 0).</summary>
    private static readonly (byte X, byte Y)[][] origins =
    [
        [(10, 7), (4, 7), (16, 7), (7, 12), (13, 12), (1, 13), (19, 13), (10, 17), (5, 22), (15, 22)], // 352
        [(10, 6), (4, 7), (16, 7), (7, 12), (13, 12), (1, 12), (19, 12), (3, 22), (17, 22), (10, 23)], // 343
        [(10, 6), (4, 7), (16, 7), (10, 13), (5, 14), (15, 14), (2, 22), (18, 22), (7, 23), (13, 23)], // 334
        [(10, 6), (4, 7), (16, 7), (7, 13), (13, 13), (1, 16), (19, 16), (10, 18), (7, 22), (13, 22)], // 3412
        [(10, 6), (4, 7), (16, 7), (7, 14), (13, 14), (1, 16), (19, 16), (5, 19), (15, 19), (10, 22)], // 3421
        [(10, 6), (4, 7), (16, 7), (10, 11), (5, 15), (15, 15), (10, 18), (3, 22), (17, 22), (10, 23)], // 343D
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 12), (6, 14), (14, 14), (1, 15), (19, 15), (10, 22)], // 451
        [(7, 6), (13, 6), (1, 8), (19, 8), (7, 14), (13, 14), (1, 15), (19, 15), (7, 22), (13, 22)], // 442
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 11), (10, 17), (5, 15), (15, 15), (7, 22), (13, 22)], // 442D
        [(7, 6), (13, 6), (1, 8), (19, 8), (7, 14), (13, 14), (1, 21), (19, 21), (7, 22), (13, 22)], // 424
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 12), (6, 16), (14, 16), (1, 21), (19, 21), (10, 22)], // 433
        [(7, 6), (13, 6), (1, 8), (19, 8), (6, 14), (14, 14), (10, 17), (3, 19), (17, 19), (10, 22)], // 4231
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 11), (4, 14), (16, 14), (7, 18), (13, 18), (10, 23)], // 4321
        [(7, 6), (13, 6), (1, 8), (19, 8), (7, 14), (13, 14), (1, 15), (19, 15), (10, 18), (10, 23)], // 4411
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 11), (1, 16), (7, 16), (13, 16), (19, 16), (10, 22)], // 4141
        [(7, 6), (13, 6), (1, 8), (19, 8), (10, 10), (10, 15), (4, 17), (16, 17), (7, 23), (13, 23)], // 4132
        [(7, 6), (13, 6), (1, 9), (19, 9), (7, 12), (13, 12), (6, 18), (14, 18), (7, 23), (13, 23)], // 4222
        [(7, 6), (13, 6), (1, 9), (19, 9), (10, 12), (5, 14), (15, 14), (3, 21), (17, 21), (10, 22)], // 433F
        [(7, 6), (13, 6), (1, 8), (19, 8), (7, 12), (13, 12), (10, 16), (3, 22), (10, 22), (17, 22)], // 4213
        [(10, 6), (5, 6), (15, 6), (1, 8), (19, 8), (10, 13), (5, 14), (15, 14), (7, 21), (13, 21)], // 532
        [(10, 6), (5, 6), (15, 6), (1, 9), (19, 9), (8, 12), (12, 12), (4, 14), (16, 14), (10, 22)], // 541
    ];

    private static readonly PlayingPosition[] positions = FindPositions();

    public static PitchCoord GetPositionOrigin(FormationID form, int posNum)
    {
        if (posNum == 0) return new PitchCoord(10, 0);
        if (!IsPreset(form) || posNum is < 0 or >= Slots) return new PitchCoord(5, 0);
        var (x, y) = origins[(int)form][posNum - 1];
        return new PitchCoord(x, y);
    }

    public static PlayingPosition GetRoleForPos(FormationID form, int posID) =>
        IsPreset(form) && posID is >= 0 and < Slots
            ? positions[(int)form * Slots + posID]
            : GetPosForPitchCoord(GetPositionOrigin(form, posID));

    private static bool IsPreset(FormationID form) => form is >= 0 and < FormationID.Count;

    private static PlayingPosition[] FindPositions()
    {
        var found = new PlayingPosition[(int)FormationID.Count * Slots];
        for (var i = 0; i < found.Length; i++)
            found[i] = GetPosForPitchCoord(GetPositionOrigin((FormationID)(i / Slots), i % Slots));
        return found;
    }
}

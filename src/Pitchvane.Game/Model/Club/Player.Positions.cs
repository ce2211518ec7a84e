/*
 * Answers which positions and roles suit a player. Only the best and secondary position getters
 * read state, and both read _position; the role, wide-player and suitability answers are
 * constants.
 */
using Pitchvane.Engine;

namespace Pitchvane.Game;

public partial class Player
{
    [NotYet("find the positions that suit a player")]
    public PlayingPosition GetBestPosition() => _position;

    [NotYet("find the positions that suit a player")]
    public static PlayingPosition GetBestPositionFromStats(float def, float mid, float atk, float finish, float pace, float crossing, Side side) => PlayingPosition.CM;

    /// <summary>
    /// Reads the same field as GetBestPosition, so the two agree and SetSecondaryPosition does not
    /// separate them.
    /// </summary>
    [NotYet("find the positions that suit a player")]
    public PlayingPosition GetSecondaryPosition() => _position;

    [NotYet("find the positions that suit a player")]
    public void SetSecondaryPosition()
    {
    }

    [NotYet("find the positions that suit a player")]
    public void GetPotentialPositions(out List<PlayingPosition> options, out List<int> optionRatings)
    {
        // Both out lists must be assigned before returning. Each call makes two new empty lists,
        // so they match in length and a caller may change them freely.
        options = []; optionRatings = [];
    }

    [NotYet("find the positions that suit a player")]
    public PlayerRole GetRole() => default;

    [NotYet("find the positions that suit a player")]
    public static PlayerRole GetRole(PlayingPosition pos) => default;

    [NotYet("find the positions that suit a player")]
    public string GetRoleString() => "";

    [NotYet("find the positions that suit a player")]
    public static string GetRoleString(PlayingPosition pos) => "";

    [NotYet("find the positions that suit a player")]
    public static string GetExactRoleString(PlayingPosition pos) => "";

    [NotYet("find the positions that suit a player")]
    public bool IsWidePlayer() => false;

    /// <summary>
    /// False even when pos equals the player's own _position.
    /// </summary>
    [NotYet("find the positions that suit a player")]
    public bool IsSuitableForRole(PlayingPosition pos, bool includeSecondaryPosition) => false;

    [NotYet("find the positions that suit a player")]
    public bool IsSuitableForRoles(List<PlayingPosition> positions) => false;
}

namespace Pitchvane.Game;

/// <summary>Its badge and colours, the away kit and the name on the stadium.</summary>
public sealed partial class Club
{
    private static readonly (string Shirt, string Trim)[] awayColours =
        [("373C48", "D9BC17"), ("4F3694", "FC8ED0"), ("E1C699", "654321"), ("98FF98", "000000")];

    public int GetBadge() => DataManager.CurrentUser?.GetBadgeChosen(_clubID) ?? _clubID;

    public (Color First, Color Second) Colours => (Utils.HexToColor(_color1), Utils.HexToColor(_color2));

    public void GetAwayKit(out int kitStyle, out string color1, out string color2, out string color3)
    {
        if (IsMyClub && DataManager.UserMsgData() is { awayKitStyle: not 0 } story)
        {
            kitStyle = story.awayKitStyle;
            (color1, color2, color3) = (story.awayKitColor1, story.awayKitColor2, story.awayKitColor3);
            return;
        }
        kitStyle = _boardStyle;
        (color1, color2) = awayColours[_playingStyle is >= 1 and <= 3 ? _playingStyle - 1 : 3];
        color3 = color1;
    }

    /// <summary>With the sponsor's name at the user's club.</summary>
    public string GetGroundName() =>
        IsMyClub && SponsorshipManager.GetSponsorName(_financeController.GetSponsor(SponsorshipType.NamingRights)) is { } sponsor
            ? Texts.Get("SponsorStadiumName", sponsor)
            : _ground;
}

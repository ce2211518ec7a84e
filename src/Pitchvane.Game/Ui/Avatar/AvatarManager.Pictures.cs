namespace Pitchvane.Game;

/// <summary>Pictures of the club's business.</summary>
public static partial class AvatarManager
{
    public static readonly PictureSet
        _sponsorLogos = new("sponsors/{0:00}", 40),
        _sponsorBoards = new("sponsors/board-{0:00}", 40),
        _coachingBadges = new("coaching/coaching-{0}", 6, first: 1),
        _businessBadges = new("coaching/business-{0}", 4, first: 1);
}

namespace Pitchvane.Game;

/// <summary>Pictures of the club's business.</summary>
public static partial class AvatarManager
{
    public static readonly PictureSet
        _sponsorLogos = new("sponsors/{0:00}", 40),
        _sponsorBoards = new("sponsors/board-{0:00}", 40),
        _coachingBadges = new("coaching/coaching-{0}", 6, first: 1),
        _businessBadges = new("coaching/business-{0}", 4, first: 1),
        _stadiums = new("grounds/stadium-{0}", 7, first: 1),
        _trainingGrounds = new("grounds/training-{0}", 11);

    /// <summary>The seats of a stadium, to be laid over it in the club's colour. Tiers 1 to 7, seating 1 to 5.</summary>
    public static Picture GetSeats(int stadiumTier, int seatingTier) =>
        Picture.Load($"art/grounds/seats-{Math.Clamp(stadiumTier, 1, 7)}-{Math.Clamp(seatingTier, 1, 5)}.svg");
}

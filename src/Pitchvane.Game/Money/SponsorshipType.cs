namespace Pitchvane.Game;

public enum SponsorshipType { Kit, ShirtS, Partner1, Partner2, Partner3, NamingRights, max }

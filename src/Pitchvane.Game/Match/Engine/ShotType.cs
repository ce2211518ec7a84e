namespace Pitchvane.Game;

public enum ShotType { ShortShot, LongShot, Cross, Corner, Freekick, Penalty, Rebound }

namespace Pitchvane.Game;

public enum PremiumAdvertisingType { ScoreboardPartner, DigitalPartner, max }

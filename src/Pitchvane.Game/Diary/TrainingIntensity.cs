namespace Pitchvane.Game;

public enum TrainingIntensity { dayOff, gamePrep, low, medium, high }

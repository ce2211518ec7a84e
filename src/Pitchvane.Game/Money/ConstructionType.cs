namespace Pitchvane.Game;

public enum ConstructionType { stadium, seating, facilities, trainingGround, academy, fitness, medical, max }

namespace Pitchvane.Game;

/// <summary>What the camera over the club's ground looks at.</summary>
public enum FocusTarget { Stadium, Facilities, YouthGround, TrainingGround, FitnessCenter, MedicalCenter, Count }

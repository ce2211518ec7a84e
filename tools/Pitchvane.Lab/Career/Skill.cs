namespace Pitchvane.Lab;

/// <summary>How somebody runs his club: badly, as his staff advises, or with thought.</summary>
internal enum Skill { Hopeless, Average, Good }

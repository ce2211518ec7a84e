namespace Pitchvane.Game;

/// <summary>Who is shown in a market list: those who would come, everybody, or those who could be talked into it.</summary>
public enum InterestedFilterStstus { Interested, NotInterested, Persuadable }

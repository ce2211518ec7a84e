namespace Pitchvane.Game;

/// <summary>What a board will make of the season's money in June. Early in a season nobody can say.</summary>
public enum MoneyOutlook { Open, Profit, Loss, Weaker }

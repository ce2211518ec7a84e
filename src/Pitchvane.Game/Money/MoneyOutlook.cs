namespace Pitchvane.Game;

/// <summary>What a board will make of the season's money in June. Letters of older careers left it open.</summary>
public enum MoneyOutlook { Open, Profit, Loss, Weaker, Debt }

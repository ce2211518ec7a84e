namespace Pitchvane.Game;

/// <summary>Why a club looks for a player.</summary>
public enum TransferPrio { FirstString, Reserve, FirstStringUpgrade, ReserveUpgrade, U23Squad }

/// <summary>Where a transfer window stands.</summary>
public enum WindowState { Opening, During, Closing }

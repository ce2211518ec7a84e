namespace Pitchvane.Game;

/// <summary>A row of a continental group.</summary>
public sealed class CupEntry(Club club)
{
    public readonly Club _club = club;
    public readonly LeagueInfo _info = new();
}

namespace Pitchvane.Game;

// Each of these grows its own file; the line here goes as soon as that file stands.
public partial class MatchStats;

public partial class MatchSquad;

namespace Pitchvane.Game;

public partial class ConstructionJob;

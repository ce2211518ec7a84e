namespace Pitchvane.Game;

public partial class PitchDisplay_Advice
{
    public enum MatchAdviceType { general, substitution, tactics }
}

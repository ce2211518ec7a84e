namespace Pitchvane.Game;

public sealed partial class InterviewPanel
{
    /// <summary>How an interview for a job came about.</summary>
    public enum InterviewType
    {
        Standard, EmailJob1, EmailJob2, EmailJob3BestInLeague, EmailJob3PlusFive, EmailJob4, EmailJob5, GameIntroduction, AnyClub,
        PurchaseClub,
    }
}

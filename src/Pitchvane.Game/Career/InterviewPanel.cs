namespace Pitchvane.Game;

public sealed partial class InterviewPanel
{
    /// <summary>How an interview for a job came about.</summary>
    public enum InterviewType
    {
        Standard, EmailJob1, EmailJob2, EmailJob3BestInLeague, EmailJob3PlusFive, EmailJob4, EmailJob5, GameIntroduction, AnyClub,
        PurchaseClub,
    }

    /// <summary>What is being talked about.</summary>
    public enum InterviewState
    {
        introPause, checkTier, intro, clubInfo, currentManager, squadDetails, funds, summary,
        GameIntro1, GameIntro2, GameIntro3, GameIntro4, GameIntro5, GameIntro6, GameIntro7, GameIntro8, GameIntro9,
    }
}

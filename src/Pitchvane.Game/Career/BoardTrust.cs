namespace Pitchvane.Game;

/// <summary>Once a season the board can be asked to stand by somebody whom it has begun to doubt.</summary>
public static class BoardTrust
{
    public static bool BackManagerAvailable =>
        DataManager.UserMoraleData() is { boardConfidenceInManager: < 30 }
        && DataManager.UserMsgData() is { TalkToBoardManagerBacked: false };

    /// <summary>The user himself, while matches are played.</summary>
    public static bool BacDirectorAvailable => DateManager.gameDate.Month is > 8 or <= 5
        && DataManager.UserMoraleData() is { boardConfidenceInYou: < 25 }
        && DataManager.UserMsgData() is { TalkToBoardDirectorBacked: false };
}

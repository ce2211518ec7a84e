using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>A new player and his manager before the photographers.</summary>
public sealed class NewSigningPanel : HubPopUp, IComesByItself
{
    private const int youngster = 19;

    private Player? player, seen;
    private Club? club;

    public Turn Turn => Turn.NewSigning;

    /// <summary>Whoever has left again before he could be shown is not.</summary>
    public bool IsPending => Pending?._currentClub is not null;

    private static Player? Pending =>
        DataManager.UserMsgData() is { ShowNewSigningPlayerID: not 0 and var id } ? DataManager.GetPlayer(id) : null;

    public void SetUpNewSigning(int signedPlayerID)
    {
        player = DataManager.GetPlayer(signedPlayerID);
        if (player is not null) club = player._currentClub;
        seen = null;
        Outdate();
    }

    public void ShowNext()
    {
        var story = DataManager.UserMsgData()!;
        SetUpNewSigning(story.ShowNewSigningPlayerID);
        story.ShowNewSigningPlayerID = 0;
        SoundManager.PlaySoundEffect(SFX.CameraClick, loop: true);
        BringIn();
    }

    protected override Element Layout()
    {
        if (player is null || club is null) return new Layers();
        var isOver = seen == player;
        seen = player;
        return new Signing(club, player, isShort: player.IsOnLoan() || player.GetAge() <= youngster, isOver, Dismiss);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        SoundManager.StopSoundEffect(SFX.CameraClick);
        TickerTapeList.ShowNextMessage();
    }

    protected override void Destroyed()
    {
        SoundManager.StopSoundEffect(SFX.CameraClick);
        base.Destroyed();
    }
}

namespace Pitchvane.Game;

public sealed partial class GameController
{
    /// <summary>No club and a term of -1 leave the user out of work.</summary>
    [NotYet("moves the user to a club or out of work")]
    public void SetClub(Club? club, int term, bool customClub, bool anyClubMode, PVXUser.UserRole userRole)
    {
        _myClub = club;
        if (club is null) return;
        LoadingScene.s_nextScene = SceneID.Hub;
        Scenes.Load(SceneName.Loading);
    }
}

namespace Pitchvane.Game;

/// <summary>What can be changed about a club: its names and kits, and the names and faces of its people.</summary>
public sealed partial class ClubOverviewEditorPanel : BasePanel
{
    private Club? clubEditor;

    public static void Open(Club club)
    {
        if (PanelManager.Get<ClubOverviewEditorPanel>() is not { } panel) return;
        if (panel.clubEditor != club)
        {
            panel.players?.BeginAnew();
            panel.staff?.BeginAnew();
        }
        panel.clubEditor = club;
        panel.BringIn();
    }

    protected override void Created()
    {
        base.Created();
        TextEntryPopUp.OnTeamNameChanged += Renew;
        TextEntryPopUp.OnGroundNameChanged += Renew;
        TextEntryPopUp.OnPlayerNameChanged += Renew;
        TextEntryPopUp.OnStaffNameChanged += Renew;
        KitEditor.OnKitChanged += Renew;
    }

    protected override void Fill()
    {
        if ((clubEditor ?? MyClub) is not { } club) return;
        clubEditor = club;
        ShowClub(club);
        players.Items = [.. club._squadController._allPlayers.OrderBy(x => x._position)];
        staff.Items = [.. club._staffController._allStaff.OfType<Staff>().Where(x => !x.IsCaretaker)];
        ShowPeople(people.Selected);
    }

    private void OnEditName() => Rename(x => x.SetClub(clubEditor!, mainName: true));

    private void OnEditGround() => Rename(x => x.SetClub(clubEditor!, mainName: false));

    private void OnEditKit(bool isHome)
    {
        if (PanelManager.Get<KitEditor>() is not { } editor) return;
        editor.SetEditClub(clubEditor!, isHome);
        editor.BringIn();
    }

    private static void Rename(Action<TextEntryPopUp> choose)
    {
        if (PanelManager.Get<TextEntryPopUp>() is not { } popUp) return;
        choose(popUp);
        popUp.BringIn();
    }

    /// <summary>The user among his staff is himself.</summary>
    private static void EditLook(Staff member)
    {
        if (member.IsYourself) PanelManager.ShowAvatarEditorPopUp();
        else PanelManager.ShowAvatarEditorPopUp(member);
    }
}

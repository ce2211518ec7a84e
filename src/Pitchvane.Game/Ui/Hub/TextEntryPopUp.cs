namespace Pitchvane.Game;

/// <summary>A new name for one of the things that the player may rename. Blank ones are refused and long ones cut.</summary>
public sealed class TextEntryPopUp : BasePanel
{
    private Club? editClub;
    private Player? editPlayer;
    private Staff? editStaff;
    private string? competitionID;
    private bool editMainName;
    private TextField first = null!, second = null!;
    private Button done = null!;

    public static event Action? OnTeamNameChanged, OnGroundNameChanged, OnPlayerNameChanged, OnStaffNameChanged, OnCompetitionNameChanged,
        OnYourNameChanged;

    /// <summary>Somebody with an initial and a surname.</summary>
    private bool IsPerson => editPlayer is not null || editStaff is not null;

    /// <summary>The dot behind it is the game's.</summary>
    private string? Initial => Renaming.Clean(first.Value.Replace(".", ""));

    private static PVXUser User => DataManager.CurrentUser!;

    public void SetClub(Club club, bool mainName) => Set(club: club, mainName: mainName);

    public void SetPlayer(Player player) => Set(player: player);

    public void SetPlayer(Staff staff) => Set(staff: staff);

    public void SetCompetition(string id) => Set(competition: id);

    public void SetUserName(bool surname) => Set(mainName: surname);

    protected override Element Layout()
    {
        first = new TextField("", _ => Check(), maxLength: Renaming.Longest) { Height = 44 };
        second = new TextField("", _ => Check(), maxLength: Renaming.Longest) { Height = 44 };
        return new Layers
        {
            new PopUpSheet("UI_NewName", [new Button("UI_GoBack", Dismiss), done = new Button("UI_Done", OnEndEdit, ButtonStyle.Strong)])
            {
                Named(), IsPerson ? new Row(gap: 12) { first.Width(90), second.Grow() } : second,
            },
        };
    }

    /// <summary>Whoever or whatever is about to be called something else.</summary>
    private Layers Named()
    {
        var club = editClub ?? (editPlayer is not null ? editPlayer.KitClub : editStaff is not null ? editStaff._currentClub : MyClub);
        var cloth = competitionID is null ? Cloth.Of(club) : Cloth.Nobodys;
        Element shown = competitionID is not null ? new CompetitionBadge(competitionID, 96)
            : editClub is not null ? new ClubBadge(club, 110) { IsOnCloth = true }
            : new Portrait(150).With(x => x.Avatar.Show(editPlayer is not null ? Person.Of(editPlayer)
                : editStaff is not null ? Person.Of(editStaff) : Person.Of(User)));
        return new Layers(height: 150)
        {
            new Drawing((canvas, box) => cloth.Draw(canvas, box, isUnderWords: true)), shown.Centred(Length.Part(0.5f), Length.Part(0.5f)),
        }.Corner(4).Clip();
    }

    protected override void Fill()
    {
        var name = editPlayer?._playerName ?? editStaff?._name
            ?? (editClub is { } club ? editMainName ? club._clubName : club._ground
            : competitionID is not null ? CompetitionManager.GetCompetitionName(competitionID) : editMainName
            ? User._lastName : User._firstName);
        (first.Value, second.Value) = IsPerson ? Renaming.Split(name) : ("", name);
        Check();
    }

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        second.WriteAnew();
    }

    protected override void ActivePanelUpdate()
    {
        if (Keys.IsWritten && done.Enabled && (first.IsFocused || second.IsFocused)) OnEndEdit();
    }

    private void Set(Club? club = null, Player? player = null, Staff? staff = null, string? competition = null, bool mainName = true)
    {
        (editClub, editPlayer, editStaff, competitionID, editMainName) = (club, player, staff, competition, mainName);
        Outdate();
    }

    private void Check() => done.Enabled = Renaming.Clean(second.Value) is not null
        && (!IsPerson || Initial is not null);

    private void OnEndEdit()
    {
        if (Renaming.Clean(second.Value) is not { } name) return;
        if (editClub is not null) RenameClub(editClub, name);
        else if (IsPerson) KeptNames.Follow(() => RenamePerson(Initial, name));
        else if (competitionID is not null)
        {
            CompetitionManager.SetCompetitionName(competitionID, name);
            OnCompetitionNameChanged?.Invoke();
        }
        else KeptNames.Follow(() => RenameUser(editMainName ? User._firstName : name, editMainName ? name : User._lastName));
        Dismiss();
    }

    private void RenameClub(Club club, string name)
    {
        if (editMainName) club._clubName = name;
        else club._ground = name;
        (editMainName ? OnTeamNameChanged : OnGroundNameChanged)?.Invoke();
    }

    private void RenamePerson(string? initial, string surname)
    {
        if (initial is null) return;
        if (editPlayer is not null)
        {
            editPlayer._playerName = $"{initial}.{surname}";
            OnPlayerNameChanged?.Invoke();
            return;
        }
        if (editStaff!.IsYourself) // whose first name only begins with what stands here
            RenameUser(User._firstName.StartsWith(initial, StringComparison.Ordinal) ? User._firstName : initial, surname);
        else editStaff._name = $"{initial}.{surname}";
        OnStaffNameChanged?.Invoke();
    }

    private static void RenameUser(string firstName, string lastName)
    {
        User.SetName(firstName, lastName);
        OnYourNameChanged?.Invoke();
        CloudDataManager.UpdateDisplayName();
    }
}

namespace Pitchvane.Game;

/// <summary>Who the user is: the job he wants, his name, where he comes from and would like to work, and his face.</summary>
public sealed partial class NewGame_Panel : BasePanel
{
    private const int FaceCount = 6;

    private readonly int[] faces = new int[FaceCount];
    private Country _preferredCountry = Country.England, nationality = HomeCountry.Of(Machine.Language);
    private List<Country> nations = [];
    private PVXUser.UserRole role = PVXUser.UserRole.Manager;
    private int face;
    private bool isAtBarber;

    protected override bool AllowBackOnEsc => false;

    /// <summary>Nothing came before this screen in its scene: the way back is to the title.</summary>
    protected override void ActivePanelUpdate()
    {
        if (IsTransitioning || !Keys.IsBack || PanelManager.Instance is { IsPopUpActive: true }) return;
        Input.Clear();
        Restart.GoToTitle();
    }

    protected override void Fill()
    {
        if (faces[0] == 0) Begin();
        if (isAtBarber) faces[face] = DataManager.CurrentUser!._avatar;
        isAtBarber = false;
        _preferredCountry = DataManager.CurrentUser?._prefCountry ?? Country.England;
        SetRole(role);
        ShowFaces();
        countries.Show(_preferredCountry);
    }

    /// <summary>Whoever was made before and has no career yet stands here again.</summary>
    private void Begin()
    {
        Shuffle();
        if (Newcomer.Waiting is not { } before) return;
        (faces[0], role, nationality) = (before.Face, before.Role, before.Nationality);
        (_inputFirstName.Value, _inputLastName.Value) = (before.FirstName, before.LastName);
        nation.Selected = nations.IndexOf(nationality);
        OnChangePreferredCountry(before.WorkPlace);
    }

    private void OnChangePreferredCountry(Country country)
    {
        _preferredCountry = country;
        if (DataManager.CurrentUser is { } user) user._prefCountry = country;
    }

    private void SetRole(PVXUser.UserRole chosen)
    {
        role = chosen;
        if (DataManager.CurrentUser is { } user) user.userRole = chosen;
        ShowRole();
    }

    private void OnShuffle()
    {
        Shuffle();
        ShowFaces();
    }

    /// <summary>Men and women in turn, every third one older.</summary>
    private void Shuffle()
    {
        var person = new Avatar();
        for (var i = 0; i < faces.Length; i++)
        {
            person.Randomize(gender: i % 2, age: i % 3 == 2 ? 1 : 0);
            faces[i] = person.GetSeed();
        }
        face = 0;
    }

    private void OnChangeLook()
    {
        DataManager.CurrentUser!.SetAvatarID(faces[face]);
        isAtBarber = true;
        PanelManager.ShowAvatarEditorPopUp();
    }

    /// <summary>Other people make another world; what stands on this page is kept.</summary>
    private void OnChangeCast()
    {
        KeepNewcomer();
        DataManager.BeginCareer(DataManager.currentSaveSlot, cast: DataManager.DataSet == 1 ? 2 : 1);
    }

    private (string First, string Last) KeepNewcomer()
    {
        var (first, last) = (_inputFirstName.Value.Trim(), _inputLastName.Value.Trim());
        new Newcomer(first, last, nationality, _preferredCountry, role, faces[face]).Wait();
        return (first, last);
    }

    /// <summary>Whoever has no name yet is led to where he writes it.</summary>
    private void NewGame_Pressed()
    {
        if (Array.Find([_inputFirstName, _inputLastName], x => string.IsNullOrWhiteSpace(x.Value)) is { } empty)
        {
            empty.WriteAnew();
            return;
        }
        var (first, last) = KeepNewcomer();
        UserCreation.CreateUser(first, last, _preferredCountry, $"{nationality}");
        UserCreation.SaveAvatar(faces[face]);
        GameController.Create();
        PanelManager.Show<JobsScreen_Panel>();
    }
}

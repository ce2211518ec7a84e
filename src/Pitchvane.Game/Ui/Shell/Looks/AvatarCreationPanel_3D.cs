namespace Pitchvane.Game;

/// <summary>
/// Where somebody gets a new look: a player, a member of the staff, or the user himself. Only what is changed here is
/// written; whoever looks into the mirror and goes again stays as he was.
/// </summary>
public sealed partial class AvatarCreationPanel_3D : BasePanel
{
    private const float leadsOn = 0.5f;

    private Player? editPlayer;
    private Staff? editStaff;
    private Appearance look;
    private LookPart chart = LookPart.Face;

    /// <summary>Where something has been chosen; the first time the barber leads on from there.</summary>
    private readonly HashSet<LookPart> seenTo = [];
    private Countdown? leading;

    public static event Action? OnPlayerAvatarChanged;

    public static event Action? OnStaffAvatarChanged;

    public static event Action? OnUserAvatarChanged;

    private bool IsOfUser => editPlayer is null && editStaff is null;

    public static void TellPlayerAvatarChanged() => OnPlayerAvatarChanged?.Invoke();

    public static void TellStaffAvatarChanged() => OnStaffAvatarChanged?.Invoke();

    public static void TellUserAvatarChanged() => OnUserAvatarChanged?.Invoke();

    protected internal override NavigationStyle Navigation => NavigationStyle.None;

    public void EditPlayer(Player player) => (editPlayer, editStaff) = (player, null);

    public void EditStaff(Staff staff) => (editPlayer, editStaff) = (null, staff);

    public void EditUser() => (editPlayer, editStaff) = (null, null);

    /// <summary>The look in the mirror.</summary>
    public int GetAvatarID() => look.Pack();

    internal override void BringIn(bool calledByManager)
    {
        if (calledByManager)
        {
            chart = LookPart.Face;
            chartArea?.Position = 0;
            TakeLook();
            seenTo.Clear();
        }
        base.BringIn(calledByManager);
    }

    protected override void Fill()
    {
        if (!Charts.Contains(chart)) chart = LookPart.Face;
        ShowSubject();
        ShowChart();
        ShowLook();
    }

    /// <summary>A player is seen in his kit, and only the user chooses whether he is a man.</summary>
    private IEnumerable<LookPart> Charts => LookPart.Charts.Where(x => x.Count(look) > 0
        && (x != LookPart.Clothes || ChoosesClothes)
        && (x != LookPart.Glasses || editPlayer is null)
        && (x != LookPart.Beard || editPlayer is not { IsBeardless: true }));

    /// <summary>The owner of a club has nothing but his good suit.</summary>
    private bool ChoosesClothes => IsOfUser && (DataManager.CurrentUser is not { } user || Person.TradeOf(user) != Trade.Chairman);

    private void TakeLook()
    {
        var code = editPlayer?.Look ?? editStaff?._avatarID ?? DataManager.CurrentUser?._avatar ?? 0;
        look = Appearance.Unpack(code);
        if (IsOfUser && code == 0) Shuffle();
    }

    /// <summary>Whoever sits before the mirror, with the hair that is chosen for him.</summary>
    private Person Seen(Appearance with) =>
        editPlayer is not null ? Person.Of(editPlayer) with { Look = with, KeepsHair = true }
        : editStaff is not null ? Person.Of(editStaff) with { Look = with, KeepsHair = true }
        : Person.OfUser(with);

    private void RandomizeAvatar()
    {
        Shuffle();
        ShowLook();
    }

    /// <summary>A new face of the same gender. Among players nobody turns grey by chance; in the staff anybody may.</summary>
    private void Shuffle()
    {
        var person = new Avatar();
        person.Randomize(look.Gender, age: editPlayer is not null ? 0 : editStaff is not null ? 1 : -1);
        look = person.Appearance;
    }

    private void SetBody(int gender)
    {
        look = look with { Gender = gender };
        Fill();
    }

    private void Choose(LookPart part, int id)
    {
        look = part.Set(look, id);
        ShowLook();
    }

    /// <summary>Five presses make a face; whoever comes back to a part, or presses again at once, may try all of it.</summary>
    private void ChooseOnce(LookPart part, int id)
    {
        if (part.Get(look) != id) leading?.Stop(); // the same one twice is only a habit
        Choose(part, id);
        if (!seenTo.Add(part)) return;
        var next = Charts.SkipWhile(x => x != part).Skip(1).FirstOrDefault(x => !seenTo.Contains(x));
        leading = Countdown.Start(leadsOn, () =>
        {
            if (IsShown && chart == part) Open(next ?? part);
        });
    }

    private void Open(LookPart part)
    {
        if (chart != part) chartArea?.Position = 0;
        chart = part;
        ShowChart();
        ShowLook();
    }

    private void OnFinishEdit()
    {
        KeptNames.Follow(WearLook);
        if (editPlayer is not null) TellPlayerAvatarChanged();
        else if (editStaff is not null) TellStaffAvatarChanged();
        else
        {
            TellUserAvatarChanged();
            CloudDataManager.UpdateDisplayName();
        }
        GoToLastPanel();
    }

    private void WearLook()
    {
        if (editPlayer is not null) editPlayer._avatarID = GetAvatarID();
        else if (editStaff is not null) editStaff._avatarID = GetAvatarID();
        else DataManager.CurrentUser!.SetAvatarID(GetAvatarID());
    }

    private void OnCancelEdit() => GoToLastPanel();
}

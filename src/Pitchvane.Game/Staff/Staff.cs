namespace Pitchvane.Game;

/// <summary>
/// One member of a club's staff, or a free agent of that trade. Caretakers and the user's own manager record share an id
/// each; neither is in the world list.
/// </summary>
public sealed partial class Staff
{
    public const int CaretakerID = -1;
    public const int YourselfID = -2;
    public const int lowerRatingClamp = 49;
    public const int upperRatingClamp = 95;
    public const int minStaffWage = 150;
    public const int staffTrainingStatIncrease = 10;

    public short _staffID;
    public string _name = "";
    public StaffType _position;

    /// <summary>Also tells who has no club: see <see cref="IsFreeAgent"/> and <see cref="IsRetired"/>.</summary>
    public short _clubID;

    public Country _countryID;

    /// <summary>How much he wants to decide: 1 easygoing, 2 relaxed, and then these.</summary>
    public sbyte _personality;

    internal const sbyte Flexible = 3, Assertive = 4, Controlling = 5;

    public FormationID _preferredFormation;
    public Mentality _mentality;
    public DefensiveTactic _tactic;
    public ShootingTactic _shootingTactic;
    public Final3rdTactic _final3rdTactic;
    public ExploitTactic _exploitTactic;

    /// <summary>What physios, commercial managers and sports scientists are worth; the others have their attributes.</summary>
    public sbyte _rating;

    public int _avatarID;

    /// <summary>"M/d/yyyy"; kept when he leaves a club.</summary>
    public string _contractStart = "";

    /// <summary>The contract runs to 30 June of this year.</summary>
    public ushort _contractEnd;

    public short _lastClub;
    public bool _wontRenew;
    public bool _retiring;

    /// <summary>A <see cref="SquadController.SelectionPreference"/>, 1 to 4.</summary>
    public sbyte _selection;

    // What these stand for depends on his trade.
    public float _attribute1;
    public float _attribute2;
    public float _attribute3;
    public float _attribute4;
    public float _attribute5;

    public DateTime _dob;
    public float morale { get; set => Moods.Set(ref field, value, this); }

    // What follows is not saved.
    public float _moraleChange;
    public Club? _currentClub;
    public DateTime _contractStartDate;
    public DateTime _contractEndDate;

    private int wage;
    private sbyte preferredPlayStyle;

    /// <summary>The weekly wage, always a rounded figure.</summary>
    public int _wage
    {
        get => wage;
        set => wage = (int)Utils.RoundToSignificantFigure(value);
    }

    /// <summary>A <see cref="PlayStyle"/>, 1 to 4. The user may force his own on his club's manager and head coach.</summary>
    public sbyte _preferredPlaystyle
    {
        get => IsForcedToYourStyle ? DataManager.CurrentUser!.PreferredPlaystyle : preferredPlayStyle;
        set => preferredPlayStyle = value;
    }

    public sbyte GetPreferredPlaystyle(bool withoutIntervention) =>
        withoutIntervention ? preferredPlayStyle : _preferredPlaystyle;

    private bool IsForcedToYourStyle =>
        _position is StaffType.Manager or StaffType.HeadCoach
        && MyClub is { } mine && mine._clubID == _clubID
        && DataManager.CurrentUser is { } user
        && (_position == StaffType.Manager ? user.ForceManagerToMatchYourPlayStyle : user.ForceCoachToMatchYourPlayStyle) == 1;
}

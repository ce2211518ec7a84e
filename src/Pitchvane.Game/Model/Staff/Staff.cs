namespace Pitchvane.Game;

/// <summary>
/// One member of a club's staff, or a free agent of that trade. A caretaker carries the id -1, the user's own manager
/// record -2; neither is in the world list.
/// </summary>
public sealed partial class Staff : IListData
{
    public const int CaretakerID = -1;
    public const int YourselfID = -2;
    public const int RetiredClubID = -4;
    public const int lowerRatingClamp = 49;
    public const int upperRatingClamp = 95;
    public const int minStaffWage = 150;
    public const int staffTrainingStatIncrease = 10;

    public short _staffID;
    public string _name = "";
    public StaffType _position;
    public short _clubID;
    public Country _countryID;
    public sbyte _personality;
    public FormationID _preferredFormation;
    public Mentality _mentality;
    public DefensiveTactic _tactic;
    public ShootingTactic _shootingTactic;
    public Final3rdTactic _final3rdTactic;
    public ExploitTactic _exploitTactic;
    public sbyte _rating;
    public int _avatarID;
    public string _contractStart = "";
    public ushort _contractEnd;
    public short _lastClub;
    public bool _wontRenew;
    public bool _retiring;
    public sbyte _selection;
    public float _attribute1;
    public float _attribute2;
    public float _attribute3;
    public float _attribute4;
    public float _attribute5;
    public DateTime _dob;
    public float _moraleChange;
    public Club? _currentClub;
    public DateTime _contractStartDate;
    public DateTime _contractEndDate;
    public float morale;

    private int wage;
    private sbyte preferredPlayStyle;

    public int _wage
    {
        get => wage;
        set => wage = (int)Utils.RoundToSignificantFigure(value);
    }

    /// <summary>At the user's club the user may force his own style on the manager and the head coach.</summary>
    public sbyte _preferredPlaystyle
    {
        get => preferredPlayStyle;
        set => preferredPlayStyle = value;
    }

    public sbyte GetPreferredPlaystyle(bool withoutIntervention) => withoutIntervention ? preferredPlayStyle : _preferredPlaystyle;
}

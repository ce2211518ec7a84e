namespace Pitchvane.Game;

/// <summary>The chairman's loans, what the user leaves to others, and his tactics.</summary>
public sealed partial class PVXUser
{
    private int gatePrice;
    private int directorSalary;

    public int _overdraftLimit;
    public int _bankLoanOutstanding;
    public int _bankLoanMonthlyPayment;
    public int _bankLoanInterestRate;
    public int _adminFundsRecieved;

    /// <summary>What his club is to have in cash before the administrators leave; 0 in careers that began theirs earlier.</summary>
    public int administratorsReserve;

    public ManagerControl _managerHireConditions;
    public bool recievePlayerRecommendations;
    public bool handleTransferListings;
    public FormationID youthGenerationFormation = FormationID.Preset_352;
    public bool watchU23Matches;

    /// <summary>Offers below this share of a player's value are not passed on.</summary>
    public float transferOfferCutOffVal;

    public sbyte sportingDirectorStyle;
    public int managerModeWages;
    public DateTime overdraftExpiryDate;

    public FormationID userFormation;
    public ShootingTactic userShootingTactic;
    public Final3rdTactic userFinal3rdTactic;
    public ExploitTactic userExploitTactic;
    public Mentality userMentality;
    public DefensiveTactic userDefTactic;

    // What was played in the last match, offered again before the next.
    public sbyte lastMatchPlaystyle;
    public FormationID lastMatchFormation;
    public ShootingTactic lastMatchShootingTactic;
    public Final3rdTactic lastMatchFinal3rdTactic;
    public ExploitTactic lastMatchExploitTactic;
    public Mentality lastMatchMentality;
    public DefensiveTactic lastMatchDefTactic;

    /// <summary>How the last job ended. Not saved.</summary>
    public bool firedFromJob;

    /// <summary>Ticket prices in per cent of the normal ones.</summary>
    public int GatePrice
    {
        get => gatePrice == 0 ? gatePrice = 100 : gatePrice;
        set => gatePrice = value;
    }

    /// <summary>From the next week on.</summary>
    public void TrainAsHardAs(int intensity)
    {
        trainingIntensity = intensity;
        diary.FollowIntensity();
    }

    /// <summary>The director's own salary in per cent of the normal one.</summary>
    public int DirectorSalary
    {
        get => directorSalary == 0 ? directorSalary = 100 : directorSalary;
        set => directorSalary = value;
    }
}

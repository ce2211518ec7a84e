namespace Pitchvane.Game;

public sealed partial class Staff
{
    /// <summary>What each attribute counts in a role, in twentieths; empty for roles judged by the stored rating.</summary>
    private static readonly float[][] roleWeights =
    [
        [12, 3, 1, 1, 3],  // Manager
        [3, 7, 1, 3, 6],   // AssistantManager1
        [0, 5, 2, 12, 1],  // HeadCoach
        [],
        [1, 1, 12, 3, 3],  // AcademyManager
        [12, 4, 4, 0, 0],  // HeadScout
        [],
        [],
        [5, 10, 5, 0, 0],  // OverseasScout
        [1, 2, 5, 6, 6],   // U23Manager
        [3, 7, 1, 3, 6],   // AssistantManager2
        [15, 1, 1, 1, 2],  // GKCoach
        [2, 12, 2, 1, 3],  // DefensiveCoach
        [1, 1, 12, 4, 2],  // PossessionCoach
        [1, 1, 3, 12, 3],  // AttackingCoach
        [1, 3, 1, 3, 12],  // SetPieceCoach
        [2, 6, 12, 0, 0],  // YouthScout
    ];

    /// <summary>The range of each attribute as a share of the rating he is made for: lowest and highest in turn.</summary>
    private static readonly float[][] attributeBands =
    [
        [1.03f, 1.07f, 0.98f, 1.02f, 0.83f, 0.87f, 0.83f, 0.87f, 0.91f, 0.96f],  // Manager
        [0.92f, 0.94f, 1.03f, 1.06f, 0.80f, 0.83f, 0.92f, 0.96f, 1.03f, 1.06f],  // AssistantManager1
        [0.80f, 0.89f, 0.94f, 0.98f, 0.90f, 0.94f, 1.03f, 1.06f, 0.88f, 0.94f],  // HeadCoach
        [],
        [0.82f, 0.84f, 0.86f, 0.90f, 1.06f, 1.08f, 0.87f, 0.90f, 0.89f, 0.91f],  // AcademyManager
        [1.02f, 1.05f, 0.94f, 0.98f, 0.94f, 0.98f, 0, 0, 0, 0],                  // HeadScout
        [],
        [],
        [0.93f, 0.97f, 1.02f, 1.05f, 0.93f, 0.97f, 0, 0, 0, 0],                  // OverseasScout
        [0.90f, 0.92f, 0.88f, 0.92f, 0.98f, 1.00f, 1.00f, 1.02f, 1.03f, 1.05f],  // U23Manager
        [0.92f, 0.94f, 1.03f, 1.06f, 0.80f, 0.83f, 0.92f, 0.96f, 1.03f, 1.06f],  // AssistantManager2
        [1.02f, 1.05f, 0.88f, 0.92f, 0.88f, 0.93f, 0.88f, 0.92f, 0.90f, 0.94f],  // GKCoach
        [0.90f, 0.93f, 1.02f, 1.06f, 0.90f, 0.93f, 0.88f, 0.90f, 0.91f, 0.93f],  // DefensiveCoach
        [0.85f, 0.88f, 0.88f, 0.93f, 1.02f, 1.06f, 0.92f, 0.96f, 0.88f, 0.90f],  // PossessionCoach
        [0.85f, 0.88f, 0.88f, 0.91f, 0.92f, 0.95f, 1.02f, 1.06f, 0.93f, 0.96f],  // AttackingCoach
        [0.85f, 0.88f, 0.90f, 0.94f, 0.87f, 0.90f, 0.90f, 0.94f, 1.02f, 1.06f],  // SetPieceCoach
        [0.87f, 0.89f, 0.92f, 0.96f, 1.02f, 1.05f, 0, 0, 0, 0],                  // YouthScout
    ];

    public float GetRatingForRole(StaffType role)
    {
        if ((uint)role >= (uint)roleWeights.Length || roleWeights[(int)role] is not [var w1, var w2, var w3, var w4, var w5])
            return _rating;
        var rating = (w1 * _attribute1 + w2 * _attribute2 + w3 * _attribute3 + w4 * _attribute4 + w5 * _attribute5) / 20;
        if (rating is < 0 or > 100) Log.Error($"Rating outside of possible range for staff id: {_staffID} on role {role}");
        return rating;
    }

    /// <summary>His rating at his post; without a club at the one he wants most.</summary>
    public sbyte GetRating()
    {
        var group = GetStaffType();
        if (group is not (StaffType.Manager or StaffType.HeadCoach or StaffType.HeadScout)) return _rating;
        if (_currentClub != null) return (sbyte)GetRatingForRole(_position);
        GetDesiredRoles(out var main, out _);
        return main == StaffType.Max ? _rating : (sbyte)GetRatingForRole(main);
    }

    /// <summary>Draws his attributes so that he is worth about this much in the role.</summary>
    public void SetRating(int baseRating, StaffType role)
    {
        _rating = (sbyte)baseRating;
        var bands = (uint)role < (uint)attributeBands.Length ? attributeBands[(int)role] : [];
        _attribute1 = Draw(0);
        _attribute2 = Draw(1);
        _attribute3 = Draw(2);
        _attribute4 = Draw(3);
        _attribute5 = Draw(4);
        ForgetRatings();

        float Draw(int attribute) => bands.Length == 0 || bands[2 * attribute + 1] == 0
            ? 0
            : Rng.Next(bands[2 * attribute] * baseRating, bands[2 * attribute + 1] * baseRating);
    }

    /// <summary>Moves his rating, and with it every attribute by the same share.</summary>
    public void AdjustRatingByAmount(float change)
    {
        GetDesiredRoles(out var main, out _);
        var rating = (int)GetRatingForRole(main);
        _rating = (sbyte)rating;
        if (rating + change > upperRatingClamp)
        {
            if (change > 0 && rating >= upperRatingClamp) return;
            change = upperRatingClamp - rating;
        }
        else if (rating + change < lowerRatingClamp)
        {
            if (change < 0 && rating <= lowerRatingClamp) return;
            change = lowerRatingClamp - rating;
        }
        if (change == 0 || rating == 0) return;

        _rating = (sbyte)Math.Clamp((int)(rating + change), lowerRatingClamp, upperRatingClamp);
        var factor = 1 + change / rating;
        _attribute1 *= factor;
        _attribute2 *= factor;
        _attribute3 *= factor;
        _attribute4 *= factor;
        _attribute5 *= factor;
        ForgetRatings();
    }

    public void IncreaseStaffRatingAfterTraining()
    {
        AdjustRatingByAmount(staffTrainingStatIncrease);
        MoraleManager.UpdateStaffMoraleAfterTrainingComplete(this);
    }

    /// <summary>Turns the record into a new person without a club.</summary>
    public void InitialiseAsNewStaffMember(string name, int rating, Country country, StaffType position)
    {
        _name = name;
        _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
        _dob = DateManager.gameDate.AddDays(-365 * Rng.Next(30, 61));
        DrawTactics();
        _countryID = country;
        morale = Rng.Next(50f, 75f);
        _position = position;
        _retiring = false;
        _lastClub = IsFreeAgent ? (short)0 : _clubID;
        _clubID = Club.FREE_AGENT;
        _wage = 0;
        _currentClub = null;
        _avatarID = Avatar.GetRandomSeed((int)country, GetAge(), (int)position);
        SetRating(rating, position);
    }

    internal void DrawTactics()
    {
        _preferredFormation = (FormationID)Rng.Next(0, (int)FormationID.Count);
        _mentality = (Mentality)Rng.Next(0, 3);
        _tactic = (DefensiveTactic)Rng.Next(0, 3);
        _shootingTactic = (ShootingTactic)Rng.Next(0, 3);
        _final3rdTactic = (Final3rdTactic)Rng.Next(0, 3);
        _exploitTactic = (ExploitTactic)Rng.Next(0, 3);
        _personality = (sbyte)Rng.Next(1, 6);
        if (_selection == 0) _selection = (sbyte)(1 + (int)_preferredFormation % 4);
    }
}

namespace Pitchvane.Game;

public partial class Player
{
    private const float lowestPotential = 45, highestPotential = 92;

    /// <summary>Height (the upper value excluded) and pace by position.</summary>
    private static readonly (int ShortestHeight, int HeightLimit, float LeastPace, float MostPace)[] builds =
    [
        (189, 194, 30, 35), // GK
        (188, 194, 30, 35), // CB
        (174, 190, 41, 46), // LB
        (174, 190, 41, 46), // RB
        (175, 189, 41, 46), // LWB
        (175, 189, 41, 46), // RWB
        (180, 194, 30, 35), // CDM
        (177, 192, 30, 35), // CM
        (172, 189, 41, 46), // LM
        (172, 189, 41, 46), // RM
        (172, 188, 35, 40), // CAM
        (170, 189, 45, 49), // LW
        (170, 189, 45, 49), // RW
        (178, 194, 32, 42), // CF
    ];

    /// <summary>Gives the record to a man from there, to be made for that position: its name and foot were another's.</summary>
    public void BecomeSomebodyElse(Country nation, PlayingPosition position)
    {
        _countryID = nation;
        _playerName = Names.Draw(nation);
        _dominantFoot = DrawFoot(position);
    }

    /// <summary>Makes this record a new free agent with the growth that his age has earned him.</summary>
    public void GenerateAsNewPlayer(float targetPotential, PlayingPosition targetPos, Country country, int age, bool myClub)
    {
        ForgetFormerLife();
        if (country == Country.Other) country = CompetitionManager.GetRandomCountry();
        var potential = Math.Clamp(targetPotential, lowestPotential, highestPotential);
        DrawAttributes(potential, targetPos);
        _baseLevel = DrawBaseLevel(potential, myClub);
        _position = GetBestPosition();
        SetHeightWeightPaceForGeneratedPlayer();
        _dob = DateManager.gameDate.AddDays(-(Rng.Next(50, 300) + age * 365));
        _cumulativeGrowth = 0;
        _wage = 0;
        _morale = Rng.Next(70, 80);
        _moraleChange = 0;
        DrawCharacter();
        _clubID = Club.FREE_AGENT;
        _currentClub = null;
        for (var month = firstGrowthAge * 12; month < GetGrowthMonth(); month++) ApplyGrowth(month);
        _secondaryPosition = GetSecondaryPosition();
        _countryID = country;
        _avatarID = Avatar.GetRandomSeed((int)country, GetAge(), (int)StaffType.Max);
        _potentialScouted = false;
        if (_playerName.Length == 0) _playerName = "A.Hollis";
        _playerName = Utils.GetRandomLetter() + _playerName[1..];
        ClearTransferState();
        _injuryIndex = -1;
        NewSeason();
        _totalMatchesPlayedForClub = 0;
        _goalsLastSeason = 0;
        _banDuration = 0;
        _onInternationalDuty = false;
    }

    /// <summary>The record may have been another man's.</summary>
    private void ForgetFormerLife()
    {
        _lastClubID = _contractEnd = 0;
        _contractStartDate = _contractEndDate = default;
        _shirtNumber = _loanExpiryMonth = 0;
        _lastFitnessUpdate = 0;
        _squadStatus = SquadStatus.None;
        _retiring = _wontRenew = _isToLeave = _canRecallFromLoan = _optionToBuy = false;
        ClearLastMatchStats();
        ClearValue();
        baseRatingModifier = 1.3f;
    }

    /// <summary>Whoever plays on a wing plays on the side of his better foot, or of the one he prefers.</summary>
    private static Side DrawFoot(PlayingPosition position)
    {
        var goesLeft = IsOnTheLeft(position) || (!IsWide(position) && Rng.Next(0, 10) < 2);
        var prefersTheOther = Rng.Next(0, 10) < 2;
        return goesLeft ? prefersTheOther ? Side.RightPrefersLeft : Side.Left : prefersTheOther ? Side.LeftPrefersRight : Side.Right;
    }

    private static byte DrawBaseLevel(float potential, bool myClub) => (byte)(potential switch
    {
        > 75 when myClub => Rng.Next(50, 75),
        > 60 when myClub => Rng.Next(55, 80),
        > 60 => Rng.Next(60, 80),
        _ => Rng.Next(75, 90),
    });

    private void DrawAttributes(float potential, PlayingPosition pos)
    {
        if (pos > PlayingPosition.CF)
        {
            m_goalkeeping = m_defending = m_midfielding = m_attacking = m_finishing = Stored(0);
            return;
        }
        var main = Rng.Next(potential - 2, potential + 2);
        if (pos == PlayingPosition.GK)
        {
            SetGoalkeeping(main);
            SetDefending(Rng.Next(20, Math.Min(main - 10, 35)));
            SetMidfielding(Rng.Next(20, Math.Min(main - 10, 40)));
            SetAttacking(Rng.Next(20, Math.Min(main - 10, 30)));
            SetFinishing(Rng.Next(20, Math.Min(main - 10, 30)));
            _crossing = (byte)Rng.Next(20, Math.Min(main - 5, 50));
            return;
        }
        var profile = AttributeProfile.Generated(pos);
        SetGoalkeeping(Rng.Next(20, Math.Min(main - 5, 30)));
        SetDefending(AttributeProfile.Draw(profile.Defending, main));
        var midfielding = AttributeProfile.Draw(profile.Midfielding, main);
        SetMidfielding(midfielding);
        // What a wing-back lacks in midfield he has in attack.
        var attacking = pos is PlayingPosition.LWB or PlayingPosition.RWB
            ? 1.842f * main - midfielding
            : AttributeProfile.Draw(profile.Attacking, main);
        SetAttacking(attacking);
        SetFinishing(AttributeProfile.Draw(profile.Finishing, attacking));
        DrawCrossing(pos);
    }

    private void DrawCrossing(PlayingPosition pos) => _crossing = (byte)(IsWide(pos) ? Rng.Next(75, 90) : Rng.Next(50, 70));

    private void DrawCharacter()
    {
        _personality = (byte)Rng.Next(30, 90);
        _behaviour = (byte)Rng.Next(Math.Max((int)_personality, 25) - 5, Math.Min((int)_personality, 80) + 10);
        _aggression = (byte)Rng.Next(20f, Math.Min(_behaviour + 10, 90));
        _preferredPlaystyle = (sbyte)Rng.Next(1, 5);
    }

    private void SetHeightWeightPaceForGeneratedPlayer()
    {
        if (_position > PlayingPosition.CF) return;
        var build = builds[(int)_position];
        _height = (byte)Rng.Next(build.ShortestHeight, build.HeightLimit);
        var pace = Rng.Next(build.LeastPace, build.MostPace);
        _weight = (byte)(_height / (Rng.Next(215f, 265f) / 100));
        SetPace(pace + 100 - 0.5f * _weight - 10_000f * _weight / _height / _height);
    }
}

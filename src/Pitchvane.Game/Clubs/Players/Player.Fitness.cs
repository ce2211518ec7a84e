using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

public partial class Player
{
    private const int stepsOfTiredness = 10;

    /// <summary>How much a lost point of fitness costs, in tenths of a point: hardly anything at first. Every step of play asks.</summary>
    private static readonly float[] tiredness =
        [.. Enumerable.Range(0, 100 * stepsOfTiredness + 2).Select(x => MathF.Pow(x / (100f * stepsOfTiredness), 3.2f))];

    private float matchForm;

    public float Condition => _fitness;

    public float GetMatchSharpness() => _matchSharpness;

    public void AdjustMatchSharpness(float amount) => _matchSharpness = Math.Clamp(_matchSharpness + amount, 50, 100);

    /// <summary>Before a match. The user's own players are kept up to date by his diary.</summary>
    public void UpdateMatchModifiers(bool ourPlayer)
    {
        _fitnessDecrement = -(GetAge() / 2 + 14) / 100f;
        if (!ourPlayer) UpdateFitnessLevelAndSharpness();
        _statModifier = GetNewStatModifier();
    }

    /// <summary>Makes up for the days on which nobody looked after his condition.</summary>
    public void UpdateFitnessLevelAndSharpness()
    {
        if (IsInjured()) return;
        var today = DateManager.dayIndex;
        var start = today < _lastFitnessUpdate
            ? Math.Max(_lastFitnessUpdate - 365, firstTrainingDay) // a new season began
            : Math.Max(_lastFitnessUpdate, firstTrainingDay);
        var days = GetSportsScientistScalar() * (today - start);
        _fitness = Math.Clamp(_fitness + 100 / (GetAge() * 0.5f + 9) * days, 0, 100);
        AdjustMatchSharpness(_matchSharpness switch
        {
            _ when days < 0 => days,
            < 85 => days,
            > 95 => Math.Max(-days, -4),
            > 87 => Math.Max(-days, -2),
            _ => 0,
        });
        _lastFitnessUpdate = today;
    }

    public float GetSportsScientistScalar()
    {
        if (_currentClub == null) return 0.95f;
        if (_currentClub != MyClub) return 1 + 0.02f * _currentClub._fitnessLevel;
        var quality = 0.95f;
        if (_currentClub.GetStaffMember(StaffType.SportsScientist) is { } scientist)
        {
            var lead = (scientist.GetRating() - _currentClub.GetClubRating()) * 0.01f;
            quality = lead < -0.04f ? 0.96f : 1 + Math.Min(lead, 0.04f);
        }
        return quality * (0.98f + 0.02f * _currentClub._fitnessLevel);
    }

    public void ApplyFitnessChange(float change)
    {
        _fitness = Math.Clamp(_fitness + change, 0, 100);
        _statModifier = GetNewStatModifier();
    }

    /// <summary>Mood, sharpness and work rate don't change while he plays on: they are read with his side.</summary>
    public void ReadMatchForm() => matchForm = GetForm();

    /// <summary>What a step of play has left of him.</summary>
    public void Tire(float fitness)
    {
        _fitness = fitness;
        _statModifier = GetStatModifier(matchForm);
    }

    public void DecrementFitness(int matchEvents) => ApplyFitnessChange(_fitnessDecrement * matchEvents);

    public string GetSharpnessStr() => Texts.Get(_matchSharpness switch
    {
        >= 93 => "PeakSharp",
        >= 88 => "GoodSharp",
        >= 75 => "LacksSharp",
        _ => "NotSharp",
    });

    public string GetConditionStr() => IsInjured()
        ? Texts.Get("Injured", GetEstimatedDaysLeftUntilRecoveryString())
        : Texts.Get(_fitness switch
        {
            >= 90 => "TopCond",
            >= 80 => "GoodCond",
            >= 70 => "AveCond",
            _ => "PoorCond",
        });

    private float GetNewStatModifier() => GetStatModifier(GetForm());

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private float GetStatModifier(float form) => Math.Max(form * (1 - GetTiredness()), 0.94f);

    private float GetForm() =>
        ((_matchSharpness - 60) * 0.0015f + 0.96f) * (_morale * 0.0005f + 0.95f) * Math.Clamp(GetWorkRateModifier(), 0.99f, 1.01f);

    /// <summary>What part of himself he has lost with his fitness.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float GetTiredness()
    {
        var at = (100 - _fitness) * stepsOfTiredness;
        var step = (int)at;
        return tiredness[step] + (tiredness[step + 1] - tiredness[step]) * (at - step);
    }
}

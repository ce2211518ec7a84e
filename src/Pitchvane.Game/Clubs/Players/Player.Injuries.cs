namespace Pitchvane.Game;

public partial class Player
{
    private const float conditionWhenInjured = 10, conditionWhenHealed = 60;

    /// <summary>Of a day's increase, without a specialist.</summary>
    private const float healingByItself = 0.5f;

    private static readonly TickerTapeEntry.TickerTapePanelType[] settledByClinic =
    [
        TickerTapeEntry.TickerTapePanelType.ManagerRequestPlayerRehab, TickerTapeEntry.TickerTapePanelType.PlayerInjured1,
        TickerTapeEntry.TickerTapePanelType.PlayerInjuredTraining,
    ];

    public bool IsInjured() => _injuryIndex >= 0;

    public void InjurePlayer(sbyte injury)
    {
        _fitness = conditionWhenInjured;
        _injuryIndex = injury;
        if (_currentClub == null || _currentClub._medicalLevel < Club.medicalLevelForFreeSpecialistRehab) return;
        if (GetEstimatedDaysLeftUntilRecovery() <= 60) return;
        HalfDaysToRecovery();
        if (GetOurPhysio() is { } physio)
            PanelManager.ShowTickerTapeMessage(physio, TickerTapeEntry.TickerTapePanelType.PhysioSendPlayerRehab, null,
                "ButtonOkay", 1, this);
    }

    /// <summary>A day of healing.</summary>
    public void UpdateRecovery()
    {
        _fitness += healingByItself * GetDailyFitnessIncrease();
        _matchSharpness = Math.Max(_matchSharpness - 3, 50);
        if (_fitness < conditionWhenHealed) return;
        _fitness = conditionWhenHealed;
        _injuryIndex = -1;
        if (GetOurPhysio() is not { } physio) return;
        var caretaker = physio.IsCaretaker;
        PanelManager.ShowTickerTapeMessage(physio, TickerTapeEntry.TickerTapePanelType.PhysioPlayerReturn,
            caretaker ? null : "ButtonOkay", caretaker ? "ButtonOkay" : "ViewInjuredPlayers", 0, this);
    }

    /// <summary>Whoever has seen to it needs no question any more, and no estimate of before.</summary>
    public void HalfDaysToRecovery()
    {
        if (IsAtOurClub)
            foreach (var kind in settledByClinic) TickerTapeList.RemoveEntriesAbout(this, kind);
        if (IsInjured() && _fitness < conditionWhenHealed) _fitness += (conditionWhenHealed - _fitness) * 0.5f;
    }

    /// <summary>Under a specialist's care, as prices and rules have it: untreated, he takes about twice as long.</summary>
    public int GetEstimatedDaysLeftUntilRecovery() => IsInjured() && _fitness < conditionWhenHealed
        ? (int)MathF.Round((conditionWhenHealed - _fitness) / GetDailyFitnessIncrease())
        : 0;

    /// <summary>He needs no clinic any more, but can be talked into playing.</summary>
    public bool IsNearlyFit => GetEstimatedDaysLeftUntilRecovery() < 3;

    /// <summary>Whoever has borrowed him sends him home.</summary>
    public bool IsTooHurtForLoan => GetEstimatedDaysLeftUntilRecovery() > 42;

    /// <summary>If nobody helps.</summary>
    public int DaysUntilHealed =>
        IsInjured() ? (int)MathF.Ceiling((conditionWhenHealed - _fitness) / (healingByItself * GetDailyFitnessIncrease())) : 0;

    /// <summary>What everybody is told.</summary>
    public string GetEstimatedDaysLeftUntilRecoveryString()
    {
        var days = DaysUntilHealed;
        return days switch
        {
            <= 7 => Texts.Get("Up to 1 week"),
            > 90 => Texts.Get("Approx {0} months", days / 30),
            _ => Texts.Get("Approx {0} weeks", (days + 6) / 7),
        };
    }

    /// <summary>
    /// A broken leg or a torn ligament may end an older player's career, on the one day on which 150 days are left.
    /// </summary>
    public bool CheckForInjuryRetirement()
    {
        if (_injuryIndex is not (1 or 3) || IsOnLoan() || GetEstimatedDaysLeftUntilRecovery() < 150) return false;
        var age = GetAge();
        var increase = GetDailyFitnessIncrease();
        return age >= 27 && (conditionWhenHealed - (increase + _fitness)) / increase < 150 && Rng.Next(0, 100) < age * 10 - 260;
    }

    private float GetDailyFitnessIncrease() =>
        (_currentClub?.GetHealingModifier() ?? 1) * InjuryData.GetInjuryHealRate(_injuryIndex);

    private Staff? GetOurPhysio() => IsAtOurClub
        ? _currentClub!.GetStaffMember(StaffType.Physiotherapist)
        : null;
}

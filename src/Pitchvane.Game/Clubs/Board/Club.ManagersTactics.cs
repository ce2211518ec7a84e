using static Pitchvane.Game.FormationID;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// Twice a season the manager thinks his tactics over and tells a user in the boardroom. While he plays as the user wants, he waits.
/// </summary>
public sealed partial class Club
{
    private const int daysToSettle = 30, wellBelow = -5, farBehind = 8;

    /// <summary>Where a side goes that plays badly; whoever is not named stays.</summary>
    private static readonly Dictionary<FormationID, FormationID> waysOut = new()
    {
        [Preset_352] = Preset_532,
        [Preset_343] = Preset_541,
        [Preset_334] = Preset_442,
        [Preset_3412] = Preset_4321,
        [Preset_451] = Preset_433,
        [Preset_442] = Preset_4411,
        [Preset_442D] = Preset_3421,
        [Preset_424] = Preset_451,
        [Preset_433] = Preset_4141,
        [Preset_4231] = Preset_451,
        [Preset_4321] = Preset_3412,
        [Preset_4411] = Preset_442,
        [Preset_4141] = Preset_433,
        [Preset_532] = Preset_352,
        [Preset_541] = Preset_343,
    };

    /// <summary>How a small side means to survive among bigger ones.</summary>
    private static readonly Dictionary<FormationID, FormationID> safer = new()
    {
        [Preset_352] = Preset_541,
        [Preset_343] = Preset_541,
        [Preset_334] = Preset_532,
        [Preset_3421] = Preset_4321,
        [Preset_442] = Preset_4411,
        [Preset_424] = Preset_442,
        [Preset_433] = Preset_451,
    };

    /// <summary>After the season's end he looks back, and after a promotion ahead.</summary>
    public void CheckManagersTacticsStartOfSeason()
    {
        if (GetStaffMember(StaffType.Manager) is not { IsCaretaker: false } manager || manager.GetTimeInJob() < daysToSettle
            || ForcedTactics.IsRunning) return;
        var user = DataManager.CurrentUser!;
        if (manager._personality <= Staff.Flexible) Tell(ManagerSameTactics, "ButtonOkay", "ManagerProfile");
        else if (_tier < _lastTier) PrepareForHigherLeague(manager);
        else if (user.HitTargets || _lastSeasonRank == 1) Tell(ManagerSameGoodTactics, "ButtonOkay", "ManagerProfile");
        else if (_lastTier != _tier) return;
        else if (user.LastSeasonTargetRankDiff > wellBelow
            || !FindWayOut(manager, chance: 50, ManagerNewTacticsToImprove, "ButtonOkay", "ManagerProfile"))
            Tell(ManagerSameTactics, "ButtonOkay", "ManagerProfile");
    }

    /// <summary>Far behind at the turn of the year, few of them change anything.</summary>
    public void CheckManagersTacticsMidSeason()
    {
        if (GetStaffMember(StaffType.Manager) is not { } manager || _leagueRank <= GetExpectedFinishLowerBound() + farBehind
            || ForcedTactics.IsRunning) return;
        if (manager._personality < Staff.Flexible || !FindWayOut(manager, chance: 20, ManagerNewTacticsBehindTarget, default, "ButtonOkay"))
            Tell(ManagerNoNewTacticsBehindTarget, default);
    }

    private void PrepareForHigherLeague(Staff manager)
    {
        var formation = IsAmongWeakest()
            ? safer.GetValueOrDefault(manager._preferredFormation, manager._preferredFormation)
            : manager._preferredFormation;
        if (formation == manager._preferredFormation || Rng.Next(0, 100) < 25)
        {
            Tell(ManagerSameGoodTactics, default);
            return;
        }
        Tell(ManagerNewTacticsAfterPromotion, default, about: new NewTactics(formation, manager._mentality, manager._tactic));
        manager._preferredFormation = formation;
    }

    /// <summary>In the lower half of its league by strength, and by money.</summary>
    private bool IsAmongWeakest() => _currentLeague?.GetLeagueTable() is { Count: > 0 } table
        && IsInLowerHalf(table, x => x.GetClubRating()) && IsInLowerHalf(table, x => x._financeController.GetTotalWageBudget());

    private bool IsInLowerHalf(List<Club> table, Func<Club, int> strength) =>
        table.OrderByDescending(strength).ToList().IndexOf(this) + 1 > table.Count / 2;

    /// <summary>A new formation, and with it another temper; false when he stays as he is.</summary>
    private bool FindWayOut(Staff manager, int chance, TickerTapeEntry.TickerTapePanelType news, Phrase back, Phrase advance)
    {
        if (!waysOut.TryGetValue(manager._preferredFormation, out var formation) || Rng.Next(0, 100) >= chance) return false;
        manager._preferredFormation = formation;
        manager._mentality = manager._mentality switch
        {
            Mentality.Cautious => Mentality.Balanced,
            Mentality.Balanced => Mentality.Attacking,
            Mentality.Attacking => Mentality.Cautious,
            var other => other,
        };
        manager._tactic = manager._tactic switch
        {
            DefensiveTactic.Balanced => DefensiveTactic.DropOff,
            DefensiveTactic.DropOff or DefensiveTactic.HighPressing => DefensiveTactic.Balanced,
            var other => other,
        };
        Tell(news, back, advance, new NewTactics(formation, manager._mentality, manager._tactic));
        return true;
    }
}

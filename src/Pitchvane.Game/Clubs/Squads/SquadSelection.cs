using static Pitchvane.Game.SquadController;

namespace Pitchvane.Game;

/// <summary>Picks an eleven and a bench as the club's manager would, out of everybody who can play.</summary>
internal sealed class SquadSelection
{
    private const int gapsToRethink = 3, nobody = -1;

    private readonly SquadController squad;
    private readonly MatchSquad sheet;
    private readonly SelectionPreference method;

    /// <summary>Everybody who can play but the keeper; the rest of the selection knows them by their places in this list.</summary>
    private readonly List<Player> available;

    /// <summary>Who has got which slot.</summary>
    private readonly int[] holders = new int[MatchSquad.Slots];

    private readonly bool[] isPicked;

    /// <summary>What everybody would be worth in slots 1 to 10, a row for each man.</summary>
    private readonly int[] ratings;

    private Player keeper = null!;

    /// <summary>Whom the sheet still has room for after the eleven.</summary>
    private List<Player> pool = [];

    public SquadSelection(SquadController squad, List<Player> available, SelectionPreference method)
    {
        this.squad = squad;
        this.available = available;
        this.method = method;
        sheet = squad._matchSquad;
        isPicked = new bool[available.Count];
        ratings = new int[available.Count * SecondLook.Places];
    }

    /// <summary>
    /// With the flag, formation and tactics are the manager's; without it, what the user has set stays. Nobody is told of it: many
    /// sides are picked at the same time.
    /// </summary>
    public void Pick(bool resetPrefs)
    {
        PickKeeper();
        var club = squad._parentClub;
        var manager = club.GetStaffMember(StaffType.Manager);
        sheet._reserves.Clear();
        sheet._manager = manager;
        sheet._assManager = club.GetAssistantManager();
        sheet._coach = club.GetStaffMember(StaffType.HeadCoach);
        sheet._staffMod = 0;
        if (resetPrefs && manager is not null) sheet._formation = manager._preferredFormation;

        var gaps = PlaceSpecialists(true);
        if (gaps >= gapsToRethink && resetPrefs && manager is not null) TrySecondFormation(manager, gaps);
        FillGaps();
        Improve();
        LookAgain();
        FillSheet();
        PickBench();
        if (resetPrefs && manager is not null) AdoptTactics(manager);
        squad._backupPlayers = pool;
        sheet._initialised = true;
    }

    private void PickKeeper()
    {
        var (fitness, sharpness) = method switch
        {
            SelectionPreference.RestPlayers => (1.5f, 0.5f),
            SelectionPreference.RaiseSharpness => (0.5f, 1.5f),
            _ => (0.5f, 0.5f),
        };
        keeper = GetBest(available, x => x._position == PlayingPosition.GK, x =>
            Utils.ToBigInt(x.GetGoalkeeping(true)) + (int)(x.Condition * fitness) - (int)(x.GetMatchSharpness() * sharpness))!;
        available.Remove(keeper);
    }

    /// <summary>Gives each place to somebody who plays there by nature; the number of places that stay empty.</summary>
    private int PlaceSpecialists(bool byForm)
    {
        RateEverybody();
        Array.Fill(holders, nobody);
        Array.Clear(isPicked);
        var gaps = 0;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            var best = FindBest(slot, static (x, position) => x._position == position, byForm);
            if (best == nobody) gaps++;
            else Pick(best, slot);
        }
        return gaps;
    }

    private void RateEverybody()
    {
        var formation = sheet.GetFormation(true);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            var place = FormationManager.GetPositionOrigin(formation, slot);
            for (var man = 0; man < available.Count; man++) Rating(man, slot) = available[man].GetSelectionRating(place, method);
        }
    }

    private ref int Rating(int man, int slot) => ref ratings[man * SecondLook.Places + slot - 1];

    private void TrySecondFormation(Staff manager, int gaps)
    {
        sheet._formation = manager.GetSecondaryFormation();
        if (PlaceSpecialists(false) < gaps) return;
        sheet._formation = manager._preferredFormation;
        PlaceSpecialists(false);
    }

    private void FillGaps()
    {
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (holders[slot] != nobody) continue;
            if (FindBest(slot, static (_, _) => true) is var best and not nobody) Pick(best, slot);
            else Log.Error("Not enough players to fill squad, do something about it!");
        }
    }

    /// <summary>Somebody left out may be better in a place than the specialist who got it.</summary>
    private void Improve()
    {
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            var incumbent = holders[slot];
            var best = FindBest(slot, static (x, position) => x.PositionalModifier(position) >= -2);
            if (incumbent == nobody || best == nobody || Rating(best, slot) <= Rating(incumbent, slot)) continue;
            isPicked[incumbent] = false;
            Pick(best, slot);
        }
    }

    private void Pick(int man, int slot)
    {
        holders[slot] = man;
        isPicked[man] = true;
    }

    /// <summary>The first of the best who are still free and suit the position.</summary>
    private int FindBest(int slot, Func<Player, PlayingPosition, bool> suits, bool byForm = false)
    {
        var position = FormationManager.GetRoleForPos(sheet.GetFormation(true), slot);
        var (best, most) = (nobody, int.MinValue);
        for (var man = 0; man < available.Count; man++)
        {
            if (isPicked[man] || !suits(available[man], position)) continue;
            var rating = Rating(man, slot) + (byForm ? available[man]._matchRating[0] / 4 : 0);
            if (rating > most) (best, most) = (man, rating);
        }
        return best;
    }

    private void LookAgain()
    {
        if (Array.IndexOf(holders, nobody, 1) >= 0) return;
        var weakest = float.MaxValue;
        foreach (var man in holders.AsSpan(1)) weakest = Math.Min(weakest, available[man]._overall);
        Span<int> men = stackalloc int[available.Count];
        holders.AsSpan(1).CopyTo(men);
        var count = SecondLook.Places;
        for (var man = 0; man < available.Count; man++)
            if (!isPicked[man] && SecondLook.IsGoodEnough(available[man], weakest)) men[count++] = man;
        SecondLook.Improve(men[..count], ratings);
        Array.Clear(isPicked);
        for (var slot = 1; slot < MatchSquad.Slots; slot++) Pick(men[slot - 1], slot);
    }

    private void FillSheet()
    {
        var formation = sheet.GetFormation(true);
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var player = slot == 0 ? keeper : holders[slot] == nobody ? null : available[holders[slot]];
            sheet._activePlayers[slot] = player;
            player?.SetActivePosition((sbyte)slot, FormationManager.GetPositionOrigin(formation, slot));
        }
    }

    private void PickBench()
    {
        pool = new(available.Count);
        for (var man = 0; man < available.Count; man++)
            if (!isPicked[man]) pool.Add(available[man]);
        Bench(_ => true, x => Utils.ToBigInt(x.GetGoalkeeping(true)));
        for (var i = 0; i < 2; i++) Bench(x => x.GetRole() == PlayerRole.Defender, x => Utils.ToBigInt(x.GetDefense(true)));
        for (var i = 0; i < 2; i++) Bench(x => x.GetRole() == PlayerRole.Midfielder, x => Utils.ToBigInt(x.GetPossession(true)));
        Bench(x => x.GetRole() == PlayerRole.Forward, x => Utils.ToBigInt(x.GetAttacking(true) + x.GetFinishing(true)));
        while (sheet._reserves.Count < MatchSquad.Bench && pool.Count > 0) Bench(_ => true, x => Utils.ToBigInt(x._overall));
        if (sheet._reserves.Count <= 2) Log.Error("Lack of subs");
    }

    private void Bench(Predicate<Player> suits, Func<Player, int> rate)
    {
        if (GetBest(pool, suits, rate) is not { } best) return;
        pool.Remove(best);
        sheet._reserves.Add(best);
        best._squadRef = sheet;
    }

    private void AdoptTactics(Staff manager)
    {
        if (manager._preferredPlaystyle is >= 1 and <= 4) sheet._playStyle = (PlayStyle)manager._preferredPlaystyle;
        sheet._defenseTactic = manager._tactic;
        sheet._mentality = manager._mentality;
        sheet._shooting = manager._shootingTactic;
        sheet._final3rd = manager._final3rdTactic;
        sheet._exploit = manager._exploitTactic;
    }

    /// <summary>The first of the best.</summary>
    internal static Player? GetBest(List<Player> players, Predicate<Player> suits, Func<Player, int> rate)
    {
        Player? best = null;
        var most = int.MinValue;
        foreach (var player in players)
        {
            if (!suits(player) || rate(player) is var rating && rating <= most) continue;
            (best, most) = (player, rating);
        }
        return best;
    }
}

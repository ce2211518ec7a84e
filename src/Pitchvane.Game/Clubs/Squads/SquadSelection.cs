using static Pitchvane.Game.SquadController;

namespace Pitchvane.Game;

/// <summary>Picks an eleven and a bench as the club's manager would, out of everybody who can play.</summary>
internal sealed class SquadSelection
{
    private const int benchSize = 7, gapsToRethink = 3;

    private readonly SquadController squad;
    private readonly MatchSquad sheet;
    private readonly SelectionPreference method;
    private readonly List<Player> available;
    private readonly List<Player> picked = new(MatchSquad.Slots + benchSize);

    /// <summary>Whom the sheet still has room for after the eleven.</summary>
    private List<Player> pool = [];

    public SquadSelection(SquadController squad, List<Player> available, SelectionPreference method)
    {
        this.squad = squad;
        this.available = available;
        this.method = method;
        sheet = squad._matchSquad;
    }

    /// <summary>With the flag, formation and tactics are the manager's; without it, what the user has set stays.</summary>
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
        if (resetPrefs && manager is not null) sheet.SetFormation(manager._preferredFormation);

        var gaps = PlaceSpecialists(true);
        if (gaps >= gapsToRethink && resetPrefs && manager is not null) TrySecondFormation(manager, gaps);
        FillGaps();
        Improve();
        LookAgain();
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
        var keeper = GetBest(available, x => x._position == PlayingPosition.GK, x =>
            Utils.ToBigInt(x.GetGoalkeeping(true)) + (int)(x.Condition * fitness) - (int)(x.GetMatchSharpness() * sharpness))!;
        available.Remove(keeper);
        Place(0, keeper, FormationManager.GetPositionOrigin(sheet._formation, 0));
    }

    /// <summary>Gives each place to somebody who plays there by nature; the number of places that stay empty.</summary>
    private int PlaceSpecialists(bool byForm)
    {
        var formation = sheet.GetFormation(true);
        var gaps = 0;
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            sheet._activePlayers[slot] = null;
            var place = FormationManager.GetPositionOrigin(formation, slot);
            var position = FormationManager.GetRoleForPos(formation, slot);
            var best = GetBest(available, x => x._position == position && !picked.Contains(x),
                x => x.GetSelectionRating(place, method) + (byForm ? x._matchRating[0] / 4 : 0));
            if (best is null) gaps++;
            else Place(slot, best, place);
        }
        return gaps;
    }

    private void TrySecondFormation(Staff manager, int gaps)
    {
        sheet.SetFormation(manager.GetSecondaryFormation());
        picked.RemoveRange(1, picked.Count - 1);
        if (PlaceSpecialists(false) < gaps) return;
        sheet.SetFormation(manager._preferredFormation);
        picked.RemoveRange(1, picked.Count - 1);
        PlaceSpecialists(false);
    }

    private void FillGaps()
    {
        var formation = sheet.GetFormation(true);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (sheet._activePlayers[slot] is not null) continue;
            var place = FormationManager.GetPositionOrigin(formation, slot);
            if (GetBest(available, x => !picked.Contains(x), x => x.GetSelectionRating(place, method)) is { } best)
                Place(slot, best, place);
            else Log.Error("Not enough players to fill squad, do something about it!");
        }
    }

    /// <summary>Somebody left out may be better in a place than the specialist who got it.</summary>
    private void Improve()
    {
        var formation = sheet.GetFormation(true);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
        {
            if (sheet._activePlayers[slot] is not { } incumbent) continue;
            var place = FormationManager.GetPositionOrigin(formation, slot);
            var best = GetBest(available, x => !picked.Contains(x) && x.PositionalModifier(place) >= -2,
                x => x.GetSelectionRating(place, method));
            if (best is null || best.GetSelectionRating(place, method) <= incumbent.GetSelectionRating(place, method)) continue;
            picked.Remove(incumbent);
            Place(slot, best, place);
        }
    }

    private void LookAgain()
    {
        var formation = sheet.GetFormation(true);
        var places = Enumerable.Range(0, MatchSquad.Slots).Select(x => FormationManager.GetPositionOrigin(formation, x)).ToArray();
        var eleven = sheet._activePlayers.ToArray();
        SecondLook.Improve(eleven, available.FindAll(x => !picked.Contains(x)), (x, slot) => x.GetSelectionRating(places[slot], method));
        picked.RemoveRange(1, picked.Count - 1);
        for (var slot = 1; slot < MatchSquad.Slots; slot++)
            if (eleven[slot] is { } player) Place(slot, player, places[slot]);
    }

    private void PickBench()
    {
        pool = available.FindAll(x => !picked.Contains(x));
        Bench(_ => true, x => Utils.ToBigInt(x.GetGoalkeeping(true)));
        for (var i = 0; i < 2; i++) Bench(x => x.GetRole() == PlayerRole.Defender, x => Utils.ToBigInt(x.GetDefense(true)));
        for (var i = 0; i < 2; i++) Bench(x => x.GetRole() == PlayerRole.Midfielder, x => Utils.ToBigInt(x.GetPossession(true)));
        Bench(x => x.GetRole() == PlayerRole.Forward, x => Utils.ToBigInt(x.GetAttacking(true) + x.GetFinishing(true)));
        while (sheet._reserves.Count < benchSize && pool.Count > 0) Bench(_ => true, x => Utils.ToBigInt(x._overall));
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
        if (manager._preferredPlaystyle is >= 1 and <= 4) sheet.SetPlaystyle((PlayStyle)manager._preferredPlaystyle);
        sheet.SetDefensiveTactic(manager._tactic);
        sheet.SetMentality(manager._mentality);
        sheet.SetShootingTactic(manager._shootingTactic);
        sheet.SetFinal3rdTactic(manager._final3rdTactic);
        sheet.SetExploitTactic(manager._exploitTactic);
    }

    private void Place(int slot, Player player, PitchCoord place)
    {
        sheet._activePlayers[slot] = player;
        picked.Add(player);
        player._squadRef = sheet;
        player.SetActivePosition((sbyte)slot, place);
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

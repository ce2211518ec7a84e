namespace Pitchvane.Game;

public sealed partial class SquadAdvice
{
    private static bool Covers(Player player, PlayingPosition position) =>
        player.GetPositionalEffectiveness(position) > outOfPositionAllowance;

    private Place[] ReadFormations(FormationID preferred, FormationID secondary)
    {
        var eleven = new Place[11];
        for (var i = 0; i < eleven.Length; i++)
        {
            var position = FormationManager.GetRoleForPos(preferred, i);
            eleven[i] = new Place(position);
            if (reserveNeeds.Exists(x => x.Need == position)) continue;
            reserveNeeds.Add(new Place(position));
            if (position == PlayingPosition.CB) reserveNeeds.Add(new Place(position));
        }
        secondaryExtras.AddRange(Enumerable.Range(0, eleven.Length).Select(x => FormationManager.GetRoleForPos(secondary, x)));
        foreach (var place in eleven) secondaryExtras.Remove(place.Need);
        return eleven;
    }

    private bool TakeNatural(Place place, bool orSecondary, int margin)
    {
        var best = FindBest(x => x._position == place.Need)
            ?? (orSecondary ? FindBest(x => x._secondaryPosition == place.Need) : null);
        if (best != null) Put(place, best, place.Need, best._overall, margin);
        return best != null;
    }

    /// <summary>Fills a gap from whoever could play there, and lets a clearly better man take an occupied place.</summary>
    private void Review(Place place, PlayingPosition position, int margin, AdvicePriority hole, AdvicePriority upgrade, ref float worst)
    {
        if (!TakeBetter(place, position, margin))
        {
            if (place.Player != null) return;
            place.Position = position;
            AddPriority(hole, position);
            return;
        }
        if (place.Upgrade <= 0) return;
        worst = Math.Max(worst, place.Upgrade);
        AddPriority(upgrade, position);
    }

    /// <summary>False when nobody who is left could play there.</summary>
    private bool TakeBetter(Place place, PlayingPosition position, int margin)
    {
        if (FindBest(x => Covers(x, position)) is not { } best) return false;
        if (place.Player is not { } holder) Put(place, best, position, best._overall, margin);
        else if (best.GetRatingForPosition(position) is var rating && rating > holder._overall + 2)
        {
            Put(place, best, position, rating, margin);
            pool.Add(holder);
        }
        return true;
    }

    private void Put(Place place, Player player, PlayingPosition position, float rating, int margin)
    {
        pool.Remove(player);
        place.Player = player;
        place.Position = position;
        place.Upgrade = 1 - Math.Clamp((rating - (clubRating - margin)) / 15, 0, 1);
    }

    private Player? FindBest(Predicate<Player> suits)
    {
        Player? best = null;
        foreach (var player in pool)
            if (!(player._overall <= best?._overall) && suits(player)) best = player;
        return best;
    }

    private void AddPriority(AdvicePriority priority, PlayingPosition position)
    {
        if (!Priorities.Contains(priority)) Priorities.Add(priority);
        if (!RolesNeedFilling.Contains(position)) RolesNeedFilling.Add(position);
    }

    private Verdict Judge(Player player)
    {
        if (player.IsOnLoan()) return Verdict.None;
        if (player.GetAge() < 21) return Verdict.OneToWatch;
        if (player._overall >= clubRating - 2) return Verdict.None;
        return player.GetRemainingContractWeeks() > 51 ? Verdict.Sell : Verdict.Release;
    }

    private Phrase GetFirstThought(bool reservesAreWorse) => Priorities is not [var worst, ..]
        ? "ManagersAdvHappy"
        : worst switch
        {
            AdvicePriority.FirstStringHoles => "ManagersAdvFirstStringHoles",
            AdvicePriority.ReserveHoles => "ManagersAdvReserveHoles",
            AdvicePriority.FirstStringUpgrades => reservesAreWorse ? "ManagersAdvFirstStringUpgrades1" : "ManagersAdvFirstStringUpgrades2",
            _ => "ManagersAdvReserveUpgrades",
        };

    private Phrase GetSecondThought()
    {
        if (Surplus.Count(x => x.Verdict == Verdict.OneToWatch) >= 4)
            return club.GetStaffMember(StaffType.U23Manager) != null ? "ManagersAdvProspects4" : "ManagersAdvProspects1";
        return Surplus.Count(x => x.Verdict is Verdict.Sell or Verdict.Release) switch
        {
            0 => club._squadController.GetDressingRoomRating() < sourRoom ? "ManagersAdvProspects5" : "ManagersAdvProspects3",
            1 => "ManagersAdvProspects6",
            _ => "ManagersAdvProspects2",
        };
    }
}

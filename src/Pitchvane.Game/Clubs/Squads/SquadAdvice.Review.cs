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

    private void TakeNatural(Place place, bool orSecondary, int margin)
    {
        var best = FindBest(x => x._position == place.Need)
            ?? (orSecondary ? FindBest(x => x._secondaryPosition == place.Need) : null);
        if (best != null) Put(place, best, best._overall, margin);
    }

    /// <summary>Fills a gap from whoever could play there, and lets a clearly better man take an occupied place.</summary>
    private void TakeBetter(Place place, int margin)
    {
        if (FindBest(x => Covers(x, place.Need)) is not { } best) return;
        if (place.Player is not { } holder) Put(place, best, best._overall, margin);
        else if (best.GetRatingForPosition(place.Need) is var rating && rating > holder._overall + 2)
        {
            Put(place, best, rating, margin);
            pool.Add(holder);
        }
    }

    private void Put(Place place, Player player, float rating, int margin)
    {
        pool.Remove(player);
        place.Player = player;
        place.Upgrade = 1 - Math.Clamp((rating - (clubRating - margin)) / 15, 0, 1);
    }

    private Player? FindBest(Predicate<Player> suits)
    {
        Player? best = null;
        foreach (var player in pool)
            if (!(player._overall <= best?._overall) && suits(player)) best = player;
        return best;
    }

    private Verdict Judge(Player player)
    {
        if (player.IsOnLoan()) return Verdict.None;
        if (player.GetAge() < 21) return Verdict.OneToWatch;
        if (player._overall >= clubRating - 2) return Verdict.None;
        return player.GetRemainingContractWeeks() > 51 ? Verdict.Sell : Verdict.Release;
    }

    /// <summary>About the same places that he would buy for; but only a bench as good as the eleven makes him happy.</summary>
    private Phrase GetFirstThought()
    {
        var (starters, bench) = (Worst(Eleven), Worst(cover));
        var isBenchWorse = bench > Math.Max(2 * starters, mostForCover);
        return starters >= nobody ? "ManagersAdvFirstStringHoles"
            : starters > 0 ? isBenchWorse ? "ManagersAdvFirstStringUpgrades1" : "ManagersAdvFirstStringUpgrades2"
            : bench >= nobody ? "ManagersAdvReserveHoles" : bench > 0 ? "ManagersAdvReserveUpgrades" : "ManagersAdvHappy";

        static float Worst(IEnumerable<Place> places) => places.Select(x => x.Upgrade).DefaultIfEmpty().Max();
    }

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

namespace Pitchvane.Game;

internal sealed partial class SquadPlan
{
    /// <summary>The manager's formation, one cover for each of its roles, and two in the centre of defence.</summary>
    private void FindPlaces()
    {
        if (!isOurs) club._staffController.BriefCaretaker(); // others may have come since his last match
        var manager = club.GetStaffMember(StaffType.Manager);
        var formation = manager?._preferredFormation ?? FormationID.Preset_433;
        var second = manager?.GetSecondaryFormation() ?? formation;
        for (var i = 0; i < slots; i++)
        {
            var role = places[i] = FormationManager.GetRoleForPos(formation, i);
            quota[(int)role]++;
            if (!coverPlaces.Contains(role))
            {
                for (var covers = role == PlayingPosition.CB ? 2 : 1; covers > 0; covers--)
                {
                    quota[(int)role]++;
                    coverPlaces.Add(role);
                }
            }
            Add(secondFormation, FormationManager.GetRoleForPos(second, i));
        }
        cover = new Player?[coverPlaces.Count];
    }

    private void FillPlaces()
    {
        for (var i = 0; i < slots; i++) eleven[i] = Take(FindBest(places[i], earlyFloor, nobody, true));
        for (var i = slots - 1; i >= 0; i--)
        {
            Challenge(ref eleven[i], places[i]);
            if (!Settle(eleven[i], SquadStatus.FirstString, places[i])) gapsInEleven++;
        }
        for (var i = 0; i < cover.Length; i++) cover[i] = Take(FindBest(coverPlaces[i], anybody, nobody, true));
        for (var i = cover.Length - 1; i >= 0; i--)
            if (!Settle(cover[i], SquadStatus.Reserves, coverPlaces[i])) gapsInCover++;
        FillSecondFormation();
    }

    /// <summary>A clearly better player takes the place although it is only his second position.</summary>
    private void Challenge(ref Player? holder, PlayingPosition role)
    {
        if (FindBest(role, nobody, earlyFloor, false) is not { } challenger) return;
        if (holder != null && challenger.GetRatingForPosition(role) <= holder._overall + 2) return;
        if (holder != null) pool.Add(holder);
        holder = Take(challenger);
    }

    /// <summary>Players whom only the second formation needs.</summary>
    private void FillSecondFormation()
    {
        for (var i = 0; i < secondFormation.Count; i++)
        {
            var (role, count) = secondFormation[i];
            if (quota[(int)role] == 0) continue;
            for (count -= quota[(int)role]; count > 0; count--)
            {
                if (Take(FindBest(role, anybody, earlyFloor, true)) is not { } player) break;
                player._squadStatus = SquadStatus.SecondString;
            }
            secondFormation[i] = (role, count);
        }
        secondFormation.RemoveAll(x => x.Count <= 0);
    }

    private bool Settle(Player? player, SquadStatus status, PlayingPosition role)
    {
        if (player == null)
        {
            Add(gaps, role);
            return false;
        }
        player._squadStatus = status;
        return true;
    }

    /// <summary>The best of those whose own or second position it is, if they reach the floor set for each.</summary>
    private Player? FindBest(PlayingPosition role, float ownFloor, float secondFloor, bool inHundredths)
    {
        Player? best = null;
        var highest = anybody;
        foreach (var player in pool)
        {
            var floor = player._position == role ? ownFloor : nobody;
            if (player._secondaryPosition == role) floor = Math.Min(floor, secondFloor);
            if (player._overall < floor) continue;
            var rating = inHundredths ? (int)(player._overall * 100) : player._overall;
            if (rating > highest) (best, highest) = (player, rating);
        }
        return best;
    }

    private Player? Take(Player? player)
    {
        if (player != null) pool.Remove(player);
        return player;
    }

    private static void Add(List<(PlayingPosition Role, int Count)> counts, PlayingPosition role)
    {
        var i = 0;
        while (i < counts.Count && counts[i].Role != role) i++;
        if (i == counts.Count) counts.Add((role, 1));
        else counts[i] = (role, counts[i].Count + 1);
    }
}

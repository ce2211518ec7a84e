namespace Pitchvane.Game;

/// <summary>Who plays.</summary>
public partial class SquadController
{
    private const int fewestAvailable = MatchSquad.Slots + MatchSquad.Bench;

    public void AutoSelectSquad(SelectionPreference pref) => AutoSelectSquad(pref, true);

    /// <summary>Fills the first team's sheet; a squad too thin to play gets somebody first.</summary>
    public void AutoSelectSquad(SelectionPreference method, bool resetPrefs)
    {
        FillUp();
        SelectSquad(method, resetPrefs);
    }

    /// <summary>Once nobody is missing; touches nothing but the club.</summary>
    public void SelectSquad(SelectionPreference method, bool resetPrefs)
    {
        var available = GetAvailablePlayers();
        foreach (var player in available)
        {
            player._squadRef = _matchSquad;
            player.UpdateMatchModifiers(IsOurs);
        }
        _matchSquad._injuries = GetInjuryFigure();
        new SquadSelection(this, available, method).Pick(resetPrefs);
    }

    /// <summary>A squad too thin to play, or one without a keeper, gets somebody, and a bench without a leader a caretaker.</summary>
    public void FillUp()
    {
        var available = Count(IsAvailable);
        if (available < fewestAvailable) TopUp(fewestAvailable - available);
        if (!_allPlayers.Exists(x => x._position == PlayingPosition.GK && IsAvailable(x)))
            SendYouthPlayerPromotedMail(PromoteYouthPlayer(PlayingPosition.GK, true, 17));
        _parentClub.GetStaffMember(StaffType.Manager);
        _parentClub.GetStaffMember(StaffType.HeadCoach);
        if (!IsOurs) _parentClub._staffController.BriefCaretaker(); // others may have come since the last match
    }

    /// <summary>The eleven that the manager is expected to field in the next match, by slot.</summary>
    public Player?[] GetPredictedFormation()
    {
        var formation = _parentClub.GetStaffMember(StaffType.Manager)?._preferredFormation ?? _matchSquad._formation;
        var available = GetAvailablePlayers();
        if (FixtureManager.GetNextFixtureForClub(_parentClub) is { } next && CompetitionManager.IsEverybodyBack(next._matchDate))
            available = _allPlayers.FindAll(x => !x.IsInjured() && !x.IsSuspended());
        foreach (var player in available) player.ApplyFitnessChange(0); // he counts as he is today, not as he left the pitch
        var eleven = new Player?[slots];
        for (var slot = 0; slot < slots; slot++)
        {
            var position = FormationManager.GetRoleForPos(formation, slot);
            Take(slot, SquadSelection.GetBest(available, x => x._position == position, x => (int)MathF.Round(x._overall * 100)));
        }
        for (var slot = 1; slot < slots; slot++)
        {
            if (eleven[slot] is not null) continue;
            var place = FormationManager.GetPositionOrigin(formation, slot);
            Take(slot, SquadSelection.GetBest(available, _ => true, x => x.GetSelectionRating(place, SelectionPreference.Predictive)));
        }
        return eleven;

        void Take(int slot, Player? player)
        {
            eleven[slot] = player;
            if (player is not null) available.Remove(player);
        }
    }

    /// <summary>How strong the present first-team sheet is.</summary>
    public int GetActiveSquadRating()
    {
        if (!_matchSquad._initialised) AutoSelectSquad(SelectionPreference.Default);
        var sum = _matchSquad.GetDefensiveRating(true, true) + _matchSquad.GetMidRating(true, true)
            + _matchSquad.GetAttackRating(true, true);
        return (int)MathF.Round(sum / 3 * _matchSquad.GetStaffMod());
    }

    /// <summary>The style that most players prefer; the manager's when it is among them.</summary>
    public PlayStyle GetSquadsPrefferedPlayStyle()
    {
        var managers = _parentClub.GetStaffMember(StaffType.Manager)?._preferredPlaystyle ?? -1;
        var (favourite, most) = (5, 0);
        for (var style = 0; style < 5; style++)
        {
            var count = Count(x => x._preferredPlaystyle == style);
            if (count > most || (style == managers && count == most)) favourite = style;
            most = Math.Max(most, count);
        }
        return (PlayStyle)favourite;
    }

    /// <summary>How well the staff and the first names on the list agree with the manager's style.</summary>
    public float GetStyleRating()
    {
        if (_parentClub.GetStaffMember(StaffType.Manager) is not { } manager) return 0;
        var styles = _allPlayers.Take(slots).Select(x => x._preferredPlaystyle).ToList();
        if (_parentClub.GetAssistantManager() is { } assistant) styles.Add(assistant._preferredPlaystyle);
        if (_parentClub.GetStaffMember(StaffType.HeadCoach) is { } coach) styles.Add(coach._preferredPlaystyle);
        return styles.Sum(x => x == manager._preferredPlaystyle ? 0.2f : -0.2f);
    }

    internal List<Player> GetAvailablePlayers() => _allPlayers.FindAll(IsAvailable);

    private static bool IsAvailable(Player player) => !player.IsInjured() && !player.IsSuspended() && !player._onInternationalDuty;

    /// <summary>
    /// Scholars for the user, free agents for the others, and youngsters when there is nobody else. Whoever has let half his squad go
    /// needs men, not boys.
    /// </summary>
    private void TopUp(int missing)
    {
        if (IsOurs)
        {
            for (; missing > 0 && _allPlayers.Count < fewestAvailable && FindReplacement() is { } player; missing--)
            {
                Hire(player, player.GetWageEstimateForClub(_parentClub, false), 0, -1, -1);
                MailManager.AddMail(Mail.MailType.NewContractOfferConfirmed, MailManager.GetFromMyClubAddress(), 5, 1, Mail.Done, player);
            }
            foreach (var scholar in YouthManager.secondYearScholars.OfType<Player>().Take(missing).ToList())
            {
                Hire(scholar, scholar.GetWageEstimateForClub(_parentClub, false), 0, 1, -1);
                SendYouthPlayerPromotedMail(scholar);
                missing--;
            }
        }
        for (; missing > 0; missing--)
        {
            if (!IsOurs && FindStopgap() is { } freeAgent)
                Hire(freeAgent, freeAgent.GetWageEstimateForClub(_parentClub, false), 0, -1, -1);
            else SendYouthPlayerPromotedMail(PromoteYouthPlayer(PlayingPosition.Count, true, 17));
        }
    }

    /// <summary>The best free agent who would come and can be paid, if possible for a place that is empty.</summary>
    private Player? FindReplacement()
    {
        var coach = _parentClub.GetStaffMember(StaffType.Manager);
        var needs = coach is null ? null : GetRequirementsFromPlayers(coach._preferredFormation, [.. _allPlayers], 0);
        var wages = _parentClub._financeController.GetRemainingWageBudget(perWeek: true);
        return DataManager.Players
            .Where(x => x is { IsFreeAgent: true, _retiring: false } && x._position != PlayingPosition.GK
                && x.GetApproachResponsForRole(_parentClub) != Player.ClubApproachResponse.NotInterested
                && x.GetWageEstimateForClub(_parentClub, false) <= wages
                && _parentClub.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction)
            .OrderByDescending(x => needs?.Contains(x._position)).ThenByDescending(x => x._overall).FirstOrDefault();
    }

    private Player? FindStopgap()
    {
        var rating = _parentClub.GetClubRating();
        foreach (var player in DataManager.Players)
        {
            if (player.IsFreeAgent && player._overall < rating && player._overall > rating - 10
                && player._position != PlayingPosition.GK) return player;
        }
        return null;
    }

    /// <summary>What the match counts on from: the more are hurt already, the fewer can follow.</summary>
    private int GetInjuryFigure()
    {
        var injured = GetNumInjuredPlayers();
        if (_allPlayers.Count - injured < fewestAvailable) return 6;
        return Math.Max(injured, 4);
    }
}

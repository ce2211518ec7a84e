namespace Pitchvane.Game;

/// <summary>How young players come into a squad.</summary>
public partial class SquadController
{
    /// <summary>
    /// Adds one young player of a position; Count means any that the manager's formation needs. In an emergency the user's
    /// club calls up a scholar first.
    /// </summary>
    public Player PromoteYouthPlayer(PlayingPosition pos, bool emergencyCallUp, int age)
    {
        if (emergencyCallUp && IsOurs && FindScholar(pos) is { } scholar)
        {
            SignScholar(scholar);
            Newspaper.ClearNewspaperHeadline(Newspaper.NewsPaperHeadline.YouthPlayerPromoted);
            return scholar;
        }
        var player = DataManager.GetEmptyPlayer(_parentClub._countryID);
        if (pos == PlayingPosition.Count)
            pos = DrawPosition(_parentClub.GetStaffMember(StaffType.Manager)?._preferredFormation ?? FormationID.Preset_433);
        player.BecomeSomebodyElse(DrawNationality(), pos);
        var potential = Math.Clamp(GetClubRating() + Rng.Next(age <= 17 ? -8 : -4, 5), 50, 95);
        player.GenerateAsNewPlayer(potential, pos, player._countryID, age, IsOurs);
        if (age >= 18) player.ApplyGrowth();
        if (IsOurs) player.SetAsUserYouth(2); // joins as a promoted scholar
        Hire(player, player.GetWageEstimateForClub(_parentClub, false), 0, -1, -1);
        if (emergencyCallUp) Newspaper.ClearNewspaperHeadline(Newspaper.NewsPaperHeadline.YouthPlayerPromoted);
        return player;
    }

    public void SendYouthPlayerPromotedMail(Player? youthPlayer)
    {
        if (!IsOurs || youthPlayer == null) return;
        if (_parentClub.GetManagerOrAssistant() is { } sender)
            MailManager.AddMail(Mail.MailType.YouthPlayerPromoted, sender._name, 7, 0, Mail.Done, youthPlayer);
    }

    /// <summary>No club of a new game starts with fewer than ten players.</summary>
    public void GeneratePlayersForFirstSeasonStart()
    {
        for (var missing = 10 - _allPlayers.Count; missing > 0; missing--)
            PromoteYouthPlayer((PlayingPosition)Rng.Next(0, (int)PlayingPosition.Count), false, Rng.Next(18, 31));
    }

    /// <summary>The computer's clubs have no academy; their youngsters appear when a season starts.</summary>
    public int GenerateYouthForSeasonStart(bool fullQuota)
    {
        var size = _allPlayers.Count;
        if (IsOurs || size > 34) return 0;
        var count = (_parentClub._financeController._financialHealth > 2 ? 1 : 0) + (size < 20 ? 2 : 0);
        var tier = _parentClub.GetTier(true);
        if (HasU23Manager) count = size <= 29 ? Math.Max(count - tier + 5, 1) : count + 1;
        else if (tier == 1 && size <= 29) count += 2;
        if (count >= 2 && !fullQuota) count = Rng.Next(0, 2);

        var coach = _parentClub.GetStaffMember(StaffType.Manager);
        if (coach == null || coach._preferredFormation == FormationID.Count) return 0;
        var needs = GetRequirementsFromPlayers(coach._preferredFormation, [.. _allPlayers], count) ?? [];
        if (count > 0 && needs.Count > count) needs = needs[..count];
        foreach (var pos in needs) PromoteYouthPlayer(pos, false, 17);
        return needs.Count;
    }

    /// <summary>After the window a club that still looks for somebody brings up a youngster.</summary>
    public int GenerateYouthToFillSearchRequests()
    {
        if (IsOurs || _allPlayers.Count >= GetDefaultTargetSquadSize()) return 0;
        for (var pos = PlayingPosition.GK; pos < PlayingPosition.Count; pos++)
        {
            if (!TransferMarket.s_searchRequests.TryGetValue(pos, out var requests)) continue;
            if (!requests.Exists(x => x._active && x._requestee == _parentClub && (int)x._requestPriority is >= 0 and <= 4)) continue;
            PromoteYouthPlayer(pos, false, 17);
            return 1;
        }
        return 0;
    }

    /// <summary>The best free one who is no better than the club, or a youngster.</summary>
    public void FindSecondKeeper()
    {
        for (var missing = 2 - Count(x => x._position == PlayingPosition.GK); missing > 0; missing--)
        {
            var rating = _parentClub.GetClubRating();
            var free = Best(DataManager.Players.FindAll(x => x.IsFreeAgent && x._position == PlayingPosition.GK
                && x._overall <= rating && x._overall > rating - 10
                && _parentClub.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction), x => x._overall);
            if (free != null) Hire(free, free.GetWageEstimateForClub(_parentClub, false), 0, -1, -1);
            else PromoteYouthPlayer(PlayingPosition.GK, false, 17);
        }
    }

    /// <summary>A scholar signs for a year, with a tenth of a year's wage as his fee.</summary>
    internal void SignScholar(Player scholar) => SignScholar(scholar, GetScholarsTerms(scholar));

    internal void SignScholar(Player scholar, (int Wage, int SigningOnFee) terms) =>
        Hire(scholar, terms.Wage, 0, 1, terms.SigningOnFee);

    /// <summary>He asks for a little more or less every time.</summary>
    public (int Wage, int SigningOnFee) GetScholarsTerms(Player scholar)
    {
        var wage = (int)Utils.RoundToSignificantFigure(scholar.GetWageEstimateForClub(_parentClub, false) * 1.2f);
        return (wage, (int)Utils.RoundToSignificantFigure(wage * weeksInYear * 0.1f));
    }

    private static Player? FindScholar(PlayingPosition pos)
    {
        var scholars = YouthManager.secondYearScholars.OfType<Player>().ToList();
        return pos switch
        {
            PlayingPosition.Count => Best(scholars.FindAll(x => x.GetRole() != PlayerRole.GoalKeeper), x => x.GetRoundedOverallRating()),
            PlayingPosition.GK => Best(scholars.FindAll(x => x.GetRole() == PlayerRole.GoalKeeper), x => x.GetRoundedOverallRating()),
            _ => Best(scholars.FindAll(x => x.GetBestPosition() == pos || x.GetSecondaryPosition() == pos),
                x => x.GetRatingForPosition(pos)),
        };
    }

    private static PlayingPosition DrawPosition(FormationID formation)
    {
        var line = Rng.Next(0, 100) switch
        {
            < 8 => PlayerRole.GoalKeeper,
            < 35 => PlayerRole.Defender,
            < 85 => PlayerRole.Midfielder,
            _ => PlayerRole.Forward,
        };
        if (line == PlayerRole.GoalKeeper) return PlayingPosition.GK;
        List<PlayingPosition> places = [];
        for (var i = 1; i < slots; i++)
            if (FormationManager.GetRoleForPos(formation, i) is var place && Player.GetRole(place) == line) places.Add(place);
        return places.Count == 0 ? FormationManager.GetRoleForPos(formation, Rng.Next(1, slots)) : places[Rng.Next(0, places.Count)];
    }

    private Country DrawNationality() => IsOurs || _parentClub._countryID == Country.Other || Rng.Next(0, 1000) > 200
        ? _parentClub.DrawNationality()
        : CompetitionManager.GetRandomCountry();
}

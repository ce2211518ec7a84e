using System.Collections;
using static Pitchvane.Game.Player;

namespace Pitchvane.Game;

/// <summary>When a window opens, the manager and the user's agent have names in mind: to let go, to buy, to lend.</summary>
public sealed partial class Club
{
    private const int smallestSquadToReview = 20, monthsOfALastYear = 11, daysForTargets = 60, daysForTips = 7,
        placesNamed = 3, namesForEach = 2, roomForCover = 8;

    /// <summary>In winter: surplus players in their last year may go now.</summary>
    public void TransferWindowOpenCheckSquad()
    {
        if (DataManager.CurrentUser is not { InBoardroom: true }
            || GetStaffMember(StaffType.Manager) is not { IsCaretaker: false } manager) return;
        var left = _squadController._allPlayers.Count;
        foreach (var player in _squadController._allPlayers.ToArray())
        {
            if (left < smallestSquadToReview) return;
            if (player.IsOnLoan() || player._squadStatus != SquadStatus.Surplus
                || player.GetRemainingContractMonths() > monthsOfALastYear) continue;
            if (!player.IsTransferListed()) player.TransferListPlayer(player.GetMinTransferFee(true));
            PanelManager.ShowTickerTapeMessage(manager, TickerTapeEntry.TickerTapePanelType.ManagerPlayerTerminateRequest,
                "Decline", "PROCEED",
                carries: new PlayerPrice(player, _squadController.GetDefaultSeverence(player)));
            left--;
        }
    }

    /// <summary>A week before a window: where the side loses most points, and who could be had for these places.</summary>
    public void NameCostliestPlaces()
    {
        var adviser = GetManagerOrAssistant();
        if (!Staff.IsReal(adviser)) return;
        var places = new SquadAdvice(this).GetCostliestPlaces(placesNamed);
        var players = FindBetterMen(places, namesForEach);
        if (players.Count == 0) return;
        MailManager.AddMail(Mail.MailType.CostliestPlaces, adviser._name, daysForTargets, 0, Mail.WantsAttention, club: this,
            carries: new WantedPositions(places.Select(x => x.Need)),
            fixedString: GetPlayersStringFromPlayerList(players, false, false, -1));
    }

    /// <summary>In summer: somebody for every place that needs one, already watched by the scouts.</summary>
    public IEnumerator TransferWindowOpenCheckManagersThoughts()
    {
        var needs = new SquadAdvice(this).GetNeeds();
        if (needs.Count == 0 || GetStaffMember(StaffType.HeadScout) is not { } scout) yield break;
        var forEach = Math.Clamp(scout.GetRating() - GetClubRating() + 6, 4, 8);
        List<Player> targets = [];
        yield return LongWork.ForEach(needs, x => targets.AddRange(FindBetterMen([x], forEach)));
        var teller = DataManager.CurrentUser is { InBoardroom: true } ? GetStaffMember(StaffType.Manager) : scout;
        if (teller is null || targets.Count == 0) yield break;
        MailManager.AddMail(Mail.MailType.TransferTargets, teller._name, daysForTargets, 0, Mail.WantsAttention, club: this,
            carries: new WantedPositions(needs.Select(x => x.Need)), fixedString: GetPlayersStringFromPlayerList(targets, true, true, -1));
    }

    /// <summary>Whoever is no better than the man whom the club has there is no help, and no boy is, however good he may become.</summary>
    private List<Player> FindBetterMen(List<SquadAdvice.Place> places, int forEach)
    {
        var market = new ManagersTargets(this);
        return [.. places.SelectMany(place => market.Find([place.Need], 2 * forEach)
            .Where(x => x._overall > (place.Player?._overall ?? GetClubRating() - roomForCover)).Take(forEach))];
    }

    /// <summary>The user's agent earns his keep three times a year.</summary>
    public void CheckAgentRecommendations(DateTime today)
    {
        if (DataManager.CurrentUser is not { HasAgent: true, currentAgent: var agent }) return;
        (Mail.MailType Kind, int Most, Predicate<Player> Suits)? tip = today.Month switch
        {
            4 => (Mail.MailType.AgentplayersExpiring, 8, x => x.GetContractExpiryYear() == today.Year || x.GetWontRenewContract()),
            6 => (Mail.MailType.AgentPlayerOffers, 8, x => x.IsFreeAgent),
            12 => (Mail.MailType.AgentplayersUnhappy, 6,
                x => x._currentClub is { } now && x._morale < 50 && x._seasonStats._matchesPlayed < now._seasonStats.played / 2),
            _ => null,
        };
        if (tip is not { } found || SquadAdvice.GetTransferTargets(this) is not { Count: > 0 } needs) return;
        var level = GetClubRating();
        var players = DataManager.Players.FindAll(x => needs.Contains(x._position) && x._currentClub != this && !x.IsScholar
            && !x.IsOnLoan() && x.GetRoundedOverallRating() > level - 4 && (_tier == 1 || x._countryID == _countryID) && found.Suits(x)
            && x.GetApproachResponsForRole(this) == ClubApproachResponse.Interested
            && CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction);
        if (players.Count == 0) return;
        Utils.Shuffle(players);
        MailManager.AddMail(found.Kind, Utils.GetAgentName(agent), daysForTips, 0, Mail.WantsAttention, club: this,
            fixedString: GetPlayersStringFromPlayerList(players, true, false, found.Most));
    }

    /// <summary>Prospects whom nobody has asked for yet are offered around.</summary>
    public void FindLoanTargetsForProspects()
    {
        if (this != MyClub || DataManager.CurrentUser is not { } user) return;
        foreach (var prospect in _squadController.GetProspectPlayers())
            if (user.GetNumLoanOffersForPlayer(prospect) == 0 && !user.HasRefusedToLend(prospect))
                TransferMarket.FindLoanTargetsForPlayer(prospect, delay: 3);
    }

    /// <summary>Their ids, as a letter carries them.</summary>
    private static string GetPlayersStringFromPlayerList(List<Player> allPotentialCandidates,
        bool shortlistPlayers, bool soutReportPlayers, int playerLimit)
    {
        var named = playerLimit > 0 ? allPotentialCandidates.Take(playerLimit).ToList() : allPotentialCandidates;
        foreach (var player in named)
        {
            if (shortlistPlayers) TransferMarket.AddShortlistedPlayer(player, StaffType.Manager);
            if (soutReportPlayers)
                TransferMarket.AddScoutReport(player._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport, StaffType.HeadScout, 0);
        }
        return string.Join(',', named.Select(x => x._pID));
    }
}

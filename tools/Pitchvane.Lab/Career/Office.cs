using static Pitchvane.Game.StaffType;

namespace Pitchvane.Lab;

/// <summary>What somebody does with his club between the matches, by the means that every player has.</summary>
internal sealed class Office(Skill skill)
{
    private const int targetsADay = 3, leastGain = 2, mostLoss = 10, primeEnds = 29, likeness = 3, tactics = 5, mostAway = 14;
    private const float reserve = 0.1f;

    private static readonly StaffType[] posts = [HeadCoach, AssistantManager1, SportsScientist];

    private readonly DayPlanner planner = new();
    private Club? known;
    private DateTime lastHere;

    private static PVXUser User => DataManager.CurrentUser!;

    public void Work(Club club)
    {
        if (club != known) (known, lastHere) = (club, DateTime.MinValue);
        if (skill != Skill.Hopeless) Run(club);
        else if (!User.InBoardroom && HasCome(x => x.DayOfWeek == DayOfWeek.Monday)) DayPlanner.Overwork(club);
        lastHere = DateManager.gameDate;
    }

    private void Run(Club club)
    {
        if (lastHere == DateTime.MinValue || HasCome(x => x is { Month: 7, Day: 3 })) ChooseFootball(club);
        if (HasCome(x => x.DayOfWeek == DayOfWeek.Monday)) FillPosts(club);
        if (HasCome(x => x is { Month: 6, Day: 10 })) SquadKeeper.Keep(); // now there is next season's money
        if (TransferMarket.IsOpen() && HasCome(x => x.Day % (skill == Skill.Good ? 10 : 15) == 1))
        {
            ListSurplus(club);
            Buy(club);
        }
        HeedLights(club);
        if (skill != Skill.Good) return;
        planner.PlanDay();
        if (HasCome(x => x is { Month: 7, Day: 5 or 15 } or { Month: 9 or 11, Day: 5 }))
            foreach (var post in posts) Improve(post, club);
    }

    /// <summary>Some days pass without him: what belonged to one of them he does as soon as he is there again.</summary>
    private bool HasCome(Predicate<DateTime> day)
    {
        for (var date = DateManager.gameDate; date > lastHere && date > DateManager.gameDate.AddDays(-mostAway); date = date.AddDays(-1))
            if (day(date)) return true;
        return false;
    }

    /// <summary>
    /// The tips of the club's health page: work on tactics where they are weak, rest where the men are tired, and replace the
    /// weakest of a staff that is weaker than the players.
    /// </summary>
    private void HeedLights(Club club)
    {
        if (HasCome(x => x is { Month: 7 or 9 or 11, Day: 5 }) && ClubHealth.GetHealth(HintType.StaffRating) == Health.Poor)
            _ = posts.OrderBy(x => club.GetStaffMember(x)?.GetRating() ?? 0).Any(x => Improve(x, club));
        if (User.InBoardroom) return; // its training is the coaches' business
        if (HasCome(x => x.DayOfWeek == DayOfWeek.Saturday))
            User.TrainingFocus = ClubHealth.GetHealth(HintType.TacticalEffectiveness) == Health.Good ? 0 : tactics;
        if (ClubHealth.GetHealth(HintType.SquadFitness) == Health.Poor) DayPlanner.RestTomorrow();
    }

    /// <summary>
    /// As most of his men and his coaches like it, in a shape that they can play, with his assistant's orders. No assistant ever praises
    /// the long ball.
    /// </summary>
    private static void ChooseFootball(Club club)
    {
        if (User.InBoardroom || club.GetStaffMember(Manager) is not { } myself || club.GetAssistantManager() is not { } assistant) return;
        var style = FindFavourite(club);
        if ((int)style != User.PreferredPlaystyle) CareerChoices.ChoosePhilosophy((int)style);
        new TacticsProposal(myself)
        {
            PlayStyle = style,
            Formation = FormationFit.Suit(club._squadController, myself._preferredFormation),
            Mentality = assistant._mentality,
            Defending = assistant._tactic,
            Shooting = assistant._shootingTactic,
            FinalThird = assistant._final3rdTactic,
            Exploit = assistant._exploitTactic,
        }.Submit();
    }

    private static PlayStyle FindFavourite(Club club)
    {
        var coaches = new[] { club.GetStaffMember(HeadCoach), club.GetAssistantManager() };
        var players = club._squadController._allPlayers;
        return new[] { PlayStyle.Possession, PlayStyle.Direct, PlayStyle.Counter }.MaxBy(style =>
            players.Count(x => x._preferredPlaystyle == (int)style)
                + players.Count / 2 * coaches.Count(x => x?._preferredPlaystyle == (int)style));
    }

    private static void FillPosts(Club club)
    {
        for (var post = Manager; post < Max; post++)
            if (post is not (U23Manager or AssistantManager2 or OverseasScout or YouthScout) && !Staff.IsReal(club.GetStaffMember(post))
                && FindFree(post, 0, club) is { } wanted)
                Hire(wanted, post, club);
    }

    /// <summary>Somebody without a club who is clearly better takes the place of one who isn't good enough.</summary>
    private static bool Improve(StaffType post, Club club)
    {
        var present = club.GetStaffMember(post);
        if (FindFree(post, Staff.IsReal(present) ? (int)present.GetRating() + leastGain : 0, club) is not { } better) return false;
        if (Staff.IsReal(present)) club._staffController.Fire(present, severance: true, retiring: false, firedByBoard: false);
        Hire(better, post, club);
        return true;
    }

    /// <summary>The best who would come at once.</summary>
    private static Staff? FindFree(StaffType post, int least, Club club) =>
        StaffTransferMarket.GetAvailableStaff(new StaffFilter { _staffRole = post, contractStatus = "Free Agent", _minRating = least })
            .Where(x => x.GetApproachResponsForRole(club, post) == Staff.ClubApproachResponse.Interested)
            .MaxBy(x => x.GetRatingForRole(post) + (x._preferredPlaystyle == User.PreferredPlaystyle ? likeness : 0));

    private static void Hire(Staff member, StaffType post, Club club)
    {
        if (StaffRecruitment.IsWelcome(member) && (post == Manager || StaffRecruitment.IsInterested(member, post)))
            SquadKeeper.Agree(new StaffClient(member, post, club));
    }

    /// <summary>
    /// First better men for the places that his adviser names; somebody who plans replaces his weakest, however good they are. What is
    /// left goes into the gaps of the manager's report, where anybody will do.
    /// </summary>
    private IEnumerable<(PlayingPosition Position, int Least)> FindWishes(Club club)
    {
        var advice = new SquadAdvice(club);
        var places = skill == Skill.Good ? advice.Eleven.OrderBy(x => x.Player?._overall).Take(targetsADay)
            : advice.GetCostliestPlaces(targetsADay);
        foreach (var place in places)
            if (place.Player is { } holder) yield return (place.Need, (int)holder._overall + leastGain);
        foreach (var gap in advice.GetTransferTargets()) yield return (gap, club.GetClubRating() - mostLoss);
    }

    /// <summary>Whoever has no place in the squad makes room for somebody better.</summary>
    private static void ListSurplus(Club club)
    {
        foreach (var player in club._squadController._allPlayers.ToList())
            if (player._squadStatus == SquadStatus.Surplus && !player.IsTransferListed() && SquadDealings.CanChangeListing(player)
                && club._squadController.GetPlayerCount() > SquadKeeper.FewestPlayers)
                SquadDealings.ChangeListing(player);
    }

    /// <summary>The best man who would come and can be paid all season, bonuses and contracts that end allowed for.</summary>
    private void Buy(Club club)
    {
        var buyer = Buyer.Of("fair")! with { FeeLimit = 1.2f };
        foreach (var (position, least) in FindWishes(club))
        {
            var money = club._financeController;
            var funds = money.GetProjectedSurplusDeficit() - (int)(reserve * money.GetTotalWageBudget());
            var found = TransferMarket.GetAvailablePlayers(new PlayerFilter
            {
                _status = PlayerFilterStatus.All,
                _playingPosition = position,
                _minRating = least,
                _maxAge = primeEnds,
            }) ?? [];
            if (found.Where(x => IsAffordable(x, funds)).MaxBy(x => x._overall) is not { } wanted) continue;
            if (PlayerApproach.CanBid(wanted) && PlayerApproach.IsWelcome(wanted))
            {
                var bid = new PlayerBidTalks(wanted);
                bid.Open();
                buyer.Haggle(bid, wanted.GetGenericPlayerValuation());
            }
            SquadKeeper.Sign(wanted, club);
        }

        bool IsAffordable(Player player, int funds)
        {
            var fee = player._currentClub is null ? 0 : buyer.FeeLimit * player.GetGenericPlayerValuation();
            return fee + new PlayerClient(player, club).GetDemands().Demand * DateManager.GetWeeksUntilEndOfSeason() < funds;
        }
    }
}

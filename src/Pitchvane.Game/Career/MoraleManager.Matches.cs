namespace Pitchvane.Game;

/// <summary>A match moves everybody.</summary>
public static partial class MoraleManager
{
    private const float inTeamMoraleChange = 3, onBenchMoraleChange = -1, notInSquadMoraleChange = -3;

    /// <summary>What a result means to somebody who wasn't there, and not being there to a prospect.</summary>
    private const float shareFromAfar = 0.5f;

    private const float winMoraleChange = 4, loseMoraleChange = -4, drawMoraleChange = 1, cleanSheetMoraleChange = 0.5f;
    private const float yellowCardMoraleChange = -0.5f, redCardMoraleChange = -3;

    /// <summary>The morale at which a result counts in full: a win lifts those below more, a defeat those above.</summary>
    private const float averageMorale = 65;

    private const float averageMatchPoints = 6.5f;

    /// <summary>After so many defeats in a row nobody in the dressing room is happy, however good the rest of his life is.</summary>
    private const int longRun = 3;
    private const float happiestLoser = 70;

    public static void UpdateMoralePostMatch(Fixture fixture)
    {
        if (MyClub is not { } club || !fixture.Involves(club) || DataManager.CurrentUser is not { } user) return;
        var atHome = fixture._homeTeam == club;
        var opponent = atHome ? fixture._awayTeam : fixture._homeTeam;
        var strength = Math.Clamp(((opponent?.GetClubRating() ?? 0) - club.GetClubRating()) / 6f, -1.5f, 1.5f);
        var lost = fixture.GetLoser() == club;
        var result = strength + (lost ? loseMoraleChange : fixture.GetWinner() == club ? winMoraleChange : drawMoraleChange);
        var conceded = atHome ? fixture.AwayGoals : fixture.HomeGoals;

        MoveStaff(club, result, true);
        var manager = MyManager;
        var isLosing = IsLosing(club);
        foreach (var player in club._squadController._allPlayers)
        {
            var change = GetMatchChange(club._squadController, player, result, lost, conceded == 0);
            UpdatePlayersMorale(player, manager, lost ? Math.Min(change, 0) : change);
            if (isLosing && player._morale > happiestLoser) player.AdjustMorale(happiestLoser - player._morale);
        }

        UpdateFansConfidenceInYou(InBoardroom ? result : result * 1.5f);
        UpdateFansConfidenceInManager(result);
        UpdateBoardConfidenceInManager(result);
        UpdateBoardConfidenceInYou(result * (InBoardroom ? 0.4f : 1.5f));
        ConsiderSacking(club, user);
        PostMoraleUpdateChecks();
    }

    /// <summary>The computer's clubs are content, whatever happens.</summary>
    public static void UpdateAIMoralePostMatch(Club? forClub, Fixture fixture)
    {
        if (forClub == null) return;
        var change = fixture.GetWinner() == forClub ? 1 : fixture.GetLoser() == forClub ? -1 : 0;
        foreach (var member in forClub._staffController._allStaff)
        {
            if (member == null) continue;
            member.morale = Math.Clamp(member.morale + change, 70, 95);
            member._moraleChange = change;
        }
        foreach (var player in forClub._squadController._allPlayers)
        {
            player._morale = Math.Clamp(player._morale + change, 70, 95);
            player._moraleChange = change;
        }
    }

    private static bool IsLosing(Club club) =>
        FixtureManager.GetLastXFixturesForClub(club._clubID, longRun) is { Count: longRun } last
        && last.TrueForAll(x => x.GetLoser() == club);

    private static float GetMatchChange(SquadController squad, Player player, float result, bool lost, bool cleanSheet)
    {
        float started = cleanSheet ? cleanSheetMoraleChange : 0, points = player._matchRating[0] / 100f - averageMatchPoints;
        var cards = player._lastMatchStats is { } match
            ? yellowCardMoraleChange * match._yellowCards + redCardMoraleChange * match._redCards
            : 0;
        var share = player._morale <= 0 ? 0 : lost ? result * player._morale / averageMorale : result * averageMorale / player._morale;
        if (squad.WasPlayerInLastStartingEleven(player)) return cards + started + inTeamMoraleChange + points / 2.5f + share;
        if (squad.WasPlayerOnLastSubsBench(player))
            return cards + started + onBenchMoraleChange + (player.CameOnLastMatch ? points * 0.5f : 0) + share;
        var leftOut = player._squadStatus == SquadStatus.Prospects ? shareFromAfar : 1;
        return cards + notInSquadMoraleChange * leftOut + share * shareFromAfar;
    }

    /// <summary>After two warnings every match may be the manager's last.</summary>
    private static void ConsiderSacking(Club club, PVXUser user)
    {
        var story = user.userMessageData;
        var trust = user.userMoraleData.boardConfidenceInManager;
        if (user.userRole != PVXUser.UserRole.Director || story.ConfidenceInManagerQuestioned != 2
            || story.LastBoardActionOnManager == DateManager.GetWeek() || trust >= GetWarningLevels(club).First) return;
        if (MyManager is not { } manager || Rng.Next(0f, 100f) >= 2 * trust) return;
        MailManager.AddMail(Mail.MailType.BoardSacksManager, (Phrase)"The Board", 7, 0, Mail.Done, staff: manager);
        club._staffController.Fire(manager, severance: true, retiring: false, firedByBoard: true);
        StaffTransferMarket.SetUpStaffApplicants(StaffType.Manager);
        story.ConfidenceInManagerQuestioned = 3;
        story.LastBoardActionOnManager = DateManager.GetWeek();
    }
}

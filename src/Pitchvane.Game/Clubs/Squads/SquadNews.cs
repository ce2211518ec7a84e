namespace Pitchvane.Game;

/// <summary>What there is to say about a squad today: all of it, one of its lines, or one man.</summary>
public static class SquadNews
{
    private const float good = 7, poor = 6.1f;
    private const int mostSentences = 2;

    private static readonly Dictionary<Utils.MoraleState, Phrase> moods = new()
    {
        [Utils.MoraleState.VeryHappy] = "UI_HeIsVeryHappy",
        [Utils.MoraleState.Happy] = "UI_HeIsHappy",
        [Utils.MoraleState.Okay] = "UI_HeIsContent",
        [Utils.MoraleState.Unhappy] = "UI_HeIsUnhappy",
        [Utils.MoraleState.VeryUnhappy] = "UI_HeIsVeryUnhappy",
    };

    public static string Of(Club club)
    {
        var squad = club._squadController;
        var (all, fit) = (squad._allPlayers.Count, squad.GetAvailablePlayerCount());
        var room = squad.GetTargetSquadSize() - all;
        if (all == 0) return "";
        return Locale.Sentences([
            Texts.Get(fit == all ? "UI_AllMenFit" : "UI_MenFit", all, fit),
            room > 0 ? Texts.Get("UI_RoomForMore", room) : room < 0 ? Texts.Get("UI_TooManyMen", -room) : Texts.Get("UI_SquadIsFull"),
        ]);
    }

    /// <summary>Above their places, the worst first.</summary>
    public static string Of(IReadOnlyList<Player> line)
    {
        var hurt = line.Count(x => x.IsInjured());
        return hurt > 1 ? Texts.Get("UI_SomeAreHurt", hurt)
            : About("UI_IsHurt", x => x.IsInjured())
            ?? About("UI_IsBanned", x => x.IsSuspended())
            ?? About("UI_NeedsRest", x => x._fitness < Feelings.Tired)
            ?? About("UI_IsUnhappy", x => Utils.GetMoraleState(x._morale) == Utils.MoraleState.VeryUnhappy)
            ?? (line.Count > 3 && line.All(x => !x._onInternationalDuty) ? Texts.Get("UI_AllCanPlay", line.Count) : "");

        string? About(Phrase news, Func<Player, bool> isSo) =>
            line.FirstOrDefault(isSo) is { } player ? Texts.Get(news, player.GetSurname()) : null;
    }

    /// <summary>What keeps him from playing comes first, then how he feels and how he has played.</summary>
    public static string Of(Player player) => Locale.Sentences(Worries(player).Concat(Moods(player)).Take(mostSentences));

    /// <summary>What somebody should see to, if there is anything.</summary>
    public static string Worry(Player player) => Locale.Sentences(Worries(player).Take(mostSentences));

    public static string Feeling(Player player) => Locale.Sentences(Moods(player));

    private static IEnumerable<string> Moods(Player player)
    {
        yield return Texts.Get(moods[Utils.GetMoraleState(player._morale)]);
        if (!player.PlayerScouted() || player._currentClub is not { } club || club.GetGamesPlayed() == 0) yield break;
        var form = player.GetAverageMatchRating();
        if (player._seasonStats._matchesPlayed == 0) yield return Texts.Get("UI_HeHasNotPlayed");
        else if (form < poor) yield return Texts.Get("UI_HeIsOutOfForm");
        else if (form > good)
            yield return Texts.Get(club._squadController._allPlayers.TrueForAll(x => x.GetAverageMatchRating() <= form)
                ? "UI_HeIsTheBest"
                : "UI_HeIsInForm");
    }

    private static IEnumerable<string> Worries(Player player)
    {
        if (player.IsInjured())
            yield return Texts.Get("UI_HeIsHurt", InjuryData.GetInjuryName(player._injuryIndex),
                player.GetEstimatedDaysLeftUntilRecoveryString());
        if (player.IsSuspended()) yield return Texts.Get("UI_HeIsBanned", player.GetBanDuration());
        if (player._onInternationalDuty) yield return Texts.Get("UI_HeIsAway");
        if (player.IsOnLoan() && player.Owner is { } owner)
            yield return Texts.Get("UI_HeIsOnLoan", owner._clubName, Locale.Date(player.GetLoanExpiryDate()));
        if (player.IsTransferListed()) yield return Texts.Get("UI_HeIsListed");
        if (player.PlayerScouted() && player._currentClub is not null && !player.IsOnLoan() && player.GetRemainingContractMonths() < 12)
            yield return Texts.Get(player._retiring ? "UI_HeRetires" : "UI_HisContractEnds", Locale.Date(player._contractEndDate));
        if (player._currentClub == MyClub && !player.IsInjured() && player._fitness < Feelings.Tired)
            yield return Texts.Get("UI_HeIsTired");
    }
}

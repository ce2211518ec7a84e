namespace Pitchvane.Game;

/// <summary>How people feel, as far as their faces tell.</summary>
public static class Feelings
{
    /// <summary>Whoever is less fit than that shows it.</summary>
    public const float Tired = 60;

    private const float Furious = 25, Unhappy = 45, Happy = 68, Delighted = 85, GoodForm = 6.6f;
    private const int HalfYear = 182, FewMatches = 5, PlacesThatHurt = 4;

    /// <summary>Only of the user's own players is it known how tired they are.</summary>
    public static Mood Of(Player player)
    {
        if (player._fitness < Tired && player._currentClub is { } club && club == MyClub) return Mood.Exhausted;
        var isLeaving = !player.IsFreeAgent && !player.IsScholar && player.GetRemainingContractDays() < HalfYear;
        var mood = Of(player._morale, isLeaving || player.IsInjured());
        if (player._currentClub is { IsChampion: true } && mood is Mood.Neutral or Mood.Content) return Mood.Proud;
        return mood == Mood.Content && player._morale >= Delighted && player.GetAverageMatchRating() > GoodForm ? Mood.Proud : mood;
    }

    public static Mood Of(Staff member) =>
        Of(member.morale, !member.IsFreeAgent && !member.IsCaretaker && member.GetRemainingContractDays() < HalfYear);

    /// <summary>A board reads the table, once it says something.</summary>
    public static Mood OfBoard(Club club) => (club._leagueRank - club._expectedRank) switch
    {
        _ when club.IsChampion => Mood.Proud,
        _ when club._leagueInfo.played < FewMatches => Mood.Neutral,
        > PlacesThatHurt => Mood.Worried,
        < 0 => Mood.Content,
        _ => Mood.Neutral,
    };

    /// <summary>Everybody of a club when the match is over.</summary>
    public static Mood After(Fixture match, Club club) =>
        match.GetWinner() is not { } winner ? Mood.Neutral : winner == club ? Mood.Content : Mood.Worried;

    /// <summary>By how much somebody trusts the user, or how well he is, from 0 to 100.</summary>
    public static Mood Of(float morale, bool hasWorries = false) => morale switch
    {
        < Furious => Mood.Angry,
        < Unhappy => Mood.Worried,
        _ when hasWorries => Mood.Worried,
        >= Happy => Mood.Content,
        _ => Mood.Neutral,
    };
}

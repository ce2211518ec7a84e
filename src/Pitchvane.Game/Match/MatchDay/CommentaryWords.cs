namespace Pitchvane.Game;

/// <summary>
/// Finds the words for what happens on the pitch. Nothing is said twice in a match as long as there is something else to say,
/// and nobody is named for what he had no part in.
/// </summary>
public sealed partial class CommentaryWords
{
    private readonly HashSet<Phrase> said = [];

    /// <summary>Of the shot that is spoken of.</summary>
    public SeenShot Seen { private get; set; }

    public string Corner(Player taker) => Say(corners, null, taker.GetSurname());

    /// <param name="crosser">Whose ball it was, if anybody's.</param>
    public string Shot(Player striker, ShotType kind, Player? crosser) => kind switch
    {
        ShotType.ShortShot => Say(shortShots, FitsShort, striker.GetSurname()),
        ShotType.LongShot => Say(longShots, x => !Seen.IsInClip || !neverSeenLong.Contains(x), striker.GetSurname()),
        ShotType.Freekick => Say(freeKicks, x => Seen.IsHeader ? metFreeKicks.Contains(x) : x is not (8 or 10), striker.GetSurname()),
        ShotType.Penalty => Say(penalties, null, striker.GetSurname()),
        ShotType.Rebound => Say(rebounds, null, striker.GetSurname()),
        _ => Finish(striker, crosser),
    };

    public string Miss() => Seen.Past == SeenShot.Miss.Flag ? Texts.Get("MissOffside")
        : Say(misses, seenMisses.TryGetValue(Seen.Past, out var fitting) ? x => fitting.Contains(x) : null);

    /// <param name="isCatch">Nobody has shot: he picks the ball out of the air.</param>
    public string Save(Player? keeper, bool isParried, bool isCatch = false) => Say(isParried ? parries : saves,
        x => (keeper is not null || !namesKeeper[isParried ? 1 : 0].Contains(x))
            && (!isCatch || fitsCatch[isParried ? 1 : 0].Contains(x))
            && (isParried || !Seen.IsInClip || !neverSeenSave.Contains(x)),
        keeper?.GetSurname());

    /// <summary>After one kick of many nobody runs riot.</summary>
    public string Goal(Player scorer, bool isShootout) => Say(goals,
        x => (!isShootout || calmGoals.Contains(x)) && (!Seen.IsInClip || !neverSeenGoal.Contains(x)), scorer.GetSurname());

    public string PenaltyFoul(Player fouler, Player victim)
    {
        var phrase = Choose(penaltyFouls, null, out var number);
        return number is 2 or 3
            ? Texts.Get(phrase, victim.GetSurname(), fouler.GetSurname())
            : Texts.Get(phrase, fouler.GetSurname(), victim.GetSurname());
    }

    /// <param name="card">1 yellow; 2 and more is red.</param>
    public string Card(int card, Player fouler, Player victim)
    {
        if (card == 1) return Say(yellowCards, null, fouler.GetSurname());
        var phrase = Choose(redCards, null, out var number);
        return number == 5
            ? Texts.Get(phrase, victim.GetSurname(), fouler.GetSurname())
            : Texts.Get(phrase, fouler.GetSurname(), victim.GetSurname());
    }

    public string Injury(Player player) => Say(injuries, null, player.GetSurname());

    private bool FitsShort(int phrase) => !Seen.IsInClip
        || !neverSeenShort.Contains(phrase) && !(Seen.BuildUp == HighlightsDB.BuildUp.Through ? isMarked : isAlone).Contains(phrase);

    private string Finish(Player striker, Player? crosser)
    {
        var phrase = Choose(finishes, x => (crosser is not null || !needsCrosser.Contains(x))
            && !(Seen.IsHeader ? volleys : headers).Contains(x) && !(Seen.IsInClip && neverSeenFinish.Contains(x)), out var number);
        return number is 3 or 12 or 29
            ? Texts.Get(phrase, crosser?.GetSurname(), striker.GetSurname())
            : Texts.Get(phrase, striker.GetSurname(), crosser?.GetSurname());
    }

    private string Say(PhraseFamily<int> family, Func<int, bool>? fits, params object?[] names) =>
        Texts.Get(Choose(family, fits, out _), names);

    /// <summary>One that has not been heard yet, if one is left.</summary>
    private Phrase Choose(PhraseFamily<int> family, Func<int, bool>? fits, out int number)
    {
        var fitting = Enumerable.Range(1, family.Count).Where(x => fits?.Invoke(x) != false).ToList();
        if (fitting.TrueForAll(x => said.Contains(family[x]))) fitting.ForEach(x => said.Remove(family[x]));
        else fitting.RemoveAll(x => said.Contains(family[x]));
        number = fitting[Rng.Show.Next(0, fitting.Count)];
        said.Add(family[number]);
        return family[number];
    }
}

namespace Pitchvane.Game;

/// <summary>The head of the team sheet: both sides weighed against each other, the home side on the left.</summary>
internal sealed class SidesBand : Layers
{
    private const float weakest = 30;

    private static readonly Phrase[] units = ["UI_Defence", "UI_Midfield", "UI_Attack"];

    private readonly ScoreBand band;
    private readonly Duel[] scales;
    private readonly RatingColour home = Rating(), away = Rating();

    public SidesBand(Fixture fixture) : base(height: Tall)
    {
        scales = [.. units.Select(x => new Duel(fixture, x, words: 76, numbers: 26, nothing: weakest))];
        Add(band = new ScoreBand(fixture, new Column(gap: 1, justify: Justify.Centre, grow: 1) { scales }, (home, away)));
    }

    public static float Tall => ScoreBand.Tall;

    public void Show(MatchSquad homeSquad, MatchSquad awaySquad)
    {
        home.SetRating(TeamSheet.Rate(homeSquad));
        away.SetRating(TeamSheet.Rate(awaySquad));
        band.ShowNotes(Fitness(homeSquad), Fitness(awaySquad));
        var (ours, theirs) = (Strengths(homeSquad), Strengths(awaySquad));
        for (var i = 0; i < scales.Length; i++) scales[i].Show((int)ours[i], (int)theirs[i]);
    }

    private static RatingColour Rating() => Ui.IsUpright ? new(0, Font.Head22, 40, 32) : new(0, Font.Head34, 56, 48);

    private static string Fitness(MatchSquad squad) => Locale.Entry("UI_Fitness", squad.GetFitnessRating());

    private static float[] Strengths(MatchSquad squad) =>
        [squad.GetDefensiveRating(false, true), squad.GetMidRating(false, true), squad.GetAttackRating(false, true)];
}

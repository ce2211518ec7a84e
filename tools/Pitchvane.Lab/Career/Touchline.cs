using static Pitchvane.Game.MatchDayPrePressConference;

namespace Pitchvane.Lab;

/// <summary>Match day of somebody who manages: a word to the press, the team sheet, and the match.</summary>
internal sealed class Touchline(Skill skill)
{
    private const int formations = (int)FormationID.Count;

    public void Play(GameController game, Club club)
    {
        var fixture = game._todaysFixture!;
        if (fixture._fixtureType != FixtureType.Friendly) MeetPress(fixture, club);
        SkippedMatch.Play(game, skill switch
        {
            Skill.Hopeless => x => Meddle(x, club._clubID % formations),
            Skill.Good when !DataManager.CurrentUser!.InBoardroom => ChooseFormation,
            _ => null,
        });
    }

    private void MeetPress(Fixture fixture, Club club)
    {
        var question = ChooseQuestion(fixture, club);
        var tone = skill switch { Skill.Good => Tone.Positive, Skill.Average => Tone.Neutral, _ => Tone.Negative };
        if (question != PreConferenceType.None) Apply(question, tone, club);
    }

    /// <summary>The one in which his men are worth most; his own if no other is better.</summary>
    private static void ChooseFormation(TeamSheet sheet)
    {
        var (best, most) = (0, 0);
        for (var i = 0; i < formations; i++, sheet.StepFormation(forward: true))
        {
            sheet.PickAgain();
            if (TeamSheet.Rate(sheet.Squad) is var rating && rating > most) (best, most) = ((int)sheet.Squad.GetFormation(true), rating);
        }
        PlayIn(sheet, best);
    }

    /// <summary>He has read about a formation, and knows better than any manager.</summary>
    private static void Meddle(TeamSheet sheet, int formation)
    {
        if (sheet.MayBeChanged) PlayIn(sheet, formation);
    }

    private static void PlayIn(TeamSheet sheet, int formation)
    {
        while ((int)sheet.Squad.GetFormation(true) != formation) sheet.StepFormation(forward: true);
        sheet.PickAgain();
    }
}

namespace Pitchvane.Game;

/// <summary>How a match ended; the kicks of a shoot-out stand small below the goals.</summary>
internal sealed class ScoreText : Column
{
    public ScoreText(Fixture match, Font font, TextAlign align = TextAlign.Centre)
    {
        Add(new Text(match._played ? Scoreline.OfPlay(match) : Texts.Get("UI_Versus"), font, align: align));
        if (!match._played || !match.WentToPenalties()) return;
        var small = font == Font.Head66.Counting ? Font.Text15 : Font.Text12;
        Add(new Text(Scoreline.OfKicks(match), small, align: align).Soft());
    }
}

namespace Pitchvane.Game;

/// <summary>What is being said, and at both ends, before the shirts of their sides, the men whom it is about.</summary>
public sealed class LowerThird : Row
{
    private static readonly Color ground = Color.Hex(0x0B1714);

    private readonly Text words;
    private readonly Protagonist home = new(atHome: true), away = new(atHome: false);

    public LowerThird() : base(align: Align.Stretch, height: Tall, fill: ground)
    {
        var font = Font.Bold20 with { Size = IsSmall ? 28 : 34, LineHeight = IsSmall ? 32 : 40 };
        Add([home, new Row(padding: (0, 16), grow: 1)
        {
            (words = new Text(font, Color.White, TextAlign.Centre, lines: 3)).Grow(),
        }, away]);
    }

    public static float Tall => IsSmall ? 104 : 128;

    private static bool IsSmall => Ui.IsUpright || Ui.IsLow;

    /// <summary>Nobody stands before what is shown above.</summary>
    public bool StaysIn
    {
        set => home.StaysIn = away.StaysIn = value;
    }

    public void Say(string sentence, Player? ofHome, Player? ofAway)
    {
        (words.Value, words.Color) = (sentence, Color.White);
        home.Show(ofHome);
        away.Show(ofAway);
    }

    /// <summary>It has been heard.</summary>
    public void FallSilent()
    {
        words.Color = Palette.NightFaint;
        home.Show(null);
        away.Show(null);
    }
}

namespace Pitchvane.Game;

/// <summary>What somebody writes, beside his face, while people go on reading it.</summary>
internal sealed class SocialMedisTweets : Row
{
    private static readonly Color wall = Color.Hex(0x31574A);

    private readonly Text numComments = new(Font.Text14), numRetweets = new(Font.Text14), numLikes = new(Font.Text14);
    private int comments, retweets, likes;

    public SocialMedisTweets(MatchPost post) : base(gap: 12, padding: (Ui.IsLow ? 3 : 5, 0))
    {
        (comments, retweets, likes) = (post.Comments, post.Reposts, post.Likes);
        Add(Face(post).With(x => x.Shrink = 0));
        Add(new Column(gap: 1, grow: 1)
        {
            Words(post.Words),
            new Row(gap: 5)
            {
                new Text(post.Name, Font.Text14) { IsName = true, Grow = 1, IsSoft = true },
                new Icon("message", 14), numComments.Soft(), new Icon("repost", 14), numRetweets.Soft(),
                new Icon("heart", 14), numLikes.Soft(),
            },
        });
        Add(new Line().At(0, default, 0, 0));
        ShowCounters();
    }

    private static float FaceSize => Ui.IsLow ? 40 : 48;

    /// <summary>Each frame: now and then somebody joins in.</summary>
    public void Frame()
    {
        if (Tick(ref comments) | Tick(ref retweets) | Tick(ref likes)) ShowCounters();
    }

    private static bool Tick(ref int counter)
    {
        if (Rng.Show.Next(0, 1000) > 9) return false;
        counter += Rng.Show.Next(0, 5);
        return true;
    }

    private void ShowCounters() =>
        (numComments.Value, numRetweets.Value, numLikes.Value) = (Locale.Number(comments), Locale.Number(retweets), Locale.Number(likes));

    /// <summary>Whoever is called by his handle stands out.</summary>
    private static Text Words(string words)
    {
        var text = new Text(Ui.IsUpright ? Font.Text17 : Font.Text15, lines: 2);
        foreach (var word in words.Split(' '))
            text.Add(text.Shown.Length > 0 ? $" {word}" : word, color: word.StartsWith('@') ? Palette.Lime : null);
        return text;
    }

    private static Element Face(MatchPost post)
    {
        if (post is { Fan: null, Player: null })
            return new Row(justify: Justify.Centre, width: FaceSize, height: FaceSize, fill: wall)
            {
                new Icon("newspaper", 26, Palette.Lime),
            }.Corner(4);
        var face = new Portrait(FaceSize);
        if (post.Player is { } player) face.Avatar.Show(Person.Of(player));
        else face.Avatar.SetFromStaff(post.Fan!);
        return face.Fill(wall).Corner(4).Clip();
    }
}

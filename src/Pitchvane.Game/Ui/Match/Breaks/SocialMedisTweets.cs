namespace Pitchvane.Game;

/// <summary>A post on its card, which people go on reading.</summary>
internal sealed class SocialMedisTweets : Card
{
    private static float FaceSize => TodaysMatchPanel.IsLow ? 40 : 48;

    private readonly Text numComments = new(Font.Text14), numRetweets = new(Font.Text14), numLikes = new(Font.Text14);
    private int comments, retweets, likes;

    public SocialMedisTweets(MatchPost post)
        : base(gap: TodaysMatchPanel.IsLow ? 4 : 10, padding: (TodaysMatchPanel.IsLow ? 8 : 14, 18), grow: 1)
    {
        Theme = Theme.Paper;
        (comments, retweets, likes) = (post.Comments, post.Reposts, post.Likes);
        Add(new Row(gap: 12)
        {
            Face(post),
            new Column(grow: 1) { new Text(post.Name, Font.Bold15) { IsName = true }, new Text(post.Handle, Font.Text14).Soft() },
        });
        Add(Words(post.Words));
        Add(new Spacer());
        Add(new Row(gap: 6)
        {
            new Icon("message", 16), numComments, Apart(), new Icon("repost", 16), numRetweets, Apart(), new Icon("heart", 16), numLikes,
        });
        ShowCounters();
    }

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

    private static Element Apart() => new Element().Width(14);

    /// <summary>Whoever is called by his handle stands out.</summary>
    private static Text Words(string words)
    {
        var text = new Text(TodaysMatchPanel.IsLow ? Font.Text15 : Font.Text17, lines: 0);
        foreach (var word in words.Split(' '))
            text.Add(text.Shown.Length > 0 ? $" {word}" : word, color: word.StartsWith('@') ? Palette.Pitch : null);
        return text;
    }

    private static Element Face(MatchPost post)
    {
        if (post is { Fan: null, Player: null })
            return new Row(justify: Justify.Centre, width: FaceSize, height: FaceSize, fill: Palette.Ink)
            {
                new Icon("newspaper", 24, Palette.Lime),
            }.Corner(FaceSize / 2);
        var face = new Portrait(FaceSize);
        if (post.Player is { } player) face.Avatar.Show(Person.Of(player));
        else face.Avatar.SetFromStaff(post.Fan!);
        return face.Fill(Palette.Rule).Corner(FaceSize / 2).Clip();
    }
}

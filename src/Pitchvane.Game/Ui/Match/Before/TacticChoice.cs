namespace Pitchvane.Game;

/// <summary>One question of tactics and its answers: each with its picture, and how well the side has learnt it.</summary>
internal sealed class TacticChoice : Row
{
    private const float barHeight = 5;

    private readonly List<Tile> tiles = [];

    public TacticChoice(IEnumerable<(Phrase Name, IconName Icon, DiarySession Training)> answers, Action<int> chosen)
        : base(gap: 4, align: Align.Stretch)
    {
        var isLow = Ui.IsLow && !Ui.IsUpright;
        foreach (var (name, icon, training) in answers)
        {
            var index = tiles.Count;
            tiles.Add(new Tile(() => chosen(index), grow: 1)
            {
                new Column(gap: isLow ? 1 : 3, padding: (isLow ? 2 : 5, 4), align: Align.Centre, justify: Justify.Centre, grow: 1)
                {
                    new Icon(icon, isLow ? 18 : 22), new Label(name, isLow ? Font.Bold12 : Font.Bold14, align: TextAlign.Centre, lines: 2),
                    training == DiarySession.none ? null : Learnt(training),
                },
            }.Corner(3).With(x => x.Basis = 0));
        }
        Add(tiles);
    }

    public int Selected
    {
        set
        {
            for (var i = 0; i < tiles.Count; i++)
                (tiles[i].Theme, tiles[i].Background) = i == value ? (Theme.Paper, Palette.Sheet) : (null, Color.Hex(0x183C2F));
        }
    }

    /// <summary>Half of all that can be learnt is good already.</summary>
    private static Bar Learnt(DiarySession training)
    {
        var part = TacticTraining.PartLearnt(DataManager.CurrentUser!.diary, training);
        return new Bar(part, null, barHeight, Length.Part(0.8f)) { ColorFrom = x => PlayerInfoEntry.BarColour(part * 1.5f, x) }
            .Tip(Texts.Get("UI_WhatTheyHaveLearnt"));
    }
}

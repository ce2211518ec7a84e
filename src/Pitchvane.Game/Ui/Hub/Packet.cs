namespace Pitchvane.Game;

/// <summary>A packet in the club's colours with its top torn off; the sticker that comes first looks out of it.</summary>
internal sealed class Packet : Layers
{
    private const float teeth = 16, sticker = 270;

    /// <param name="fresh">Whose reward nobody has taken yet.</param>
    public Packet(IReadOnlyList<AchievementManager.Achievement> fresh, Action<AchievementManager.Achievement> claim)
        : base(height: Ui.IsUpright ? 420 : default)
    {
        if (fresh is [var first, ..])
        {
            Add(new Column(padding: new Sides(14, 14, 14, 10), gap: 10, fill: Color.White)
            {
                new Sticker(first, Sticker.State.Stuck).Height(sticker),
                new Text(AchievementManager.GetAchievementWonString(first), Font.Bold17, Palette.Ink, lines: 2),
            }.With(x => x.Turn = 3).At(left: 6, top: 30, right: 6));
            Add(new Drawing(PaintPaper).At(left: 14, top: 30 + sticker + 70, right: 14, bottom: 0));
            Add(new PricedReward(first, () => claim(first)).At(left: 0, right: 0, bottom: 48));
        }
        else Add(new Drawing(PaintPaper).At(left: 14, top: 60, right: 14, bottom: 0));
    }

    private static void PaintPaper(Canvas canvas, Rect box)
    {
        canvas.Fill(box with { X = 10, Y = 14 }, Palette.Ink.Fade(0.25f));
        canvas.Fill(box with { Y = teeth / 2, Height = box.Height - teeth }, Palette.Club1);
        for (var x = 0f; x < box.Width; x += teeth)
        {
            Tooth(x, teeth / 2 + 1, tip: 0);
            Tooth(x, box.Height - teeth / 2 - 1, tip: box.Height);
        }
        canvas.Fill(new(0, box.Height * 0.62f, box.Width, 16), Palette.Club2);
        if (MyClub is { } club) ClubBadge.DrawOnCloth(canvas, Rect.Around(new(box.Width / 2, box.Height * 0.32f), 96, 96), club);

        void Tooth(float x, float root, float tip) =>
            canvas.FillShape(Shape.Polygon(new(x, root), new(x + teeth / 2, tip), new(x + teeth, root)), Palette.Club1);
    }

    /// <summary>The button names what it brings.</summary>
    private sealed class PricedReward : Button
    {
        public PricedReward(AchievementManager.Achievement won, Action claim)
            : base("UI_StickItIn", claim, ButtonStyle.Main, size: ButtonSize.Large)
        {
            Add(new Icon(BadgeAchievementRewardPopUp.IconOf(won), 22));
            Add(new Text(Locale.Number((int)AchievementManager.GetAchievementRewardAmount(won)), Font.Head28));
        }
    }
}

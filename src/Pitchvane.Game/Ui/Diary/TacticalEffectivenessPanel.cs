namespace Pitchvane.Game;

/// <summary>What the side has learnt, as magnets on the head coach's board. Training moves them up, each Monday they slip.</summary>
public sealed class TacticalEffectivenessPanel : BasePanel
{
    private static readonly (Phrase Name, DiarySession[] Lessons)[] themes =
    [
        ("Attacking", TacticTraining.Tactics[..5]), ("Defending", TacticTraining.Tactics[5..]), ("UI_StyleOfPlay", TacticTraining.Styles),
    ];

    private Element board = null!, coach = null!;

    protected override Element Layout() => new Page("UI_WhatWeDoWell", GoToLastPanel, Ui.IsUpright ? "" : Texts.Get("UI_LearntText"))
    {
        (coach = new Layers(width: Ui.IsUpright ? Length.Auto : 320, height: Ui.IsUpright ? 260 : Length.Auto).Clip().Corner(4)),
        (board = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 1 : themes.Length)], gap: 36, padding: (24, 28), grow: 1,
            fill: Palette.PitchDeep).In(Theme.Night).Corner(4)),
    };

    protected override void Fill()
    {
        coach.Replace([HeadCoach()]);
        board.Replace([new Drawing(PaintBoard).At(0, 0, 0, 0), .. themes.Select(Learnt)]);
    }

    internal static Speaker? HeadCoach()
    {
        if (MyClub is not { } club || club.GetStaffMember(StaffType.HeadCoach) is not { } coach) return null;
        // A low window would cut off his head, and upright there is only room for half of him.
        var speaker = Ui.IsUpright ? new Speaker() : Ui.IsLow ? new Speaker(units: 985)
            : new Speaker(position: Avatar3D.AvatarPosition.Central);
        speaker.Show(new(Person.Of(coach), coach._name, "", Avatar3D.AvatarBackground.LockerRoom));
        return speaker;
    }

    /// <summary>Lines of a pitch, worn thin.</summary>
    private static void PaintBoard(Canvas canvas, Rect box)
    {
        var line = Color.White.Fade(0.05f);
        canvas.Frame(box.Shrink(14), line, 3);
        canvas.Fill(new(box.Width / 2 - 1.5f, 14, 3, box.Height - 28), line);
        canvas.Ring(box.Centre, box.Height * 0.17f, line, 3);
        foreach (var x in (float[])[14, box.Width - 14 - box.Width * 0.14f])
            canvas.Frame(new(x, box.Height * 0.25f, box.Width * 0.14f, box.Height * 0.5f), line, 3);
    }

    private static Column Learnt((Phrase Name, DiarySession[] Lessons) theme) => new(gap: 6)
    {
        new Label(theme.Name, Font.Head28), new Line(new Sides(Bottom: 12)), theme.Lessons.Select(x => new LearntSlider(x)),
    };

    /// <summary>Between what a side brings along and what it can learn at most.</summary>
    private sealed class LearntSlider : Column
    {
        private const float track = 6, magnet = 10;

        public LearntSlider(DiarySession session)
        {
            var learnt = DataManager.CurrentUser!.diary.GetTaticalEffectivnessForEvent(session);
            (Height, Justify) = (Ui.IsUpright ? 64 : Math.Min(112, (Ui.Size.Y - 250) / 6), Justify.Centre);
            Add(new Row { new Text(DiaryManager.GetDiarySessionDetails(session), Font.Bold15).Grow(),
                new Text(Locale.PerCent((learnt - 1) * 100, "+0;−0;0"), Font.Head20, learnt >= 1 ? Palette.Lime : null) });
            var part = TacticTraining.PartLearnt(DataManager.CurrentUser!.diary, session);
            Add(new Drawing((canvas, box) => Paint(canvas, box, part, DiaryManager.GetSessionColour(session))).Height(30));
        }

        private static void Paint(Canvas canvas, Rect box, float part, Color colour)
        {
            var y = box.Centre.Y;
            canvas.Fill(new(0, y - track / 2, box.Width, track), Palette.NightRule, track / 2);
            canvas.Fill(new(box.Width / 2 - 1, y - 8, 2, 16), Palette.NightFaint);
            var x = magnet + (box.Width - 2 * magnet) * Math.Clamp(part, 0, 1);
            canvas.Fill(new(0, y - track / 2, x, track), Color.Lerp(colour, Color.White, 0.25f), track / 2);
            canvas.Disc(new(x, y), magnet, Color.White);
            canvas.Disc(new(x, y), magnet - 3, colour);
        }
    }
}

using System.Numerics;
using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>The cup rises, captain and manager lift it, paper flies; below stands the way there, match by match.</summary>
internal sealed class TitleWon : CareerMoment
{
    private const float cupRises = 0.45f, menCome = 0.95f, lifted = 1.55f, paperFlies = 1.6f, cupSize = 2.32f, floor = 640;

    private static readonly float[] lamps = [120, 420, 720, 1020, 1320], spots = [420, 640, 720, 800, 1020];

    private static readonly Color floorColour = Color.Hex(0x10332A), paper = Color.Hex(0xFBF8F0);

    private static readonly ArmPose
        fistUp = ArmPose.To(new(176, 26, 30), new(1, 0.1f, -0.3f), new(0.1f, -1, 0.1f), new(0, 0, 1), HandShape.Fist),
        holding = ArmPose.To(new(152, 150, 60), new(0.5f, 1, -0.2f), new(0.35f, -0.9f, 0.1f), new(0.2f, 0, -1), HandShape.Fist),
        lifting = holding with { Wrist = new(152, 112, 60) };

    private static readonly Pose
        captainHolds = new() { Turn = 16, Lean = 1.5f, Right = holding, Head = new(Turn: 12) },
        captainLifts = captainHolds with { Left = fistUp, Right = lifting, Head = new(Turn: 12, Tilt: -5, Talk: 1, Brow: 3) },
        managerHolds = new() { Turn = -16, Lean = -1.5f, Left = holding, Head = new(Turn: -12) },
        managerLifts = managerHolds with { Left = lifting, Right = fistUp, Head = new(Turn: -12, Tilt: 4, Talk: 0.8f, Brow: 3) };

    private readonly Club club;
    private readonly Picture? cup;
    private readonly RoadToTitle road;
    private readonly MovingFigure?[] people = new MovingFigure?[4];
    private CrowdRows? crowd;
    private PaperShower? behind, before;

    /// <param name="competition">What was won.</param>
    /// <param name="pay">What the user gets for it.</param>
    public TitleWon(Club club, string competition, int pay, bool isOver, Action goOn) : base(4.6f, 0.9f, isOver, (0, SFX.swoosh2),
        (cupRises, SFX.levelcomplete), (paperFlies, SFX.GoalCheer), (2.9f, SFX.Crowdchants))
    {
        this.club = club;
        cup = TrophyManager.GetTrophy(competition);
        var isLeague = competition == club._currentLeague?._compID;
        road = new RoadToTitle(club, competition, isLeague, pay);
        SetBand(club, Locale.Aside(CompetitionManager.GetCompetitionName(competition), $"{DateManager.gameDate.Year}"),
            isLeague ? "UI_Champions" : "UI_CupWinners", road, "UI_IntoTheCabinet", goOn);
    }

    protected override void MoveParts()
    {
        base.MoveParts();
        road?.GoTo(Easing.Part(Now, 1.7f, 2.4f));
    }

    protected override void Prepare()
    {
        var (first, second) = club.Colours;
        crowd = new(new MatchKit { color1 = first, color2 = second }, ClipTerrace.Mood.Glad, 11 * Unit, 0.2f);
        (behind, before) = (new(240, Stage, first, second, paper), new(200, Stage, first, second, paper));
        var squad = club._squadController;
        var captain = squad.GetCaptain();
        var mates = squad._allPlayers.Where(x => x != captain).OrderByDescending(x => x._overall).Take(2).ToList();
        people[0] = captain is null ? null : Make(Person.Of(captain), captainHolds, captainLifts, 0.98f);
        people[1] = club.GetStaffMember(StaffType.Manager) is { } manager
            ? Make(Person.Of(manager).Before(first), managerHolds, managerLifts, 0.98f) : null;
        for (var i = 0; i < mates.Count; i++)
        {
            var calm = new Pose { Turn = i == 0 ? 14 : -14, Head = new(Turn: i == 0 ? 14 : -14, Tilt: i == 0 ? -4 : 4, Brow: 2) };
            people[2 + i] = Make(Person.Of(mates[i]), calm,
                calm with { Left = fistUp, Right = fistUp with { Wrist = new(150, 40, 40) }, Head = calm.Head with { Talk = 1 } }, 0.76f);
        }

        MovingFigure Make(Person who, Pose from, Pose to, float size) => new(who with { Mood = Mood.Overjoyed }, from, to, size * Unit);
    }

    protected override void Forget()
    {
        base.Forget();
        crowd?.Dispose();
        foreach (var somebody in people) somebody?.Dispose();
        (crowd, behind, before) = (null, null, null);
        Array.Clear(people);
    }

    protected override void PaintStage(Canvas canvas)
    {
        var (first, second) = club.Colours;
        var joy = Easing.Both(Easing.Part(Now, 1.4f, 1.9f));
        PaintGround(canvas, joy);
        behind!.Paint(canvas, Now - paperFlies);
        PaintMates(canvas, joy);
        Fill(canvas, first, new(566, floor), new(874, floor), new(892, High), new(548, High));
        Fill(canvas, Color.Lerp(first, Color.Black, 0.2f), new(790, floor), new(874, floor), new(892, High), new(800, High));
        canvas.Fill(Box(566, 632, 308, 10), second);
        var up = Easing.Back(Easing.Part(Now, lifted, lifted + 0.4f));
        PaintCup(canvas, first, second, Easing.Back(Easing.Part(Now, cupRises, cupRises + 0.6f)), up);
        var come = Easing.Out(Easing.Part(Now, menCome, menCome + 0.45f));
        if (come > 0)
        {
            people[0]?.Paint(canvas, At(float.Lerp(-200, 392, come), 214), joy);
            people[1]?.Paint(canvas, At(float.Lerp(1640, 1052, come), 206), joy);
        }
        before!.Paint(canvas, Now - paperFlies);
    }

    /// <summary>Dark, then alive.</summary>
    private void PaintGround(Canvas canvas, float joy)
    {
        var top = Math.Max(At(0, 166).Y, 0);
        var stand = new Rect(0, top, Stage.Width, At(0, floor).Y - top);
        crowd!.Paint(canvas, stand, 41 * Unit, Now, joy * (1 - Easing.Part(Now, 3.2f, 4.6f)));
        canvas.Fill(stand, Night.Fade(float.Lerp(0.94f, 0.5f, joy)));
        canvas.Fill(Across(146, 6), Color.Hex(0x16352A));
        canvas.Fill(Across(floor, High - floor), floorColour);
        canvas.Fill(Across(floor, 3), Color.Hex(0x2B5244));
        for (var i = 0; i < lamps.Length; i++)
        {
            var isWarm = i == 2;
            var start = isWarm ? 0.3f : Math.Abs(i - 2) * 0.06f;
            var isOn = Easing.Part(Now, start, start + 0.1f);
            var sweep = isWarm ? 0 : MathF.Sin(Now * 1.1f + i) * 24 * (1 - Easing.Part(Now, 3, 4.2f));
            var lamp = new Vector2(At(lamps[i], 0).X, 14 * Unit);
            Spotlight.Paint(canvas, lamp, At(spots[i] + sweep, 676), (isWarm ? 250 : 170) * Unit,
                (isWarm ? Color.Hex(0xF8E3A0) : Color.Hex(0xA9D3BC)).Fade(isOn * (isWarm ? 0.2f : 0.13f)));
            canvas.Fill(new(lamp.X - 30 * Unit, 0, 60 * Unit, 18 * Unit), Color.Hex(0x2B4A3D), 3);
            if (isOn > 0) canvas.Fill(new(lamp.X - 18 * Unit, 14 * Unit, 36 * Unit, 6 * Unit), Color.Hex(0xFFF1B8), 2);
        }
    }

    private void PaintMates(Canvas canvas, float joy)
    {
        var come = Easing.Out(Easing.Part(Now, menCome + 0.15f, menCome + 0.6f));
        if (come <= 0) return;
        for (var i = 0; i < 2; i++)
        {
            var hop = Now < lifted ? 0 : 16 * MathF.Abs(MathF.Sin((Now - lifted) * 7 + i)) * (1 - Easing.Part(Now, 3.4f, 4.6f));
            people[2 + i]?.Paint(canvas, At((i == 0 ? 128 : 1316) + (i == 0 ? -1 : 1) * (1 - come) * 420, 300 - hop), joy);
        }
    }

    private void PaintCup(Canvas canvas, Color first, Color second, float risen, float up)
    {
        if (risen <= 0 || cup is null) return;
        canvas.Save();
        canvas.Clip(new Rect(0, 0, Stage.Width, At(0, 636).Y));
        var top = 634 - up * 34 - 240 * cupSize + (1 - risen) * 620;
        canvas.Draw(cup, Box(Middle - 100 * cupSize, top, 200 * cupSize, 240 * cupSize));
        var wave = 1 - Easing.Part(Now, 3, 4.2f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var x = Middle + side * 122;
            for (var i = 0; i < 2; i++)
            {
                var (aside, w) = (side * (i == 0 ? 12 : -14), MathF.Sin(Now * 5 + i + side) * 7 * wave);
                Fill(canvas, i == 0 ? second : first,
                    new(x - 9, top + 300), new(x + 9, top + 300), new(x + aside + 14 + w * 0.4f, top + 380),
                    new(x + aside * 1.5f + 15 + w, top + 470 - i * 16), new(x + aside * 1.5f + w, top + 454 - i * 16),
                    new(x + aside * 1.5f - 15 + w, top + 470 - i * 16), new(x + aside - 12 + w * 0.4f, top + 380));
            }
            canvas.Disc(At(x, top + 302), 11 * Unit, second);
        }
        canvas.Restore();
    }
}

using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class HighlightViewer
{
    /// <summary>Half of the height that each view shows, in the units below; an upright window is taller and sees more.</summary>
    private static readonly float[] landscape = [400, 500, 600], upright = [650, 750, 850];

    private const float unitsPerYard = 22.5f;

    private static readonly Color ground = Color.Hex(0x0A1712);

    private readonly Text homeName = Name(TextAlign.Right), awayName = Name(TextAlign.Left);
    private readonly Text score = new(Font.Head28.Counting, Palette.Ink, TextAlign.Centre),
        clock = new(Font.Head20.Counting, Palette.Lime, TextAlign.Centre);
    private readonly Element homeStripe = new Element().Width(8), awayStripe = new Element().Width(8);
    private readonly ClipCaption _goaScoredObj = new(), _offsideFlag = new();
    private readonly ClipZoom zoom;
    private readonly Button skip;
    private readonly Row tools;
    private CamView currentView = CamView.Normal;

    public HighlightViewer()
    {
        (Flow, Visible, TrapsFocus, Clips, Theme) = (Flow.Layers, false, true, true, Theme.Night);
        Add(new Row(height: 44, align: Align.Stretch, fill: ground)
        {
            homeStripe, homeName, new Row(padding: (0, 14), fill: Palette.NightText) { score }, awayName, awayStripe,
            clock.Padding((0, 16)).Least(width: 78).Align(Align.Centre),
        }.Corner(4).Clip().At(left: 24, top: 24));
        Add([_goaScoredObj, _offsideFlag]);
        Add(tools = new Row(gap: 10)
        {
            new Element { (skip = new Button("Skip", Skip, icon: "skip").Height(56)) }.Fill(ground).Corner(4),
            (zoom = new ClipZoom(OnChangeCameraView)),
        });
        StandAbove(0);
    }

    /// <summary>The match's own buttons lie over the clip's foot. In an upright window they are as wide as the clip.</summary>
    public void StandAbove(float buttons)
    {
        var captionFoot = buttons + (Ui.IsUpright ? 104 : 24);
        _goaScoredObj.At(left: 0, bottom: captionFoot);
        _offsideFlag.At(left: 0, bottom: captionFoot);
        tools.At(right: 24, bottom: Ui.IsUpright ? buttons + 24 : Math.Max(buttons - 56, 0) / 2);
    }

    protected override bool IsSolid => true;

    public override Control? FirstFocus => skip;

    private float Shape => Bounds.IsEmpty ? Ui.Size.X / Ui.Size.Y : Bounds.Width / Bounds.Height;

    /// <summary>Points to the yard with the camera as near as it comes.</summary>
    private float Largest => (Bounds.IsEmpty ? Ui.Size.Y : Bounds.Height) / 2 / HalfHeight(currentView) / ClipEye.Closest;

    /// <summary>What is seen when the move needs it.</summary>
    private float HalfHeight(CamView view) => (Ui.IsUpright ? upright : landscape)[(int)view] / unitsPerYard;

    public void SetCameraView(CamView newView)
    {
        zoom.View = currentView = newView;
        Frame();
        Repaint();
    }

    /// <summary>What is under way is told before the clip, and what it brings after it.</summary>
    public void ShowScore(string goals, string minute) => (score.Value, clock.Value) = (goals, minute);

    protected override void Arranged() => Frame();

    protected override void Paint(Canvas canvas, Rect box) =>
        scene?.Paint(canvas, box, eye, Largest);

    private static Text Name(TextAlign align) =>
        new(Font.Head20, align: align) { IsName = true, Padding = (0, 14), AlignSelf = Align.Centre, MaxWidth = 300 };

    private void OnChangeCameraView() => SetCameraView((CamView)(((int)currentView + 1) % 3));

    /// <summary>How much the camera sees.</summary>
    private void Frame()
    {
        var half = HalfHeight(currentView);
        var size = Bounds.IsEmpty ? Ui.Size : new Vector2(Bounds.Width, Bounds.Height);
        tKRBVisual.View = new(half * size.X / size.Y, half);
    }

    private void ShowSides(Fixture fixture)
    {
        (homeName.Value, awayName.Value) = (fixture._homeTeam!._clubName, fixture._awayTeam!._clubName);
        (homeStripe.Background, awayStripe.Background) = (MatchKits.Home.color1, MatchKits.Away.color1);
    }

    private void Begin()
    {
        (time, cheered, scene!.Joy) = (0, 0, ClipScene.Cheer.None);
        _goaScoredObj.Visible = _offsideFlag.Visible = false;
        eye.Begin(tKRBVisual, HalfHeight(currentView), Shape);
        scene.Begin();
        Visible = true;
        if (isPenalty) SoundManager.PlayMatchSound(MatchSound.PenaltyAwarded);
    }

    private void ShowGoalScorerPanel(Player? scorer)
    {
        if (scorer is null) return;
        var isHome = keyTeam == KRBVisual.ETeam.HOME;
        _goaScoredObj.ShowScorer(scorer, isHome);
    }

    private void ShowOffside()
    {
        if (_offsideFlag.Visible) return;
        _goaScoredObj.Visible = false;
        _offsideFlag.ShowFlag();
    }
}

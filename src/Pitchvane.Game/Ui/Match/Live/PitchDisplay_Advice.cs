namespace Pitchvane.Game;

/// <summary>The assistant leans over with a piece of advice; pressed, it leads to where it can be followed.</summary>
public sealed partial class PitchDisplay_Advice : MatchDisplayPanel
{
    private const float lerpTime = 0.2f, visibleTime = 2, readingTime = 0.035f;

    private readonly ActiveMatch_Panel activeMatchPanel;
    private readonly Portrait adviceAvatar = new(72);
    private readonly Text adviceText = new(Font.Text15, lines: 4);
    private readonly Row bubble;
    private MatchAdviceType adviceType;
    private bool isOver, lerping;
    private float scale, timeOnScreen;

    public PitchDisplay_Advice(ActiveMatch_Panel activeMatchPanel)
    {
        this.activeMatchPanel = activeMatchPanel;
        Visible = false;
        bubble = new Row(gap: 10, padding: new Sides(10, 8, 16, 0), width: 380, fill: Palette.NightSheet)
        {
            adviceAvatar.Align(Align.End), adviceText.Grow(),
        };
        Add(new Tile(OnClick) { bubble.Corner(4).Frame(Palette.NightRule) });
    }

    /// <summary>Whatever cannot wait, an injury that is, takes the place of what is being said.</summary>
    public void ShowAdviceDisplay(Staff staff, string adviceStr, MatchAdviceType matchAdviceType, bool forceClickThrough)
    {
        if (isOver || (lerping && !forceClickThrough)) return;
        adviceAvatar.Avatar.SetFromStaff(staff);
        (adviceText.Value, adviceType) = (adviceStr, matchAdviceType);
        bubble.Border = staff._currentClub is { } club ? Utils.HexToColor(club._color1) : Palette.NightRule;
        (scale, timeOnScreen, lerping, Visible) = (0, 0, true, true);
        SoundManager.PlaySoundEffect(Brightfold_Enums.SFX.Hoover);
        Frame(0);
        if (forceClickThrough) activeMatchPanel.AskForChange();
    }

    /// <summary>While the match stands still, so does he; a long sentence stays until it can have been read.</summary>
    public override void Frame(float seconds)
    {
        if (!lerping || engine is { IsPaused: true }) return;
        if (scale < 1) scale = Math.Min(scale + seconds / lerpTime, 1);
        else timeOnScreen += seconds;
        Scale = new(scale);
        if (timeOnScreen >= Math.Max(visibleTime, adviceText.Value.Length * readingTime)) lerping = Visible = false;
    }

    protected override void Listen(MatchEngine match)
    {
        match.AdviceEvent += ShowAdviceDisplay;
        match.SkipMatch_Event += SkipMatch;
        match.MatchEnded_Event += SkipMatch;
        match.SubstitutionEvent += (_, _, off) => Forget(off);
        match.FoulEvent += (_, card, fouler, _) =>
        {
            if (card > 1) Forget(fouler);
        };
    }

    /// <summary>He has left the pitch, and what is to be done about him is done.</summary>
    private void Forget(Player gone)
    {
        if (adviceText.Value.Contains(gone._playerName)) lerping = Visible = false;
    }

    /// <summary>There is nothing left to advise on.</summary>
    private void SkipMatch() => (isOver, lerping, Visible) = (true, false, false);

    private void OnClick()
    {
        if (adviceType == MatchAdviceType.tactics) activeMatchPanel.OnTactics();
        else if (adviceType == MatchAdviceType.substitution) activeMatchPanel.MakeChanges_Pressed();
    }
}

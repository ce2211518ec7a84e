using static Pitchvane.Game.DisplayArrow;

namespace Pitchvane.Game;

/// <summary>
/// The pitch from above: 22 men and the ball, how far the attack has come, and where most of the match is played. What happens
/// near a goal is looked at for a moment.
/// </summary>
public sealed partial class MatchDisplayPanel_Pitch : MatchDisplayPanel
{
    private const int attackEntersMiddle = 9, comesNear = 15, isThere = 22;
    private const float betweenPossessions = 0.2f;

    private readonly MenInMotion men = new();

    /// <summary>How often the ball was in each third as the home side sees the pitch, its own goal first.</summary>
    private readonly int[] thirds = new int[3];

    /// <summary>Of the side that attacks: how many thirds it has conquered since it has the ball.</summary>
    private int chevrons;

    /// <summary>The side whose attack is shown; -1 before the first.</summary>
    private int _teamInPos = -1;

    private bool skipUpdate, skippingMatch, _flipped, _shootout;

    /// <summary>In whole per cent; all are 0 before the first tick.</summary>
    public void GetThirdsPosessions(out float leftThird, out float middleThird, out float rightThird)
    {
        var sum = Math.Max(1, thirds.Sum());
        (leftThird, middleThird, rightThird) = (thirds[0] * 100 / sum, thirds[1] * 100 / sum, thirds[2] * 100 / sum);
    }

    public override void ChangesMade() => ShowThirds();

    public override void SwitchSides()
    {
        _flipped = !_flipped;
        men.ChangeEnds();
        arrow.Hide();
        ShowThirds();
    }

    public override void Frame(float seconds)
    {
        if (skippingMatch || engine is null) return;
        men.Move(engine, _flipped, _shootout, engine.IsPaused ? 0 : seconds);
        FadeChevrons(seconds);
        field.Repaint();
    }

    protected override void Listen(MatchEngine match)
    {
        match.MatchUpdated_Event += UpdateChevrons;
        match.CornerGiven_Event += CornerGiven;
        match.FoulEvent += FoulEvent;
        match.SubstitutionEvent += SubMade;
        match.Kickoff_Event += Kickoff;
        match.ShotMade_Event += ShotMade;
        match.GoalScored_Event += GoalScored;
        match.PenaltyShootout_Event += PenaltyShootout;
        match.SkipMatch_Event += SkipMatch;
    }

    protected override void StopListening(MatchEngine match)
    {
        match.MatchUpdated_Event -= UpdateChevrons;
        match.CornerGiven_Event -= CornerGiven;
        match.FoulEvent -= FoulEvent;
        match.SubstitutionEvent -= SubMade;
        match.Kickoff_Event -= Kickoff;
        match.ShotMade_Event -= ShotMade;
        match.GoalScored_Event -= GoalScored;
        match.PenaltyShootout_Event -= PenaltyShootout;
        match.SkipMatch_Event -= SkipMatch;
        men.Forget();
    }

    /// <summary>The match has stopped for a clip; whoever comes back from it wants to see what follows.</summary>
    private bool IsSeenInClip => engine!.IsPaused;

    private bool GoesRight(int side) => _shootout || side == 0 != _flipped;

    private void UpdateChevrons()
    {
        if (skippingMatch || _shootout) return;
        var (match, side) = (engine!, engine!._teamOnBall);
        thirds[match.GetBallPos(teamRelative: false).y switch { <= 9 => 0, <= 17 => 1, _ => 2 }]++;
        ShowThirds();
        if (skipUpdate)
        {
            skipUpdate = false;
            return;
        }
        men.PlayOn();
        var y = match.GetBallPos(teamRelative: true).y;
        if (side != _teamInPos)
        {
            (_teamInPos, chevrons) = (side, 0);
            arrow.Hide();
            if (match.Speed == MatchSpeed.Slow) match.AddDelay(betweenPossessions);
        }
        var reached = y switch { >= isThere => 3, >= comesNear => 2, >= attackEntersMiddle => 1, _ => 0 };
        if (reached <= chevrons) return;
        chevrons = reached;
        if (reached < 3) Point(side, reached - 1, reached == 2 ? DisplayEvent.Attacking : DisplayEvent.Possession);
    }

    private void Kickoff()
    {
        if (skippingMatch) return;
        (skipUpdate, _teamInPos, chevrons) = (true, -1, 0);
        men.PlayOn();
        arrow.Hide();
        kickoff.Show(Texts.Get("UI_KickOff"));
    }

    private void CornerGiven(int teamIndex)
    {
        if (skippingMatch) return;
        skipUpdate = true;
        Point(teamIndex, 2, DisplayEvent.Corner);
    }

    private void FoulEvent(bool isPenalty, int card, Player challenger, Player victim)
    {
        if (skippingMatch) return;
        if (card > 0) cards.ShowCardDisplay(challenger, card);
        if (isPenalty) Point(SideOf(victim), 2, DisplayEvent.PenaltyGiven);
    }

    private void SubMade(Club club, Player on, Player off)
    {
        if (skippingMatch) return;
        skipUpdate = true;
        subs.ShowSubDisplay(club, on, off);
    }

    private void ShotMade(Player striker, bool onTarget, ShotType shotType, bool cornerAwarded)
    {
        if (skippingMatch) return;
        skipUpdate = true;
        var aside = Rng.Show.Next(0.09f, 0.2f) * (Rng.Show.Next(0, 2) == 0 ? 1 : -1);
        Shoot(striker, shotType, onTarget ? new(0.975f, 0.5f + aside * 0.2f) : new(1.02f, 0.5f + aside),
            onTarget ? DisplayEvent.Save : DisplayEvent.Miss, "");
    }

    private void GoalScored(Player scorer, ShotType shotType)
    {
        if (skippingMatch) return;
        skipUpdate = true;
        Shoot(scorer, shotType, new(1.01f, Rng.Show.Next(0.465f, 0.535f)), DisplayEvent.Goal, Name(scorer));
        if (!_shootout && !IsSeenInClip) men.Celebrate(scorer, SideOf(scorer));
    }

    /// <summary>The ball comes to him, then it flies; what became of it is told when it is there.</summary>
    private void Shoot(Player striker, ShotType shotType, System.Numerics.Vector2 to, DisplayEvent outcome, string extraText)
    {
        var (match, side) = (engine!, SideOf(striker));
        if (!GoesRight(side)) to = System.Numerics.Vector2.One - to;
        if (IsSeenInClip)
        {
            men.LayBall(to);
            Point(side, 2, outcome, extraText);
            return;
        }
        var cell = match.GetBallPos(teamRelative: true);
        var from = MenInMotion.Place(new(Math.Min((int)cell.y, 26), cell.x), GoesRight(side));
        var (wait, result) = shotType switch
        {
            ShotType.Corner => (0.75f, 1.5f),
            ShotType.Penalty when _shootout => (0.5f, 1),
            _ => (0.1f, 0.5f),
        };
        men.Shoot(from, to, wait * match.Patience, (result - wait) * match.Patience);
        if (shotType != ShotType.Corner)
            Point(side, 2, shotType == ShotType.Penalty ? DisplayEvent.PenaltyTaken : DisplayEvent.Shot, Name(striker));
        Countdown.Start(result * match.Patience, () => Point(side, 2, outcome, extraText));
    }

    private void PenaltyShootout()
    {
        _shootout = true;
        foreach (var share in shares) share.Visible = false;
        arrow.Hide();
        chevrons = 0;
    }

    private void SkipMatch()
    {
        skippingMatch = true;
        arrow.Hide();
        (chevrons, _teamInPos) = (0, -1);
        field.Repaint();
    }

    private void Point(int side, int chevron, DisplayEvent happens, string extraText = "")
    {
        if (skippingMatch) return;
        arrow.SetTeam((side == 0 ? engine!._activeFixture._homeTeam : engine!._activeFixture._awayTeam)!._clubName);
        arrow.SetEvent(GoesRight(side) ? chevronPlaces[chevron] : 1 - chevronPlaces[chevron], happens, extraText);
    }

    private static string Name(Player player) => $" - {player.GetSurname()}";
}

namespace Pitchvane.Game;

/// <summary>A player during the match: who he is, how he plays, and what has happened to him.</summary>
public sealed class MatchPlayerDisplay : Element
{
    private const float tall = 88, faceSize = 52;

    private readonly Portrait _avatar = new(faceSize);
    private readonly Text _nameText = new(Font.Bold14, align: TextAlign.Centre) { IsName = true },
        _matchRating = new(Font.Head17.Counting, Palette.Ink);
    private readonly Row _matchRatingBG = new(justify: Justify.Centre, width: 30, height: 20);
    private readonly Plate _positionText = new("", Palette.NightFaint, Font.Head14, 28, 16);
    private readonly Icon _injuryIcon = new("injured", 16, Palette.NightBad),
        _bookingIcon = new("card-filled", 16, Color.Bytes(255, 235, 4));
    private readonly Bar _fitnessSlider = new(1, height: 4);
    private Player? _player;
    private int lastMatchRating;
    private float lastFitness;

    public MatchPlayerDisplay()
    {
        var wide = Ui.IsUpright ? 62 : Ui.Size.X < 1400 ? 80 : 92;
        (Flow, Width, Height) = (Flow.Layers, wide, tall);
        _matchRatingBG.Add(_matchRating);
        Add(_avatar.At(left: (wide - faceSize) / 2, top: 0));
        Add(_matchRatingBG.Corner(3).At(right: 2, top: 4));
        Add(new Column(gap: 2) { _injuryIcon, _bookingIcon }.At(left: 4, top: 4));
        Add(new Column(gap: 2, padding: (3, 5), fill: Theme.Night.SheetAlt)
        {
            _nameText, new Row(gap: 5, justify: Justify.Centre) { _positionText, _fitnessSlider.Grow() },
        }.Corner(4).At(0, default, 0, 0));
    }

    /// <summary>Only the user's own players tell him how tired they are.</summary>
    public void SetPlayer(Player? player, bool atHome)
    {
        if (player == _player)
        {
            UpdateDisplay();
            return;
        }
        _player = player;
        if (player is not null)
        {
            _avatar.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, atHome) });
            (_nameText.Value, _positionText.Words.Value) = (player.GetSurname(), Player.GetExactRoleString(player._position));
            _fitnessSlider.Visible = MyClub is { } club && player._currentClub == club;
            (lastMatchRating, lastFitness) = (-1, -1);
        }
        UpdateDisplay();
    }

    /// <summary>Small steps of a rating or of fitness are not worth drawing.</summary>
    public void UpdateDisplay()
    {
        Visible = _player is { _lastMatchStats: not { _redCards: > 0 } };
        if (!Visible || _player is not { } player) return;
        (_injuryIcon.Visible, _bookingIcon.Visible) = (player.IsInjured(), player._lastMatchStats?._yellowCards == 1);
        if (Math.Abs(player._matchRating[0] - lastMatchRating) >= 5)
        {
            lastMatchRating = player._matchRating[0];
            _matchRating.Value = (lastMatchRating / 100f).ToString("N1", Locale.Culture);
            _matchRatingBG.Background = PlayerInfoEntry.BarColour(lastMatchRating / 1000f, Theme.Night);
        }
        var fitness = player._fitness / 100f;
        if (Math.Abs(fitness - lastFitness) < 0.05f) return;
        lastFitness = fitness;
        _avatar.Avatar.Feel(Feelings.Of(player));
        _fitnessSlider.Color = PlayerInfoEntry.BarColour(fitness, Theme.Night);
        _fitnessSlider.GoTo(fitness);
    }
}

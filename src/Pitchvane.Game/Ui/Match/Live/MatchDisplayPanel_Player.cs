namespace Pitchvane.Game;

/// <summary>Both sides man by man, each on its half of the pitch.</summary>
public sealed class MatchDisplayPanel_Player : MatchDisplayPanel
{
    private const float edge = 0.055f, middle = 0.443f, furthestBack = 0.9f, furthestAhead = 0.1f;

    private readonly MatchPlayerDisplay[][] _playerDisplays =
        [.. Enumerable.Range(0, 2).Select(_ => Enumerable.Range(0, MatchSquad.Slots).Select(_ => new MatchPlayerDisplay()).ToArray())];

    private bool _flipped, _matchSkipped;

    public MatchDisplayPanel_Player()
    {
        (Flow, Clips, Corner) = (Flow.Layers, true, 6);
        Add(new Scenery(MatchDisplayPanel_Pitch.PaintGrass));
        foreach (var side in _playerDisplays) Add(side);
    }

    public override void ChangesMade()
    {
        for (var side = 0; side < 2; side++) UpdateTeam(side);
    }

    public override void SwitchSides()
    {
        _flipped = !_flipped;
        ChangesMade();
    }

    protected override void Listen(MatchEngine match)
    {
        match.MatchUpdated_Event += MatchUpdate;
        match.SubstitutionEvent += SubMade;
        match.MatchEnded_Event += ChangesMade;
        match.SkipMatch_Event += MatchSkipped;
    }

    private void UpdateTeam(int side)
    {
        var squad = engine!.GetTeam(side);
        var places = FormationPitch.PlacesOf(squad.GetFormation(true));
        var isLeft = side == 0 != _flipped;
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var along = edge + (middle - edge) * (furthestBack - places[slot].Y) / (furthestBack - furthestAhead);
            var across = places[slot].X;
            var card = _playerDisplays[side][slot];
            card.SetPlayer(squad._activePlayers[slot], side == 0);
            card.Centred(Length.Part(isLeft ? along : 1 - along), Length.Part(isLeft ? across : 1 - across));
        }
    }

    private void MatchUpdate()
    {
        if (!_matchSkipped && IsShown) DoUpdate();
    }

    private void DoUpdate()
    {
        foreach (var side in _playerDisplays)
            foreach (var card in side) card.UpdateDisplay();
    }

    private void SubMade(Club club, Player on, Player off)
    {
        if (!_matchSkipped) ChangesMade();
    }

    private void MatchSkipped() => _matchSkipped = true;
}

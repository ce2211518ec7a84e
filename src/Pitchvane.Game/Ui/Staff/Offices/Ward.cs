namespace Pitchvane.Game;

/// <summary>A bed for everybody who is hurt; some are always free.</summary>
internal sealed class Ward : ScrollArea
{
    private const float leastBed = 262, peek = 0.4f;

    public Ward(Club club) : base(across: true)
    {
        List<Player> hurt = [.. club._squadController._allPlayers.Where(x => x.IsInjured())
            .OrderBy(x => x.GetEstimatedDaysLeftUntilRecovery())];
        var room = Reception.WallWidth / (leastBed * Reception.Unit);
        var beds = Math.Max(1, (int)(hurt.Count > (int)room ? room - peek : room));
        var width = Reception.WallWidth / (hurt.Count > beds ? beds + peek : beds);
        Add(new Row(align: Align.Stretch, grow: 1)
        {
            hurt.Select(x => new InjuredPlayerBtn(x, width)),
            Enumerable.Range(0, Math.Max(0, beds - hurt.Count)).Select(_ => new InjuredPlayerBtn(null, width)),
        });
    }
}

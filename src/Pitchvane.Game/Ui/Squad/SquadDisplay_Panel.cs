namespace Pitchvane.Game;

/// <summary>The squad on its pegs: for each position who wears the shirt, and how far behind him the next one is.</summary>
public sealed class SquadDisplay_Panel : BasePanel
{
    private const float leastColumn = 98;

    private Page page = null!;
    private ScrollArea charts = null!;

    internal override void BringIn(bool calledByManager)
    {
        MyClub?._squadController.UpdateSquadStatuses(setSquadNumbers: false);
        base.BringIn(calledByManager);
    }

    protected override Element Layout() => page = new Page("UI_SquadDepth", GoToLastPanel)
    {
        (charts = new ScrollArea(gap: 16, padding: new Sides(Right: 16))).Margin(new Sides(Right: -16)),
    };

    /// <summary>Where the window is too narrow for all positions, the rail goes on below.</summary>
    protected override void Fill()
    {
        if (MyClub is not { } club)
        {
            charts.Replace([new Label("UI_NoSquadWithoutClub", Font.Text17)]);
            return;
        }
        var players = club._squadController._allPlayers;
        var formation = club.GetStaffMember(StaffType.Manager)!._preferredFormation;
        var needed = Enumerable.Range(0, MatchSquad.Slots).Select(x => FormationManager.GetRoleForPos(formation, x)).ToHashSet();
        var wanted = SquadAdvice.GetTransferTargets(club);
        var columns = DepthChart.Order.Where(x => needed.Contains(x) || players.Exists(player => player._position == x))
            .Select(x => new DepthChart.Peg(x, players.FindAll(player => player._position == x), wanted.Contains(x))).ToList();
        var alone = columns.Count(x => x.LacksSecond);
        page.Band.Note.Value = Texts.Get(alone == 0 ? "UI_PlayerCount" : "UI_ShirtsAlone", players.Count, alone);
        var rails = (int)MathF.Ceiling(columns.Count * leastColumn / (Ui.Size.X - 90));
        charts.Replace(columns.Chunk((columns.Count + rails - 1) / rails).Select(x => new DepthChart(x)));
    }
}

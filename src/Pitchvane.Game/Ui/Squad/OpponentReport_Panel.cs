namespace Pitchvane.Game;

/// <summary>Another club as our scout sees it before a match.</summary>
public sealed class OpponentReport_Panel : BasePanel
{
    private Club? showClub;
    private readonly Row pulse = new(gap: 22, align: Align.Start);
    private Page page = null!;

    public void SetUpForClub(Club club) => showClub = club;

    protected override Element Layout() => page = new Page("UI_Squad", GoToLastPanel, actions: [pulse]);

    protected override void Fill()
    {
        if (showClub is not { } club) return;
        page.Band.Title = Phrase.Plain(club._clubName);
        page.Band.Wear(club);
        var next = FixtureManager.GetNextFixtureForClub(MyClub);
        page.Band.Note.Value = next is not null && (next._awayTeam == club || next._homeTeam == club)
            ? HomeGround.Announce(next, MyClub!)
            : "";
        var squad = club._squadController;
        pulse.Replace(Ui.IsUpright
            ? []
            : SquadPulse.InBand(club, new SquadSummary([.. squad._allPlayers.OrderByDescending(x => x._overall)], [])));
        page.Clear();
        page.Add(new OpponentScoutReportComponent(club).Grow());
    }
}

namespace Pitchvane.Game;

/// <summary>One of the pages of the club's finances. Tabs lead to the others, and the way back out of all of them.</summary>
public abstract class FinancePage : BasePanel
{
    private static readonly (Phrase Name, Func<BasePanel?> Find)[] pages =
    [
        ("UI_Overview", PanelManager.Get<FinancesPanel>), ("UI_Ledger", PanelManager.Get<FinancialBreakdown_Panel>),
        ("UI_Budgets", PanelManager.Get<BudgetsPanel>),
        ("UI_Sponsors", PanelManager.Get<CommercialSponsorshipPanel>), ("UI_Fans", PanelManager.Get<MatchdayRevenuePanel>),
    ];

    private TitleBand band = null!;
    private Choice tabs = null!;
    private Element content = null!;

    /// <summary>Behind everything, where the page is no sheet of paper.</summary>
    protected virtual Color Ground => Theme.Paper.Ground;

    protected override bool HasPurse => true;

    protected sealed override Element Layout()
    {
        tabs = new Choice(pages.Select(x => x.Name), Turn);
        band = new TitleBand("UI_Finances", GoToLastPanel, actions: [tabs]);
        content = Ui.IsUpright ? new ScrollArea() : new ElasticArea();
        return new Column(fill: Ground) { band, content };
    }

    protected sealed override void Fill()
    {
        tabs.Selected = Array.FindIndex(pages, x => x.Find() == this);
        band.Note.Value = Ui.IsUpright ? "" : Texts.Get("UI_WeekOfSeason",
            Math.Clamp(weeksInYear - DateManager.GetWeeksUntilEndOfSeason(), 1, weeksInYear), weeksInYear);
        var focus = ControlsIn(content).IndexOf(Ui.Focus!);
        content.Replace([MyClub is { } club && DataManager.CurrentUser is { } user ? Show(club, user).Grow()
            : new Column(padding: 24, grow: 1) { EmptyNote.WithoutClub("UI_NoBooksWithoutClub") }]);
        if (focus >= 0) Ui.Focus = ControlsIn(content).ElementAtOrDefault(focus);
    }

    protected abstract Element Show(Club club, PVXUser user);

    /// <summary>A page turned is no way gone: back leads to where the finances were opened.</summary>
    private void Turn(int page)
    {
        if (pages[page].Find() is { } next) GetParentGroup()?.ShowPanel(next, storePrevious: false);
    }

    private static List<Control> ControlsIn(Element element)
    {
        List<Control> found = [];
        foreach (var child in element.Children)
        {
            if (child is Control control) found.Add(control);
            found.AddRange(ControlsIn(child));
        }
        return found;
    }
}

namespace Pitchvane.Game;

/// <summary>Four agents lay their cards on the table, each with his price and what his name is worth.</summary>
public sealed class HireAgentPopUp : BasePanel
{
    private const int agentCount = 4;

    private Grid cards = null!;

    /// <summary>The user has another agent.</summary>
    public static event Action? AgentChangedEvent;

    protected override Element Layout() =>
        new PopUpSheet("UI_YourAgent", [new Button("UI_GoBack", Dismiss)], width: Ui.IsUpright ? 560 : 1040)
    {
        new Label("UI_YourAgentText", lines: 0).Soft(),
        (cards = new Grid([.. Enumerable.Repeat(Length.Rest, Ui.IsUpright ? 2 : agentCount)], gap: 14)),
    };

    protected override void Fill() => cards.Replace(Enumerable.Range(0, agentCount).Select(Card));

    private Card Card(int agent)
    {
        var face = new Portrait(120);
        face.Avatar.Show(Person.OfAgent(agent));
        var isOurs = DataManager.CurrentUser?.GetAgent() == agent;
        var price = Utils.GetAgentCost(agent);
        var hire = new PricedButton(isOurs ? "UI_WorksForYou" : "UI_Hire", isOurs ? 0 : price, () => OnAgentSelected(agent),
            style: ButtonStyle.Strong, size: ButtonSize.Normal, isAsked: true)
        { Enabled = !isOurs && DataManager.CurrentUser?._coins >= price };
        return new Card(gap: 10)
        {
            new Row(justify: Justify.Centre, fill: Palette.SheetAlt) { face },
            new Text(Utils.GetAgentName(agent), Font.Head22, align: TextAlign.Centre),
            new Text(Locale.Entry("RepBoost", $"+{Utils.GetAgentRepBoost(agent)}"), Font.Bold15, Palette.Good, TextAlign.Centre), hire,
        };
    }

    private void OnAgentSelected(int agent)
    {
        if (!StoreManager.HireAgent(agent)) return;
        AgentChangedEvent?.Invoke();
        Dismiss();
    }
}

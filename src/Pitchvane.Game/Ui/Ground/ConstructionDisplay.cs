namespace Pitchvane.Game;

/// <summary>How far a job has got, and the way to speed it up.</summary>
internal sealed class ConstructionDisplay : Column
{
    /// <summary>Up to here days are counted, then weeks.</summary>
    private const int fourWeeks = 28;

    public ConstructionDisplay(ConstructionJob job, Action expedited) : base(gap: 10)
    {
        var done = (float)job._daysPassed / job._jobLength;
        var price = StoreManager.GetExpeditePrice(job);
        Add(new Bar(done, Palette.Warn, 10));
        Add(new Row { new Text(Locale.PerCent((int)(done * 100)), Font.Bold15).Grow(), new Text(Left(job)).Soft() });
        if (UpgradeOffer.GetVeto(job._jobType, 0) is { } veto) Add(new Text(veto, lines: 0));
        else if (!job._expedited && job.GetRemainingJobDuration() > 1)
        {
            Add(new Label("ExpeditingDevelopmentSpeedUp", Font.Text14, lines: 0).Soft());
            Add(new PricedButton("UI_SpeedUp", price, () =>
            {
                if (StoreManager.PurchaseExpeditedConstruction(job, price)) expedited();
            }, size: ButtonSize.Normal));
        }
    }

    public static string Left(ConstructionJob job)
    {
        var days = job.GetRemainingDays();
        return days > fourWeeks
            ? Texts.Get("RemainingDurationAmountWeeks", job.GetRemainingWeeks())
            : Texts.Get("RemainingDurationAmountDays", days);
    }
}

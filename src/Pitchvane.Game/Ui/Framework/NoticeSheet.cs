namespace Pitchvane.Game;

/// <summary>What a scene's notice says, on a small sheet over everything else. It locks nothing.</summary>
public sealed class NoticeSheet : Row
{
    private const float SlideTime = 0.2f;

    private readonly NotificationPopUp notice;
    private readonly Text titleText = new(Font.Bold17, lines: 2), messageText = new(Font.Text15, lines: 2);

    public NoticeSheet(NotificationPopUp notice) : base(gap: 16, padding: (14, 20), fill: Palette.Ink)
    {
        this.notice = notice;
        Theme = Theme.On(Palette.Ink);
        this.Corner(4).Frame(Palette.Lime, 1.5f).Most(width: 560).At(top: 80, right: 24); // scores stand in the middle
        Add([new Icon("bell", color: Palette.Lime), new Column { titleText, messageText }]);
    }

    public void Update()
    {
        (titleText.Value, messageText.Value, messageText.Visible) = (notice.Title, notice.Message, notice.Message.Length > 0);
        if (!notice.IsShown) Remove();
        else if (Parent is null)
        {
            Ui.Top.Add(this);
            Motion.Start(SlideTime, x => (Alpha, Offset) = (x, new(0, -12 * (1 - x))));
        }
    }
}

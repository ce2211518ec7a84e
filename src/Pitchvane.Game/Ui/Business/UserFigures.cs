namespace Pitchvane.Game;

/// <summary>The user's coins; nothing while he has none.</summary>
public sealed class CurrencyDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(font, color, align)
{
    protected override string Read(PVXUser user) => user._coins.ToString("#,#");

    protected override void Listen(PVXUser user, bool on)
    {
        if (on) user.BalanceChanged += UpdateText;
        else user.BalanceChanged -= UpdateText;
    }
}

public sealed class DirectorPointsDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(font, color, align)
{
    protected override string Read(PVXUser user) => user._directorsPoints.ToString("#,0");

    protected override void Listen(PVXUser user, bool on)
    {
        if (on) user.DPBalanceChanged += UpdateText;
        else user.DPBalanceChanged -= UpdateText;
    }
}

/// <summary>The name of the user's coaching qualification.</summary>
public sealed class BadgeDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(font, color, align)
{
    protected override string Read(PVXUser user) => user.GetCoachingLevelString();

    protected override void Listen(PVXUser user, bool on)
    {
        if (on) user.BadgeChanged += UpdateText;
        else user.BadgeChanged -= UpdateText;
    }
}

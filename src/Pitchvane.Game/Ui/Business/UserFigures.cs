namespace Pitchvane.Game;

/// <summary>The user's coins; nothing while he has none.</summary>
public sealed class CurrencyDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(x => x._coins == 0 ? "" : Locale.Number(x._coins), (x, told) => x.BalanceChanged += told,
        (x, told) => x.BalanceChanged -= told, font, color, align);

public sealed class DirectorPointsDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(x => Locale.Number(x._directorsPoints), (x, told) => x.DPBalanceChanged += told, (x, told) => x.DPBalanceChanged -= told,
        font, color, align);

/// <summary>The name of the user's coaching qualification.</summary>
public sealed class BadgeDisplay(Font? font = null, Color? color = null, TextAlign align = TextAlign.Left)
    : UserFigure(x => x.GetCoachingLevelString(), (x, told) => x.BadgeChanged += told, (x, told) => x.BadgeChanged -= told, font, color,
        align);

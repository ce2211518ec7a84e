namespace Pitchvane.Game;

/// <summary>What keeps a player from playing, or brought him here, each with its icon.</summary>
public static class PlayerStates
{
    public static IEnumerable<Element> Of(Player player, Theme colours)
    {
        if (player.IsCaptain())
            yield return State("captain", colours == Theme.Night ? Palette.Lime : colours.Text, Texts.Get("UI_Captain"));
        if (player._currentClub is { } club && club == MyClub && club._squadController.GetPenaltyTaker() == player)
            yield return State("penalty", colours == Theme.Night ? Palette.Lime : colours.Text, Texts.Get("UI_PenaltyTaker"));
        if (player.IsInjured())
            yield return State("injured", colours.Bad,
                Texts.Get("InjuredExpectedReturn", player.GetEstimatedDaysLeftUntilRecoveryString()));
        if (player.IsSuspended()) yield return State("suspended", colours.Bad, Texts.Get("Suspension", player.GetBanDuration()));
        if (player._onInternationalDuty) yield return State("international", colours.Good, Texts.Get("UI_OnInternationalDuty"));
        if (player.IsOnLoan() && player.Owner is { } owner)
            yield return State("on-loan", colours.Warn, Texts.Get("OnLoanFrom", owner._clubName) + " · "
                + Texts.Get("ExpiryShort", Locale.Date(player.GetLoanExpiryDate())));
    }

    private static Row State(IconName icon, Color colour, string words) => new(gap: 6) { new Icon(icon, 18, colour), new Text(words) };
}

using static Pitchvane.Game.PlayStyle;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Asking another club to lend one of its players.</summary>
public static class LoanApproach
{
    public static bool CanAsk(Player player) => MyClub is { } club && player._currentClub is { } owner && owner != club
        && !player.IsInjured() && player.IsPlayerLoanableByClub(club, includeUnlistedProspects: true);

    /// <summary>He would come if he was asked.</summary>
    public static bool IsOpenTo(Player player, Club club) => player.IsPlayerLoanableByClub(club, includeUnlistedProspects: true)
        && WouldFitIn(player, club) && club.CanClubSignPlayer(player) == Utils.ForeignPlayerPolicy.NoRestriction;

    /// <summary>False when somebody has said why not.</summary>
    public static bool IsWelcome(Player player)
    {
        if (MyClub is not { } club) return false;
        if (BoardVeto.OfSigning(player, club, forLoan: true) is { } objection) PanelManager.ShowWarning(club, objection);
        else if (player.IsOnLoan()) PanelManager.ShowWarning(Utils.GetAgent(player), Texts.Get("NotAcceptingOffersForPlayerNow"));
        else if (!club._squadController.CanLoan())
            PanelManager.ShowWarning(
                DataManager.CurrentUser is { InBoardroom: true } && club.GetStaffMember(StaffType.Manager) is { } manager ? manager : club,
                Texts.Get("UnableToLoan"));
        else if (!WouldFitIn(player, club))
            PanelManager.ShowTickerTapeMessage(player._currentClub, TickerTapePanelType.LoanApproachDeclined,
                null, "ButtonOkay", carries: player);
        else return true;
        return false;
    }

    /// <summary>A loan is too short to learn another kind of football; whom nobody needs doesn't mind.</summary>
    public static bool WouldFitIn(Player player, Club club)
    {
        var manager = club.GetStaffMember(StaffType.Manager);
        var ours = (PlayStyle)(manager?.GetPreferredPlaystyle(withoutIntervention: false) ?? club._playingStyle);
        return player._squadStatus == SquadStatus.Surplus || (PlayStyle)player._preferredPlaystyle switch
        {
            Possession => ours == Possession,
            Direct => ours != Possession,
            LongBall => ours is not (Possession or Counter),
            Counter => ours is not (Possession or LongBall),
            _ => true,
        };
    }
}

using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>How the user would like somebody to play. His own manager obeys him in the dugout; in the boardroom he has his pride.</summary>
public sealed class TacticsProposal(Staff staff)
{
    public FormationID Formation { get; set; } = staff._preferredFormation;

    public PlayStyle PlayStyle { get; set; } =
        (PlayStyle)Math.Clamp((int)staff._preferredPlaystyle, (int)PlayStyle.Possession, (int)PlayStyle.Counter);

    public Mentality Mentality { get; set; } = staff._mentality;

    public DefensiveTactic Defending { get; set; } = staff._tactic;

    public ShootingTactic Shooting { get; set; } = staff._shootingTactic;

    public Final3rdTactic FinalThird { get; set; } = staff._final3rdTactic;

    public ExploitTactic Exploit { get; set; } = staff._exploitTactic;

    private TacticsWish Wish => new(Formation, Mentality, Defending, Shooting, FinalThird, Exploit);

    public void Submit()
    {
        var user = DataManager.CurrentUser!;
        user.userMessageData.WeekSuggestTacticsUsed = DateManager.GetWeek();
        var isOurManager = staff.GetStaffRole(true) == StaffType.Manager && staff._currentClub == MyClub;
        if (!user.InBoardroom && isOurManager)
        {
            Adopt();
            user.AdoptTactics(staff);
        }
        else if (isOurManager && ForcedTactics.IsRunning)
        {
            PanelManager.ShowTickerTapeMessage(staff, ManagerForceTacticsAgree, null, "ButtonOkay", -1);
            ForcedTactics.Change(staff, Wish);
        }
        else if (staff._personality == Staff.Controlling)
            PanelManager.ShowTickerTapeMessage(staff, ManagerForceTacticsDisagree, null, "ButtonOkay", -1);
        else if (staff._personality >= Staff.Flexible)
            PanelManager.ShowTickerTapeMessage(staff, ManagerForceTacticsDisagree, "ButtonOkay", "ConvinceManager", -1, Wish);
        else
        {
            PanelManager.ShowTickerTapeMessage(staff, ManagerForceTacticsAgree, null, "ButtonOkay", -1);
            Adopt();
        }
    }

    private void Adopt()
    {
        (staff._preferredPlaystyle, staff._preferredFormation) = ((sbyte)PlayStyle, Formation);
        (staff._mentality, staff._tactic) = (Mentality, Defending);
        (staff._shootingTactic, staff._final3rdTactic, staff._exploitTactic) = (Shooting, FinalThird, Exploit);
        MoraleManager.AdjustMoraleAfterForcingTactics(staff);
        TickerTapePopUp.TacticsChanged();
    }
}

using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;

namespace Pitchvane.Game;

public sealed partial class MatchDayPrePressConference
{
    public enum Tone { Positive, Negative, Neutral }

    /// <summary>Who takes an answer to heart.</summary>
    public enum Listener { Manager, Staff, Players, Board, Fans, Subject }

    /// <summary>What an answer does to the manager, all staff, all players, the board, the fans, and the player in question.</summary>
    private readonly record struct Effect(
        float Manager = 0, float Staff = 0, float Players = 0, float Board = 0, float Fans = 0, float Subject = 0);

    private static readonly Effect
        nothing = default,
        lifted = new(Manager: 2, Players: 2),
        hurt = new(Manager: -2, Players: -2),
        deeplyHurt = new(Manager: -5, Players: -5),
        everybodyLifted = new(Staff: 2, Players: 2),
        everybodyHurt = new(Staff: -5, Players: -5),
        rousing = new(Players: 2, Fans: 1),
        sober = new(Staff: 2, Board: 1);

    private static readonly Effect[] attackOrDefend = [rousing, sober, nothing];

    /// <summary>For a positive, a negative and a neutral answer. What is not listed changes nothing.</summary>
    private static readonly Dictionary<PreConferenceType, Effect[]> effects = new()
    {
        [ThoughtsOnManager] = [new(Manager: 2), new(Manager: -5), nothing],
        [General1] = [new(Players: 2), sober, nothing],
        [General2] = [lifted, hurt, nothing],
        [General3] = [lifted, deeplyHurt, nothing],
        [General4] = [lifted, deeplyHurt, nothing],
        [General5] = [everybodyLifted, everybodyHurt, nothing],
        [General6] = [lifted, hurt, nothing],
        [ManagerLowerThanSquad] = [new(Manager: 2), new(Manager: -5), nothing],
        [ManagerHigherThanSquad] = [lifted, rousing, nothing],
        [FinancialIssues] = [new(Board: 2), new(Board: -5), nothing],
        [LowPlayerMorale1] = [lifted, deeplyHurt, nothing],
        [LowPlayerMorale2] = [lifted, hurt, nothing],
        [Points1] = [lifted, deeplyHurt, nothing],
        [Points2] = [lifted, deeplyHurt, nothing],
        [Points3] = [lifted, deeplyHurt, nothing],
        [BoardConfInManager1] = [new(Manager: 5), new(Manager: -2), nothing],
        [BoardConfInManager2] = [new(Manager: 5), new(Manager: -5), nothing],
        [FansConfInYou] = [new(Fans: 5), new(Fans: -5), nothing],
        [BoardConf] = [new(Board: 5), new(Board: -5), nothing],
        [BehindExpectations] = [everybodyLifted, everybodyHurt, nothing],
        [ManagerMorale] = [new(Manager: 2), new(Manager: -5), nothing],
        [FansConfInManager1] = [new(Board: -2), new(Board: 2), nothing],
        [FansConfInManager2] = [new(Board: -5), new(Board: 5), nothing],
        [ManagerNoConfidence1] = [new(Manager: 2), new(Manager: -5), nothing],
        [ManagerNoConfidence2] = [new(Board: 2), new(Board: -5), nothing],
        [BigGame] = [new(Staff: 5, Players: 5), everybodyLifted, nothing],
        [BigGame1] = [new(Staff: 5, Players: 5), everybodyLifted, nothing],
        [SoldFirstStringPlayer] = [new(Players: 5), new(Players: -5), nothing],
        [NoMajorAdditions] = [new(Players: 5), new(Players: -5, Board: -5, Fans: -5), nothing],
        [ManagerChange] = [lifted, hurt, nothing],
        [PressConfQ1] = [new(Board: 1), new(Fans: 1), new(Fans: -1)],
        [PressConfQ2] = [new(Fans: 1), new(Fans: -1), nothing],
        [PressConfQ3] = [nothing, new(Fans: -1), new(Fans: -1)],
        [PressConfQ4] = [new(Board: 1), new(Board: -1), nothing],
        [PressConfQ5] = [new(Fans: 1), nothing, new(Fans: -1)],
        [PressConfQ6] = [new(Subject: -1), new(Fans: -1), nothing],
        [PressConfQ7] = [new(Board: 1), new(Fans: 1), new(Board: -1)],
        [PressConfQ8] = [new(Manager: 1), new(Manager: -1), new(Manager: -1)],
        [PressConfQ9] = [new(Subject: 2), new(Staff: 1), nothing],
        [PressConfQ10] = [new(Fans: 1), new(Fans: -1), new(Fans: -1)],
        [PressConfQ11] = [nothing, new(Manager: 2), nothing],
        [OpponentAbove] = attackOrDefend,
        [OpponentBelow] = [new(Board: 1, Fans: 1), new(Players: 2), nothing],
        [PressConfCanYouKeepStriker] = [new(Fans: 2), new(Board: 2, Subject: -1), nothing],
        [PressConf2LGoodLeadQ1] = attackOrDefend,
        [PressConf2LGoodLeadQ2] = attackOrDefend,
        [PressConf2LeadQ1] = attackOrDefend,
        [PressConf2LeadQ2] = attackOrDefend,
        [PressConf2LevelQ1] = attackOrDefend,
        [PressConf2LevelQ2] = attackOrDefend,
        [PressConf2behindQ1] = attackOrDefend,
        [PressConf2behindQ2] = attackOrDefend,
        [PressConf2behindalotQ1] = attackOrDefend,
        [PressConf2behindalotQ2] = attackOrDefend,
        [PressConfOwnerQ1] = [new(Fans: 5), new(Fans: -10), nothing],
        [PressConfOwnerAdminQ] = [new(Fans: 10), new(Fans: -5), nothing],
    };

    /// <summary>A new manager pleases the fans whatever he says.</summary>
    public static void Apply(PreConferenceType question, Tone answer, Club club)
    {
        if (question != PressConfYouAppointMan) Apply(effects.GetValueOrDefault(question)?[(int)answer] ?? nothing, club);
        else if (answer != Tone.Neutral)
            MoraleManager.UpdateFansConfidenceInYou(answer == Tone.Positive ? Rng.Next(1, 10) : Rng.Next(3, 6));
    }

    /// <summary>
    /// Whom an answer lifts or hurts, and by how much; never the user himself. What a new manager does to the fans nobody knows before.
    /// </summary>
    public static IEnumerable<(Listener Who, float By)> Foresee(PreConferenceType question, Tone answer)
    {
        var (manager, staff, players, board, fans, subject) = effects.GetValueOrDefault(question)?[(int)answer] ?? nothing;
        var isOwnBoard = DataManager.CurrentUser is { userRole: PVXUser.UserRole.Chairman };
        (Listener Who, float By)[] all = [(Listener.Manager, InDugout ? 0 : manager), (Listener.Staff, staff), (Listener.Players, players),
            (Listener.Board, isOwnBoard ? 0 : board), (Listener.Fans, fans), (Listener.Subject, Subject is null ? 0 : subject)];
        return all.Where(x => x.By != 0);
    }

    private static void Apply(Effect effect, Club club)
    {
        if (effect.Manager != 0) MoraleManager.AdjustStaffMoraleByPercentage(club, StaffType.Manager, effect.Manager);
        if (effect.Staff != 0) MoraleManager.AdjustAllStaffMoraleByPercentage(club, effect.Staff);
        if (effect.Players != 0) MoraleManager.AdjustAllPlayersMoraleByPrecentage(club, effect.Players);
        if (effect.Board != 0) MoraleManager.UpdateBoardConfidenceInYou(effect.Board);
        if (effect.Fans != 0) MoraleManager.UpdateFansConfidenceInYou(effect.Fans);
        if (effect.Subject != 0 && Subject is { } player) MoraleManager.AdjustPlayersMorale(player, effect.Subject);
    }
}

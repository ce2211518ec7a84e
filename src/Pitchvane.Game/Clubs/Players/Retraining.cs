using static Pitchvane.Game.PlayerRetrainingTimer;
using static Pitchvane.Game.StoreManager.PurchaseID;

namespace Pitchvane.Game;

/// <summary>Three months of extra work make a player at home in another position, or a little better at something.</summary>
public static class Retraining
{
    public const int Days = 90;

    private const int oldest = 32, easyAge = 26, outfieldLimit = 85, keeperLimit = 90;
    private const float leastMorale = 40, leastFactor = 0.1f;

    private static readonly StoreManager.PurchaseID[] places =
        [RetrainPlayerFirstPos, RetrainPlayerSecondPos, RetrainPlayerThirdPos, RetrainPlayerFourthPos];

    /// <summary>A position with his rating there, or an attribute as it is and as it will be.</summary>
    public sealed record Course(TrainingType Type, PlayingPosition Position, int Now, int After, int Price);

    /// <summary>He is ours, and not at it already.</summary>
    public static bool CanBeAsked(Player player) => MyClub is { } club && player._currentClub == club && !player.IsOnLoan()
        && DataManager.CurrentUser?.GetPlayerRetrainingTimer(player._pID) is null;

    /// <summary>False when somebody has said why not.</summary>
    public static bool IsWilling(Player player)
    {
        if (DateManager.gameDate.Month == 6)
        {
            PanelManager.ShowWarning(MyClub, Texts.Get("NoSecialistTrainingOnVacation"));
            return false;
        }
        if (player.GetRemainingContractDays() >= Math.Max(player.GetDaysToContractDeadline(), Days) && !player.GetWontRenewContract()
            && player._morale >= leastMorale && !player.IsInjured() && player.GetAge() <= oldest
            && DataManager.UserMsgData()?.playersTrainedThisSeason.Contains(player._pID) != true && GetCourses(player).Any()) return true;
        PanelManager.ShowWarning(player, Texts.Get("NotInterestedInSpecialistTraining"));
        return false;
    }

    /// <summary>Attributes can be worked on once he has fully grown.</summary>
    public static IEnumerable<Course> GetCourses(Player player)
    {
        player.GetPotentialPositions(out var positions, out var ratings);
        for (var i = 0; i < positions.Count; i++)
            yield return new(TrainingType.newPosition, positions[i], ratings[i], ratings[i], GetRetrainingCost(player, i));
        if (!player.IsPlayerAtPeakGrowth()) yield break;
        (TrainingType Type, float Value)[] attributes = player.GetRole() == PlayerRole.GoalKeeper
            ? [(TrainingType.attributeGK, player.GetGoalkeeping())]
            : [(TrainingType.attributeDef, player.GetDefending()), (TrainingType.attributeMid, player.GetMidfielding()),
                (TrainingType.attributeAtt, player.GetAttacking()), (TrainingType.attributeFin, player.GetFinishing())];
        foreach (var (type, value) in attributes)
            if (value < (type == TrainingType.attributeGK ? keeperLimit : outfieldLimit))
                yield return new(type, PlayingPosition.Count, (int)value, (int)(value + StoreManager.GetAttributeTrainingPoints()),
                    StoreManager.GetAttributeTrainingCost());
    }

    /// <summary>The older, the dearer. The head coach tells when it begins. False when there are too few coins.</summary>
    public static bool Begin(Player player, Course course)
    {
        if (DataManager.CurrentUser is not { } user || !user.SpendCoins(course.Price)) return false;
        user.AddRetrainingTimer(player, Days, course.Type, course.Position);
        return true;
    }

    /// <param name="place">Which of his other positions it is, the best first.</param>
    public static int GetRetrainingCost(Player player, int place) =>
        (int)(StoreManager.GetBasePrice(places[place]) * (decimal)Math.Max(leastFactor, 1.1f + 0.1f * (player.GetAge() - easyAge)));
}

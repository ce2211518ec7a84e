namespace Pitchvane.Game;

/// <summary>What it costs in directors' points to change somebody's mind.</summary>
public static partial class StoreManager
{
    private static Club? MyClub => GameController.Instance?._myClub;

    public static int GetAgentBribeCost(int agent, Player player) =>
        GetGap(player.GetRoundedOverllRatingWithPotential(), player.GetAttractiveness(MyClub));

    public static int GetAgentBribeCost(int agent, Staff staff) => MyClub is { } club ? GetGap(staff.GetRating(), staff.GetAttractiveness(club)) : 1;

    public static int GetPersuadeContractRenewCost(Player player) => GetRenewCost(player.GetRoundedOverallRating());

    public static int GetPersuadeContractRenewCost(Staff staff) => GetRenewCost(staff.GetRating());

    public static int GetPersuadeFacilitiesGoodEnoughCost(Staff staff) => 2;

    public static int GetPersuadeManagerChangeTacticsCost(Staff? manager) => 2;

    public static int GetBackManagerCost(Club club) => Math.Max(club._boardStyle - 1, 2);

    /// <summary>In coins.</summary>
    public static int GetOverdraftCost() => 8000;

    private static int GetGap(float rating, float attractiveness) => Math.Max((int)rating + 1 - (int)MathF.Ceiling(attractiveness), 1);

    private static int GetRenewCost(int rating) => Math.Clamp(rating - (MyClub?.GetClubRating() ?? 0) + 2, 2, 7);
}

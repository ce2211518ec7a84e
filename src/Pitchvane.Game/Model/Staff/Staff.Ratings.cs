/*
 * Gives the stored _rating as the answer for any role; the methods that set or adjust it leave it
 * unchanged.
 */
namespace Pitchvane.Game;

public sealed partial class Staff
{
    /// <summary>
    /// The sbyte widens to float without loss. RatePool calls this once for each person in the pool
    /// for a role, so work added here is multiplied by the pool's size.
    /// </summary>
    [NotYet("ratings from five attributes")]
    public float GetRatingForRole(StaffType role) => _rating;

    [NotYet("the rating in his present role")]
    public sbyte GetRating() => _rating;

    [NotYet("ratings from five attributes")]
    public void SetRating(int baseRating, StaffType role) { }

    [NotYet("ratings from five attributes")]
    public void AdjustRatingByAmount(int change) { }

    [NotYet("ratings from five attributes")]
    public void IncreaseStaffRatingAfterTraining() { }

    [NotYet("ratings from five attributes")]
    public void InitialiseAsNewStaffMember(string name, int rating, Country country, StaffType position) { }
}

namespace Pitchvane.Game;

/// <summary>What lifts, or spoils, the mood and shape of a whole squad.</summary>
public partial class SquadController
{
    public void BoostSquadMoraleByAmount(float amount)
    {
        foreach (var player in _allPlayers) player._morale = Math.Min(player._morale + amount, 100);
    }

    public void BoostSquadFitnessByAmount(float amount)
    {
        foreach (var player in _allPlayers)
            if (!player.IsInjured()) player.ApplyFitnessChange(amount);
    }

    public void BoostSquadSharpnessByAmount(float amount)
    {
        foreach (var player in _allPlayers)
            if (!player.IsInjured()) player.AdjustMatchSharpness(amount);
    }

    public void BoostSquadBehaviourByAmount(float amount)
    {
        foreach (var player in _allPlayers) player.AdjustBehaviourByAmount(amount);
    }

    public void SendPlayersToFitnessCamp()
    {
        foreach (var player in _allPlayers)
            if (!player.IsInjured()) player._fitness = Math.Min(player._fitness * 1.8f, 100);
    }

    /// <summary>How a squad takes a user who may not be of its class.</summary>
    public void AdjustSquadMoraleForAnyClubMode()
    {
        var change = (DataManager.CurrentUser?.GetRating() ?? 0) - _parentClub.GetClubRating();
        foreach (var player in _allPlayers) player._morale = Math.Clamp(player._morale + change, 45, 85);
    }

    /// <summary>Whether somebody of the first eleven could do with a boost before the match.</summary>
    public bool RequestPlayerBoostPreMatch() => _allPlayers.Exists(x => x._squadStatus == SquadStatus.FirstString && !x.IsInjured()
        && (x._matchSharpness < StoreManager.sharpnessRequiredForBoost || x._fitness < StoreManager.fitnessRequiredForBoost));

    /// <summary>Characters count, the captain's and the worst one's most, and the mood scales them.</summary>
    public float GetDressingRoomRating()
    {
        var captain = GetCaptain();
        int sum = 0, lowest = 100;
        foreach (var player in _allPlayers)
        {
            sum += player._personality;
            lowest = Math.Min(lowest, player._personality);
        }
        return (6f * lowest + sum + 4 * (captain?._personality ?? 0)) / (_allPlayers.Count + 10) * (0.65f + 0.005f * GetSquadMorale());
    }

    public string GetDressingRoomRatingString() => Utils.GetDressingRoomString(GetDressingRoomRating());

    public string GetDressingRoomRatingExtraInfoString() => Utils.GetDressingRoomExtraInfoString(GetDressingRoomRating());

    /// <summary>A good dressing room makes strong characters behave better, a bad one weak characters worse.</summary>
    public void UpdateDressingRoom()
    {
        var rating = GetDressingRoomRating();
        if (rating == 50) return;
        var strength = (rating >= 50 ? rating : 100 - rating) / 200;
        foreach (var player in _allPlayers)
        {
            var change = strength * (rating > 50 ? player._personality / 100f : player._personality / 100f - 1);
            // Behaviour is a whole number, so a fraction of a point is the chance of a whole one.
            player.AdjustBehaviourByAmount(MathF.Floor(change + Rng.Next(0f, 1f)));
        }
    }
}

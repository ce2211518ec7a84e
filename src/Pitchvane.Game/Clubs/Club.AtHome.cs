namespace Pitchvane.Game;

/// <summary>How good a club is among those of its country, whatever that country is worth abroad.</summary>
public sealed partial class Club
{
    private const int modestClubs = 3;

    /// <summary>The weakest of every country can't be choosy: they give somebody his first job.</summary>
    public bool IsModest => CountWeakerAtHome() < modestClubs;

    /// <summary>0 for the best squad of the country, 1 for the weakest.</summary>
    public float GetDepthAtHome()
    {
        var others = DataManager.Clubs.Count(IsCompatriot) - 1;
        return others < 1 ? 0 : Math.Max(1 - (float)CountWeakerAtHome() / others, 0);
    }

    /// <summary>Two of the same rating are told apart, so that there is always one order.</summary>
    private int CountWeakerAtHome()
    {
        var own = (GetClubRating(), _clubID);
        return DataManager.Clubs.Count(x => IsCompatriot(x) && (x.GetClubRating(), x._clubID).CompareTo(own) < 0);
    }

    private bool IsCompatriot(Club other) => other._countryID == _countryID && other._currentLeague is not null;
}

namespace Pitchvane.Game;

/// <summary>A club's stadium on paper, with its seats in the club's colour.</summary>
internal sealed class StadiumView : Layers
{
    public StadiumView(Club club)
    {
        MinHeight = 180;
        var tier = Math.Min(club.GetStadiumTier(), Club.GetMaxStadiumTier());
        Add(new Image(AvatarManager._stadiums[tier - 1], Length.Part(1), Length.Part(1)));
        var seats = AvatarManager.GetSeats(tier, club.GetSeatingTier());
        Add(new Image(seats, Length.Part(1), Length.Part(1), tint: Utils.HexToColor(club._color1)));
    }
}

/// <summary>Its training ground and its academy, which share one picture.</summary>
internal sealed class TrainingGroundDisplay : Layers
{
    public TrainingGroundDisplay(Club club)
    {
        MinHeight = 180;
        var (training, academy) = (club._trainingLevel, club._youthLevel);
        // Some clubs began with an academy that has run ahead; there is no picture of that.
        if (training - academy is < 0 or > 1) academy = training;
        Add(new Image(AvatarManager._trainingGrounds[training + academy - 2], Length.Part(1), Length.Part(1)));
    }
}

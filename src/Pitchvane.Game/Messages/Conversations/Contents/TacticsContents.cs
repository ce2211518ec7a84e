namespace Pitchvane.Game;

/// <summary>How the team plays from now on; after a promotion only the formation is new.</summary>
public sealed record NewTactics(FormationID Formation, Mentality Mentality, DefensiveTactic Defending) : ITalkContent
{
    public static NewTactics Of(TickerTapeEntry talk) =>
        new((FormationID)talk.param1, (Mentality)talk.param2, (DefensiveTactic)talk.param3);

    public void WriteTo(TickerTapeEntry talk) =>
        (talk.param1, talk.param2, talk.param3) = ((int)Formation, (int)Mentality, (int)Defending);
}

/// <summary>How the user would have the manager play. Saves keep a bit for each choice; what is null he leaves to him.</summary>
public sealed record TacticsWish(FormationID? Formation, Mentality? Mentality, DefensiveTactic? Defending, ShootingTactic? Shooting,
    Final3rdTactic? FinalThird, ExploitTactic? Exploit) : ITalkContent
{
    public static TacticsWish Of(TickerTapeEntry talk)
    {
        return new(talk.param2 < 0 ? null : (FormationID)talk.param2, (Mentality?)Read(0, 3), (DefensiveTactic?)Read(3, 3),
            (ShootingTactic?)Read(6, 3), (Final3rdTactic?)Read(9, 3), (ExploitTactic?)Read(12, 5));

        int? Read(int first, int count) => (talk.param1 >> first & ((1 << count) - 1)) is > 0 and var chosen ? int.Log2(chosen) : null;
    }

    public void WriteTo(TickerTapeEntry talk)
    {
        talk.param1 = Bit(0, (int?)Mentality) | Bit(3, (int?)Defending) | Bit(6, (int?)Shooting) | Bit(9, (int?)FinalThird)
            | Bit(12, (int?)Exploit);
        talk.param2 = (int?)Formation ?? -1;

        static int Bit(int first, int? choice) => choice is { } at ? 1 << first + at : 0;
    }
}

/// <summary>A way to play football, by its number.</summary>
public sealed record PlayingStyle(int Style) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Style;
}

/// <summary>How hard the squad trains: from 0, the hardest, to 2.</summary>
public sealed record TrainingLoad(int Intensity) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Intensity;
}

/// <summary>Whether the user is content with the manager's month.</summary>
public sealed record MonthsVerdict(bool IsGood) : ITalkContent
{
    public static bool Of(TickerTapeEntry talk) => talk.param1 != 0;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = IsGood ? 1 : 0;
}

/// <summary>The month that is to be planned.</summary>
public sealed record MonthAhead(int Month) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Month;
}

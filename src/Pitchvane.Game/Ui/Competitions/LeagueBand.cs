namespace Pitchvane.Game;

public static class LeagueBand
{
    /// <summary>What the season's end holds for a place.</summary>
    public static (Color? Colour, Phrase Name) Of(League league, int clubs, int index)
    {
        var safe = clubs - league.GetRelegationCount(automaticOnly: true);
        if (index >= safe) return (Palette.Bad, "UI_BandRelegation");
        if (index >= safe - league.RelegationPlayoffCount()) return (Palette.Warn, "UI_BandRelegationPlayOff");
        var (best, next) = league._tier < 2
            ? (CompetitionManager.GetGuaranteedCLOrCopaQualifiers(league._country),
                CompetitionManager.GetGuaranteedEuropaQualifiers(league._country))
            : (league.GetPromotionCount(automaticOnly: true), league.PromotionPlayoffCount());
        if (index < best) return (Palette.Good, league._tier > 1 ? "UI_BandPromotion"
            : NameOf(Catalogue.Copa.IsFor(league._country) ? Catalogue.Copa : Catalogue.ChampionsLeague));
        return index < best + next
            ? (Color.Hex(0xC9A227), league._tier < 2 ? NameOf(Catalogue.EuropaLeague) : "UI_BandPlayOffs") : (null, "");
    }

    private static Phrase NameOf(ContinentalPlan cup) => Phrase.Plain(CompetitionManager.GetCompetitionName(cup.ID));
}

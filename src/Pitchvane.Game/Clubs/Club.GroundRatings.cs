namespace Pitchvane.Game;

/// <summary>What people say of the club's grounds: one word, or a sentence around it.</summary>
public sealed partial class Club
{
    public string GetStadiumRatingString(bool includePrefix)
    {
        var capacity = GetCapacity(false);
        var word = (capacity == 0 ? 2 : GetTicketDemand() / capacity) switch { 0 => "Adequate", 1 => "Excellent", _ => "Inadequate" };
        return Say(word, includePrefix, "ClubsStadiumRatedAs");
    }

    public string GetStadiumFacilitiesRatingString(bool includePrefix) =>
        Say(RateFacility(_facilitiesLevel), includePrefix, "FacilitiesAtStadiumRatedAs");

    public string GetTrainingGroundRatingString(bool includePrefix) =>
        Say(RateFacility(_trainingLevel), includePrefix, "ClubsTrainingGroundRatedAs");

    public string GetAcademyRatingString(bool includePrefix) =>
        Say(RateFacility(_youthLevel), includePrefix, "ClubsAcademyFacilitiesRatedAs");

    public string GetFitnessFacilitiesRatingString(bool includePrefix) => Say("Adequate", includePrefix, "ClubsAcademyFacilitiesRatedAs");

    public string GetMedicalFacilitiesRatingString(bool includePrefix) => Say("Adequate", includePrefix, "ClubsAcademyFacilitiesRatedAs");

    private Phrase RateFacility(int level) => HasRoomFor(level) ? "Inadequate" : "Adequate";

    private static string Say(Phrase word, bool includePrefix, Phrase sentence) =>
        includePrefix ? Texts.Get(sentence, Texts.Get(word)) : Texts.Get(word);
}

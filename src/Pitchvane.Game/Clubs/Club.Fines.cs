namespace Pitchvane.Game;

public sealed partial class Club
{
    /// <summary>What the club is fined for, and from the academy on, what goes wrong there.</summary>
    public enum FineClubMessages
    {
        FineAccountIr, FineEmployee, FineFans, FineHealth, FinePlayers, IncAcademy, IncClubShop, IncFacilities, IncFitness, IncFlooding,
        IncFloodlights, IncMedical, IncOffices, IncPitchRep, IncStadium, IncTrainingGround, Max,
    }

    private static readonly PhraseFamily<FineClubMessages> fineTexts = new("{0}",
        Enum.GetValues<FineClubMessages>().Where(x => x != FineClubMessages.Max));

    public static string GetClubFineString(FineClubMessages message) => fineTexts.Has(message) ? Texts.Get(fineTexts[message]) : "";
}

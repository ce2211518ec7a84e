using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>How hard the squad works, who breaks down, and who is fit for the next match.</summary>
internal sealed partial class ClubDay
{
    /// <summary>Before a match: a squad that leaves later is not back in time.</summary>
    private static readonly int lastDayForCamp = DiaryManager.GetDaysNeededForActivity(DiaryEvent.squadRecoveryResort);

    /// <summary>In 75 weeks, by how hard the squad trains.</summary>
    private static readonly int[] injuries = [18, 8, 3];

    private void HurtSomebodyInTraining()
    {
        if (Rng.Next(0, 75) >= injuries[Math.Clamp(User.trainingIntensity, PVXUser.HardTraining, PVXUser.EasyTraining)]) return;
        var fit = Players.FindAll(IsInTraining);
        if (DrawFrom(fit) is not { } victim) return;
        victim.InjurePlayer(InjuryData.GetRandomInjury(mildOnly: true));
        Tell(Physio, PlayerInjuredTraining, victim);
        if (User.trainingIntensity == PVXUser.HardTraining && Squad.GetSquadFitness() > 70)
            Tell(DrawFrom(fit), PlayerMoansAboutTrainingToHard);
    }

    private void ComplainAboutEasyTraining()
    {
        if (User.trainingIntensity == PVXUser.EasyTraining && Squad.GetSquadFitness() < 70
            && DrawFrom(Squad.GetFirstStringPlayers().FindAll(IsInTraining)) is { } player
            && IsTimeFor(ref Story.PlayerMoansAboutTrainingMsgShown, 4))
            Tell(player, PlayersMoansAboutTrainingToRelaxed);
    }

    private void AdviseAgainstHardTraining()
    {
        if (User.trainingIntensity == PVXUser.HardTraining && Scientist is { } scientist && Squad.GetNumInjuredPlayers() >= 5
            && IsTimeFor(ref Story.SportsScientistTrainingAdviceMsgShown, 4))
            Tell(scientist, SportsScientistTrainingAdvice);
    }

    private void PrepareNextMatch()
    {
        if (FixtureManager.GetNextFixtureForClub(Club) is not { } next) return;
        var days = (next._matchDate.Date - Today.Date).Days;
        var regulars = Squad.GetFirstStringPlayers().FindAll(x => !x.IsInjured());
        var fitness = regulars.Count == 0 ? 100 : regulars.Average(x => x.Condition);
        var scientist = Staff.IsReal(Scientist) ? Scientist : null;
        if (days == 3)
        {
            foreach (var player in regulars)
                if (player.Condition < 30) Tell(scientist, SportsScientistPlayerFitnessLow, player);
        }
        // Somebody always could: he need not say so before every match.
        if (days == 2 && scientist is not null && Squad.RequestPlayerBoostPreMatch()
            && IsTimeFor(ref Story.PlayerSpecialistTrainingMessageShown, 3))
            Ask(scientist, SSSquadAdvice, "ButtonOkay", "ViewPlayers");
        if (fitness < 55 && days == lastDayForCamp && Boosts.GetOffers().Contains(DiaryEvent.squadRecoveryResort)
            && IsTimeFor(ref Story.TrainingCampMessageShown, 6))
            Ask(ManagerOrCoach, ManagerRequestFitnessCamp, "BtnNo", "BtnYes",
                new Amount(StoreManager.GetBasePrice(StoreManager.PurchaseID.FitnessCamp)));
        else if (fitness < 65 && days == 2 && scientist?.GetRating() < Club.GetClubRating() - 4
            && IsTimeFor(ref Story.SportsScientistMsgShown, 3))
            Tell(ManagerOrAssistant, ManagerConcernsSportsS);
    }
}

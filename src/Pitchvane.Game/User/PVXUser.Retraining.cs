using static Pitchvane.Game.PlayerRetrainingTimer;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Players learn a new position or get better at something; it takes weeks.</summary>
public sealed partial class PVXUser
{
    public event Action? retrainCompleted;

    public PlayerRetrainingTimer? GetPlayerRetrainingTimer(int pID) => _retrainingTimers.Find(x => x.pID == pID);

    public void AddRetrainingTimer(Player player, int duration, TrainingType trainingType, PlayingPosition newPos)
    {
        _retrainingTimers.Add(new PlayerRetrainingTimer
        {
            pID = player._pID,
            countdown = (short)duration,
            newPos = newPos,
            trainingType = trainingType,
        });
        if (trainingType == TrainingType.newPosition)
            TellByCoach(TickerTapePanelType.SpecialistTrainingCommence, -1, new NewPosition(player, newPos));
        else
            TellByCoach(TickerTapePanelType.SpecialistAttTrainingCom, -1, player);
    }

    /// <summary>Every day. Whoever is out on loan learns nothing here.</summary>
    public void UpdateRetraining()
    {
        for (var i = _retrainingTimers.Count - 1; i >= 0; i--)
        {
            var timer = _retrainingTimers[i];
            var player = DataManager.GetPlayer(timer.pID);
            if (player?.IsOnLoan() == false) timer.countdown--;
            if (timer.countdown > 0) continue;
            if (player is not null && IsMine(player)) CompleteTraining(timer);
            _retrainingTimers.RemoveAt(i);
            retrainCompleted?.Invoke();
        }
    }

    /// <summary>A man who learns something knows it at once, for points.</summary>
    public void BuyRestOfTraining(Player player)
    {
        if (GetPlayerRetrainingTimer(player._pID) is { } training && SpendDP(StoreManager.GetCompleteTrainingCost()))
            ForceCompleteTraining(training);
    }

    /// <summary>At once; whoever calls has paid for it.</summary>
    public void ForceCompleteTraining(PlayerRetrainingTimer retrainingTimer)
    {
        CompleteTraining(retrainingTimer);
        _retrainingTimers.Remove(retrainingTimer);
        retrainCompleted?.Invoke();
    }

    public void CompleteTraining(PlayerRetrainingTimer? retrainingTimer)
    {
        if (retrainingTimer is null || DataManager.GetPlayer(retrainingTimer.pID) is not { } player) return;
        switch (retrainingTimer.trainingType)
        {
            case TrainingType.newPosition: LearnPosition(player, retrainingTimer.newPos); break;
            case TrainingType.attributeGK: player.SetGoalkeeping(Better(player.GetGoalkeeping())); break;
            case TrainingType.attributeDef: player.SetDefending(Better(player.GetDefending())); break;
            case TrainingType.attributeMid: player.SetMidfielding(Better(player.GetMidfielding())); break;
            case TrainingType.attributeAtt: player.SetAttacking(Better(player.GetAttacking())); break;
            case TrainingType.attributeFin: player.SetFinishing(Better(player.GetFinishing())); break;
        }
        player.UpdateOverallRating();
        userMessageData.playersTrainedThisSeason.Add(player._pID);

        // Attributes are set as they will be when he has fully grown, and kept in steps of 0.35: half a one more finds the nearest.
        float Better(float attribute) => (attribute + 1) / player.GetCurrentGrowth() + 0.175f;
    }

    /// <summary>His club's players and the scholars of his academy.</summary>
    private bool IsMine(Player player) => (player._currentClub is not null && player._clubID == _club) || player.IsScholar;

    private void LearnPosition(Player player, PlayingPosition position)
    {
        if (position >= PlayingPosition.Count) return;
        // As he will be when he has fully grown; so far he has got in his new place as far as in his old one.
        var growth = player._cumulativeGrowth;
        player._cumulativeGrowth = 1;
        player.RetrainForNewPosition((int)player.GetRatingForPosition(position, false, true), position);
        player._cumulativeGrowth = growth;
        player._secondaryPosition = player.GetSecondaryPosition();
        if (IsMine(player)) TellByCoach(TickerTapePanelType.PlayerTrainedNewPos, 0, player);
    }

    private static void TellByCoach(TickerTapePanelType news, int delay, ITalkContent about)
    {
        if (MyClub?.GetStaffMember(StaffType.HeadCoach) is { } coach)
            PanelManager.ShowTickerTapeMessage(coach, news, null, "ButtonOkay", delay, about);
    }
}

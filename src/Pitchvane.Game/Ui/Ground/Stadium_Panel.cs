namespace Pitchvane.Game;

/// <summary>The club's ground from above: one building after another, what it can do, and what could be built.</summary>
public sealed partial class Stadium_Panel : BasePanel
{
    private readonly Space space = new() { Sky = Color.Hex(0xCFE0E2) };
    private readonly CameraController _camCont;
    private readonly StadiumController _stadController;
    private Club? myClub;
    private bool _previewActive;

    /// <summary>A new stadium is being chosen.</summary>
    private bool isPlanning;

    public Stadium_Panel()
    {
        _camCont = new(space);
        _stadController = new(space, _camCont);
    }

    private FocusTarget ActiveTarget => _camCont.CurrentFocusTarget;

    protected override bool HasPurse => true;

    /// <summary>Escape leaves the plan for a new stadium first.</summary>
    protected override bool AllowBackOnEsc => !isPlanning;

    internal override void BringIn(bool calledByManager)
    {
        if (myClub is null != MyClub is null) Outdate(); // without a club there is no ground to stand in
        (isPlanning, _previewActive, myClub) = (false, false, MyClub);
        if (myClub is not null)
        {
            _stadController.SetClub(myClub);
            _camCont.SetFocus(ActiveTarget, myClub.GetStadiumTier(), atOnce: true);
        }
        base.BringIn(calledByManager);
    }

    /// <summary>What is built there; at the stadium that is mostly seats.</summary>
    public static ConstructionType TypeOf(FocusTarget building) => building switch
    {
        FocusTarget.Facilities => ConstructionType.facilities,
        FocusTarget.YouthGround => ConstructionType.academy,
        FocusTarget.TrainingGround => ConstructionType.trainingGround,
        FocusTarget.FitnessCenter => ConstructionType.fitness,
        FocusTarget.MedicalCenter => ConstructionType.medical,
        _ => ConstructionType.seating,
    };

    /// <summary>A new stadium counts for more than new seats.</summary>
    internal static ConstructionJob? JobAt(Club club, FocusTarget building) =>
        (building == FocusTarget.Stadium ? ConstructionController.GetJob(club._clubID, ConstructionType.stadium) : null)
            ?? ConstructionController.GetJob(club._clubID, TypeOf(building));

    protected override void Fill()
    {
        if (myClub is not null) ShowClub(myClub);
    }

    protected override void DismissCompleteEvent()
    {
        base.DismissCompleteEvent();
        view?.PutAway();
    }

    protected override void ActivePanelUpdate()
    {
        if (myClub is null) return;
        if (isPlanning && Keys.IsBack)
        {
            Input.Clear();
            LeavePlan();
        }
        if ((view.IsHovered || Ui.Hovered is GroundLabel) && Input.Wheel.Y != 0) _camCont.Zoom(Input.Wheel.Y);
        if (view.IsFocused && Keys.Zoom is not 0 and var steps) _camCont.Zoom(steps);
        _camCont.Update(Clock.FrameTime);
        PlaceLabels();
    }

    internal void OnSeatingChange(int potentialTier) => _stadController.SetSeatingLevel(potentialTier);

    /// <summary>The next level, or what is there again. True when it now shows what is to come.</summary>
    internal bool PreviewNextRank()
    {
        if (_previewActive) _stadController.ResetActiveDisplay();
        else _stadController.PreviewNextRank();
        return _previewActive = !_previewActive;
    }

    internal void PlanStadium()
    {
        isPlanning = true;
        ShowWindow();
    }

    internal void LeavePlan()
    {
        isPlanning = false;
        ShowStadium(myClub!.GetStadiumTier());
        _stadController.ResetActiveDisplay();
        ShowWindow();
    }

    /// <summary>As it would be on its first day.</summary>
    internal void ShowStadium(int tier)
    {
        _stadController.SetStadiumLevel(tier, 1);
        _camCont.SetFocus(FocusTarget.Stadium, tier);
    }

    internal void Offer(ConstructionType type, int level) => FacilitiesUpgradePopUp.Ask(new UpgradeOffer(myClub!, type, level), JobStarted);

    internal void JobExpedited() => Refresh();

    private void JobStarted()
    {
        if (isPlanning) LeavePlan();
        _stadController.ResetActiveDisplay();
        Refresh();
    }

    private void Refresh()
    {
        _previewActive = false;
        _stadController.ResetDisplays();
        Fill();
    }

    private void NextTarget() => GoTo((FocusTarget)(((int)ActiveTarget + 1) % (int)FocusTarget.Count));

    private void PreviousTarget() => GoTo((FocusTarget)(((int)ActiveTarget + (int)FocusTarget.Count - 1) % (int)FocusTarget.Count));

    private void GoTo(FocusTarget target)
    {
        _stadController.ResetActiveDisplay();
        (isPlanning, _previewActive) = (false, false);
        _camCont.SetFocus(target, myClub!.GetStadiumTier());
        Fill();
    }
}

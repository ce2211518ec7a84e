using System.Numerics;

namespace Pitchvane.Game;

/// <summary>A club's ground in space: as it stands, where somebody builds, and what it would look like with more.</summary>
public sealed class StadiumController(Space space, CameraController _camCont)
{
    /// <summary>The land, the stadium, the building sites, and each building beside them.</summary>
    private readonly Dictionary<string, (Solid Solid, object State)> parts = [];
    private Club myClub = null!;
    private GroundPlan shown;

    private GroundPlan Real => GroundPlan.Of(myClub);

    private static string Colours => $"{Palette.Club1}{Palette.Club2}";

    /// <summary>All of it in one piece, as nobody's club has it.</summary>
    public static Model ModelOf(GroundPlan plan)
    {
        var model = new GroundModel();
        new Surroundings(model, plan).Build();
        new StadiumModel(model, plan.Tier, plan.Seating).Build(standing: 0);
        foreach (var building in GroundPlan.Buildings)
        {
            var place = GroundPlan.PlaceOf(building);
            model.At(place.X, place.Y, 0, m => BuildingPieces.Build(m, building, plan.LevelOf(building), standing: 0));
        }
        return model.Model;
    }

    /// <summary>How high the labels over the buildings hang.</summary>
    public Vector3 TopOf(FocusTarget building)
    {
        var place = GroundPlan.PlaceOf(building);
        var height = building == FocusTarget.Stadium ? 6 + shown.Tier * 6 : 8 + shown.LevelOf(building) * 3;
        return new(place.X, height, building == FocusTarget.Stadium ? -StadiumTier.Of(shown.Tier).HalfWidth : place.Y - 10);
    }

    public void SetClub(Club club)
    {
        myClub = club;
        ResetDisplays();
    }

    public void ResetDisplays() => Show(Real);

    public void ResetActiveDisplay() =>
        Show(_camCont.CurrentFocusTarget == FocusTarget.Stadium ? shown with { Tier = Real.Tier, Seating = Real.Seating }
            : Change(Real.LevelOf(_camCont.CurrentFocusTarget)));

    /// <summary>What is looked at, one level up; at the highest there is nothing more to see.</summary>
    public void PreviewNextRank()
    {
        var (target, highest) = (_camCont.CurrentFocusTarget, _camCont.CurrentFocusTarget == FocusTarget.Stadium ? Club.GetMaxStadiumTier()
            : Club.GetMaxFacilityTier());
        if (Real.LevelOf(target) < highest) Show(Change(Real.LevelOf(target) + 1));
    }

    public void SetStadiumLevel(int tier, int seating) => Show(shown with { Tier = tier, Seating = seating });

    public void SetSeatingLevel(int seating) => Show(shown with { Seating = seating });

    private GroundPlan Change(int level) => shown.With(_camCont.CurrentFocusTarget, level);

    private void Show(GroundPlan plan)
    {
        shown = plan;
        var real = Real;
        Put("land", plan with { Seating = 1 }, m => new Surroundings(m, plan).Build());
        Put("stadium", (plan.Tier, plan.Seating, real.Tier, real.Seating), m =>
            new StadiumModel(m, plan.Tier, plan.Seating).Build(standing: plan.Tier == real.Tier && plan.Seating != real.Seating
            ? real.Seating : 0));
        foreach (var building in GroundPlan.Buildings)
        {
            var (level, today, place) = (plan.LevelOf(building), real.LevelOf(building), GroundPlan.PlaceOf(building));
            Put($"{building}", (level, today), m => m.At(place.X, place.Y, 0, x =>
                BuildingPieces.Build(x, building, level, standing: level == today ? 0 : today)));
        }
        var jobs = ConstructionController.GetActiveJobsForClub(myClub._clubID);
        Put("sites", (plan, string.Join(' ', jobs.Select(x => $"{x._jobType}{x._newLevel}"))), m => jobs.ForEach(x => Fence(m, x)));
    }

    /// <summary>Nobody builds at a stadium that is only dreamt of.</summary>
    private void Fence(GroundModel model, ConstructionJob job)
    {
        var real = Real;
        var isDream = job._jobType is ConstructionType.stadium or ConstructionType.seating
            && (shown.Tier, shown.Seating) != (real.Tier, real.Seating);
        if (!isDream) BuildingSite.Fence(model, real, job._jobType, job._newLevel);
    }

    /// <summary>Builds a part anew only when it differs from what stands there.</summary>
    private void Put(string part, object state, Action<GroundModel> build)
    {
        state = (state, Colours);
        if (parts.TryGetValue(part, out var before) && before.State.Equals(state)) return;
        var model = new GroundModel();
        build(model);
        if (before.Solid is null) parts[part] = (space.Add(model.Model), state);
        else
        {
            before.Solid.Model = model.Model;
            parts[part] = (before.Solid, state);
        }
    }
}

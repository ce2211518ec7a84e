/*
 * Builds the staff of a new world as one list: fixed posts for every club plan, extra posts for
 * the strongest clubs, then free agents. Make sends each club post through Add, which settles
 * rating and nation, while free agents go straight to MakeOne, which fills in the person. Random
 * draws are taken in call order, so with a seeded Rng a step added or moved changes what follows.
 */
using static Pitchvane.Game.FormationID;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Lab;

/// <summary>Gives every club the people who run its football, and leaves some looking for work.</summary>
public sealed class StaffMaker(Origins origins)
{
    private const int Youngest = 30, YoungestManager = 36;

    /// <summary>A manager far above all others would win his club every title for a decade.</summary>
    private const int Worst = 49, Best = 88;

    /// <summary>
    /// Manager must stand here exactly once: WorldMaker keys the managers' formations by club,
    /// where a second one would throw and a missing one would fail the lookup for a senior squad.
    /// </summary>
    private static readonly StaffType[] everywhere = [Manager, AssistantManager1, HeadCoach, AcademyManager];

    /// <summary>
    /// Least and Most are both inclusive, since Make passes most + 1 as the exclusive end. The
    /// numbers add up to 860 people.
    /// </summary>
    private static readonly (StaffType Role, int Number, int Least, int Most)[] free =
    [
        (Manager, 330, 49, 84), (AssistantManager1, 250, 49, 80), (HeadCoach, 65, 49, 80), (AcademyManager, 65, 49, 80),
        (U23Manager, 90, 49, 74), (Physiotherapist, 20, 50, 75), (HeadScout, 20, 50, 75), (SportsScientist, 20, 50, 75),
    ];

    /// <summary>What is played in a year like this.</summary>
    private static readonly Lottery<FormationID> formations = new(
    [
        (Preset_4231, 16), (Preset_442, 15), (Preset_433, 13), (Preset_352, 7), (Preset_4141, 6), (Preset_343, 5), (Preset_451, 5),
        (Preset_4411, 5), (Preset_532, 5), (Preset_442D, 4), (Preset_433F, 3), (Preset_4213, 3), (Preset_3421, 3), (Preset_541, 3),
        (Preset_4222, 2), (Preset_3412, 2), (Preset_4132, 2), (Preset_4321, 1), (Preset_424, 1), (Preset_343D, 1), (Preset_334, 1),
    ]);

    /// <summary>Most play their strongest team, some rest players, play the young, or change something every week.</summary>
    private static readonly Lottery<SquadController.SelectionPreference> habits = new(
    [
        (SquadController.SelectionPreference.Default, 10), (SquadController.SelectionPreference.RestPlayers, 5),
        (SquadController.SelectionPreference.RaiseSharpness, 3), (SquadController.SelectionPreference.Tinkerer, 2),
    ]);

    public List<Staff> Make(List<ClubPlan> clubs)
    {
        var all = new List<Staff>();
        var strongest = clubs.Where(x => !x.IsAcademy).OrderByDescending(x => x.TargetRating).Select(x => x.Club).ToList();
        // The 120 are also among the 380, so they get six people, the next 260 clubs five and the
        // rest four.
        var (withYouthSide, withTwoAssistants) = (strongest.Take(380).ToHashSet(), strongest.Take(120).ToHashSet());
        foreach (var plan in clubs)
        {
            foreach (var role in everywhere) Add(all, plan, role);
            if (withYouthSide.Contains(plan.Club)) Add(all, plan, U23Manager);
            if (withTwoAssistants.Contains(plan.Club)) Add(all, plan, AssistantManager2);
        }
        foreach (var (role, number, least, most) in free)
        {
            for (var i = 0; i < number; i++)
            {
                var home = clubs[Rng.Next(0, clubs.Count)].Home;
                all.Add(MakeOne(all.Count + 1, home, Rng.Next(least, most + 1), role, Club.FREE_AGENT));
            }
        }
        return all;
    }

    private void Add(List<Staff> all, ClubPlan plan, StaffType role)
    {
        // For a target of 70 a manager gets 66 to 74 and the others 64 to 72; MakeOne then clamps
        // to Worst and Best.
        var rating = plan.TargetRating + Rng.Next(-4, 5) - (role == Manager ? 0 : 2);
        // A manager may come from abroad as his players do; the others are mostly local.
        var nation = role == Manager || Rng.Next(0, 4) == 0 ? origins.Draw(plan, [], 30, 95) : plan.Home;
        all.Add(MakeOne(all.Count + 1, nation, rating, role, plan.Club._clubID));
    }

    private Staff MakeOne(int id, Country nation, int rating, StaffType role, short clubID)
    {
        // The id is the list's count plus one, so each person must be added before the next is
        // made, and the total must fit a short.
        var staff = new Staff { _staffID = (short)id };
        // The person is made anew, name included, until old enough, so the generator must be able
        // to reach these ages or the loop won't end.
        do staff.InitialiseAsNewStaffMember(Names.Draw(nation), Math.Clamp(rating, Worst, Best), nation, role);
        while (staff.GetAge() < (role == Manager ? YoungestManager : Youngest));
        staff._preferredFormation = formations.Draw();
        staff._selection = (sbyte)habits.Draw();
        staff._clubID = clubID;
        staff.SetContract(new DateTime(Rng.Next(2018, 2023), 7, 1), new DateTime(Rng.Next(2024, 2028), 6, 30));
        return staff;
    }
}

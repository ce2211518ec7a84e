using System.Globalization;
using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Support staff come without the market: people are made on the spot and apply, or come with the user.</summary>
public sealed partial class StaffController
{
    private const int supportStaffRatingUpperBounds = 3;
    private const int supportStaffRatingLowerBounds = -4;

    /// <summary>
    /// Makes applicants for a role and, if they are to be seen, mails them to the user. Only the first letter holds him up: the post
    /// stays marked as empty until somebody has it.
    /// </summary>
    public bool GenerateApplicantsForSupportStaffRole(StaffType supportRole, bool email, int numApplicants)
    {
        if (!IsSupportRole(supportRole)) return false;
        var isMainRole = Contains(mainSupportRoles, supportRole);
        var mailNow = email || MailManager.DoesMailForPostExist(MailType.MultipleStaffJobApply, supportRole)
            || (isMainRole && _allStaff[(int)supportRole] == null);
        if (mailNow) MailManager.ClearMailForPost(MailType.MultipleStaffJobApply, supportRole);

        var applicants = MakeApplicants(supportRole, numApplicants);
        if (applicants.Count == 0 || !mailNow) return applicants.Count > 0;
        var hasCommercialManager = Staff.IsReal(_allStaff[(int)StaffType.CommercialManager]);
        if (DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach && !hasCommercialManager)
        {
            // A coach is spared the paperwork; what he lacks first is somebody who does it.
            HireCommercialManager(applicants);
            return true;
        }
        MailManager.AddMail(MailType.MultipleStaffJobApply, MailManager.GetFromMyClubAddress(), 7, 0,
            !email ? Done : isMainRole ? DecideNow : WantsAttention, staff: applicants[0], carries: new Post(supportRole),
            fixedString: ListIDs(applicants));
        return true;
    }

    /// <summary>
    /// A club without one of its specialists hears of people who want the job. Where nobody opens their letter while it lies there, the
    /// club chooses one of them.
    /// </summary>
    public void SeeToEmptyPosts()
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (!Contains(mainSupportRoles, role) || _parentClub.GetStaffMember(role) is not null) continue;
            if (!MailManager.DoesMailForPostExist(MailType.MultipleStaffJobApply, role))
                GenerateApplicantsForSupportStaffRole(role, email: false, 6);
            else if (MailManager.GetMail(unreadOnly: true).Exists(x => x is { _mailType: MailType.MultipleStaffJobApply, _mailExpiry: 1 }
                && Post.Of(x) == role))
                StaffTransferMarket.ChooseApplicant(role);
        }
    }

    public bool IsWithinSupportStaffRating(StaffType position, int rating, int age)
    {
        var basis = GetBaseSupportStaffRating(position);
        return rating >= basis + supportStaffRatingLowerBounds && rating <= basis + supportStaffRatingUpperBounds && age < 60;
    }

    /// <summary>What a club has to build to attract better people for the role.</summary>
    public static string? GetFacilitiesRequiredForSupportStaff(StaffType position) => position switch
    {
        StaffType.Physiotherapist => Texts.Get("MedicalFacilities"),
        StaffType.HeadScout or StaffType.OverseasScout or StaffType.GKCoach => Texts.Get("Training Ground"),
        StaffType.CommercialManager => Texts.Get("Facilities"),
        StaffType.SportsScientist => Texts.Get("FitnessFacilities"),
        StaffType.YouthScout => Texts.Get("Academy Facilites"),
        _ => null,
    };

    public void GenerateSupportingStaffWhenPlayerJoinsClub()
    {
        var tier = _parentClub.GetTier(true);
        CreateSupportStaff(_parentClub, StaffType.Physiotherapist);
        CreateSupportStaff(_parentClub, StaffType.HeadScout);
        CreateSupportStaff(_parentClub, StaffType.CommercialManager);
        CreateSupportStaff(_parentClub, StaffType.SportsScientist);
        if (tier == 1 && Rng.Next(0, 100) < 50) CreateSupportStaff(_parentClub, StaffType.OverseasScout);
        CreateSupportStaff(_parentClub, StaffType.GKCoach);
        if (tier <= 2 && Rng.Next(0, 100) < 50) CreateSupportStaff(_parentClub, StaffType.YouthScout);
        _parentClub.UpdateStaffRating();
    }

    /// <summary>What they add to the wages of a week, if they are as good as the club attracts.</summary>
    public int GetWagesOfNewSupport()
    {
        StaffType[] roles =
            [StaffType.Physiotherapist, StaffType.HeadScout, StaffType.CommercialManager, StaffType.SportsScientist, StaffType.GKCoach];
        return roles.Sum(role =>
        {
            var newcomer = new Staff { _position = role, _rating = (sbyte)GetBaseSupportStaffRating(role) };
            newcomer.GetNewMinimumAndAgentDemands(_parentClub, role, out _, out var wage);
            return wage - (_allStaff[(int)role]?._wage ?? 0);
        });
    }

    public void DestroySupportStaffUponLeavingYourClub()
    {
        for (var role = StaffType.Manager; role < StaffType.Max; role++)
        {
            if (IsSupportRole(role)) Fire(_allStaff[(int)role], severance: false, retiring: true, firedByBoard: false);
        }
    }

    internal static string ListIDs(List<Staff> staff) =>
        string.Concat(staff.Select(x => x._staffID.ToString(CultureInfo.InvariantCulture) + ","));

    /// <summary>What the club's rating and its buildings can attract.</summary>
    private int GetBaseSupportStaffRating(StaffType position)
    {
        var level = position switch
        {
            StaffType.Physiotherapist => _parentClub._medicalLevel,
            StaffType.CommercialManager => _parentClub._facilitiesLevel,
            StaffType.SportsScientist => _parentClub._fitnessLevel,
            StaffType.GKCoach => _parentClub._trainingLevel,
            StaffType.YouthScout => _parentClub._youthLevel,
            StaffType.HeadScout or StaffType.OverseasScout => (_parentClub._trainingLevel + _parentClub._youthLevel) / 2,
            _ => -1,
        };
        return (int)(((level < 0 ? 0 : 8 * level + 45) + _parentClub.GetClubRating()) * 0.5f);
    }

    private int DrawSupportStaffRating(StaffType role)
    {
        var basis = GetBaseSupportStaffRating(role);
        return Rng.Next(basis + supportStaffRatingLowerBounds, basis + supportStaffRatingUpperBounds);
    }

    private List<Staff> MakeApplicants(StaffType role, int count)
    {
        var unemployed = DataManager.Staffs.FindAll(x => x._position == role && x._currentClub == null);
        List<Staff> applicants = [];
        for (var i = 0; i < count; i++)
        {
            var applicant = i < unemployed.Count ? unemployed[i] : AddStaffRecord();
            if (i < unemployed.Count) StaffTransferMarket.ClearPlayerBid(applicant);
            if (i >= unemployed.Count || applicant._lastClub == _parentClub._clubID
                || !IsWithinSupportStaffRating(role, applicant.GetRating(), applicant.GetAge()))
            {
                var rating = DrawSupportStaffRating(role);
                var highest = (int)MathF.Ceiling(applicant.GetAttractiveness(_parentClub));
                // Every second one would come at once.
                if (i % 2 == 0 && rating > highest) rating = Rng.Next(highest - 4, highest);
                BecomeNewPerson(applicant, rating, role);
            }
            applicant._position = role;
            applicant.SetClub(null);
            applicants.Add(applicant);
        }
        return applicants;
    }

    private void HireCommercialManager(List<Staff> applicants)
    {
        var best = applicants.MaxBy(x => x.GetRatingForRole(StaffType.CommercialManager))!;
        best.GetNewMinimumAndAgentDemands(_parentClub, StaffType.CommercialManager, out _, out var wage);
        Hire(best, wage, 0, AgentTerms.GetRandomAgentTerm(best), -1, StaffType.CommercialManager);
    }

    private void CreateSupportStaff(Club forClub, StaffType supportRole)
    {
        var years = Rng.Next(1, 3);
        var staff = DataManager.Staffs.Find(x => x._currentClub == null && x.GetStaffType() == supportRole);
        if (staff == null) staff = AddStaffRecord();
        else StaffTransferMarket.ClearPlayerBid(staff);

        BecomeNewPerson(staff, DrawSupportStaffRating(supportRole), supportRole);
        staff.GetNewMinimumAndAgentDemands(forClub, supportRole, out _, out var wage);
        var today = DateManager.gameDate;
        staff.SetContract(today, new DateTime(today.Year + years, 6, 30));
        staff.SetClub(_parentClub);
        staff._wage = wage;
        _allStaff[(int)supportRole]?.SetClub(null);
        _allStaff[(int)supportRole] = staff;
        if (IsMyClub) ClearApplications(supportRole);
    }

    private void BecomeNewPerson(Staff staff, int rating, StaffType role) => staff.InitialiseAsNewStaffMember(InventName(),
        Math.Clamp(rating, Staff.lowerRatingClamp, Staff.upperRatingClamp), _parentClub._countryID, role);

    private static string InventName()
    {
        var players = DataManager.Players;
        return players.Count == 0 ? "" : players[Rng.Next(0, players.Count)].InventNamesake();
    }

    private static Staff AddStaffRecord()
    {
        var staff = new Staff { _staffID = DataManager.GetNextFreeStaffID() };
        DataManager.Staffs.Add(staff);
        return staff;
    }
}

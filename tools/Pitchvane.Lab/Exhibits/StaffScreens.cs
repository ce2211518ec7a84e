using static Pitchvane.Game.Staff.StaffCompensationResponse;
using static Pitchvane.Game.StaffType;

namespace Pitchvane.Lab;

/// <summary>The people behind a team, at home and on the market.</summary>
internal static class StaffScreens
{
    private static Club Ours => GameController.Instance!._myClub!;

    public static void Define()
    {
        Exhibits.Define("staff", () => Show(club => new Way(Destination.StaffRoom)));
        Exhibits.Define("staff-manager", () => Show(club => new Way(Destination.StaffRoom), PVXUser.UserRole.Manager));
        Exhibits.Define("staff-other-club",
            () => Show(club => new Way(Destination.StaffRoom, Club: DataManager.Clubs.First(x => x != club && x._tier == 1))));
        StaffType[] posts =
        [
            Manager, AssistantManager1, HeadCoach, Physiotherapist, HeadScout, CommercialManager, SportsScientist,
            AcademyManager, U23Manager,
        ];
        foreach (var post in posts)
            Exhibits.Define($"staffcard-{post.ToString().ToLowerInvariant()}",
                () => Show(club => new Way(Destination.Staff, Staff: club.GetStaffMember(post))));
        Exhibits.Define("staffcard-scout-away", () => Show(club =>
        {
            MarketScreens.SendScouts(club);
            return new Way(Destination.Staff, Staff: club.GetStaffMember(HeadScout));
        }));
        Exhibits.Define("staffcard-candidate",
            () => Show(club => new Way(Destination.Staff,
            Staff: DataManager.Staffs.First(x => x._currentClub is { } now && now != club && x.GetStaffRole(true) == HeadCoach))));
        Exhibits.Define("staff-vacancies", () => Show(club =>
        {
            foreach (var post in (StaffType[])[AssistantManager2, HeadCoach, HeadScout])
                club._staffController.Fire(club.GetStaffMember(post), severance: false, retiring: false, firedByBoard: false);
            TickerTapeList.ClearAllMessages();
            return new Way(Destination.StaffRoom);
        }));
        Exhibits.Define("staff-no-club", () => Show(_ =>
        {
            GameController.Instance!._myClub = null;
            return new Way(Destination.StaffRoom);
        }));
        Exhibits.Define("staffcard-interim", () => Show(club =>
        {
            club._staffController.PromoteAssistantManagerToManager(AssistantManager1);
            return new Way(Destination.Staff, Staff: club.GetStaffMember(Manager));
        }));
        Exhibits.Define("staff-no-manager", () => Show(club =>
        {
            club._staffController.Fire(club.GetStaffMember(Manager), severance: false, retiring: false, firedByBoard: false);
            TickerTapeList.ClearAllMessages();
            return new Way(Destination.StaffRoom);
        }));
        Exhibits.Define("staffcard-hire-now", () => Show(club =>
        {
            club._staffController.Fire(club.GetStaffMember(Physiotherapist), severance: false, retiring: false, firedByBoard: false);
            return new Way(Destination.Staff, Staff: StaffTransferMarket.GetAvailableStaff(new() { _staffRole = Physiotherapist })[0]);
        }));
        foreach (var answer in (Staff.StaffCompensationResponse[])[AcceptOffer, AcceptLargeOffer])
            Exhibits.Define(answer == AcceptOffer ? "compensation" : "compensation-unwelcome", () =>
            {
                Show(_ => new Way(Destination.StaffRoom));
                PanelManager.Show<StaffAgreeCompensationPopUp>(x => x.SetStaffMember(DataManager.Staffs
                    .Where(y => y._currentClub is { } club && club != Ours && y.GetCompensationValue(Ours, out _) == answer)
                    .MaxBy(y => y._name.Length)!));
            });
        foreach (var (post, role) in ((StaffType, PVXUser.UserRole)[])
            [(Manager, PVXUser.UserRole.Chairman), (HeadCoach, PVXUser.UserRole.Manager), (HeadScout, PVXUser.UserRole.Coach)])
            Exhibits.Define($"termination-{post.ToString().ToLowerInvariant()}", () => Part(club =>
            {
                if (post == HeadScout) MarketScreens.SendScouts(club);
                return Parting.With(club.GetStaffMember(post)!);
            }, role));
        Exhibits.Define("termination-for-nothing", () => Part(club =>
        {
            var member = club.GetStaffMember(Physiotherapist)!;
            member.SetContract(member._contractStartDate, DateManager.gameDate.AddDays(20));
            return Parting.With(member);
        }));
        Exhibits.Define("termination-player",
            () => Part(club => Parting.With(club._squadController._allPlayers.MaxBy(x => x._playerName.Length)!)));
        Exhibits.Define("staffmarket", () =>
        {
            Show(_ => new Way(Destination.StaffRoom));
            StaffTransferMarket_Panel.ShowFor(AssistantManager1);
        });
        Exhibits.Define("staff-candidate", () =>
        {
            Show(_ => new Way(Destination.StaffRoom));
            var card = PanelManager.Get<StaffSearchDataCard>()!;
            card.SetStaff(DataManager.Staffs.First(x => x.IsFreeAgent && x.GetStaffRole(true) == Manager));
            card.BringIn();
        });
    }

    private static void Part(Func<Club, Parting> with, PVXUser.UserRole role = PVXUser.UserRole.Director)
    {
        Show(_ => new Way(Destination.StaffRoom), role);
        StaffTerminateContractPopUp.ShowFor(with(Ours));
    }

    private static void Show(Func<Club, Way> to, PVXUser.UserRole role = PVXUser.UserRole.Director)
    {
        var club = MidSeason.Open(role: role);
        GameController.Instance!._myClub = club;
        TickerTapeList.ClearAllMessages();
        HubScene.Open();
        Destinations.Go(to(club));
    }
}

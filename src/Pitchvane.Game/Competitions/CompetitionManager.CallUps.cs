namespace Pitchvane.Game;

public static partial class CompetitionManager
{
    /// <summary>Mails the user the squad of his own country or, failing that, of his club's.</summary>
    private static void SendSquadEmail(Country nation, List<Player> players, InternationalType type)
    {
        var preferred = DataManager.CurrentUser?._prefCountry == nation;
        if (!preferred && MyClub?.GetCountry() != nation) return;
        var squad = players.FindAll(x => x._onInternationalDuty && x._squadStatus != SquadStatus.Prospects);
        var text = GetSquadStringFromPlayerList([.. squad.OrderBy(x => x._position)]);
        if (text.Length == 0) return;
        MailManager.AddMail(
            type == InternationalType.Friendly ? Mail.MailType.SquadAnnouncedQ : Mail.MailType.SquadAnnounced,
            MailManager.GetFromMyClubAddress(), preferred ? 7 : 14, 0, preferred ? Mail.WantsAttention : Mail.Done,
            carries: new NationalTournament(type, nation), fixedString: text);
    }

    /// <summary>One paragraph a role, from the goalkeepers to the forwards.</summary>
    private static string GetSquadStringFromPlayerList(List<Player> squad)
    {
        PlayerRole[] roles = [PlayerRole.GoalKeeper, PlayerRole.Defender, PlayerRole.Midfielder, PlayerRole.Forward];
        var newLine = Texts.Get("NewLine");
        var lines = roles.Select(x => GetSquadStringForPositionFromPlayerList(squad, x)).Where(x => x.Length > 0);
        return string.Join(newLine + newLine, lines);
    }

    private static string GetSquadStringForPositionFromPlayerList(List<Player> squad, PlayerRole role) =>
        string.Join(", ", squad.Where(x => x.GetRole() == role)
            .Select(x => x._currentClub is { } club ? $"{x._playerName} ({club._clubName})" : x._playerName));

    /// <summary>Tells the user which of his players have been called up.</summary>
    private static void CheckForInternationalCallUpsForTournament(InternationalType type)
    {
        if (MyClub is not { } club) return;
        var away = club._squadController._allPlayers.FindAll(x => x._onInternationalDuty);
        Send(away.FindAll(x => x._squadStatus != SquadStatus.Prospects && IsInRegion(type, x._countryID)), type switch
        {
            InternationalType.WorldCup => Mail.MailType.WorldCup,
            InternationalType.EuroChamps => Mail.MailType.EuropeanChampionships,
            InternationalType.AfricanCupOfNations => Mail.MailType.AfricanCupOfNations,
            InternationalType.CopaAmerica => Mail.MailType.CopaAmerica,
            _ => Mail.MailType.InternationalCallups,
        });
        Send(away.FindAll(x => x._squadStatus == SquadStatus.Prospects), Mail.MailType.InternationalCallupsU21);

        void Send(List<Player> players, Mail.MailType kind)
        {
            if (players.Count == 0) return;
            MailManager.AddMail(
                kind, MailManager.GetFromMyClubAddress(), 14, 0, Mail.WantsAttention, club: club,
                fixedString: string.Join(", ", players.Select(x => x._playerName)));
        }
    }
}

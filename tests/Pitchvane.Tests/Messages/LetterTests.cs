using System.Text.RegularExpressions;
using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class LetterTests : IDisposable
{
    private static readonly Kind[] wordless =
        [PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6, PlayerBehaviour7, StaffJobApply, StaffJobApply2];

    private readonly CareerWorld world = new("Solmouth");
    private readonly Club ours = TestWorld.Find("Solmouth"), theirs;
    private readonly Fixture match;

    public LetterTests()
    {
        match = FixtureManager.GetNextFixtureForClub(ours)!;
        theirs = (match._homeTeam == ours ? match._awayTeam : match._homeTeam)!;
    }

    public void Dispose() => world.Dispose();

    private Mail About(Kind kind)
    {
        var isAboutStaff = kind is >= StaffApproachRequest and <= StaffResignsJoinsClub or InterimManagerReturns or ManagerForceHire;
        var value = kind is Fixtures or Friendlies or CupGameTV or CupGameAutoTV ? match._gameID : 1;
        return new(kind, "x", 7, Mail.DecideNow, 0, isAboutStaff ? null : ours._squadController._allPlayers[3],
            ours.GetStaffMember(StaffType.Manager), theirs, value, match._compID, match._gameID, match._gameID, 2, 1);
    }

    /// <summary>Every kind finds its words, and all their gaps are filled.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void EveryMailCanBeRead(PVXUser.UserRole role)
    {
        DataManager.CurrentUser!.userRole = role;
        foreach (var kind in Enum.GetValues<Kind>())
        {
            var letter = Letter.Of(About(kind));
            Assert.True(kind is StaffJobApply or StaffJobApply2 == (letter.Header.Length == 0), $"{kind} is called \"{letter.Header}\"");
            Assert.Equal(wordless.Contains(kind), letter.Text.Length == 0);
            Assert.False(Regex.IsMatch(letter.Header + letter.Text, @"\{\d\}"), $"{kind}: {letter.Header}\n{letter.Text}");
            Assert.False(letter.Text == Texts.Get("E_Settled"), $"{kind} cannot be told");
        }
    }

    [Fact]
    public void AMailThatHasLostItsPointSaysSoAndWantsNothing()
    {
        foreach (var kind in new[] { PlayerSuspended, CupDraw, LoanOfferClub, PlayerWantsToEndCareerWithClub })
        {
            var letter = Letter.Of(new Mail(kind, "x", 7, Mail.DecideNow));
            Assert.Equal((Texts.Get("E_Settled"), 0), (letter.Text, letter.Answers.Count));
        }
    }
}

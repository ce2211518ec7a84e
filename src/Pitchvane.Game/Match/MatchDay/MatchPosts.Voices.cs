namespace Pitchvane.Game;

public static partial class MatchPosts
{
    private static readonly PhraseFamily<int>
        pressLosses = new("SM_Press_Lose{0}", Enumerable.Range(1, 12)),
        pressDraws = new("SM_Press_Draw{0}", Enumerable.Range(1, 9)),
        pressWins = new("SM_Press_Win{0}", Enumerable.Range(1, 15)),
        fanLosses = new("SM_Fan_Loss{0}", Enumerable.Range(1, 12)),
        fanDraws = new("SM_Fan_Draw{0}", Enumerable.Range(1, 9)),
        fanWins = new("SM_Fan_Win{0}", Enumerable.Range(1, 16)),
        playerDraws = new("SM_Player_Draw{0}", Enumerable.Range(1, 9)),
        playerWins = new("SM_Player_Win{0}", Enumerable.Range(1, 14));

    private static readonly Voice[]
        press =
        [
            new(pressLosses.All)
            {
                InBadForm = ["SM_Press_Loss_badform", "SM_Press_Loss_badform1", "SM_Press_Loss_badform2"],
                AboutManager =
                [
                    ("SM_Press_Loss_ManagerConflow", true),
                    ("SM_Press_Loss_ManagerConflow1", true),
                    ("SM_Press_Loss_ManagerConflow2", true),
                ],
                AboutMood = ["SM_Press_Lose_SquadConflow", "SM_Press_Lose_SquadConflow1", "SM_Press_Lose_SquadConflow2"],
                AboutFitness = ["SM_Press_Lose_Squadfitnesslow", "SM_Press_Lose_Squadfitnesslow1", "SM_Press_Lose_Squadfitnesslow2"],
            },
            new(pressDraws.All),
            new(pressWins.All)
            {
                InBadForm = ["SM_Press_Win_badform", "SM_Press_Win_badform1", "SM_Press_Win_badform2"],
                AboutManager =
                [
                    ("SM_Press_Win_ManagerConflow", true),
                    ("SM_Press_Win_ManagerConflow1", true),
                    ("SM_Press_Win_ManagerConflow2", true),
                ],
            },
        ],
        fans =
        [
            new(fanLosses.All)
            {
                InBadForm = ["SM_Fans_Loss_badform", "SM_Fans_Loss_badform1", "SM_Fans_Loss_badform2"],
                AboutManager =
                [
                    ("SM_Fans_Loss_ManagerConflow", true),
                    ("SM_Fans_Loss_ManagerConflow1", true),
                    ("SM_Fans_Loss_ManagerConflow2", false),
                ],
                AboutMood = ["SM_Fans_Lose_SquadConflow", "SM_Fans_Lose_SquadConflow1", "SM_Fans_Lose_SquadConflow2"],
                AboutFitness = ["SM_Fans_Lose_Squadfitnesslow", "SM_Fans_Lose_Squadfitnesslow1", "SM_Fans_Lose_Squadfitnesslow2"],
            },
            new(fanDraws.All),
            new(fanWins.All)
            {
                InBadForm = ["SM_Fans_Win_badform", "SM_Fans_Win_badform1", "SM_Fans_Win_badform2"],
                AboutManager =
                [
                    ("SM_Fans_Win_ManagerConflow", true),
                    ("SM_Fans_Win_ManagerConflow1", true),
                    ("SM_Fans_Win_ManagerConflow2", false),
                ],
            },
        ],
        players =
        [
            new(["SM_Player_Loss_Notpicked", "SM_Player_Loss_Notpicked1", "SM_Player_Loss_Notpicked2", "SM_Player_Loss_Notpicked3",
                "SM_Player_Loss_Notpicked4", "SM_Player_Loss_Notpicked5", "SM_Player_Loss_Notpicked6", "SM_Player_Loss_Notpicked7"]),
            new(playerDraws.All),
            new(playerWins.All),
        ];

    /// <summary>He was not in the stand.</summary>
    private static readonly Voice onTheBench =
        new(["SM_Player_Loss_Notpicked2", "SM_Player_Loss_Notpicked3", "SM_Player_Loss_Notpicked4", "SM_Player_Loss_Notpicked6",
            "SM_Player_Loss_Notpicked7"]);

    /// <summary>What somebody may write after a defeat, a draw or a win, and what only when the club has that trouble.</summary>
    /// <param name="Always">Each speaks of the club.</param>
    private sealed record Voice(IReadOnlyList<Phrase> Always)
    {
        public Phrase[] InBadForm { get; init; } = [];

        /// <summary>Whether the manager is the first to be named, and the club the second.</summary>
        public (Phrase Text, bool IsAboutManager)[] AboutManager { get; init; } = [];

        public Phrase[] AboutMood { get; init; } = [];

        public Phrase[] AboutFitness { get; init; } = [];
    }
}

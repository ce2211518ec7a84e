using System.Numerics;

namespace Pitchvane.Game;

/// <summary>What a choice means, in a few words beside the touchline.</summary>
/// <param name="Place">Of the pitch, where it happens: metres ahead of the centre spot, and to the right.</param>
/// <param name="Top">How far down the note hangs, in parts of the height.</param>
internal sealed record TacticNote(IconName Icon, string Words, Vector2 Place, Color Colour, bool IsLeft, float Top, bool IsLit = false)
{
    private const float first = 0.13f, second = 0.3f, third = 0.475f, last = 0.655f;

    private static readonly Color passes = Color.Hex(0xA9D2F5), shots = Color.Hex(0xF6D67E), danger = Color.Hex(0xFFB4A8);

    /// <summary>Whoever keeps the balance has nothing to explain.</summary>
    public static IEnumerable<TacticNote> Of(TacticsDraft draft)
    {
        var isRight = draft.Exploit == ExploitTactic.RightSide;
        if (draft.Exploit != ExploitTactic.Balanced)
            yield return new(IconOf(draft.Exploit), Utils.GetExploitTacticString(draft.Exploit),
                draft.Exploit == ExploitTactic.Centrally ? new(22, -10) : new(34, isRight ? 32 : -32),
                Color.White, !isRight, first, IsLit: true);
        if (draft.Shooting != ShootingTactic.Balanced)
            yield return draft.Shooting == ShootingTactic.Patient
                ? new("shooting", Texts.Get("UI_NoteShootClose"), new(40, isRight ? -9 : 9), shots, isRight, first)
                : new("shooting", Texts.Get("UI_NoteShoot"), new(27, isRight ? -14 : 14), shots, isRight, first);
        if (draft.Final3rd != Final3rdTactic.Balanced)
            yield return draft.Final3rd == Final3rdTactic.Patient
                ? new("clock", Texts.Get("UI_NotePatient"), new(46, -20), Color.White, true, second)
                : new("crossing", Texts.Get("UI_NoteCrossEarly"), new(28, -29), Color.White, true, second);
        if (draft.Defending != DefensiveTactic.Balanced)
            yield return draft.Defending == DefensiveTactic.HighPressing
                ? new("press-high", Texts.Get("UI_NotePress"), new(TacticsDrawing.PressLine, 33), Color.White, false, second)
                : new("drop-deep", Texts.Get("UI_NoteDeep"), new(TacticsDrawing.DeepLine, 33), Color.White, false, last);
        yield return new(styles[draft.Style].Icon, WordsOf(draft.Style), new(0, -25), passes, true, third);
        if (draft.Mentality != Mentality.Balanced)
            yield return draft.Mentality == Mentality.Attacking
                ? new("attacking", Texts.Get("UI_NoteAttacking"), new(-4, 28), Color.White, false, third)
                : new("cautious", Texts.Get("UI_NoteCautious"), new(-14, 28), Color.White, false, third);
        if (draft.Defending == DefensiveTactic.HighPressing)
            yield return new("warning", Texts.Get("UI_NoteOpen"), new(-36, 24), danger, false, last);
    }

    private static readonly Dictionary<PlayStyle, (IconName Icon, Phrase Words)> styles = new()
    {
        [PlayStyle.Possession] = ("play-short", "UI_NoteShort"),
        [PlayStyle.Direct] = ("play-direct", "UI_NoteDirect"),
        [PlayStyle.LongBall] = ("long-ball", "UI_NoteLong"),
        [PlayStyle.Counter] = ("counter-attack", "UI_NoteCounter"),
    };

    public static string WordsOf(PlayStyle style) => Texts.Get(styles[style].Words);

    private static IconName IconOf(ExploitTactic tactic) => tactic switch
    {
        ExploitTactic.LeftSide => "attack-left",
        ExploitTactic.RightSide => "attack-right",
        ExploitTactic.Centrally => "attack-centre",
        _ => "attack-both",
    };
}

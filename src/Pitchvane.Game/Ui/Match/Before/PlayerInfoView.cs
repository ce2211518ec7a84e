namespace Pitchvane.Game;

/// <summary>What somebody can do and how he feels, in the few lines that a team sheet has room for.</summary>
internal static class PlayerInfoView
{
    public static Element Of(Player player) => new Column(gap: 6, padding: (8, 14), justify: Justify.Centre, grow: 1)
    {
        new Row(gap: 10)
        {
            PlayerInfoEntry.PositionPlate(player._position), new Text(player._playerName, Font.Bold17) { IsName = true, Grow = 1 },
            new RatingColour(player.GetRoundedOverallRating()),
        },
        new Grid([Length.Rest, Length.Rest, Length.Rest, Length.Rest], gap: 14, rowGap: 5)
        {
            Skill("POSGK", player.GetGoalkeeping()), Skill("UI_DefendingLong", player.GetDefending()),
            Skill("UI_PassingLong", player.GetMidfielding()), Skill("UI_AttackingLong", player.GetAttacking()),
            Skill("UI_FinishingLong", player.GetFinishing()), Skill("UI_Fitness", player._fitness),
            Skill("UI_Mood", player._morale), Skill("UI_Sharpness", player._matchSharpness),
        },
    };

    private static Column Skill(Phrase name, float value) => new(gap: 2)
    {
        new Row(gap: 4) { new Label(name, Font.Text14).Soft().Grow(), new Text($"{(int)value}", Font.Bold14.Counting) },
        PlayerInfoEntry.ConditionBar(value, 4),
    };
}

namespace Pitchvane.Game;

/// <summary>The places of the league on a wooden board: where the club stands, and how far down the board would still be content.</summary>
internal sealed class SeasonLadder(Club club, League league) : Element
{
    private const float Edge = 4, Badge = 34;

    private static readonly Color gold = Color.Hex(0xE3B54A), wood = Color.Hex(0x4A2F1C), plain = Color.Hex(0x8F7350);

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, gold, 3);
        canvas.Fill(box.Shrink(Edge), wood);
        var (clubs, expected) = (league.GetTeamCount(), club.GetLowestPlaceAsked());
        var place = club._leagueInfo.played == 0 ? 0 : club._leagueRank; // until then it is last season's
        var step = (box.Width - 4 * Edge) / clubs;
        var numbers = box.Height - 30;
        for (var i = 0; i < clubs; i++)
        {
            var x = 2 * Edge + i * step;
            var band = LeagueBand.Of(league, clubs, i).Colour;
            var thick = band is null ? 2 : 5;
            canvas.Fill(new(x + step * 0.08f, numbers - 1 - thick, step * 0.84f, thick), band ?? plain);
            canvas.Write($"{i + 1}", new(x, numbers, step, 24), Font.Head20,
                i + 1 == place ? Color.White : gold.Fade(i < expected ? 1 : 0.72f), TextAlign.Centre);
        }
        var bound = 2 * Edge + expected * step;
        canvas.Dash(Shape.Polyline(new(bound, 12), new(bound, box.Height - 8)), Color.White, 2, 3, 4, round: false);
        var own = place < 1 ? -1000 : 2 * Edge + (place - 0.5f) * step;
        ClubBadge.Draw(canvas, Rect.Around(new(own, 28), Badge, Badge), club);
        WriteWords(canvas, box, bound, own);
    }

    /// <summary>Beside the mark if there is room, or else wherever there is most, and the league's name in what is left.</summary>
    private void WriteWords(Canvas canvas, Rect box, float bound, float own)
    {
        const float margin = 20, needed = 250;
        var (finish, lowest) = (Utils.GetExpectedFinishAsString(club.GetFinishAsked(), club._countryID), club.GetLowestPlaceAsked());
        var atLeast = Club.GetPositionString(lowest);
        var target = lowest == 1 ? $"{finish}, {atLeast}" : Texts.Get("UI_OrBetter", finish, atLeast);
        List<(float From, float To)> free = own < 0 ? [(margin, bound - 12), (bound + 12, box.Width - margin)]
            : own < bound ? [(margin, own - Badge), (own + Badge, bound - 12), (bound + 12, box.Width - margin)]
            : [(margin, bound - 12), (bound + 12, own - Badge), (own + Badge, box.Width - margin)];
        var beside = free.FindIndex(x => (x.To == bound - 12 || x.From == bound + 12) && x.To - x.From > needed);
        var place = beside >= 0 ? free[beside] : free.MaxBy(x => x.To - x.From);
        Write(target, place, Font.Bold17, Color.White, place.To == bound - 12);
        free.Remove(place);
        if (free.Find(x => x.To - x.From > needed) is { To: > 0 } rest) Write(CompetitionManager.GetCompetitionName(league._compID), rest,
            Font.Head22, gold, rest.From > margin);

        void Write(string words, (float From, float To) at, Font font, Color colour, bool isRight) =>
            canvas.Write(words, new(at.From, 14, at.To - at.From, 28), font, colour, isRight ? TextAlign.Right : TextAlign.Left);
    }
}

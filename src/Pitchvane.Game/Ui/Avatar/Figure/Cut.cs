using System.Numerics;

namespace Pitchvane.Game;

/// <summary>How clothes go on below the chest, where their pictures end.</summary>
/// <param name="Hem">Where they end.</param>
/// <param name="Closes">Where the fronts meet; 0 if they don't have to.</param>
/// <param name="Open">Fronts that never meet.</param>
/// <param name="IsRibbed">Knitted cuffs and hem.</param>
/// <param name="IsShort">Sleeves to above the elbow.</param>
/// <param name="IsSuit">Trousers of the same cloth, shirt cuffs, pockets.</param>
internal sealed record Cut(
    float Hem, float Closes = 0, bool Open = false, bool IsRibbed = false, bool IsShort = false, bool IsSuit = false,
    bool HasTwoRows = false, bool HasPouch = false, bool IsTucked = false, float Legs = 1)
{
    public static readonly Cut Kit = new(540, IsShort: true);

    private static readonly Cut
        track = new(530, IsRibbed: true), hoodie = new(534, IsRibbed: true, HasPouch: true), jumper = new(524, IsRibbed: true),
        cardigan = new(530, 470, IsRibbed: true), polo = new(528, IsShort: true), suit = new(556, 338, IsSuit: true),
        twoRows = new(556, 264, IsSuit: true, HasTwoRows: true), tails = new(560, Open: true, IsSuit: true), coat = new(660, 430),
        shirt = new(486, IsTucked: true), boxy = new(470), dress = new(690, Legs: 0.7f);

    private static readonly Cut[]
        mens = [track, polo, hoodie, suit, suit, shirt, suit, suit, coat, jumper, twoRows, suit, suit, suit, suit, tails],
        womens = [track, polo, hoodie, suit, suit, shirt, suit, shirt, coat, cardigan, boxy, suit, suit, dress, tails, suit];

    /// <summary>The clothes of a trade have the cut of these everyday ones.</summary>
    private static readonly Dictionary<Trade, (int Mans, int Womans)> trades = new()
    {
        [Trade.Chairman] = (10, 10),
        [Trade.Agent] = (4, 4),
        [Trade.Investor] = (7, 6),
        [Trade.Banker] = (6, 15),
        [Trade.Press] = (4, 4),
        [Trade.Fan] = (8, 8),
        [Trade.Parent] = (8, 8),
        [Trade.Manager] = (0, 0),
    };

    public static Cut Of(Appearance look, Outfit outfit)
    {
        if (outfit.Shirt != Outfit.Everyday) return Kit;
        var (mans, womans) = trades.GetValueOrDefault(outfit.Trade, (look.Clothes, look.Clothes));
        return look.Gender == 1 ? womens[womans % womens.Length] : mens[mans % mens.Length];
    }

    /// <summary>Carries a layer on that reaches the lower edge of its picture.</summary>
    public Vector2[] Finish(Vector2[] line, string name, BodyShape body)
    {
        var end = PictureEnd(body) - 0.5f;
        var whole = new List<Vector2>();
        for (var i = 0; i < line.Length; i++)
        {
            var point = line[i];
            if (point.Y < end)
            {
                whole.Add(point);
                continue;
            }
            var down = GoOn(point.X, name, body);
            if (line[(i + line.Length - 1) % line.Length].Y < end) whole.AddRange([point, .. down]);
            if (line[(i + 1) % line.Length].Y < end) whole.AddRange([.. down.Reverse(), point]);
        }
        return Silhouette.Finer(whole);
    }

    /// <summary>Both wear the same kit, but not the same clothes.</summary>
    private float PictureEnd(BodyShape body) => body == BodyShape.Woman && this != Kit ? 270 : 256;

    private Vector2[] GoOn(float x, string name, BodyShape body)
    {
        const float middle = BodyShape.Middle;
        var (aside, end) = (x - middle, PictureEnd(body));
        if (Math.Abs(aside) > 60)
        {
            var outline = body.Side.Where(p => p.Y < Hem).Append(new(body.Half[Hem], Hem));
            return [.. outline.Select(p => new Vector2(middle + MathF.Sign(aside) * p.X, p.Y))];
        }
        switch (name)
        {
            case "tie" or "scarf-end" or "scarf-ends":
                return [new(middle + aside * 1.2f, 400), new(middle + aside * 1.25f, 444), new(middle, 462)];
            case "waistcoat" or "dress" or "shirt" when Open: // It fills what the coat leaves free.
                return [new(middle + aside * 1.7f, 400), new(middle + aside * 2.4f, 480)];
            case "zip" or "shirt" or "jumper" or "top" or "blouse" or "dress" or "waistcoat" or "braid":
                return [new(x, Closes > 0 ? Closes + 20 : Hem)];
            case "wrap" or "edge":
                return [new(middle - 62, 380)];
            case "placket" or "pleats":
                return [new(x, IsTucked ? Hem : Meets)];
        }
        if (Open) return [new(middle + aside * 1.5f, 400), new(middle + aside * 2.6f, Hem)];
        // Lapels run together at the button.
        return [new(middle + aside * 0.66f, Down(0.3f)), new(middle + aside * 0.36f, Down(0.62f)), new(middle + aside * 0.06f, Down(1))];

        float Down(float t) => float.Lerp(end, Meets, t);
    }

    private float Meets => Closes > 0 ? Closes : 300;
}

using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// Somebody's head as it is today, in the layers of his looks: every point is where his own skull, his years and his mood put
/// it. Both portraits and standing figures are painted from these.
/// </summary>
internal sealed class Likeness
{
    private const float Middle = BodyShape.Middle, Chin = 181;

    /// <summary>The only part of a lid that doesn't take the colour of the skin.</summary>
    private static readonly Color Lash = Color.Hex(0x2B1D18);

    /// <summary>From here on the lips are pressed together or pulled apart, and the brows get thicker.</summary>
    private readonly float lips, brows;

    private readonly Features own;
    private readonly Grimace grimace;
    private readonly float strength;

    /// <param name="strength">Of his mood: in a small picture 1 would hardly be noticed.</param>
    public Likeness(Person who, float strength = 1) : this(who, Grimace.Of(who.Mood), strength)
    {
    }

    /// <summary>On the way from one mood to another. Brows and lips glide, lids and skin change at the half.</summary>
    public Likeness(Person who, Mood from, float way)
        : this(way < 0.5f ? who with { Mood = from } : who, Grimace.Between(Grimace.Of(from), Grimace.Of(who.Mood), way), strength: 1)
    {
    }

    private Likeness(Person who, Grimace grimace, float strength)
    {
        var look = who.Look;
        IsWoman = look.Gender == 1;
        (lips, brows) = IsWoman ? (147, 71.5f) : (142, 81.5f);
        (own, this.grimace, this.strength) = (new(who), grimace, strength);
        Wardrobe = new(IsWoman);
        Skin = Complexion.Skin(look.SkinColor);
        Hair = Complexion.Hair(Ageing.HairColourOf(who));

        Skull first = Skull.Of(IsWoman, 0), his = Skull.Of(IsWoman, own.Skull);
        Func<Vector2, Vector2> fit = Build(first.Onto(his, own.Grown)), fitHair = Build(first.Onto(his, own.Grown, hangs: true)),
            grow = Build(his.Onto(first, 1 - own.Grown)), asItIs = x => x;
        Func<string, Func<Vector2, Vector2>> fitted = _ => fit, felt = part => Feel(part) is { } feel ? x => fit(feel(x)) : fit;

        var head = Wardrobe.Get(AvatarManager.GetHead(look.Gender, own.Skull), Skin, part => IsNeck(part) ? asItIs : grow);
        (Neck, Head) = (Array.FindAll(head, x => IsNeck(x.Name)), Array.FindAll(head, x => !IsNeck(x.Name)));
        Face = GetFace(who, fitted, felt);
        Eyes = GetEyes(AvatarManager.GetEyes(look.Eyes), x => x, fitted);
        Eyelids = GetEyes(Picture.Load("art/faces/eyelid.svg"), Skin, fitted);
        if (who.Mood != Mood.Neutral)
        {
            var lids = GetEyes(AvatarManager.GetLids(who.Mood), x => x == Lash ? x : Skin(x), fitted);
            Eyes = [[.. Eyes[0], .. lids[0]], [.. Eyes[1], .. lids[1]]];
        }
        OpenMouth = Wardrobe.GetMouth(Picture.Load("art/faces/mouth-open.svg"), _ => felt("mouth"));
        MouthHeight = OpenMouth[0].Lines[0].Average(x => x.Y);
        var stubble = Complexion.Hair(Ageing.HairColourOf(who, ahead: 3));
        Beard = Wardrobe.Get(AvatarManager.GetFacialHair(look.FacialHair, look.Gender), stubble, fitted);
        Glasses = Wardrobe.GetGlasses(AvatarManager.GetAccessory(look.Accessory), fitted);
        Haircut = Wardrobe.Get(AvatarManager.GetHair(Ageing.HaircutOf(who), look.Gender), Hair, _ => fitHair);
    }

    public bool IsWoman { get; }

    public Wardrobe Wardrobe { get; }

    public Func<Color, Color> Skin { get; }

    public Func<Color, Color> Hair { get; }

    public Piece[] Neck { get; }

    /// <summary>Skull and ears.</summary>
    public Piece[] Head { get; }

    /// <summary>With the lines of his years, his marks and what his mood does to the skin.</summary>
    public Piece[] Face { get; }

    public Piece[][] Eyes { get; }

    /// <summary>Over the eyes, only in a blink.</summary>
    public Piece[][] Eyelids { get; }

    /// <summary>In place of his own, only while he talks.</summary>
    public Piece[] OpenMouth { get; }

    public Piece[] Beard { get; }

    public Piece[] Glasses { get; }

    public Piece[] Haircut { get; }

    /// <summary>An open mouth closes towards here.</summary>
    public float MouthHeight { get; }

    /// <summary>A youngster's are narrower.</summary>
    public float Shoulders => own.Shoulders;

    /// <summary>How his mood lets him hold his head: how far it sinks, and how many degrees it leans.</summary>
    public (float Drop, float Tilt) Bearing => (grimace.Drop, grimace.Tilt);

    private static bool IsNeck(string part) => part.StartsWith("neck", StringComparison.Ordinal);

    /// <summary>While he laughs or talks, another mouth stands in for it.</summary>
    public static bool IsMouth(string part) => part.Contains("mouth") || part.Contains("lip") || part == "under";

    public static bool IsNose(string part) => part.Contains("nose") || part.Contains("nostril") || part == "bridge";

    private Piece[] GetFace(Person who, Func<string, Func<Vector2, Vector2>> fitted, Func<string, Func<Vector2, Vector2>> felt)
    {
        var (look, laughs) = (who.Look, who.Mood == Mood.Overjoyed);
        var mood = who.Mood == Mood.Neutral ? [] : Wardrobe.Get(AvatarManager.GetMood(look.Gender, who.Mood), Skin, fitted);
        var face = Wardrobe.Get(AvatarManager.GetFace(look.Face, look.Gender, Ageing.FaceOf(who)), Skin, felt);
        return
        [
            .. face.Where(x => !(laughs && IsMouth(x.Name)) && !IsBrought(x)),
            .. laughs ? GetLaugh(fitted) : [],
            .. Wardrobe.Get(Ageing.LinesOf(who), Skin, fitted).Where(x => !IsBrought(x)),
            .. Wardrobe.Get(AvatarManager.GetMark(look.Gender, own.Mark), Skin, fitted),
            .. mood,
        ];

        // Folds, bags or a frown that a mood has itself aren't painted twice.
        bool IsBrought(Piece piece) => Array.Exists(mood, x => x.Name == piece.Name);
    }

    private IEnumerable<Piece> GetLaugh(Func<string, Func<Vector2, Vector2>> fitted) =>
        Wardrobe.GetLaugh(Picture.Load("art/people/mouth-overjoyed.svg"), fitted).Select(x => x with { Name = "mouth" });

    private Piece[][] GetEyes(Picture? picture, Func<Color, Color> colour, Func<string, Func<Vector2, Vector2>> fitted) =>
        [
            Wardrobe.GetEye(false, picture, colour, own.Eyes, own.EyesApart, fitted),
            Wardrobe.GetEye(true, picture, colour, own.Eyes, own.EyesApart, fitted),
        ];

    /// <summary>The whole head grows from the chin.</summary>
    private Func<Vector2, Vector2> Build(Func<Vector2, Vector2> shape) => point =>
    {
        var at = shape(point);
        return new(Middle + (at.X - Middle) * own.Size.X, Chin + (at.Y - Chin) * own.Size.Y);
    };

    /// <summary>His own brows, nose and lips, and where a mood moves them; null for parts that have no life of their own.</summary>
    private Func<Vector2, Vector2>? Feel(string part) => part switch
    {
        "brows" => MoveBrows,
        "lashes" => MoveLashes,
        _ when IsNose(part) => point => new(Middle + (point.X - Middle) * own.Nose.X, 100 + (point.Y - 100) * own.Nose.Y),
        _ when IsMouth(part) => MoveLips,
        _ => null,
    };

    private Vector2 MoveBrows(Vector2 point)
    {
        var aside = point.X - Middle;
        var outwards = Math.Clamp((Math.Abs(aside) - 10) / 28, 0, 1);
        return new(point.X - MathF.Sign(aside) * grimace.Knit * (1 - outwards) * strength,
            brows + (point.Y - brows) * own.Brows - own.BrowsHigher - float.Lerp(grimace.Inner, grimace.Outer, outwards) * strength);
    }

    private Vector2 MoveLips(Vector2 point)
    {
        var aside = (point.X - Middle) / 20;
        var rise = grimace.Corners * (aside * aside - 0.3f) + grimace.Aside * aside * Math.Abs(aside);
        return new(Middle + (point.X - Middle) * own.MouthWidth * float.Lerp(1, grimace.MouthWidth, strength),
            lips + (point.Y - lips) * float.Lerp(1, grimace.Lips, Math.Min(1, strength)) + own.MouthLower - rise * strength);
    }

    /// <summary>A lowered lid takes a woman's lashes along.</summary>
    private Vector2 MoveLashes(Vector2 point) => new(point.X, 91 + (point.Y - 91) * grimace.Lashes);
}

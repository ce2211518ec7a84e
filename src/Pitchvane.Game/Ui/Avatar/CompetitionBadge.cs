namespace Pitchvane.Game;

/// <summary>The badge of any competition, told from its id alone.</summary>
public sealed class CompetitionBadge : Element
{
    private const int League = 0, FirstCup = 1, FirstContinental = 5, SuperCup = 8;

    public CompetitionBadge(float size = 24) => (Width, Height) = (size, size);

    public CompetitionBadge(string compID, float size = 24) : this(size) => SetCompetition(compID);

    /// <summary>Of its picture; the first two stand on a shield in the colours of the country.</summary>
    public int Number { get; private set; }

    public bool OnShield { get; private set; }

    public Color ShieldColor { get; private set; } = Color.White;

    public Color FrontColor { get; private set; } = Color.White;

    /// <summary>An id that says nothing leaves the badge as it was.</summary>
    public void SetCompetition(string compID)
    {
        Repaint();
        switch (compID.Length)
        {
            case 1:
                (OnShield, Number, ShieldColor, FrontColor) = (true, League, Color.White, new Color(1, 0, 0));
                break;
            case 2:
                ShowAlone(SuperCup);
                break;
            case 3 or 5:
                ShowOnShield(League, compID);
                break;
            case 4:
                switch (compID.FirstOrDefault(char.IsAsciiDigit))
                {
                    case '1':
                        ShowOnShield(FirstCup, compID);
                        break;
                    case >= '2' and <= '4' and var cup:
                        ShowAlone(cup - '0');
                        break;
                }
                break;
            case 6:
                OnShield = false;
                var continental = Array.FindIndex(CompetitionManager.Continental, x => x.ID == compID);
                if (continental >= 0) ShowAlone(FirstContinental + continental);
                break;
        }
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (OnShield) canvas.DrawEdged(Picture.Load("art/competitions/shield.svg"), box, ShieldColor);
        canvas.Draw(AvatarManager.GetCompetitionBadge(Number)!, box, FrontColor);
    }

    private void ShowAlone(int picture) => (OnShield, Number, FrontColor) = (false, picture, Color.White);

    private void ShowOnShield(int picture, string compID)
    {
        (OnShield, Number) = (true, picture);
        if (CountryColors(compID) is var (shield, front)) (ShieldColor, FrontColor) = (Color.Hex(shield), Color.Hex(front));
    }

    private static (int Shield, int Front)? CountryColors(string compID) => compID[0] switch
    {
        'A' => (0x7BA8D1, 0xFFFFFF),
        'B' => (0x008F3C, 0xEEC84C),
        'E' or 'G' or 'T' => (0xE60031, 0xFFFFFF),
        'F' => (0x446482, 0xFFFFFF),
        'I' => (0x54A45B, 0xDA5650),
        'M' => (0x229D45, 0xFFFFFF),
        'N' => (0xFE652B, 0xFFFFFF),
        'P' => (0xBD0026, 0x219A43),
        'R' => (0xE60031, 0x312EED),
        'S' when compID[1] == 'C' => (0x01009A, 0xFFFFFF),
        'S' when compID[1] == '_' => (0xFFFF48, 0xCC2C2B),
        'U' => (0x00005A, 0xFFFFFF),
        'W' => (0x0060E3, 0xFFFFFF),
        _ => null,
    };
}

namespace Pitchvane.Game;

/// <summary>Where whoever sits before the machine is probably at home.</summary>
public static class HomeCountry
{
    /// <summary>By the codes that machines use. Who is missing looks himself up.</summary>
    private static readonly Dictionary<string, Country> codes = new (string Code, Country Country)[]
    {
        ("AL", Country.Albania), ("AR", Country.Argentina), ("AT", Country.Austria), ("AU", Country.Australia),
        ("BA", Country.BosniaAndHerzegovina), ("BE", Country.Belgium), ("BG", Country.Bulgaria), ("BO", Country.Bolivia),
        ("BR", Country.Brazil), ("BY", Country.Belarus), ("CA", Country.Canada), ("CH", Country.Switzerland),
        ("CL", Country.Chile), ("CN", Country.China), ("CO", Country.Colombia), ("CR", Country.CostaRica),
        ("CY", Country.Cyprus), ("CZ", Country.Czech_Republic), ("DE", Country.Germany), ("DK", Country.Denmark),
        ("DZ", Country.Algeria), ("EC", Country.Ecuador), ("EE", Country.Estonia), ("EG", Country.Egypt),
        ("ES", Country.Spain), ("FI", Country.Finland), ("FR", Country.France), ("GR", Country.Greece),
        ("HK", Country.HongKong), ("HR", Country.Croatia), ("HU", Country.Hungary), ("ID", Country.Indonesia),
        ("IE", Country.Ireland), ("IL", Country.Israel), ("IN", Country.India), ("IR", Country.Iran),
        ("IS", Country.Iceland), ("IT", Country.Italy), ("JP", Country.Japan), ("KR", Country.KoreaRepublic),
        ("KZ", Country.Kazakhstan), ("LT", Country.Lithuania), ("LU", Country.Luxembourg), ("LV", Country.Latvia),
        ("MA", Country.Morocco), ("MT", Country.Malta), ("MX", Country.Mexico), ("MY", Country.Malaysia),
        ("NG", Country.Nigeria), ("NL", Country.Netherlands), ("NO", Country.Norway), ("NZ", Country.NewZealand),
        ("PE", Country.Peru), ("PH", Country.Philippines), ("PL", Country.Poland), ("PT", Country.Portugal),
        ("PY", Country.Paraguay), ("RO", Country.Romania), ("RS", Country.Serbia), ("RU", Country.Russia),
        ("SA", Country.SaudiArabia), ("SE", Country.Sweden), ("SG", Country.Singapore), ("SI", Country.Slovenia),
        ("SK", Country.Slovakia), ("TH", Country.Thailand), ("TN", Country.Tunisia), ("TR", Country.Turkey),
        ("UA", Country.Ukraine), ("US", Country.US), ("UY", Country.Uruguay), ("VE", Country.Venezuela),
        ("VN", Country.Vietnam), ("ZA", Country.SouthAfrica),
    }.ToDictionary(x => x.Code, x => x.Country);

    /// <summary>For a machine's language such as "de-AT", or "de" alone. England where it says nothing more.</summary>
    public static Country Of(string language) =>
        codes.GetValueOrDefault(language.Split('-', '_')[^1].ToUpperInvariant(), Country.England);
}

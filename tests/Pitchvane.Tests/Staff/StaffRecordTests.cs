namespace Pitchvane.Tests;

public class StaffRecordTests : IDisposable
{
    private readonly StaffWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_record_has_its_bytes()
    {
        var staff = new Staff
        {
            _staffID = 0x0102,
            _name = "Zé",
            _dob = new DateTime(2000, 1, 1),
            _position = StaffType.U23Manager,
            _clubID = 5000,
            _countryID = (Country)308,
            _personality = 3,
            _preferredFormation = FormationID.Preset_541,
            _preferredPlaystyle = 4,
            _mentality = Mentality.Attacking,
            _tactic = DefensiveTactic.Balanced,
            _shootingTactic = ShootingTactic.Patient,
            _final3rdTactic = Final3rdTactic.Balanced,
            _exploitTactic = ExploitTactic.RightSide,
            _rating = 70,
            _avatarID = 0x11223344,
            morale = 1,
            _contractStart = "7/1/2023",
            _contractEnd = 2027,
            _lastClub = -1,
            _wontRenew = true,
            _selection = 2,
            _attribute1 = 1,
            _attribute5 = 2,
        };
        staff._wage = 1234;
        Assert.Equal("0201" + "0300" + "5AC3A9" + "AE8E0000" + "09" + "8813" + "B0040000" + "3401" + "03" + "14" + "04" + "02" + "01" + "02"
            + "01" + "04" + "46" + "44332211" + "0000803F" + "0800" + "372F312F32303233" + "EB07" + "FFFF" + "01" + "00" + "02"
            + "0000803F" + "00000000" + "00000000" + "00000000" + "00000040", Convert.ToHexString(staff.Serialize()));
    }

    [Fact]
    public void A_record_read_back_writes_the_same_bytes()
    {
        var staff = StaffWorld.AddStaff(StaffType.HeadScout, StaffWorld.AddClub(1));
        var bytes = staff.Serialize();
        Assert.Equal(bytes, Read(bytes).Serialize());
        Assert.Equal(63, new Staff().Serialize().Length);
    }

    [Fact]
    public void A_cut_record_is_refused()
    {
        var bytes = StaffWorld.AddStaff(StaffType.Manager).Serialize();
        for (var length = 0; length < bytes.Length; length++)
            Assert.Throws<InvalidDataException>(() => Read(bytes[..length]));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 5)]
    [InlineData(-100, 100)]
    public void Style_and_selection_out_of_range_are_repaired(sbyte style, sbyte selection)
    {
        var read = Read(new Staff { _preferredPlaystyle = style, _selection = selection }.Serialize());
        Assert.InRange(read._preferredPlaystyle, 1, 4);
        Assert.InRange(read._selection, 1, 3);
    }

    [Fact]
    public void A_style_forced_by_the_user_is_what_is_saved()
    {
        var club = StaffWorld.AddClub(1);
        var manager = StaffWorld.AddStaff(StaffType.Manager, club);
        StaffWorld.Start(club);
        DataManager.CurrentUser!.PreferredPlaystyle = 4;
        DataManager.CurrentUser.ForceManagerToMatchYourPlayStyle = 1;
        Assert.Equal(2, manager.GetPreferredPlaystyle(true));
        var bytes = manager.Serialize();
        GameController.Instance = null;
        Assert.Equal(4, Read(bytes)._preferredPlaystyle);
    }

    private static Staff Read(byte[] bytes)
    {
        var staff = new Staff();
        Assert.Equal(bytes.Length, staff.Deserialize(bytes));
        return staff;
    }
}

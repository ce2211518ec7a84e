namespace Pitchvane.Tests.Saves;

public sealed class RecordPassTests
{
    [Fact]
    public void A_field_that_came_later_keeps_its_value_when_an_older_save_is_read()
    {
        var today = new Dog { age = 3, tricks = 4 }.Serialize();
        Assert.Equal([3, 4], today);
        Dog old = new(), young = new();
        Assert.Equal((1, 2), (old.Deserialize(today, saveVersion: DataManager.SAVE_VERSION - 1), young.Deserialize(today)));
        Assert.Equal((3, 1, 4), (old.age, old.tricks, young.tricks));
    }

    [Fact]
    public void Fees_above_two_billion_of_an_earlier_career_stay_what_they_were()
    {
        var fees = 0L;
        new RecordPass(BitConverter.GetBytes(3_000_000_000u), version: 15).Sum(ref fees);
        Assert.Equal(3_000_000_000, fees);
    }

    [Fact]
    public void Name_packs_hold_short_records_one_behind_the_other()
    {
        var club = new Club { _clubID = 36, _clubName = "Näsby", _ground = "Park", _kitStyle = 3, _color1 = "A3161F", _color3 = "000000" };
        byte[] pack =
        [
            .. Club.SerializeEditorExportData(club),
            .. Player.SerializeEditorExportData(new Player { _pID = 7, _playerName = "Zé", _avatarID = 70 }),
            .. StaffExport.SerializeEditorExportData(new Staff { _staffID = 8, _name = "Bo", _avatarID = 80 }),
        ];
        var index = Club.DeserializeEditorExportData(pack, 0,
            out var clubID, out var clubName, out var ground, out var kit, out var first, out _, out var third);
        Assert.Equal((36, "Näsby", "Park", 3, "A3161F", "000000"), (clubID, clubName, ground, kit, first, third));
        index = Player.DeserializeEditorExportData(pack, index, out var playerID, out var name, out var face);
        Assert.Equal((7, "Zé", 70), (playerID, name, face));
        index = StaffExport.DeserializeEditorExportData(pack, index, out var staffID, out name, out face);
        Assert.Equal((8, "Bo", 80, pack.Length), (staffID, name, face, index));
    }

    private sealed class Dog : IRecord
    {
        public byte age, tricks = 1;

        public void PassFields(RecordPass pass)
        {
            pass.Byte(ref age);
            if (pass.Version >= DataManager.SAVE_VERSION) pass.Byte(ref tricks);
        }
    }
}

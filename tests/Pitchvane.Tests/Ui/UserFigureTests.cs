namespace Pitchvane.Tests;

public sealed class UserFigureTests : IDisposable
{
    private readonly PVXUser? before = DataManager.CurrentUser;
    private readonly PVXUser user = new() { _coins = 1_234_567 };

    public UserFigureTests() => DataManager.CurrentUser = user;

    public void Dispose()
    {
        Ui.Reset();
        DataManager.CurrentUser = before;
    }

    [Fact]
    public void Figures_follow_the_user_while_they_can_be_seen()
    {
        var (coins, points) = (new CurrencyDisplay(), new DirectorPointsDisplay());
        var row = new Row { coins, points };
        Ui.Root.Add(row);
        Assert.Equal(("1,234,567", "0"), (coins.Value, points.Value));

        user._coins = 0;
        user.AddDP(1500, false);
        user.AddCoins(0, default, false);
        Assert.Equal(("", "1,500"), (coins.Value, points.Value));

        row.Remove();
        user.AddDP(1, false);
        Assert.Equal("1,500", points.Value);
        Ui.Root.Add(row);
        Assert.Equal("1,501", points.Value);
    }

    [Fact]
    public void The_users_face_changes_with_him()
    {
        var face = new UserAvatar();
        Ui.Root.Add(face);
        user._avatar = 120938126;
        AvatarCreationPanel_3D.TellUserAvatarChanged();
        Assert.Equal(user._avatar, face.Avatar._seed);
    }
}

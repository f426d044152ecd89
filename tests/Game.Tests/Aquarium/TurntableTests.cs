namespace Game.Tests.Aquarium;

/// <summary>Tests the turntable on which panels show the model of a fish or a find.</summary>
public sealed class TurntableTests : NewGameTest
{
    [Fact]
    public void EveryFishAndFind_IsScaledToFillTheTurntable()
    {
        var turntable = GameUtils.Instantiate(XGameConsts.DisplayStandModel)!.Get<ZhanShiComp>()!;
        foreach (var row in XStaticMgr.Instance.All<FishRow>()) // the table has the finds too
        {
            turntable.Present(row.Model);
            Frames();
            var model = turntable.ModelHolder.Children[^1];
            var size = new Extent(model.AllInChildren<MeshView>(), Quaternion.Identity).Size;

            // as fractions of the available width and height
            var widthWhileRotating = new Vector2(size.X, size.Z).Length();
            var width = widthWhileRotating / turntable.MaxModelSize.X;
            var height = size.Y / turntable.MaxModelSize.Y;
            Assert.True(
                Math.Max(width, height) is > 0.85f and < 1.15f,
                $"{row.Name}: {width:0.00} of the available width, {height:0.00} of the available height.");
            model.DestroyNow();
        }
    }
}

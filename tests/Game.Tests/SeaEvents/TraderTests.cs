namespace Game.Tests.SeaEvents;

public sealed class TraderTests : NewGameTest
{
    static SecretTraderRecord Trader => Player.SecretTrader!;

    [Theory]
    [InlineData(10, 100, 0, 3300)]
    [InlineData(10, 100, 1, 4800)]
    [InlineData(0, 100, 1, 0)]
    public void TheBuyerAddsToWhatTheMarketAndTheCarriersGet(int weight, int price, int kind, long money)
    {
        FishPrice = price;
        MarketRate = 50;
        Carrier(20);
        Carrier(40);
        Assert.Equal(money, SellToBuyer(weight, kind));
    }

    [Theory]
    [InlineData(7, 3, 0, 0, 0, 53)]
    [InlineData(123457, 891, 15, 25, 1, 484000827)]
    public void SalesAreReckonedInSinglePrecision(int weight, int price, float carrierRate, float marketRate, int kind, long money)
    {
        FishPrice = price;
        MarketRate = marketRate;
        if (carrierRate > 0) Carrier(carrierRate);
        Assert.Equal(money, SellToBuyer(weight, kind));
    }

    static long SellToBuyer(int weight, int kind)
    {
        Trader.Kind = kind;
        var boat = Employ(Pond, weight);
        var sale = SecretTraderLogic.SellCatch(boat.EmployeeId);
        Assert.Equal((0, sale.Money, sale.Money), (boat.Carried, Trader.Payout, Profile.Money));
        return sale.Money;
    }

    [Fact]
    public void AVisitGoesFromOfferToDealToTheEnd()
    {
        Profile.Exp = XStaticMgr.Instance.GetSecretTraderRow(1)!.UnlockExp;
        Assert.Equal((0, -1), (SecretTraderLogic.BeginEvent(), SecretTraderLogic.BeginEvent()));
        SecretTraderLogic.Tick(50);
        Assert.Equal((0, -1, 60f), (SecretTraderLogic.AcceptOffer(1), SecretTraderLogic.AcceptOffer(1), Trader.RemainingTime));
        Assert.Equal((0, -1, 180f, 180f), (SecretTraderLogic.ExtendDeal(), SecretTraderLogic.ExtendDeal(), Trader.RemainingTime, Trader.TotalTime));
        Assert.Equal((-1, -1), (SecretTraderLogic.CloseDeal(), SecretTraderLogic.FinishEvent()));
        SecretTraderLogic.Tick(1000);
        Assert.Equal((0f, -1, -1), (Trader.RemainingTime, SecretTraderLogic.Tick(1), SecretTraderLogic.FinishEvent()));
        Assert.Equal((0, 0), (SecretTraderLogic.CloseDeal(), SecretTraderLogic.FinishEvent()));
        Assert.Equal((1, 0, 0), (Trader.Index, Trader.Active, Trader.Kind));
    }

    [Fact]
    public void ADealCountsOnlyItsOwnSales()
    {
        (Trader.Active, Trader.RemainingTime) = (1, 60);
        SecretTraderLogic.AcceptOffer(0);
        SecretTraderLogic.Tick(60);
        SecretTraderLogic.CloseDeal();
        Assert.True(SecretTraderLogic.SellCatch(Employ(Pond, 10).EmployeeId).Money > 0);
        (Trader.Active, Trader.RemainingTime) = (1, 60);
        SecretTraderLogic.AcceptOffer(0);
        Assert.Equal(0, Trader.Payout);
    }
}

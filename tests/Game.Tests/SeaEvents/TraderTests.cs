namespace Game.Tests.SeaEvents;

/// <summary>Tests the secret buyer, whose ship comes at times and pays more than the market.</summary>
public sealed class TraderTests : NewGameTest
{
    const int PlainOffer = 0, RaisedOffer = 1;

    static SecretTraderRecord Trader => Player.SecretTrader!;

    /// <summary>
    /// The market adds 50 % to a price of 1000, the carriers add 30 % on average, and the buyer adds 150 %, or 300 % with the raised offer.
    /// </summary>
    [Theory]
    [InlineData(10, PlainOffer, 1000 + 500 + 300 + 1500)]
    [InlineData(10, RaisedOffer, 1000 + 500 + 300 + 3000)]
    [InlineData(0, RaisedOffer, 0)]
    public void Buyer_AddsABonusToThoseOfTheMarketAndTheCarriers(int weight, int offer, long expectedMoney)
    {
        FishPrice = 100;
        MarketRate = 50;
        EmployCarrier(saleRate: 20);
        EmployCarrier(saleRate: 40);
        var money = SellToBuyer(weight, offer);
        Assert.Equal(expectedMoney, money);
    }

    [Theory]
    [InlineData(7, 3, 0, 0, PlainOffer, 53)] // 7 * 3 * (1 + 1.5) = 52.5
    [InlineData(123457, 891, 15, 25, RaisedOffer, 484_000_827)] // the exact result: 123457 * 891 * (1 + 0.15 + 0.25 + 3) = 484,000,822.8
    public void SaleToTheBuyer_IsCalculatedInSinglePrecisionAndRoundedUp(
        int weight, int price, float carrierRate, float marketRate, int offer, long expectedMoney)
    {
        FishPrice = price;
        MarketRate = marketRate;
        if (carrierRate > 0) EmployCarrier(carrierRate);
        var money = SellToBuyer(weight, offer);
        Assert.Equal(expectedMoney, money);
    }

    /// <summary>Sells a fisher's load, checks that the player is paid, and returns the money.</summary>
    static long SellToBuyer(int weight, int offer)
    {
        Trader.Kind = offer;
        var fisher = Employ(Pond, carried: weight);
        var sale = SecretTraderLogic.SellCatch(fisher.EmployeeId);
        Assert.Equal(0, fisher.Carried);
        Assert.Equal(sale.Money, Trader.Payout);
        Assert.Equal(sale.Money, Profile.Money);
        return sale.Money;
    }

    [Fact]
    public void Visit_GoesFromTheOfferToTheDealToTheDeparture()
    {
        Profile.Exp = XStaticMgr.Instance.GetSecretTraderRow(1)!.UnlockExp;

        // the buyer comes, and cannot come again during this visit
        int[] results = [SecretTraderLogic.BeginEvent(), SecretTraderLogic.BeginEvent()];
        Assert.Equal([Done, Refused], results);

        // the player accepts the offer just in time, which starts a deal of 60 seconds; this is possible only once
        SecretTraderLogic.Tick(50); // the offer ends after 60 seconds
        results = [SecretTraderLogic.AcceptOffer(RaisedOffer), SecretTraderLogic.AcceptOffer(RaisedOffer)];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(60, Trader.RemainingTime);

        // the player extends the deal by 120 seconds, also only once
        results = [SecretTraderLogic.ExtendDeal(), SecretTraderLogic.ExtendDeal()];
        Assert.Equal([Done, Refused], results);
        Assert.Equal(60 + 120, Trader.RemainingTime);
        Assert.Equal(60 + 120, Trader.TotalTime);

        // neither the deal nor the visit ends before its time is over
        results = [SecretTraderLogic.CloseDeal(), SecretTraderLogic.FinishEvent()];
        Assert.Equal([Refused, Refused], results);

        // the time runs out
        SecretTraderLogic.Tick(1000);
        Assert.Equal(0, Trader.RemainingTime);
        var tickResult = SecretTraderLogic.Tick(1);
        Assert.Equal(Refused, tickResult);

        // the deal must be closed before the visit
        results = [SecretTraderLogic.FinishEvent(), SecretTraderLogic.CloseDeal(), SecretTraderLogic.FinishEvent()];
        Assert.Equal([Refused, Done, Done], results);
        Assert.Equal(1, Trader.Index);
        Assert.Equal(0, Trader.Active);
        Assert.Equal(PlainOffer, Trader.Kind);
    }

    [Fact]
    public void PayoutOfADeal_LeavesOutSalesAfterThePreviousDeal()
    {
        // a fisher sells after the first deal has ended
        StartVisit();
        SecretTraderLogic.AcceptOffer(PlainOffer);
        SecretTraderLogic.Tick(60);
        SecretTraderLogic.CloseDeal();
        var lateSale = SecretTraderLogic.SellCatch(Employ(Pond, carried: 10).EmployeeId);
        Assert.True(lateSale.Money > 0);

        // the payout of the second deal begins at 0
        StartVisit();
        SecretTraderLogic.AcceptOffer(PlainOffer);
        Assert.Equal(0, Trader.Payout);

        static void StartVisit()
        {
            Trader.Active = 1;
            Trader.RemainingTime = 60;
        }
    }
}

namespace Economy.Playing;

/// <summary>
/// Boats and carts at work: they follow the rules of the game, only that a way is a number of seconds here. The books tell where
/// every fish has gone.
/// </summary>
public sealed class Village
{
    const double WaitSeconds = 1, ShortWay = .4;

    readonly PriorityQueue<Worker, double> waiting = new();
    readonly HashSet<DeployedEmployeeCard> known = [];
    double now;

    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    // ---- the books, in 斤 ----

    public long Caught { get; private set; }
    public long Sold { get; private set; }
    public long FedToGiants { get; private set; }

    /// <summary>Let go at a storage pool that was not built yet.</summary>
    public long LetGo { get; private set; }

    public long Stored => Player.BuildingsState!.StoredFish;
    public long Carried => Player.DeployedCards.Values.Sum(card => (long)card.Carried);

    /// <summary>Time passes faster for everybody here while the loudspeaker is on.</summary>
    public void Pass(double seconds)
    {
        foreach (var card in Player.DeployedCards.Values)
            if (known.Add(card)) waiting.Enqueue(new(card, (IsFisher(card) ? Fish(card) : Carry(card)).GetEnumerator()), now);
        now += seconds;
        while (waiting.TryPeek(out var worker, out var due) && due <= now)
        {
            waiting.Dequeue();
            if (Player.GetDeployedCard(worker.Card.EmployeeId) != worker.Card) known.Remove(worker.Card);
            else if (worker.Steps.MoveNext()) waiting.Enqueue(worker, due + worker.Steps.Current);
        }
    }

    /// <summary>The steps of a day's work, each the seconds that it takes.</summary>
    sealed record Worker(DeployedEmployeeCard Card, IEnumerator<double> Steps);

    static bool IsFisher(DeployedEmployeeCard card) => Player.GetEmployee(card.EmployeeId)!.WorkerId == RabbitEventConsts.FishPondId;

    static double Pace(DeployedEmployeeCard card, string speed) => 1 + card.GetAttr(speed) / 100;

    IEnumerable<double> Fish(DeployedEmployeeCard boat)
    {
        while (true)
        {
            var way = (Throughput.WayOut + (Luck.Source.NextDouble() - .5) * 10) / Pace(boat, XGameConsts.AttrMoveSpeed);
            yield return way;
            while (boat.Carried < (int)boat.GetAttr(XGameConsts.AttrLoad))
            {
                yield return Throughput.ScoopSeconds / Pace(boat, XGameConsts.AttrCatchSpeed);
                Scoop(boat);
                if (Player.GiantCatch!.IsBoostActive) Scoop(boat);
                if (Player.Fish!.CurrentSea > 1 && Luck.Source.NextDouble() < Throughput.MoveChance)
                    yield return Throughput.NextSpot / Pace(boat, XGameConsts.AttrMoveSpeed);
            }
            if (PlayerLogic.IsGiantCatchActive())
            {
                yield return way * ShortWay;
                FedToGiants += Unloaded(boat, SuperBigLogic.AddCatch);
            }
            else if (Player.SecretTrader!.Accepted != 0)
            {
                yield return way * ShortWay;
                Sold += Unloaded(boat, id => SecretTraderLogic.SellCatch(id));
            }
            else
            {
                yield return way;
                while (!PlayerLogic.IsGiantCatchActive() && !Unload(boat)) yield return WaitSeconds;
            }
        }
    }

    IEnumerable<double> Carry(DeployedEmployeeCard cart)
    {
        while (true)
        {
            while (BuildingLogic.LoadTransport(cart.EmployeeId) != 0) yield return WaitSeconds;
            var speed = Throughput.WalkingSpeed * Pace(cart, XGameConsts.AttrTransportSpeed);
            yield return Throughput.PoolToMarket / speed;
            Sold += Unloaded(cart, id => BuildingLogic.Sell(id));
            yield return (Throughput.Lap - Throughput.PoolToMarket) / speed;
        }
    }

    void Scoop(DeployedEmployeeCard boat)
    {
        Spring2023Logic.AddCaughtFish(Spring2023Logic.TryRollEventFish());
        Caught -= Unloaded(boat, id => BuildingLogic.Catch(id));
    }

    /// <summary>Whoever comes home to a dirty pool cleans it first, unless the player has the task to do it.</summary>
    bool Unload(DeployedEmployeeCard boat)
    {
        if (BuildingLogic.IsPlayersTurnToClean || BuildingLogic.RemoveOneDirt() == 0) return false;
        var before = Stored;
        var result = -1;
        var weight = Unloaded(boat, id => result = BuildingLogic.Unload(id));
        LetGo += weight - (Stored - before);
        return result == 0;
    }

    /// <summary>By how much a rule makes somebody's load lighter.</summary>
    static int Unloaded<T>(DeployedEmployeeCard card, Func<string, T> rule)
    {
        var before = card.Carried;
        rule(card.EmployeeId);
        return before - card.Carried;
    }
}

namespace Economy.Playing;

/// <summary>
/// Simulates the work of boats and carts by the game's own rules. Nothing moves here: distances become waiting times. Counts where all fish
/// go, so that tests can check that none is lost.
/// </summary>
public sealed class Village
{
    /// <summary>How long a worker waits before trying again, when the storage pool is full, empty or dirty.</summary>
    const double RetrySeconds = 1;

    /// <summary>
    /// Distance from the fishing ground to a giant or the secret buyer, as a fraction of the distance to the storage pool.
    /// </summary>
    const double ShareOfWayToVisitor = .4;

    readonly PriorityQueue<Worker, double> waitingWorkers = new(); // by the time at which they continue
    readonly HashSet<DeployedEmployeeCard> knownCards = [];
    double now;

    static PlayerDataRegistry Player => PlayerDataRegistry.Instance;

    // ---- where the fish are, in 斤. Caught is the sum of all others ----

    public long Caught { get; private set; }

    public long Stored => Player.BuildingsState!.StoredFish;
    public long Carried => Player.DeployedCards.Values.Sum(card => (long)card.Carried);
    public long Sold { get; private set; }
    public long FedToGiants { get; private set; }

    /// <summary>Surplus fish that were lost while the storage pool was still locked.</summary>
    public long Discarded { get; private set; }

    // ---- work ----

    /// <summary>Lets all employees work for this many game seconds.</summary>
    public void Advance(double seconds)
    {
        foreach (var card in Player.DeployedCards.Values)
        {
            var isNew = knownCards.Add(card);
            if (!isNew) continue;
            var steps = IsFisher(card) ? Fish(card) : Carry(card);
            waitingWorkers.Enqueue(new(card, steps.GetEnumerator()), now);
        }
        now += seconds;
        while (waitingWorkers.TryPeek(out var worker, out var due) && due <= now)
        {
            waitingWorkers.Dequeue();
            var isAtWork = Player.GetDeployedCard(worker.Card.EmployeeId) == worker.Card;
            if (!isAtWork)
            {
                knownCards.Remove(worker.Card);
                continue;
            }
            worker.Steps.MoveNext(); // always true: the work never ends
            var secondsToNextStep = worker.Steps.Current;
            waitingWorkers.Enqueue(worker, due + secondsToNextStep);
        }
    }

    /// <param name="Steps">does the employee's work step by step, and returns the seconds until the next step</param>
    sealed record Worker(DeployedEmployeeCard Card, IEnumerator<double> Steps);

    static bool IsFisher(DeployedEmployeeCard card) => Player.GetEmployee(card.EmployeeId)!.WorkerId == RabbitEventConsts.FishPondId;

    /// <summary>Returns the speed factor of an employee. The attribute holds the bonus in percent.</summary>
    static double SpeedFactor(DeployedEmployeeCard card, string attribute) => 1 + card.GetAttr(attribute) / 100;

    IEnumerable<double> Fish(DeployedEmployeeCard boat)
    {
        while (true)
        {
            var distance = Throughput.WayOut + (Luck.Source.NextDouble() - .5) * 10; // varies by up to 5 units
            var secondsOneWay = distance / SpeedFactor(boat, XGameConsts.AttrMoveSpeed);
            yield return secondsOneWay;
            while (boat.Carried < (int)boat.GetAttr(XGameConsts.AttrLoad))
            {
                yield return Throughput.ScoopSeconds / SpeedFactor(boat, XGameConsts.AttrCatchSpeed);
                Scoop(boat);
                if (Player.GiantCatch!.IsBoostActive) Scoop(boat); // this boost doubles every catch
                if (Player.Fish!.CurrentSea > 1 && Luck.Source.NextDouble() < Throughput.MoveChance)
                    yield return Throughput.ToNextSpot / SpeedFactor(boat, XGameConsts.AttrMoveSpeed);
            }
            if (PlayerLogic.IsGiantCatchActive())
            {
                yield return secondsOneWay * ShareOfWayToVisitor;
                FedToGiants += WeightTaken(boat, SuperBigLogic.AddCatch);
            }
            else if (Player.SecretTrader!.Accepted != 0)
            {
                yield return secondsOneWay * ShareOfWayToVisitor;
                Sold += WeightTaken(boat, id => SecretTraderLogic.SellCatch(id));
            }
            else
            {
                yield return secondsOneWay;
                // if a giant comes before there is room in the pool, the full boat goes out again and feeds it
                while (!PlayerLogic.IsGiantCatchActive() && !TryUnload(boat)) yield return RetrySeconds;
            }
        }
    }

    IEnumerable<double> Carry(DeployedEmployeeCard cart)
    {
        while (true)
        {
            while (BuildingLogic.LoadTransport(cart.EmployeeId) != Done) yield return RetrySeconds;
            var speed = Throughput.WalkingSpeed * SpeedFactor(cart, XGameConsts.AttrTransportSpeed);
            yield return Throughput.PoolToMarket / speed;
            Sold += WeightTaken(cart, id => BuildingLogic.Sell(id));
            yield return (Throughput.Lap - Throughput.PoolToMarket) / speed;
        }
    }

    void Scoop(DeployedEmployeeCard boat)
    {
        Spring2023Logic.AddCaughtFish(Spring2023Logic.TryRollEventFish());
        var before = boat.Carried;
        BuildingLogic.Catch(boat.EmployeeId);
        Caught += boat.Carried - before;
    }

    /// <summary>
    /// Unloads a boat into the storage pool. Returns false if the pool is full or dirty. If it is dirty, the fisher removes a piece of the
    /// dirt, but leaves new dirt for a while to a player whose task is to clean the pool.
    /// </summary>
    bool TryUnload(DeployedEmployeeCard boat)
    {
        if (BuildingLogic.IsPlayersTurnToClean) return false;
        var hasCleaned = BuildingLogic.RemoveOneDirt() == Done;
        if (hasCleaned) return false;

        var carriedBefore = boat.Carried;
        var storedBefore = Stored;
        var isUnloaded = BuildingLogic.Unload(boat.EmployeeId) == Done;
        var unloaded = carriedBefore - boat.Carried;
        Discarded += unloaded - (Stored - storedBefore);
        return isUnloaded;
    }

    /// <summary>Applies a rule that takes fish from an employee. Returns how much it has taken.</summary>
    static int WeightTaken<T>(DeployedEmployeeCard card, Func<string, T> rule)
    {
        var before = card.Carried;
        rule(card.EmployeeId);
        return before - card.Carried;
    }
}

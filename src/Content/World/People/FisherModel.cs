namespace Content.World.People;

/// <summary>The small model of a fisher, who works on a boat and cleans the storage pool.</summary>
static class FisherModel
{
    public static void Register() => Resources.Register<Template>(XGameConsts.PondWorkerModel, () => new(Build));

    static void Build(SceneObject fisher)
    {
        var person = fisher.AddPart("person"); // leaps between the boat and the storage pool
        var body = Person.Add(person, Headgear.ConeHat, Wardrobe.Clothes(hair: 1, hat: 1, skin: 1, top: 1, trousers: 1));
        var hands = Hands.Add(body);
        person.AddShadow(halfWidth: 0.22f, halfLength: 0.2f);
        Person.Animate(
            person,
            PersonClips.Scull, PersonClips.Wave, PersonClips.Scoop, PersonClips.FishWithRod, PersonClips.Unload,
            PersonClips.Dig, PersonClips.Spray, PersonClips.Stroll);

        // tells the game when the dip net or the float touches the water
        var touchArea = hands.Tip.Add<BoxCollider>();
        touchArea.IsTrigger = true;
        touchArea.Center = new(0, 0.4f, 0);
        touchArea.Size = new(0.1f, 0.9f, 0.1f);

        var worker = Person.AddWorker(fisher, person);
        var basket = body.AddPart("basket", new(0, 0.3f, -0.16f));
        var grip = hands.Tip.Parent!;
        var muzzle = grip.AddPart("muzzle", new(0, 0.02f, 0.42f)); // of the water gun
        var speedUp = person.AddPart("speed-up");
        worker.AttachPoints = [basket, muzzle, speedUp]; // the game finds them by their index
        worker.Triggers = [hands.Tip.Add<XITrigger>()];
    }
}

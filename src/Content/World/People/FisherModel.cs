namespace Content.World.People;

/// <summary>The fisher who works on a boat and cleans the basin.</summary>
static class FisherModel
{
    public static void Register() => Resources.Register<Template>(XGameConsts.PondWorkerModel, () => new(Build));

    static void Build(SceneObject fisher)
    {
        var body = Person.Add(fisher, Headgear.ConeHat, Wardrobe.Clothes(1, 1, 1, 1, 1));
        var hands = Hands.Add(body);
        fisher.AddShadow(0.22f, 0.2f);
        Person.Animate(fisher, PersonClips.Scull, PersonClips.Wave, PersonClips.Scoop, PersonClips.Angle, PersonClips.Unload, PersonClips.Dig, PersonClips.Spray, PersonClips.Stroll);

        var touch = hands.Tip.Add<BoxCollider>();
        touch.IsTrigger = true;
        touch.Center = new(0, 0.4f, 0);
        touch.Size = new(0.1f, 0.9f, 0.1f);

        var worker = Person.AddWorker(fisher, fisher);
        worker.AttachPoints = [body.AddPart("basket", new(0, 0.3f, -0.16f)), hands.Tip.Parent!.AddPart("muzzle", new(0, 0.02f, 0.42f)), fisher.AddPart("speed-up")];
        worker.Triggers = [hands.Tip.Add<XITrigger>()];
    }
}

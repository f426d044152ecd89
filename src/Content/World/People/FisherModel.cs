using Content.World.Kit;

namespace Content.World.People;

/// <summary>The fisher who works on a boat and cleans the basin.</summary>
static class FisherModel
{
    public static void Register() => Resources.Register<Template>(XGameConsts.PondWorkerModel, () => new(Build));

    static void Build(SceneObject fisher)
    {
        var body = Person.Add(fisher, Headgear.ConeHat, Wardrobe.Clothes(1, 1, 1, 1, 1));
        var hands = Hands.Add(body);
        fisher.AddShadow(.22f, .2f);
        Person.Animate(fisher, PersonClips.Scull, PersonClips.Wave, PersonClips.Scoop, PersonClips.Angle, PersonClips.Unload, PersonClips.Dig, PersonClips.Spray, PersonClips.Stroll);

        var touch = hands.Tip.Add<BoxCollider>();
        touch.IsTrigger = true;
        touch.Center = new(0, .4f, 0);
        touch.Size = new(.1f, .9f, .1f);

        var worker = Person.AddWorker(fisher, fisher);
        worker.AttachPoints = [body.AddPart("basket", new(0, .3f, -.16f)), hands.Tip.Parent!.AddPart("muzzle", new(0, .02f, .42f)), fisher.AddPart("speed-up")];
        worker.Triggers = [hands.Tip.Add<XITrigger>()];
    }
}

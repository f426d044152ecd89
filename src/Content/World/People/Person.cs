namespace Content.World.People;

/// <summary>Puts people together from their parts, which <see cref="PersonClips"/> move by these names.</summary>
static class Person
{
    public const string Body = "body", Head = "head", LeftArm = "left arm", RightArm = "right arm", LeftLeg = "left leg", RightLeg = "right leg";
    public const string Grip = "grip", Oar = "oar";

    /// <summary>Heads lean back: seen from above, a face would else be hidden by its hat.</summary>
    public const float HeadLean = -15;

    /// <summary>Adds a person to an object, which stands at their feet, and returns their body.</summary>
    public static SceneObject Add(SceneObject person, Headgear headgear, Colour[] clothes, bool hasApron = false)
    {
        var body = person.AddPart(Body, default, Models.Mesh(hasApron ? BodyMeshes.TorsoWithApron : BodyMeshes.Torso));
        body.AddPart(Head, new(0, 0.475f, 0), Models.Mesh(BodyMeshes.Head, headgear)).LocalEuler = new(HeadLean, 0, 0);
        body.AddPart(LeftArm, new(-0.13f, 0.44f, 0), Models.Mesh(BodyMeshes.Arm));
        body.AddPart(RightArm, new(0.13f, 0.44f, 0), Models.Mesh(BodyMeshes.Arm));
        person.AddPart(LeftLeg, new(-0.065f, 0.2f, 0), Models.Mesh(BodyMeshes.Leg));
        person.AddPart(RightLeg, new(0.065f, 0.2f, 0), Models.Mesh(BodyMeshes.Leg));
        person.Add<BodyClothes>().Colours = clothes;
        return body;
    }

    /// <summary>Lets the game dress a person.</summary>
    public static WorkerComp AddWorker(SceneObject model, SceneObject person)
    {
        var worker = model.Add<WorkerComp>();
        worker.BodyRenderer = person.Get<BodyClothes>()!;
        worker.SlotParts = Wardrobe.Pieces;
        worker.DressSlotCount = (uint)worker.SlotParts.Length;
        return worker;
    }

    public static Animator Animate(SceneObject person, params Clip[] clips)
    {
        var animator = person.Add<Animator>();
        (animator.Clips, animator.Reach) = (clips, 2);
        return animator;
    }
}

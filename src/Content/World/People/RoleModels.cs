using Content.World.Aquarium;
using Content.World.Fish;

namespace Content.World.People;

/// <summary>Registers the bodies of moving characters, the aquarium's visitors and people with a story.</summary>
static class RoleModels
{
    public static void Register()
    {
        foreach (var path in (string[])[XGameConsts.RoleModel, XGameConsts.RoleAStarModel])
            Resources.Register<Template>(path, () => new(role => role.Add<BaseRole>().ModelRoot = role.AddPart("model")));

        foreach (var (kind, headgear) in ((string, Headgear)[])[("yz", Headgear.ConeHat), ("ys", Headgear.StrawHat)])
        {
            RegisterCardPoses($"Prefabs/Role/Employee/worker_{kind}_pose", headgear, 1, 8);
            RegisterCardPoses($"Prefabs/Role/Employee/worker_{kind}_newpose", headgear, 9, 15);
        }

        RegisterVisitor(1, Headgear.Cap, Wardrobe.Clothes(1, 4, 1, 3, 1), 0.52f);
        RegisterVisitor(2, Headgear.Buns, Wardrobe.Clothes(3, 1, 3, 7, 5), 0.7f);
        RegisterVisitor(3, Headgear.Grandfather, Wardrobe.Clothes(1, 1, 2, 1, 3), 0.52f);
        RegisterVisitor(4, Headgear.Scarf, Wardrobe.Clothes(2, 5, 1, 8, 2), 1.3f);

        RegisterEventPerson(XGameConsts.EventRoleMan, Headgear.Grandfather, Wardrobe.Clothes(1, 1, 1, 3, 2));
        RegisterEventPerson(XGameConsts.EventRoleBoy, Headgear.Cap, Wardrobe.Clothes(1, 4, 1, 4, 1));
        RegisterEventPerson(XGameConsts.EventRoleGirl, Headgear.Buns, Wardrobe.Clothes(2, 1, 3, 2, 5));
        RegisterEventPerson(XGameConsts.EventRoleWhite, Headgear.Scarf, Wardrobe.Clothes(1, 2, 3, 5, 4));
        RegisterEventAnimal(XGameConsts.EventRoleSpermWhale, 40001, 1.5f);
        RegisterEventAnimal(XGameConsts.EventRoleBrocadeCarp, 20001, 1);
    }

    static void RegisterCardPoses(string path, Headgear headgear, int first, int last) => Resources.Register<Template>(path, () => new(person =>
    {
        Hands.Add(Person.Add(person, headgear, Wardrobe.Clothes(1, 1, 1, 1, 1)));
        Person.Animate(person, [.. Enumerable.Range(first, last - first + 1).Select(PersonClips.CardPose)]);
        Person.AddWorker(person, person);
    }));

    /// <param name="stepSeconds">for two steps, where each walks at the speed that the game thinks right for them</param>
    static void RegisterVisitor(int number, Headgear headgear, Colour[] clothes, float stepSeconds) => Resources.Register<Template>($"{XGameConsts.VisitorModelPrefix}{number}", () => new(visitor =>
    {
        visitor.LocalScale = new(HallPlan.PersonScale);
        Person.Add(visitor, headgear, clothes);
        Person.Animate(visitor, PersonClips.Stand(), PersonClips.Stroll with { Seconds = stepSeconds });
        visitor.AddShadow(0.2f, 0.18f);
    }));

    static void RegisterEventPerson(string path, Headgear headgear, Colour[] clothes) => Resources.Register<Template>(path, () => new(person =>
    {
        Person.Add(person, headgear, clothes);
        Person.Animate(person, PersonClips.Stand(), PersonClips.Swim);
        person.AddShadow(0.2f, 0.18f);
        person.Add<HangPoints>().Points = [person.AddPart("bubble", new(0, 1.15f, 0))];
    }));

    /// <summary>Half above the water, swimming around the raft of the place.</summary>
    static void RegisterEventAnimal(string path, int fishId, float length) => Resources.Register<Template>(path, () => new(animal =>
    {
        var swimmer = animal.AddPart("swimmer", new(0, 0.05f, 0));
        var circling = swimmer.Add<Life.Circling>();
        (circling.Radii, circling.Seconds) = (new(0.95f, 0.8f), 14);
        FishModels.Build(swimmer, FishLooks.All[fishId]);
        swimmer.LocalScale = new(length / FishModels.Length);
        Life.Ripples.Add(animal, new(length * 0.7f), 0.7f, 2.6f, 2);
        animal.Add<HangPoints>().Points = [animal.AddPart("bubble", new(0, 0.8f, 0))];
    }));
}

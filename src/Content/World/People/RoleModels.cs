using Content.World.Aquarium;
using Content.World.Fish;
using Content.World.Village;

namespace Content.World.People;

/// <summary>Registers the bodies of moving characters, the aquarium's visitors and people with a story.</summary>
static class RoleModels
{
    public static void Register()
    {
        foreach (var path in (string[])[XGameConsts.RoleModel, XGameConsts.RoleAStarModel])
            Resources.Register<Template>(path, () => new(role => role.Add<BaseRole>().ModelRoot = role.AddPart("model")));

        RegisterNewcomer();

        RegisterVisitor(1, Headgear.Cap, (1, 4, 1, 1), 0.52f, PersonClips.Cheer with { Seconds = 1.2f });
        RegisterVisitor(2, Headgear.Buns, (3, 1, 3, 5), 0.7f, PersonClips.Stand(default, new(-95, 10), 3));
        RegisterVisitor(3, Headgear.Grandfather, (1, 1, 2, 3), 0.52f, PersonClips.Stand(new(-20, 0), new(-20, 0)));
        RegisterVisitor(4, Headgear.Scarf, (2, 5, 1, 2), 1.3f, PersonClips.Stand(new(-125, -12), new(-125, -12), 5));

        RegisterEventPerson(XGameConsts.EventRoleMan, Headgear.Grandfather, Wardrobe.Clothes(1, 1, 1, 3, 2));
        RegisterEventPerson(XGameConsts.EventRoleBoy, Headgear.Cap, Wardrobe.Clothes(1, 4, 1, 4, 1));
        RegisterEventPerson(XGameConsts.EventRoleGirl, Headgear.Buns, Wardrobe.Clothes(2, 1, 3, 7, 5));
        RegisterEventPerson(XGameConsts.EventRoleWhite, Headgear.Scarf, Wardrobe.Clothes(1, 2, 3, 5, 4));
        RegisterEventAnimal(XGameConsts.EventRoleSpermWhale, 40001, 1.5f);
        RegisterEventAnimal(XGameConsts.EventRoleBrocadeCarp, 20001, 1);
    }

    /// <summary>The first fisher, who comes down the road to the fish pond.</summary>
    static void RegisterNewcomer() => Resources.Register<Template>(XGameConsts.GuideDummyModel, () => new(newcomer =>
    {
        var person = newcomer.AddPart("model");
        Person.Add(person, Headgear.ConeHat, Wardrobe.Clothes(1, 1, 2, 1, 2));
        person.AddShadow(0.2f, 0.18f);
        var dummy = newcomer.Add<XGuideDummy>();
        dummy.Model = Person.Animate(person, PersonClips.Stroll, PersonClips.Stand() with { Name = "idle_1" });
        dummy.StrideSpeed = 0.45f;
        dummy.Path = newcomer.Add<PathMotion>();
        (dummy.Path.Points, dummy.Path.Seconds, dummy.Path.FacesForward) = (VillagePlan.WayOfTheNewcomer, 4.5f, true);
    }));

    /// <summary>No two of them need to look the same: each comes in a shirt of some colour.</summary>
    /// <param name="stepSeconds">for two steps, where each walks at the speed that the game thinks right for them</param>
    /// <param name="marvels">before a tank</param>
    static void RegisterVisitor(int number, Headgear headgear, (int Hair, int Hat, int Skin, int Trousers) clothes, float stepSeconds, Clip marvels) =>
        Resources.Register<Template>($"{XGameConsts.VisitorModelPrefix}{number}", () => new(visitor =>
        {
            visitor.LocalScale = new(HallPlan.PersonScale);
            Person.Add(visitor, headgear, Wardrobe.Clothes(clothes.Hair, clothes.Hat, clothes.Skin, Luck.Source.Next(1, 9), clothes.Trousers));
            Person.Animate(visitor, marvels, PersonClips.Stroll with { Seconds = stepSeconds });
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

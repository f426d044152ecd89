using Content.World.Aquarium;
using Content.World.Fish;
using Content.World.Life;
using Content.World.People.CloseUps;
using Content.World.Village;

namespace Content.World.People;

/// <summary>Registers the models of the first fisher, the aquarium's visitors and the guests who tell a story.</summary>
static class RoleModels
{
    /// <summary>Number of aquarium visitors built so far.</summary>
    static int visitorCount;

    public static void Register()
    {
        // empty objects that carry the model of a moving character
        foreach (var path in (string[])[XGameConsts.RoleModel, XGameConsts.RoleAStarModel])
        {
            Resources.Register<Template>(
                path, () => new(role => role.Add<BaseRole>().ModelRoot = role.AddPart("picture").AddPart("model")));
        }

        Resources.Register<Template>(XGameConsts.GuideDummyModel, () => new(BuildNewcomer));

        RegisterVisitor(1, Headgear.Cap, twoStepSeconds: 0.52f, watch: PersonClips.Cheer with { Seconds = 1.2f });
        RegisterVisitor(2, Headgear.Buns, twoStepSeconds: 0.7f, watch: PersonClips.Stand(rightArm: new(-95, 10), seconds: 3));
        RegisterVisitor(
            3, Headgear.Grandfather, twoStepSeconds: 0.52f, watch: PersonClips.Stand(leftArm: new(-20, 0), rightArm: new(-20, 0)));
        RegisterVisitor(
            4, Headgear.Scarf, twoStepSeconds: 1.3f,
            watch: PersonClips.Stand(leftArm: new(-125, -12), rightArm: new(-125, -12), seconds: 5));

        RegisterStoryteller(XGameConsts.EventRoleMan, "2");
        RegisterStoryteller(XGameConsts.EventRoleBoy, "小满（七岁）");
        RegisterStoryteller(XGameConsts.EventRoleGirl, "豆豆");
        RegisterStoryteller(XGameConsts.EventRoleWhite, "豆豆");
        RegisterEventAnimal(XGameConsts.EventRoleSpermWhale, fishId: 40001, length: 1.5f);
        RegisterEventAnimal(XGameConsts.EventRoleBrocadeCarp, fishId: 20001, length: 1);
    }

    /// <summary>Builds the first fisher, who walks down the road to the fish pond during the tutorial.</summary>
    static void BuildNewcomer(SceneObject newcomer)
    {
        var person = newcomer.AddPart("model");
        AddNeighbour(person, GuideCommandRunner.FirstEmployee);
        person.AddShadow(halfWidth: 0.2f, halfLength: 0.18f);
        var dummy = newcomer.Add<XGuideDummy>();
        dummy.Model = Person.Animate(person, PersonClips.Stroll, PersonClips.Stand() with { Name = "idle_1" });
        dummy.StrideSpeed = 0.45f;
        dummy.Path = newcomer.Add<PathMotion>();
        dummy.Path.Points = VillagePlan.FirstFisherPath;
        dummy.Path.Seconds = 4.5f;
        dummy.Path.FacesForward = true;
    }

    /// <summary>Registers a visitor of the aquarium. Consecutive visitors wear different colours.</summary>
    /// <param name="twoStepSeconds">time for two steps at the walking speed in <see cref="XGameConsts.VisitorAnimBaseSpeeds"/></param>
    /// <param name="watch">played while the visitor stands still, for example to look at a display stand</param>
    static void RegisterVisitor(int number, Headgear headgear, float twoStepSeconds, Clip watch)
    {
        Resources.Register<Template>($"{XGameConsts.VisitorModelPrefix}{number}", () => new(Build));

        void Build(SceneObject visitor)
        {
            visitorCount++;
            visitor.LocalScale = new(HallPlan.PersonScale);
            Person.Add(visitor, headgear, Wardrobe.ClothesInCrowd(visitorCount));
            Person.Animate(visitor, watch, PersonClips.Stroll with { Seconds = twoStepSeconds });
            visitor.AddShadow(halfWidth: 0.2f, halfLength: 0.18f);
        }
    }

    /// <summary>
    /// Registers a person who has a story to tell, in the village or at sea. They look as they do in the story's picture.
    /// </summary>
    /// <param name="whoWithoutStory">who is shown when no story is ready, for example in a picture of the model</param>
    static void RegisterStoryteller(string path, string whoWithoutStory)
    {
        Resources.Register<Template>(path, () => new(Build));

        void Build(SceneObject person)
        {
            var tellers = PersonLooks.Tellers(FishLogic.GetReadyEventIndex());
            AddNeighbour(person, who: tellers.FirstOrDefault(whoWithoutStory));
            Person.Animate(person, PersonClips.Stand(), PersonClips.Swim);
            person.AddShadow(halfWidth: 0.2f, halfLength: 0.18f);
            person.Add<HangPoints>().Points = [person.AddPart("bubble", new(0, 1.15f, 0))];
        }
    }

    /// <param name="who">a card's number or a person's name, as in people-looks.csv</param>
    static void AddNeighbour(SceneObject person, string who) =>
        Person.Add(person, Resources.Load<PersonShape>(XGameConsts.EmployeeShapes + who)!, PersonLooks.Of(who)!.Colours);

    /// <summary>Registers an animal that has a story to tell. It circles the guests' raft, half out of the water.</summary>
    static void RegisterEventAnimal(string path, int fishId, float length)
    {
        Resources.Register<Template>(path, () => new(Build));

        void Build(SceneObject animal)
        {
            var swimmer = animal.AddPart("swimmer", new(0, 0.05f, 0));
            var circling = swimmer.Add<Circling>();
            circling.Radii = new(0.95f, 0.8f);
            circling.Seconds = 14;
            Ripples.Add(swimmer, halfSize: new(length * 0.7f), alpha: 0.7f, seconds: 4.4f, count: 2);
            var fish = swimmer.AddPart("fish");
            fish.LocalScale = new(length / FishModels.Length);
            fish.Add<Leaning>();
            FishModels.Build(fish, FishLooks.All[fishId]);
            animal.Add<HangPoints>().Points = [animal.AddPart("bubble", new(0, 0.8f, 0))];
        }
    }
}

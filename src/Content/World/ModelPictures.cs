using Content.World.Fish;
using Content.World.Giants;
using Content.World.People;

namespace Content.World;

/// <summary>
/// Pictures of fish, people and buildings under the paths that the tables name. They are taken from the game's own
/// models: a card always shows what swims in the sea.
/// </summary>
static class ModelPictures
{
    const float FishTurn = -112, FishAngle = 12;

    static readonly Vector2 fishSize = new(600, 480), buildingSize = new(420, 340), portraitSize = new(360), figureSize = new(700);

    public static void Register()
    {
        Resources.RegisterFolder<Sprite>("Res/fish", Fish);
        Resources.RegisterFolder<Sprite>("Res/fish_big", Fish);
        foreach (var id in GiantModels.Ids) Resources.Register($"Res/fish/{id}", () => Model(fishSize, $"{FishModels.Folder}{id}", turn: 0, fromAbove: 24));
        Resources.RegisterFolder<Sprite>("Res/building", Building);
        Resources.RegisterFolder<Sprite>("Res/card", card => Portrait(portraitSize, person => StaffModel.Add(person, card)));
        Resources.RegisterFolder<Sprite>("Res/card_big", card => Person(figureSize, middle: 0.57f, height: 0.9f, person => StaffModel.Add(person, card)));
        Resources.RegisterFolder<Sprite>(XGameConsts.StorytellerPictures.TrimEnd('/'), Storyteller);
        Resources.Register(XGameConsts.VillageHeadPicture, () => Portrait(portraitSize, person => StaffModel.Add(person, Headgear.Buns, Wardrobe.Clothes(2, 1, 3, 2, 1))));
    }

    /// <summary>From the side, nose to the left, a little from above and in front. What else the sea gives has a model elsewhere.</summary>
    static Sprite? Fish(string id) =>
        Model(fishSize, XStaticMgr.Instance.GetFishRow(int.Parse(id))?.Model ?? $"Prefabs/Fish/{id}", FishTurn, FishAngle);

    static Sprite? Storyteller(string role) => role switch
    {
        "抹香鲸" => Animal(40001),
        "珍惜鱼" => Animal(20001),
        _ => Portrait(fishSize, stage => People.Person.PoseForPicture(Resources.Load<Template>($"Prefabs/EventRole/eventrole_{role}")!.Make(role, stage))),
    };

    static Sprite Animal(int fishId) => new ModelPicture(fishSize, stage => FishModels.Build(Turned(stage, FishTurn), FishLooks.All[fishId])) { ViewAngle = new(FishAngle, 0, 0) };

    static Sprite? Building(string name) => Model(buildingSize, $"Prefabs/Building/{name}", turn: -16, fromAbove: 36);

    static Sprite? Model(Vector2 size, string path, float turn, float fromAbove) => Resources.Load<Template>(path) is not { } model ? null
        : new ModelPicture(size, stage => model.Make("Model", Turned(stage, turn))) { ViewAngle = new(fromAbove, 0, 0) };

    /// <summary>Head and shoulders.</summary>
    static Sprite Portrait(Vector2 size, Action<SceneObject> build) => Person(size, middle: 0.68f, height: 0.66f, build);

    /// <summary>From the front, the face turned a little towards the sun.</summary>
    static Sprite Person(Vector2 size, float middle, float height, Action<SceneObject> build) => new ModelPicture(size, stage => build(Turned(stage, 200)))
    {
        ViewAngle = new(9, 0, 0), Middle = new(0, middle, 0), Height = height,
    };

    /// <summary>Light falls on what faces the camera, so the model is turned and not the view.</summary>
    static SceneObject Turned(SceneObject stage, float degrees) => new("Turned", stage) { LocalEuler = new(0, degrees, 0) };
}

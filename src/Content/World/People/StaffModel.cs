namespace Content.World.People;

/// <summary>The people on the cards, dressed as the tables say.</summary>
static class StaffModel
{
    static readonly Dictionary<string, Headgear> headgear = ReadHeadgear();

    /// <summary>Adds the person of a card to an object, upright and looking ahead.</summary>
    public static void Add(SceneObject person, string cardId) =>
        Add(person, headgear.GetValueOrDefault(cardId), Clothes(XStaticMgr.Instance.GetCardRow(cardId)));

    public static void Add(SceneObject person, Headgear headgear, Colour[] clothes)
    {
        Person.Add(person, headgear, clothes);
        Person.PoseForPicture(person);
    }

    /// <summary>A card has one number for hair and hat; 0 stands for what people usually wear.</summary>
    static Colour[] Clothes(CardRow? card)
    {
        if (card == null) return Wardrobe.Clothes(1, 1, 1, 1, 1);
        int[] numbers = [card.HairTexture, card.HairTexture, card.SkinTexture, card.TopTexture, card.TrousersTexture];
        numbers = [.. numbers.Select(number => Math.Max(1, number))];
        return Wardrobe.Clothes(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]);
    }

    /// <summary>What everybody has on their head stands in card-looks.csv, by its number.</summary>
    static Dictionary<string, Headgear> ReadHeadgear() =>
        Resources.Load<RawFile>("card-looks")!.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Skip(1)
            .Select(line => line.Split(',')).ToDictionary(cells => cells[0], cells => (Headgear)int.Parse(cells[1]));
}

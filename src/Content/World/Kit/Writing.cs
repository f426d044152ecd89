namespace Content.World.Kit;

/// <summary>Writes the few Chinese characters that appear on models, in strokes like those of a brush.</summary>
static class Writing
{
    /// <summary>The strokes of each character: lines through points, given as x (to the right) and y (upwards) within ±40.</summary>
    static readonly Dictionary<char, int[][]> characters = new()
    {
        ['帅'] =
        [
            [-30, 17, -30, -12], [-17, 28, -17, -6, -28, -28], [-4, 14, -4, -17], [-4, 14, 32, 14, 32, -14, 25, -18], [14, 30, 14, -32],
        ],
        ['将'] =
        [
            [-22, 31, -22, -31], [-35, 16, -29, 7], [-37, -12, -22, -1], [0, 31, -11, 15], [-3, 24, 24, 24, 12, 9, -7, 3], [6, 18, 11, 13],
            [-12, -5, 36, -5], [21, 5, 21, -30, 13, -26], [-1, -13, 5, -20],
        ],
        ['马'] = [[-26, 36, 22, 36, 16, 4], [-22, 36, -28, 4, 30, 4, 26, -36, 10, -29], [-40, -16, 12, -16]],
        ['千'] = [[24, 35, -20, 25], [-35, 6, 35, 6], [2, 29, 2, -36]],
        ['今'] = [[0, 36, -12, 18, -36, 2], [0, 36, 14, 18, 37, 4], [-5, 14, 6, 6], [-20, -6, 18, -6, 2, -35]],
        ['天'] = [[-24, 27, 24, 27], [-33, 5, 33, 5], [0, 27, -3, 3, -32, -33], [2, 4, 12, -14, 35, -33]],
        ['风'] = [[-24, 31, -25, -8, -36, -34], [-24, 31, 20, 31, 22, -14, 34, -33, 37, -18], [-12, 15, 12, -20], [11, 17, -14, -22]],
        ['大'] = [[-34, 11, 34, 11], [0, 36, -2, 9, -33, -33], [2, 10, 12, -12, 35, -33]],
        ['睡'] =
        [
            [-36, 25, -36, -24], [-36, 25, -16, 25, -16, -24, -36, -24], [-36, 9, -16, 9], [-36, -8, -16, -8],
            [28, 35, -2, 29], [13, 31, 13, -33], [-8, 14, 37, 14], [-9, -2, 38, -2],
            [-7, -17, 36, -17], [-4, -33, 31, -33], [2, 21, 2, -16], [26, 21, 26, -16],
        ],
    };

    /// <summary>Writes a character flat on the ground, with its top towards -z and its right side towards -x.</summary>
    /// <param name="character">one of <see cref="characters"/></param>
    public static void Write(this MeshBuilder mesh, char character, float size, Colour ink)
    {
        var scale = size / 80; // the strokes lie within ±40
        foreach (var stroke in characters[character])
            mesh.Tube([.. stroke.Chunk(2).Select(xy => new Vector3(-xy[0], 0, -xy[1]) * scale)], radius: size * 0.043f, segments: 6, ink);
    }
}

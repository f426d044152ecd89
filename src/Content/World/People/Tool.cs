namespace Content.World.People;

enum Tool { None, DipNet, Rod, Shovel, WaterGun, Oar }

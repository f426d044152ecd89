global using Content.Kit;
global using Content.Kit.Pictures;
global using Content.World.Kit;
global using static Content.World.Kit.Pairs;

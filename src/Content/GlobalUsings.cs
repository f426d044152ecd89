global using System.Numerics;
global using Content.Kit;
global using Content.Kit.Pictures;
global using Engine;
global using Game.Data;
global using Game.Data.Rows;

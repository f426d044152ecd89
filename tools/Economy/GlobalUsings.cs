global using Game.Core;
global using Game.Data;
global using Game.Data.Rows;

global using Game.Data;
global using Game.Data.Rows;

global using Engine;
global using Game.Core;
global using Game.Data;
global using Game.Data.Rows;
global using Game.Ui;
global using Game.Media;
global using Game.Platform;

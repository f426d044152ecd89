Content.GameContent.Register();

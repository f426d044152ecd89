namespace Game.Events2023;

// The way into the lottery: name and number, and a second look at both.
public sealed partial class XMainRabbitInfoUi
{
    const int PhoneLength = 11;

    void BindForm()
    {
        view.JoinLotteryButton.Clicked += () => ShowPage(view.FormPage);
        view.BackButtonA.Clicked += () => ShowPage(view.MainPage);
        view.BackButtonB.Clicked += () => ShowPage(view.MainPage);
        view.FormConfirmButton.Clicked += CheckForm;
        view.SubmitButton.Clicked += Submit;
    }

    void ShowPage(SceneObject page)
    {
        foreach (var each in new[] { view.MainPage, view.FormPage, view.ConfirmPage }) each.SetActive(each == page);
    }

    void CheckForm()
    {
        var (name, phone) = (view.NameInput.Value, view.PhoneInput.Value);
        if (name != "" && phone.Length == PhoneLength)
        {
            (view.ConfirmNameText.Value, view.ConfirmPhoneText.Value) = (name, phone);
            ShowPage(view.ConfirmPage);
        }
        else XNewTipsUi.ShowTip(name != "" ? UiTexts.EnterValidPhone : phone.Length == PhoneLength ? UiTexts.EnterValidName : UiTexts.EnterValidLotteryInfo);
    }

    /// <summary>The answer may come when the panel is closed already. The entry counts all the same.</summary>
    void Submit()
    {
        view.SubmitButton.Interactable = false;
        ServerServices.SubmitLotteryInfo(view.ConfirmNameText.Value, view.ConfirmPhoneText.Value, () =>
        {
            Spring2023Logic.MarkLotteryInfoSent();
            Answer(() => ShowPage(view.MainPage));
        }, () => Answer(() => XNewTipsUi.ShowTip(UiTexts.SubmitFailed)));

        void Answer(Action show)
        {
            if (!this.IsAlive()) return;
            view.SubmitButton.Interactable = true;
            show();
        }
    }
}

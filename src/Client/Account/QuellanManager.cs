/*
 * Runs the account screens from the intro logo to the return to the game. OnStarted connects the
 * events of the forms and the bar, whose handlers either show another form through ShowForm or
 * leave through Quellan.FinalizeFlow. Submissions pass through DoSumbitAsync, which swaps the form
 * for the loading panel, awaits the request and turns a network failure into a message. Both paths
 * share _currentFormPanel, which is null until ShowForm first runs. QuellanTemplate must have
 * filled in the public fields before the component starts.
 */
using Client.Ui;
using Engine.Inputs;
using Engine.Scenes;
using TallowmereSdk;

namespace Client.Account;

/// <summary>Shows one of the four forms at a time, and what the server answers to it.</summary>
public sealed class QuellanManager : Component
{
    public SceneObject LoadingPanel = null!;
    public FormMessage ErrorMessage = null!;
    public FormMessage SuccessMessage = null!;
    public IntroLogo IntroLogo = null!;
    public NavBar NavBar = null!;
    public SceneObject FormLogo = null!;
    public SceneObject FormCard = null!;
    public LoginForm LoginForm = null!;
    public RegisterForm RegisterForm = null!;
    public PasswordResetForm PasswordResetForm = null!;
    public VerifyEmailForm VerifyEmailForm = null!;

    private SceneObject? _currentFormPanel;

    /// <summary>While the server thinks, a sign of it stands in the place of the form.</summary>
    public bool IsLoading
    {
        get => LoadingPanel.Active;
        set
        {
            // The panel takes the height of the form it replaces, so that the card does not jump.
            if (value && _currentFormPanel != null)
                LoadingPanel.Box.Height = _currentFormPanel.Box.Height;
            LoadingPanel.Active = value;
            _currentFormPanel?.Active = !value;
        }
    }

    private SceneObject[] Forms => [LoginForm.Object, RegisterForm.Object, PasswordResetForm.Object, VerifyEmailForm.Object];

    /// <summary>Runs one submission. Presses while it runs are ignored.</summary>
    public async Task DoSumbitAsync(Func<Task> action)
    {
        if (IsLoading)
            return;
        IsLoading = true;
        ResetMessages();
        try
        {
            await action();
        }
        catch (TallowmereNetworkException failure) when (this.Exists())
        {
            // Other exceptions are not caught, nor are network failures once this component is
            // gone; they end the task that the form gave to Forget.
            ErrorMessage.Message = TallowmereExceptionHandler.Handle(failure);
            TallowmereExceptionHandler.HandleSideEffects(failure, this);
        }
        finally
        {
            // The player may have left meanwhile.
            if (this.Exists())
                IsLoading = false;
        }
    }

    internal void OpenLoginScreen() => ShowForm(QuellanScreen.Login);
    internal void OpenVerifyEmailScreen() => ShowForm(QuellanScreen.VerifyEmail);

    internal void ResetMessages() => ErrorMessage.Message = SuccessMessage.Message = "";

    /// <summary>The account screens keep the keys from what lies below, as popups do.</summary>
    protected override void OnCreated() => OpenPopups.Add(Object);

    protected override void OnDestroyed() => OpenPopups.Remove(Object);

    protected override void OnStarted()
    {
        Quellan.EnsureSdkIsInitialized();
        LoginForm.RegisterButtonClicked += () => ShowForm(QuellanScreen.Register);
        LoginForm.ForgotPasswordButtonClicked += () => ShowForm(QuellanScreen.PasswordReset);
        LoginForm.LoginCompleted += () => Leave(AuthMethod.ClassicLogin);
        RegisterForm.LoginButtonClicked += () => ShowForm(QuellanScreen.Login);
        RegisterForm.RegistrationCompleted += OnRegistered;
        PasswordResetForm.EmailSubmitted += OnPasswordResetMailed;
        VerifyEmailForm.ReadyButtonClicked += () => Leave(AuthMethod.ClassicRegister);
        NavBar.BackButton.Clicked += OnBack;

        NavBar.HideImmediately();
        // Connected before the animation starts, so that its end cannot be missed; the bar stays
        // hidden until then.
        IntroLogo.AnimationCompleted += OnIntroCompleted;
        IntroLogo.PlayAnimation();
    }

    protected override void OnUpdate()
    {
        // This works during the intro too: no form is shown yet, so OnBack leaves the screens.
        if (Stage.Keyboard.WentDown(Key.Escape) || ControllerInput.WentDown(ControllerAction.Cancel))
            OnBack();
    }

    private void OnIntroCompleted()
    {
        IntroLogo.Object.Active = false;
        FormLogo.Active = true;
        FormCard.Active = true;
        NavBar.Show();
        ShowForm(Quellan.Instance.InitialScreen);
    }

    private void OnRegistered()
    {
        // Set before the form is shown, so that its OnStarted finds an address and does not fill
        // in the general words.
        VerifyEmailForm.Email = RegisterForm.Email;
        ShowForm(QuellanScreen.VerifyEmail);
    }

    private void OnPasswordResetMailed(string message)
    {
        // ShowForm clears both messages when it changes forms, so the new one has to be set after
        // it.
        ShowForm(QuellanScreen.Default);
        SuccessMessage.Message = message;
    }

    private void OnBack()
    {
        if (_currentFormPanel == PasswordResetForm.Object)
            ShowForm(QuellanScreen.Default);
        else
            Leave(AuthMethod.None);
    }

    /// <summary>An answer that arrives after the player has left leads nowhere any more.</summary>
    private void Leave(AuthMethod method)
    {
        if (this.Exists())
            Quellan.Instance.FinalizeFlow(method);
    }

    private void ShowForm(QuellanScreen screen)
    {
        var panel = screen switch
        {
            QuellanScreen.Default or QuellanScreen.Login => LoginForm.Object,
            QuellanScreen.Register => RegisterForm.Object,
            QuellanScreen.PasswordReset => PasswordResetForm.Object,
            QuellanScreen.VerifyEmail => VerifyEmailForm.Object,
            _ => throw new ArgumentOutOfRangeException(nameof(screen)),
        };
        // Default and Login share a panel, so going from one to the other ends here and leaves
        // Screen and the messages as they are.
        if (panel == _currentFormPanel)
            return;

        _currentFormPanel = panel;
        Quellan.Instance.Screen = screen;
        // ShowForm can run inside a submission, as after a registration. The form has changed by
        // the time DoSumbitAsync sets IsLoading to false, which then acts on the new form and not
        // on the one submitted.
        LoadingPanel.Active = false;
        foreach (var form in Forms)
            form.Active = form == panel;
        // The bar matches OnBack: the reset form leads back to login, the others to the game.
        if (screen == QuellanScreen.PasswordReset)
            NavBar.ShowBackButton();
        else
            NavBar.ShowBackToGameButton();
        ResetMessages();
    }
}

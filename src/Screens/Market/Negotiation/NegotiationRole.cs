namespace Benchside.Screens;

/// <summary>A promised role: on the user's side of the table a button that chooses another one.</summary>
public sealed class NegotiationRole : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private Action<N_BPLAYER_ROLE>? chosen;
    private N_BPLAYER_ROLE role;

    public required Image Image_Role { get; init; }

    public required Text Text_Role { get; init; }

    /// <summary>Null on the other side.</summary>
    public Button? Button_Role { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Role?.Clicked += () => module_Popups.ShowPopup_SelectBplayerRole(role, value =>
        {
            // The talks may have ended meanwhile.
            if (!Button_Role.IsInteractable)
                return;
            Show(value, false);
            chosen?.Invoke(value);
        });
    }

    /// <summary>A junior has none to choose.</summary>
    public void SetUp(N_BPLAYER_ROLE value, bool isJunior, Action<N_BPLAYER_ROLE> onChosen)
    {
        chosen = onChosen;
        Button_Role?.IsInteractable = !isJunior;
        Show(value, isJunior);
    }

    public void Show(N_BPLAYER_ROLE value, bool isJunior)
    {
        role = value;
        Text_Role.Value = DAO_Bplayer_contract.GetBplayerRoleName(value, isJunior);
        Image_Role.Picture = configuration.Colors.GetRoleSprite(value, isJunior);
    }

    public void Block() => Button_Role?.IsInteractable = false;
}

namespace Benchside.Screens;

/// <summary>The part that a player was promised. Other clubs' players keep it to themselves.</summary>
public sealed class UIFillData_Bplayer_Role : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    public bool AutoFill { get; init; } = true;

    public Image? Image_RoleSymbol { get; init; }

    public Text? Text_Role { get; init; }

    public Text? Text_Role_Description { get; init; }

    public Component? Text_Hidden_Role { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        bool hasRole = bplayer is { Data.id_team: > 0 } && DAO_Bplayer_contract.GetBplayerRole(bplayer) != N_BPLAYER_ROLE.None;
        bool isVisible = hasRole && DAO_Bplayer.CanUserSeeBplayerData(bplayer!);
        string name = isVisible ? DAO_Bplayer_contract.GetBplayerRoleName(bplayer!) : !hasRole ? "-" : Text_Hidden_Role is null ? "?" : "";
        Text_Role?.Value = name;
        Text_Role_Description?.Value = isVisible ? DAO_Bplayer_contract.GetBplayerRoleDescription(bplayer!) : "";
        Text_Hidden_Role?.Object.Active = hasRole && !isVisible;
        Image_RoleSymbol?.Enabled = isVisible;
        if (!isVisible)
            return;
        Image_RoleSymbol?.Picture = configuration_General.Colors.GetRoleSprite(bplayer!);
        Image_RoleSymbol?.Explain(name);
    }
}

namespace Benchside.Logic;

/// <summary>Who plays, and how long: line-ups, minutes and the plan of the quarters.</summary>
public sealed partial class Manager_Coach : Manager_Base
{
    /// <summary>Repairs the club's line-up and answers the first rule that it still breaks.</summary>
    public HOME_BLOCK_TYPE Lineup_ValidatePositions(long id_team) => throw new NotImplementedException();

    public bool Lineup_CanSolve_HomeBlock(long id_team) => throw new NotImplementedException();

    public bool Lineup_CheckIfWeNeedTemporalJuniors(long id_team) => throw new NotImplementedException();

    public void Quarters_Validate(long id_team) => throw new NotImplementedException();

    public void Lineup_AutomaticTotal(long id_team, CCOMPETITION? competition) => throw new NotImplementedException();

    public void Lineup_AutomaticFillMinutes(long id_team) => throw new NotImplementedException();

    public void Quarters_GenerateFromLineup(long id_team, CCOMPETITION? competition) => throw new NotImplementedException();

    public void Lineup_AssignNewBplayer(long id_team, CBplayer newBplayer) => throw new NotImplementedException();

    public void Lineup_RemoveBplayer(long id_team, CBplayer oldBplayer) => throw new NotImplementedException();

    public void JerseyNumbers_Repair(long id_team) => throw new NotImplementedException();
}

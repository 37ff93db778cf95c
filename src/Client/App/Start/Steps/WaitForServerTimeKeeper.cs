/*
 * Holds the start until the server time keeper reports that it is initialized.
 */
using Logic.Machine;

namespace Client.App;

sealed class WaitForServerTimeKeeper : StartupProcedure
{
    public override void Update() => finished = ServerTimeKeeper.isInitialized;
}

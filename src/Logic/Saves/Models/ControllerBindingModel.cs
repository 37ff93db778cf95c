/*
 * One controller binding in plain numbers and a name. UserDataModel.controllerBindings holds these
 * under text keys; there is no logic here.
 */
using Logic.Core;

namespace Logic.Saves;

public sealed class ControllerBindingModel : Model
{
    [Saved] public int actionId;
    [Saved] public string? actionName;
    [Saved] public int elementIdentifierId;
    [Saved] public int elementType;
    [Saved] public int axisContribution;
    [Saved] public int axisRange;
    [Saved] public bool invert;
    [Saved] public int categoryId;
    [Saved] public int layoutId;
}

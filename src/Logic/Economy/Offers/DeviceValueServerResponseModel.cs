/*
 * Wraps a device value together with the answer's code and message.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class DeviceValueServerResponseModel : Model
{
    [Saved] public int code;
    [Saved] public string? message;
    [Saved] public DeviceValueModel data = new();
}

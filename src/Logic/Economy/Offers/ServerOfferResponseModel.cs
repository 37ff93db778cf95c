/*
 * Wraps a server's answer: code, optional message and a typed payload.
 */
using Logic.Core;

namespace Logic.Economy;

public sealed class ServerOfferResponseModel<T> : Model where T : Model, new()
{
    [Saved] public uint code;
    [Saved] public string? message;
    [Saved] public T data = new();
}

using System.Text.Json;

namespace Logic.Core;

/// <summary>How values of one type are written to JSON and read from it.</summary>
internal abstract class JsonKind<T>
{
    public static readonly JsonKind<T> Instance = (JsonKind<T>)JsonKinds.Create(typeof(T));

    public abstract void Write(JsonText json, T value);

    /// <summary>Reads what is there. Saves of old builds hold numbers as texts and the other way round.</summary>
    public abstract T Read(JsonElement json);

    /// <summary>Stands for a value that is missing.</summary>
    public virtual T Nothing() => default!;
}

internal static class JsonKinds
{
    public static object Create(Type type)
    {
        if (type == typeof(bool))
            return new BoolKind();
        if (type == typeof(string))
            return new TextKind();
        if (type == typeof(int))
            return new WholeKind<int>();
        if (type == typeof(uint))
            return new WholeKind<uint>();
        if (type == typeof(long))
            return new WholeKind<long>();
        if (type == typeof(float))
            return new FloatKind();
        if (type == typeof(double))
            return new DoubleKind();
        if (type == typeof(BigNumber))
            return new BigNumberKind();
        if (type.IsAssignableTo(typeof(Model)))
            return Create(typeof(ModelKind<>), type);
        if (type.IsArray)
            return Create(typeof(ArrayKind<>), type.GetElementType()!);

        var shape = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (shape == typeof(List<>))
            return Create(typeof(ListKind<>), type.GetGenericArguments());
        if (shape == typeof(Dictionary<,>))
            return Create(typeof(DictionaryKind<,>), type.GetGenericArguments());
        throw new NotSupportedException($"A saved member cannot be of type {type}.");
    }

    private static object Create(Type kind, params Type[] arguments) =>
        Activator.CreateInstance(kind.MakeGenericType(arguments))!;
}

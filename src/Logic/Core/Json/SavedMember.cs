/*
 * Moves single fields of a Model to and from JSON, and from one model to another. SavedMember.Of
 * closes the generic class over the field's type, so that callers can work with the untyped base
 * while the value passes through a typed JsonKind without boxing. Each member builds its key, its
 * field access and its flags once and uses them for every model.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Text.Json;

namespace Logic.Core;

/// <summary>One saved field of a class.</summary>
internal abstract class SavedMember(string name)
{
    public string Name { get; } = name;

    public abstract void Write(Model model, JsonText json);
    public abstract void Read(Model model, JsonElement json);
    public abstract void Copy(Model from, Model to);

    public static SavedMember Of(FieldInfo field) =>
        (SavedMember)Activator.CreateInstance(typeof(SavedMember<>).MakeGenericType(field.FieldType), field)!;
}

internal sealed class SavedMember<T>(FieldInfo field) : SavedMember(field.Name)
{
    /// <summary>
    /// Returns a reference to the field itself, so one delegate serves for reading and assigning.
    /// </summary>
    private delegate ref T Access(Model model);

    private readonly string _key = $"\"{field.Name}\":";
    private readonly Access _value = BuildAccess(field);
    private readonly JsonKind<T> _kind = JsonKind<T>.Instance;
    private readonly bool _staysWhenMissing = typeof(T) == typeof(bool);
    private readonly bool _allowsNull = field.IsDefined(typeof(Model.AllowNullAttribute));

    public override void Write(Model model, JsonText json)
    {
        var value = _value(model);
        // A null leaves no key at all, so Read later meets it as a missing value.
        if (value is null)
            return;
        json.ReadyKey(_key);
        _kind.Write(json, value);
    }

    public override void Read(Model model, JsonElement json)
    {
        // A missing flag keeps what the model already holds, such as a default of true; an
        // explicit null still goes on to be reset below.
        if (json.ValueKind == JsonValueKind.Undefined && _staysWhenMissing)
            return;
        bool isNothing = json.ValueKind is JsonValueKind.Undefined or JsonValueKind.Null;
        _value(model) = !isNothing ? _kind.Read(json) : _allowsNull ? default! : _kind.Nothing();
    }

    /// <summary>
    /// A plain assignment: for a reference type both models then share one object.
    /// </summary>
    public override void Copy(Model from, Model to) => _value(to) = _value(from);

    /// <summary>Reflection takes too long for the thousands of records of a save, so a small method reaches the field.</summary>
    private static Access BuildAccess(FieldInfo field)
    {
        // Passing true skips the visibility checks, so private fields can be reached as well.
        var method = new DynamicMethod(field.Name, field.FieldType.MakeByRefType(), [typeof(Model)], typeof(Model), true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        // Loads the field's address, not its value. No cast comes before it, so the model must be
        // an instance of the class that declares the field.
        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Access>();
    }
}

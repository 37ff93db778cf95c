/*
 * Fills records with recognisable values by reflection, so that tests can tell whether each saved
 * member survives. SavedFields finds the fields marked with SavedAttribute, Make builds a value
 * that suits the type of a field, and Fill calls Make, which calls Fill again for nested records.
 * CountChanged compares two records over the same fields.
 */
using System.Collections;
using System.Reflection;
using Logic.Core;

namespace Logic.Tests.Saves;

/// <summary>Gives every saved member, however deep, a value that no new record has.</summary>
internal static class ModelFiller
{
    public static void Fill(Model model)
    {
        int number = 40;
        foreach (var field in SavedFields(model))
            field.SetValue(model, Make(field.FieldType, number++, field.GetValue(model)));
    }

    /// <summary>Changes the numbers and flags of this record alone, and makes none of them huge.</summary>
    public static void FillNumbers(Model model, string[] except)
    {
        int number = 40;
        foreach (var field in SavedFields(model).Where(field => !except.Contains(field.Name)))
        {
            // BigNumber is a type of its own and not primitive, so it needs this branch. Strings,
            // lists and nested records match neither branch and stay as they are.
            if (field.FieldType == typeof(BigNumber))
                field.SetValue(model, new BigNumber($"{number++}e100"));
            else if (field.FieldType.IsPrimitive)
                field.SetValue(model, Make(field.FieldType, number++, field.GetValue(model)));
        }
    }

    /// <summary>Members that hold something else than those of the other record.</summary>
    public static int CountChanged(Model a, Model b) => SavedFields(a).Count(field =>
        field.GetValue(a) is Model or IEnumerable and not string
            ? Text(field.GetValue(a)) != Text(field.GetValue(b))
            : !Equals(field.GetValue(a), field.GetValue(b)));

    /// <summary>
    /// Lists and records are compared by their text, since Equals on two lists only asks whether
    /// they are the same object. A string is also IEnumerable and must be kept out, or it would be
    /// taken apart into characters.
    /// </summary>
    private static string Text(object? value) => value switch
    {
        Model model => model.ToJsonString(),
        IEnumerable items and not string => string.Concat(items.Cast<object>().Select(Text)),
        _ => $"{value}",
    };

    /// <summary>
    /// Climbs from the record's own class to just below Model. Private fields of a base class are
    /// visible only on that class, and DeclaredOnly keeps inherited ones from being returned twice.
    /// </summary>
    private static IEnumerable<FieldInfo> SavedFields(Model model)
    {
        for (var type = model.GetType(); type != typeof(Model); type = type.BaseType!)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            foreach (var field in type.GetFields(own).Where(f => f.IsDefined(typeof(Model.SavedAttribute))))
                yield return field;
        }
    }

    /// <summary>
    /// The special cases must come before the general one for primitives: converting 40 to bool
    /// gives true, which would not change a flag that is true already.
    /// </summary>
    private static object Make(Type type, int number, object? current = null)
    {
        if (type == typeof(bool))
            return !(current as bool? ?? false);
        if (type == typeof(string))
            return $"\"{number}\" \\ \n Zoë 龍 🐉";
        // This lies far beyond the range of a double, which ends near 1e308.
        if (type == typeof(BigNumber))
            return new BigNumber($"{number}.5e1234");
        // Whole and broken numbers both occur: 42 stays 42, while 40 becomes 40.125, which a
        // double holds exactly.
        if (type == typeof(double))
            return number % 3 == 0 ? number : number + 0.125;
        if (type == typeof(float))
            return number + 0.1f;
        if (type.IsPrimitive)
            return Convert.ChangeType(number, type);

        // What is left needs a constructor without parameters. A list gets one element and a
        // dictionary one entry, whose types are read from the generic arguments.
        object made = Activator.CreateInstance(type)!;
        if (made is Model model)
            Fill(model);
        else if (made is IList list)
            list.Add(Make(type.GenericTypeArguments[0], number));
        else if (made is IDictionary dictionary)
            dictionary.Add(Make(type.GenericTypeArguments[0], number), Make(type.GenericTypeArguments[1], number));
        return made;
    }
}

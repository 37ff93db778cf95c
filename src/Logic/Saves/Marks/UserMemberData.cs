using System.Reflection;

namespace Logic.Saves;

/// <summary>The members of a save that bear one mark, and so survive one kind of reset.</summary>
internal sealed class UserMemberData(Type mark)
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public readonly PropertyInfo[] properties = FindMarked(typeof(UserDataModel).GetProperties(All), mark);
    public readonly FieldInfo[] fields = FindMarked(typeof(UserDataModel).GetFields(All), mark);

    /// <summary>Both saves then share their records, lists and dictionaries.</summary>
    public void CopyValuesTo(UserDataModel from, UserDataModel to)
    {
        foreach (var property in properties)
            property.SetValue(to, property.GetValue(from));
        foreach (var field in fields)
            field.SetValue(to, field.GetValue(from));
    }

    private static T[] FindMarked<T>(T[] members, Type mark) where T : MemberInfo =>
        [.. members.Where(member => member.IsDefined(mark))];
}

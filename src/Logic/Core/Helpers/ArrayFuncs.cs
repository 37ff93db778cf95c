/*
 * Picks a random element of an array through an index drawn from Rnd.
 */
namespace Logic.Core;

public static class ArrayFuncs
{
    public static int RandIndex<T>(this T[] array) => Rnd.ToInteger(array.Length);

    public static T RandElement<T>(this T[] array) => array[array.RandIndex()];
}

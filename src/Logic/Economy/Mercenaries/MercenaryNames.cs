/*
 * Holds the level titles and the names for mercenaries, each under a number that starts at 1.
 * GetLevelTitle looks titles up by level and takes their count as the highest level with a title
 * of its own, so their numbers must run without a gap. The names get their numbers from Number, by
 * their position in the list. A name put in or taken out before the end therefore shifts the
 * number of every name after it.
 */
using Logic.Texts;

namespace Logic.Economy;

/// <summary>
/// The two name tables count on their own: 1 is Aldric among the male names and Ada among the
/// female ones, so a number tells a name only together with its table.
/// </summary>
public static class MercenaryNames
{
    /// <summary>The title of every level.</summary>
    public static readonly Dictionary<uint, GameText> titles = new()
    {
        [1] = NTexts.noob,
        [2] = RTexts.rookie,
        [3] = JTexts.journeyman,
        [4] = ETexts.expert,
        [5] = MTexts.master,
        [6] = GTexts.grandmaster,
        [7] = LTexts.legend,
        [8] = DTexts.demigod,
    };

    /// <summary>The save counts how often a mercenary with the last of these names was buried.</summary>
    public static readonly Dictionary<int, string> maleNames = Number(
    [
        "Aldric", "Ansel", "Arlo", "Barnaby", "Bastian", "Benno", "Bertram", "Bodo", "Bram", "Brice", "Caspar",
        "Cedric", "Clement", "Colm", "Conrad", "Corwin", "Cyril", "Dagmar", "Darby", "Dieter", "Dorian", "Duncan",
        "Edmund", "Egon", "Elias", "Emeric", "Enzo", "Ernest", "Ewan", "Fabian", "Fergus", "Finley", "Florian",
        "Franklin", "Gareth", "Gaspard", "Geoffrey", "Gideon", "Gilbert", "Godfrey", "Gregor", "Gustav", "Hamish",
        "Harold", "Hector", "Henrik", "Herman", "Hubert", "Hugo", "Humphrey", "Ignatius", "Ivo", "Jasper", "Joachim",
        "Jonas", "Julius", "Kasper", "Kenneth", "Konrad", "Lambert", "Laurence", "Leander", "Leopold", "Linus",
        "Lothar", "Lucian", "Ludwig", "Magnus", "Malcolm", "Marius", "Matthias", "Maurice", "Milo", "Nestor",
        "Norbert", "Odo", "Orlando", "Oscar", "Osric", "Otto", "Percival", "Piers", "Quentin", "Ragnar", "Ralph",
        "Roderick", "Roland", "Rufus", "Rupert", "Sebald", "Silas", "Sylvester", "Tancred", "Theodore", "Tobias",
        "Ulric", "Valentin", "Wendel", "Wilfred", "Rushwick",
    ]);

    /// <summary>
    /// A name added at the end leaves the numbers of the present ones alone.
    /// </summary>
    public static readonly Dictionary<int, string> femaleNames = Number(
    [
        "Ada", "Adelaide", "Agatha", "Agnes", "Alma", "Amelia", "Annika", "Antonia", "Astrid", "Beatrice", "Berta",
        "Bettina", "Blanche", "Bridget", "Camilla", "Carlotta", "Cecily", "Celeste", "Clara", "Claudia", "Constance",
        "Cora", "Cordelia", "Cornelia", "Daphne", "Delia", "Dorothy", "Edith", "Eleanor", "Elfrida", "Elisa",
        "Eloise", "Emmeline", "Erika", "Estelle", "Eugenia", "Eunice", "Fanny", "Felicity", "Flora", "Florence",
        "Frieda", "Georgia", "Gerda", "Gertrude", "Gloria", "Greta", "Gudrun", "Gwendolyn", "Harriet", "Hedwig",
        "Helena", "Henrietta", "Hilda", "Honora", "Imogen", "Ingrid", "Irene", "Isabel", "Isolde", "Ivy", "Johanna",
        "Josephine", "Judith", "Juliana", "Katrin", "Lavinia", "Leonora", "Lilian", "Linnea", "Lorena", "Louisa",
        "Lucinda", "Mabel", "Magda", "Marcella", "Margot", "Marlene", "Martha", "Matilda", "Minerva", "Mira",
        "Muriel", "Nadia", "Nora", "Odette", "Olga", "Ottilie", "Paula", "Petra", "Philippa", "Prudence", "Rosalind",
        "Rowena", "Sabina", "Selma", "Sybil", "Theodora", "Ursula", "Winifred",
    ]);

    /// <summary>
    /// Index counts from 0, so 1 is added: the first name gets 1, the second 2. The keys can't
    /// collide, even if a name stands in the list twice.
    /// </summary>
    private static Dictionary<int, string> Number(string[] names) =>
        names.Index().ToDictionary(name => name.Index + 1, name => name.Item);
}

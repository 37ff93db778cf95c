/*
 * Turns a typed command into a single INSERT and answers with a sentence about what it did. Run
 * splits the words from the options, picks a handler by the pattern of the words, and the handler
 * checks its values before it hands a statement to Execute, which waits for the database. A
 * mistake in the command comes back as an exception whose message is meant for the person typing,
 * and nothing is stored then.
 */
using System.Globalization;
using System.Text.Json;
using Logic.Economy;
using Logic.Machine;
using Logic.Saves;
using Server.Data;
using Server.Rewards;

namespace Server.Hosting;

/// <summary>What whoever runs the server can give to players. It works on the data file, also while the server runs.</summary>
internal sealed class Commands(Database database, ServerClock clock)
{
    public static readonly string Help =
        $"""
        coupon CODE REWARD [--message TEXT] [--uses NUMBER] [--days NUMBER]
        reward EMAIL REWARD... [--message TEXT]
        offer SKU CENTS HOURS ITEM=AMOUNT... [--name TEXT] [--description TEXT] [--image ADDRESS]
        announce TITLE TEXT [--button TEXT --link ADDRESS] [--image ADDRESS]

        A reward is {RewardItem.Kinds}.
        """;

    /// <summary>Answers what it has done.</summary>
    /// <exception cref="FormatException">The command is wrong. The message tells how it should be.</exception>
    /// <exception cref="ArgumentException">It has no such option, or one without its value.</exception>
    public string Run(string[] command)
    {
        // Words end at the first one that starts with "--", and all the rest counts as options. So
        // "coupon WELCOME rubies=250 --uses 5" has three words, and "--uses 5" is left for
        // ReadOptions.
        string[] words = [.. command.TakeWhile(word => !word.StartsWith("--", StringComparison.Ordinal))];
        // A limit that is misspelled must not make a coupon without one.
        LaunchArguments ReadOptions(params string[] names)
        {
            var options = new LaunchArguments(command[words.Length..]);
            // Each command passes only the names it knows. "data" is accepted with all of them,
            // though no handler here reads it.
            options.Check(flags: [], values: ["data", .. names]);
            return options;
        }
        // The patterns also check the number of words: "coupon" takes exactly two more, while "_,
        // .." demands at least one reward or item. Anything else gets the help. Options are read
        // as arguments, hence before the handler starts to write.
        return words switch
        {
            ["coupon", var code, var reward] => MakeCoupon(code, RewardItem.Parse(reward), ReadOptions("message", "uses", "days")),
            ["reward", var email, _, ..] => GiveReward(email, words[2..], ReadOptions("message")),
            ["offer", var sku, var cents, var hours, _, ..] => MakeOffer(
                sku, ReadNumber(cents), ReadNumber(hours), words[4..], ReadOptions("name", "description", "image")),
            ["announce", var title, var text] => Announce(title, text, ReadOptions("button", "link", "image")),
            _ => throw new FormatException("These are the commands:\n\n" + Help),
        };
    }

    private string MakeCoupon(string code, RewardItem reward, LaunchArguments options)
    {
        // Null stands for no limit. Zero cannot be given, as ReadNumber refuses it.
        long? uses = options.Has("uses") ? ReadNumber(options.Get("uses")) : null;
        long? expiry = options.Has("days") ? clock.Time.AddDays(ReadNumber(options.Get("days"))).ToUnixTimeMilliseconds() : null;
        // OR IGNORE lets a code that is already there end as zero rows instead of an exception,
        // and the count then chooses the message.
        int made = Execute(
            $"""
            INSERT OR IGNORE INTO coupons (code, reward, message, uses_left, expires_at)
            VALUES ({code}, {RewardText.Write([reward])}, {options.Get("message")}, {uses}, {expiry})
            """);
        return made > 0 ? $"Players can redeem {code} now." : throw new FormatException($"There is a coupon {code} already.");
    }

    private string GiveReward(string email, string[] rewards, LaunchArguments options)
    {
        string items = RewardText.Write(rewards.Select(RewardItem.Parse));
        // The account is looked up within the INSERT itself, so an unknown address inserts no row,
        // and the count of zero tells it.
        int given = Execute(
            $"""
            INSERT INTO pending_rewards (account_id, rewards, message, created_at)
            SELECT id, {items}, {options.Get("message")}, {clock.Now} FROM accounts WHERE email = {email}
            """);
        return given > 0 ? $"{email} can claim it now." : throw new FormatException($"There is no account with the address {email}.");
    }

    private string MakeOffer(string sku, int cents, int hours, string[] items, LaunchArguments options)
    {
        // "rubies=250" becomes the key "rubies" with 250. Without "=", the amount is an empty
        // text, which ReadNumber refuses. An item named twice makes ToDictionary throw an
        // ArgumentException.
        var rewards = items.Select(item => item.Split('=')).ToDictionary(
            parts => parts[0], parts => (double)ReadNumber(parts.ElementAtOrDefault(1) ?? ""));
        if (!ShopPurchaseController.CanGrant(new OfferModel { rewards = rewards }))
            throw new FormatException($"Games would not show it: it holds too much, or something else than {string.Join(", ", ShopPurchaseController.OfferItems)}.");
        string name = options.Has("name") ? options.Get("name") : sku;
        // The length is stored in seconds: 24 hours become 86400. The L makes it a long
        // multiplication, as an int would overflow from 596,524 hours on.
        Execute(
            $"""
            INSERT INTO offers (sku, name, description, image, price, seconds, rewards)
            VALUES ({sku}, {name}, {options.Get("description")}, {options.Get("image")}, {cents}, {hours * 3600L}, {JsonSerializer.Serialize(rewards)})
            """);
        return $"Players may get the offer {name} from now on.";
    }

    private string Announce(string title, string text, LaunchArguments options)
    {
        // An option that was not given is stored as NULL.
        string? Read(string name) => options.Has(name) ? options.Get(name) : null;
        Execute(
            $"""
            INSERT INTO announcements (title, body, button, link, image, created_at)
            VALUES ({title}, {text}, {Read("button")}, {Read("link")}, {Read("image")}, {clock.Now})
            """);
        return $"Players read \"{title}\" now.";
    }

    /// <summary>
    /// Blocks until the write is done. GetResult throws the failure itself, not wrapped in an
    /// AggregateException.
    /// </summary>
    private int Execute(FormattableString statement) => database.WriteAsync(session => session.Execute(statement)).GetAwaiter().GetResult();

    /// <summary>
    /// NumberStyles.None allows digits only, so "+5", "1,000" and " 5" are refused, as are 0 and
    /// whatever exceeds an int.
    /// </summary>
    private static int ReadNumber(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number > 0
            ? number
            : throw new FormatException($"\"{text}\" is no number above 0.");
}

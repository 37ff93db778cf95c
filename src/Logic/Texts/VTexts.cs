/*
 * Holds the fixed English texts whose member names begin with V, each created once by GameText.Add
 * when the class is initialized.
 */
namespace Logic.Texts;

public static class VTexts
{
    public static readonly GameText vertical_again = GameText.Add("Vertical again!");
    public static readonly GameText very_well_i_am_off = GameText.Add("Very well, I am off.");
    public static readonly GameText VALUE = GameText.Add("VALUE");
    public static readonly GameText verify_your_email_to_enable_cloud_backups = GameText.Add("Verify your email to enable cloud backups");
    /// <summary>
    /// The trailing space separates a number appended by the caller; the next text has a slot
    /// instead, which lets a translation move the number.
    /// </summary>
    public static readonly GameText version_ = GameText.Add("Version ");
    public static readonly GameText version_s = GameText.Add("Version %s");
    /// <summary>
    /// The slot covers just the part after the hyphen, so 5 gives "1.0e12-5".
    /// </summary>
    public static readonly GameText version_1012_of_vellmoor_is_now_live = GameText.Add("Version 1.0e12-%s of Vellmoor for web is now live!\n\nPlease clear your cache\n(but do not clear your cookies)\nand refresh the page.\n\nHappy clicking!");
    public static readonly GameText view_policy = GameText.Add("View Policy");
    public static readonly GameText visual_effects = GameText.Add("Visual Effects");
}

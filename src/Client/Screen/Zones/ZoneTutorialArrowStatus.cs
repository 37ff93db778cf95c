/*
 * Names the arrow's last decided state; Unassigned, the default, means undecided and makes the
 * next check act.
 */
namespace Client.Screen;

public enum ZoneTutorialArrowStatus { Unassigned, ShowArrow, HideArrow }

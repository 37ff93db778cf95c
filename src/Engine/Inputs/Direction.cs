/*
 * Names the four ways the selection can move between neighbours.
 */
namespace Engine.Inputs;

public enum Direction { Up, Down, Left, Right }

/*
 * Shows a mark at the pointer, or near the monster when a controller or a clickstorm does the
 * clicking. Marks are reused: after their time they are hidden and queued, and ShowHitEffect
 * builds a new one just when the queue is empty.
 */
using System.Numerics;
using Client.Ui;
using Engine.Scenes;
using Logic.Core;
using Logic.Gameplay;
using Logic.Machine;

namespace Client.Screen;

/// <summary>Each click that counts leaves a mark for a moment.</summary>
public sealed partial class MonsterAvatarController
{
    private const float HitEffectSeconds = 0.5f;

    /// <summary>From so many marks at once on they are made smaller, or they would hide the monster.</summary>
    private const int Crowd = 5;

    private readonly Queue<SceneObject> _hitEffectCache = [];
    /// <summary>
    /// Counts the marks ever made, idle ones included; less the queue, it gives those in view.
    /// </summary>
    private int _numHitEffects;

    private void OnUserClick()
    {
        if (InputModeManager.IsControllerMode)
            ShowHitEffect(restingPosition.Position + Scatter(0.15f) + new Vector3(0, 0.2f, 0));
        else
            ShowHitEffect(Stage.Pointer.World);
    }

    private void OnClickstormClick() => ShowHitEffect(restingPosition.Position + Scatter(0.05f));

    private static Vector3 Scatter(float radius) => new(Rnd.ToFloat(-radius, radius), Rnd.ToFloat(-radius, radius), 0);

    private void ShowHitEffect(Vector3 place)
    {
        if (Platform.IsMobileDisplay() && !Controllers.settingsController.AreVFXEnabled())
            return;
        if (_hitEffectCache.TryDequeue(out var effect))
            effect.Active = true;
        else
            effect = MakeHitEffect();
        effect.Position = place with { Z = -1 };
        // The new mark has already left the queue and counts itself: 6 made and 2 idle are 4 in
        // view, at full size, while the fifth is small. A reused mark keeps its old scale, so it
        // is set in both cases.
        effect.Scale = _numHitEffects - _hitEffectCache.Count < Crowd ? 1 : 0.65f;
    }

    private SceneObject MakeHitEffect()
    {
        _numHitEffects++;
        var effect = clickEffectPrefab();
        effect.Add<DelayedActionController>().Setup(HitEffectSeconds, () =>
        {
            effect.Active = false;
            _hitEffectCache.Enqueue(effect);
        });
        effect.SetParent(Object, keepWorld: true);
        return effect;
    }
}

/*
 * Derives playback from a clock alone: a source keeps the position it began at and the time it
 * began, and computes the rest when asked.
 */
using System.Diagnostics;

namespace Engine.Audio;

/// <summary>Plays nothing, but tells what would play and where: for tests and machines without a window.</summary>
/// <param name="clock">Seconds since any start; real time by default.</param>
public sealed class SilentAudio(Func<double>? clock = null) : IAudio
{
    private readonly Func<double> _clock = clock ?? (() => Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency);

    public SoundSource AddSource(bool isMusic = false) => new Source(_clock);

    private sealed class Source(Func<double> clock) : SoundSource
    {
        private double _position;
        private double? _since;

        /// <summary>
        /// The clip can't be null here: Play starts only with one, and setting another calls Stop,
        /// which clears _since.
        /// </summary>
        public override bool IsPlaying => _since != null && Reached < Clip!.Length;
        public override bool HasEnded => _since != null && !IsPlaying;

        /// <summary>
        /// Subtraction binds tighter than ??, so a stopped source adds 0. Begun at 2 s, 3 s ago, at
        /// pitch 2, it gives 2 + 3 * 2 = 8.
        /// </summary>
        private double Reached => _position + (clock() - _since ?? 0) * Pitch;

        public override void Stop()
        {
            _position = 0;
            _since = null;
        }

        protected override void Start(SoundClip clip)
        {
            if (_since != null)
                _position = 0;
            _since = clock();
        }

        protected override double GetPosition()
        {
            if (_since == null)
                return _position;
            return IsPlaying ? Reached : 0;
        }

        protected override void SetPosition(double seconds)
        {
            _position = seconds;
            if (_since != null)
                _since = clock();
        }
    }
}

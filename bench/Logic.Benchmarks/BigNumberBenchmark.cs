/*
 * Times the arithmetic of BigNumber on 1024 pairs that the constructor prepares, so that making
 * the operands is not measured. Most benchmarks loop over the pairs and have the time divided by
 * their count, while Pow500 times a single call. The results are summed and returned, which keeps
 * the work from being optimised away.
 */
using BenchmarkDotNet.Attributes;
using Logic.Core;

namespace Logic.Benchmarks;

/// <summary>Each run goes over pairs of amounts as the game has them: near, far apart, equal in size.</summary>
[MemoryDiagnoser, MinColumn]
public class BigNumberBenchmark
{
    private const int Count = 1024;

    private readonly BigNumber[] _left = new BigNumber[Count];
    private readonly BigNumber[] _right = new BigNumber[Count];
    private readonly BigNumber _growth = 1.07;

    public BigNumberBenchmark()
    {
        // The fixed seed gives the same pairs in each run, so that results can be compared.
        var random = new System.Random(1);
        for (int i = 0; i < Count; i++)
        {
            int power = random.Next(0, 400);
            _left[i] = new BigNumber($"{1 + 9 * random.NextDouble()}e{power}");
            // The right exponent lies at most 12 from the left one, on either side; a left power
            // of 0 can thus meet one of -12.
            _right[i] = new BigNumber($"{1 + 9 * random.NextDouble()}e{power + random.Next(-12, 13)}");
        }
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public double Add()
    {
        double sum = 0;
        for (int i = 0; i < Count; i++)
            sum += (_left[i] + _right[i]).numBase;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public double Multiply()
    {
        double sum = 0;
        for (int i = 0; i < Count; i++)
            sum += (_left[i] * _right[i]).numBase;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public double Divide()
    {
        double sum = 0;
        for (int i = 0; i < Count; i++)
            sum += (_left[i] / _right[i]).numBase;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Count)]
    public int Compare()
    {
        int smaller = 0;
        for (int i = 0; i < Count; i++)
            smaller += _left[i] < _right[i] ? 1 : 0;
        return smaller;
    }

    [Benchmark]
    public BigNumber Pow500() => _growth.Pow(500);

    [Benchmark(OperationsPerInvoke = Count)]
    public double FromDouble()
    {
        double sum = 0;
        // The inputs run from 0, which is included, to 10.23.
        for (int i = 0; i < Count; i++)
            sum += new BigNumber(i * 0.01).numBase;
        return sum;
    }
}

using Logic.Core;

namespace Logic.Content;

/// <summary>A model whose costs and effects follow formulas that the content tables name.</summary>
public abstract class FormulaicDataModel : Model
{
    private protected abstract Dictionary<string, BNFormula> formulas { get; }

    public virtual BNFormula? GetFormula(string formulaId) => formulas.GetValueOrDefault(formulaId);

    public BigNumber Calc(BigNumber scaleLevel, string formulaId, string additionalParams)
    {
        var formula = GetFormula(formulaId)
            ?? throw new KeyNotFoundException($"{GetType().Name} has no formula '{formulaId}'.");
        return formula(scaleLevel, additionalParams);
    }
}

using Logic.Core;

namespace Logic.Content;

/// <summary>Turns a level into a cost or an effect. Only some formulas read the parameters.</summary>
public delegate BigNumber BNFormula(BigNumber value, string additionalParams);

/*
 * Holds the labels of one table row, for headings and data alike. The template assigns the labels
 * when it builds the row, and the view then writes all texts at once through SetColumns.
 */
using Client.Ui;
using Engine.Scenes;
using Engine.Widgets;

namespace Client.Panels;

/// <summary>A row of a history.</summary>
public sealed class StatsTableTextController : Component
{
    public Label? columnA;
    public Label? columnB;
    public Label? columnC;
    public Label? columnD;
    /// <summary>
    /// Null in a row of four columns, for which SetColumns is given an empty fifth text.
    /// </summary>
    public Label? columnE;

    public void SetColumnA(string text) => TextFuncs.SetText(columnA, text);
    public void SetColumnB(string text) => TextFuncs.SetText(columnB, text);
    public void SetColumnC(string text) => TextFuncs.SetText(columnC, text);
    public void SetColumnD(string text) => TextFuncs.SetText(columnD, text);
    public void SetColumnE(string text) => TextFuncs.SetText(columnE, text);

    public void SetColumns(string a, string b, string c, string d, string e)
    {
        SetColumnA(a);
        SetColumnB(b);
        SetColumnC(c);
        SetColumnD(d);
        SetColumnE(e);
    }
}

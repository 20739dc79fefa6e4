using Vantors.Game.State;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Workbench.Playing;

/// <summary>Keeps an eye on the books, and logs an error for a wallet below zero or a header that stays wrong.</summary>
internal sealed class Auditor
{
    private const float Interval = 0.5f;

    /// <summary>By then every icon has landed and every number has stopped counting.</summary>
    private const float Patience = 5;

    private readonly Dictionary<ConsumeHeader_Base, (int Balance, float Since)> _disagreements = [];
    private float _nextAuditAt;

    public void Audit()
    {
        if (Time.UnscaledNow < _nextAuditAt)
            return;

        _nextAuditAt = Time.UnscaledNow + Interval;
        if (Var.Coins < 0 || Var.Gears < 0 || Var.ShieldBoosterCount < 0)
            Log.Once(LogLevel.Error, $"A wallet is below zero: {Var.Coins} coins, {Var.Gears} gears, {Var.ShieldBoosterCount} shields.");

        // The counter of shields waits to show a gift until no offer covers it.
        if (ScreenManager.Instance.IsScreenShown(UIScreens.BuyBoosterScreen))
        {
            _disagreements.Clear();
            return;
        }

        var headers = Scene.FindAll<ConsumeHeader_Base>();
        _disagreements.Keys.Except(headers).ToList().ForEach(gone => _disagreements.Remove(gone));
        headers.ForEach(Check);
    }

    private static int BalanceOf(ConsumeHeader_Base header) => header switch
    {
        ConsumeHeader_Money => Var.Coins,
        ConsumeHeader_Gears => Var.Gears,
        ConsumeHeader_Shield => Var.ShieldBoosterCount,
        _ => Var.EnergyCount,
    };

    private void Check(ConsumeHeader_Base header)
    {
        var balance = BalanceOf(header);
        if (header.ValueText.Text.Replace(" ", "") == $"{balance}")
            _disagreements.Remove(header);
        else if (!_disagreements.TryGetValue(header, out var open) || open.Balance != balance)
            _disagreements[header] = (balance, Time.UnscaledNow);
        else if (Time.UnscaledNow - open.Since > Patience)
            Log.Once(LogLevel.Error, $"{header} shows \"{header.ValueText.Text}\", but {balance} is saved.");
    }
}

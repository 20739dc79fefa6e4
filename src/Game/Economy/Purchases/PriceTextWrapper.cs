/*
 * Animates a label from a timer callback until DeInit is called or the label is gone. The
 * constructor registers Update, and DeInit removes it and raises Finished, through which an owner
 * can let go of the wrapper.
 */
using Vantors.Engine.Screens;
using Vantors.Game.Services;

namespace Vantors.Game.Economy.Purchases;

/// <summary>Lets dots run where a price will stand, for as long as no store has named it.</summary>
public sealed class PriceTextWrapper
{
    /// <summary>
    /// Seconds between two steps of the dots, counted in unscaled time.
    /// </summary>
    private const float UpdateTime = 0.8f;
    private const int MaxPointsCount = 3;

    private readonly Label _text;
    /// <summary>
    /// Starts full, so the first tick that adds any time writes the dots at once.
    /// </summary>
    private float _timer = UpdateTime;
    private int _currentPointsCount = MaxPointsCount;
    private bool _isFinished;

    public PriceTextWrapper(Label text, string purchaseId)
    {
        (_text, PurchaseId) = (text, purchaseId);
        LevelServices.Timer?.AddUpdateListener(Update);
    }

    public event Action<PriceTextWrapper>? Finished;

    public string PurchaseId { get; }

    public void DeInit()
    {
        // Makes a second call do nothing, so Finished is raised at most once.
        if (_isFinished)
            return;

        _isFinished = true;
        LevelServices.Timer?.RemoveUpdateListener(Update);
        Finished?.Invoke(this);
    }

    private void Update()
    {
        _timer += Time.UnscaledDelta;
        if (!_text.Exists)
        {
            DeInit();
        }
        else if (_timer > UpdateTime)
        {
            _text.Text = new string('.', _currentPointsCount);
            _timer = 0;
            // Cycles 3, 1, 2, 3: for instance 3 % 3 + 1 = 1 and 1 % 3 + 1 = 2.
            _currentPointsCount = _currentPointsCount % MaxPointsCount + 1;
        }
    }
}

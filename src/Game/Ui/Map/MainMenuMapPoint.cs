/*
 * Draws one level on the map from its type and colour, and triggers the animations that bring it
 * in, complete it or take it out. Colour changes go through SetupPointInner, which records Color,
 * chooses between the disc and the boss portrait, and calls UpdateBossSprite for a boss. The skin
 * arrives separately through SetBossSkin, which redraws the portrait from the stored colour, so
 * colour and skin can be set in either order.
 */
using Vantors.Engine.Animation;
using Vantors.Engine.Screens;
using Vantors.Engine.Tweens;
using Vantors.Game.Ui.Elements;
using Vantors.Game.Utilities;

namespace Vantors.Game.Ui.Map;

/// <summary>One level of a stage: a disc with the sign of the level's type, or the portrait of the stage's boss.</summary>
public sealed class MainMenuMapPoint : Behaviour
{
    private const float SecondsToComplete = 0.75f;

    private LevelType _pointType;
    private string _skinName = "";
    private int _skinIndex;
    private bool _isSelected;

    public enum PointColor
    {
        /// <summary>Passed.</summary>
        Green = 0,

        /// <summary>Ahead.</summary>
        Gray = 1,

        /// <summary>Current.</summary>
        Yellow = 2,
    }

    public required MainMenuMapPointInner GreenState { get; init; }
    public required MainMenuMapPointInner GrayState { get; init; }
    public required MainMenuMapPointInner YellowState { get; init; }

    /// <summary>The first stands in for any skin that is not here.</summary>
    public required IReadOnlyList<MapPointBossSprite> BossSprites { get; init; }

    public required SceneObject IconParent { get; init; }
    public required Image DiscImage { get; init; }
    public required Image PointImage { get; init; }
    public required Image BossImage { get; init; }
    public required Image SelectedImage { get; init; }
    public required Animator SelectedAnimator { get; init; }
    public required SceneObject EffectParent { get; init; }
    public required Template EffectTemplate { get; init; }
    public required Animator Animator { get; init; }

    public PointColor Color { get; private set; }

    /// <summary>
    /// The target jumps to 1.3 and then swings between 1.3 and 0.9, with 0.4 seconds each way, so a
    /// full pulse takes 0.8 seconds.
    /// </summary>
    public static void StartYoYo(SceneObject target)
    {
        target.LocalScale = new Vector3(1.3f);
        Tween.Scale(target, 0.9f, 0.4f).SetEase(Ease.InOutSine).SetLoops(Tween.Endless, LoopKind.Yoyo);
    }

    /// <summary>The current point pulses before its level, and completes itself after it.</summary>
    public void Init(LevelType pointType, bool passed, bool isCurrent, bool isMainScreen)
    {
        // The type has to be stored first, because SetupPointInner picks the images by it.
        _pointType = pointType;
        SetupPointInner(passed ? PointColor.Green : PointColor.Gray);
        if (passed || !isCurrent)
            return;

        // The point is gray at this moment. Outside the main screen it stays so for 0.75 seconds,
        // until Complete turns it green.
        if (isMainScreen)
            StartYoYo(IconParent);
        else
            this.After(SecondsToComplete, Complete);
    }

    /// <summary>Leaves the point yellow.</summary>
    public void SetPointType(LevelType type)
    {
        _pointType = type;
        SetupYellow();
    }

    /// <summary>
    /// Redraws at once in the present colour. It does not switch between disc and portrait, which
    /// SetupPointInner does by the type.
    /// </summary>
    public void SetBossSkin(string skinName, int imageIndex, bool isSelected)
    {
        _skinName = skinName;
        _skinIndex = imageIndex;
        _isSelected = isSelected;
        UpdateBossSprite();
    }

    public void SetupGreen() => SetupPointInner(PointColor.Green);

    public void SetupGray() => SetupPointInner(PointColor.Gray);

    public void SetupYellow() => SetupPointInner(PointColor.Yellow);

    public void SetupPointInner(PointColor color)
    {
        // Color is set before the portrait is drawn, because UpdateBossSprite reads it.
        Color = color;
        var (sprites, isBoss) = (GetSpriteByColor(color), _pointType == LevelType.Boss);
        BossImage.Object.SetActive(isBoss);
        DiscImage.Object.SetActive(!isBoss);
        PointImage.Object.SetActive(!isBoss);
        DiscImage.Artwork = sprites.DiscSprite;
        // A type without a sprite of its own in this colour keeps the sign that the point already
        // has.
        PointImage.Artwork = sprites.SpriteOf(_pointType) ?? PointImage.Artwork;
        if (isBoss)
            UpdateBossSprite();
    }

    public void PlayInAnimation() => Animator.SetTrigger(MapTriggers.In);

    public void PlayBossInAnimation() => Animator.SetTrigger(MapTriggers.InBoss);

    public void Complete()
    {
        SetupGreen();
        Animator.SetTrigger(MapTriggers.Complete);
    }

    public void PlayInAlpha() => Animator.TurnOn(MapTriggers.InAlpha);

    public void PlayOutAlpha() => Animator.TurnOff(MapTriggers.OutAlpha);

    public void TurnOffWithAnimation() => Animator.TurnOff(MapTriggers.Out);

    public void ShowEffect() => EffectTemplate.Instantiate(EffectParent);

    /// <summary>
    /// Clears whatever is under the effect's parent, so it also removes several effects if
    /// ShowEffect ran more than once.
    /// </summary>
    public void HideEffect() => EffectParent.RemoveChildren();

    /// <summary>From afar, the boss of the current district is highlighted.</summary>
    public void ZoomOut()
    {
        if (_isSelected)
            SelectedAnimator.TurnOn(MapTriggers.InAlpha);
    }

    /// <summary>
    /// A time of 0 means a jump, so the highlight is switched off directly instead of fading out.
    /// </summary>
    public void ZoomIn(float time)
    {
        if (!_isSelected)
            return;

        if (time == 0)
            SelectedImage.Object.SetActive(false);
        else
            SelectedAnimator.SetTrigger(MapTriggers.OutAlpha);
    }

    private MainMenuMapPointInner GetSpriteByColor(PointColor color) => color switch
    {
        PointColor.Green => GreenState,
        PointColor.Yellow => YellowState,
        _ => GrayState,
    };

    /// <summary>
    /// The fallback BossSprites[0] is read even when the name is found, so the list must not be
    /// empty. An odd index takes the side picture: 1 and 5 mirror it with a scale of -1, while 3
    /// and 7 show it as drawn. Even indexes take the other picture and leave the scale alone.
    /// </summary>
    private void UpdateBossSprite()
    {
        var sprites = BossSprites.FirstOrDefault(boss => boss.Name == _skinName, BossSprites[0]);
        var isRight = _skinIndex % 2 == 1;
        BossImage.Artwork = sprites.SpriteOf(Color, isRight);
        // The highlight uses the yellow picture whatever the point's own colour is, with the same
        // side and scale as the portrait so that the two line up.
        SelectedImage.Artwork = sprites.SpriteOf(PointColor.Yellow, isRight);
        if (isRight)
        {
            var scale = new Vector3(_skinIndex % 4 == 1 ? -1 : 1, 1, 1);
            BossImage.Object.LocalScale = scale;
            SelectedImage.Object.LocalScale = scale;
        }
    }
}

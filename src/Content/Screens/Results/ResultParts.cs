using Vantors.Content.Screens.Hud;
using Vantors.Content.Screens.Kit;
using Vantors.Engine.Screens;
using Vantors.Game.Ui;
using Vantors.Game.Ui.Currencies;

namespace Vantors.Content.Screens.Results;

/// <summary>What the parts of the result screens have in common.</summary>
internal static class ResultParts
{
    private static readonly AnimationCurve QuickBurst = AnimationCurve.Linear((0, 0), (1, 0.45f));

    public static Template Coin { get; } = Headers.FlyingIcon(Icons.Coin);
    public static Template Gear { get; } = Headers.FlyingIcon(Icons.Gear);
    public static Template Shield { get; } = Headers.FlyingIcon(Icons.Shield);

    /// <summary>One of several equal columns of the parent, with gaps between them.</summary>
    public static Placement Column(int index, int count, float gap) =>
        Placement.Inset(gap * index / count, 0, gap - gap * (index + 1) / count, 0) with
        {
            AnchorMin = new Vector2((float)index / count, 0),
            AnchorMax = new Vector2((index + 1f) / count, 1),
        };

    extension(SceneObject parent)
    {
        public FlyingMoney AddFlight(SceneObject source, int perIcon = 10) => parent.Add(new FlyingMoney
        {
            FlyParticleTemplate = Coin,
            FlySource = source,
            SpawnCurve = QuickBurst,
            TotalDuration = 1.1f,
            MoneyPerSpawn = perIcon,
        });

        /// <summary>A tag on the top edge of a ribbon. Gives its text, "LevelTag/TextLevel".</summary>
        public Label AddLevelTag(Color color)
        {
            var tag = parent.AddImage("LevelTag", Panels.Tag(color), Placement.Top(380, 66, -52)).Object;
            return tag.AddText("TextLevel", "", Lettering.On(color, 48), Placement.Inset(20, 0, 20, 0));
        }

        /// <summary>A green tick with a word beside it, in the place of a button that has done its work.</summary>
        public SceneObject AddDoneLabel(string name, string textKey, Placement place)
        {
            var pill = parent.AddImage(name, Panels.Pill, place).Object;
            var text = $"<sprite name=done> {LocalisedString.GetLocalisedString(textKey)}";
            pill.AddText("Text", text, Lettering.Tinted(46, Palette.Reward.Lit(0.3f)), Placement.Inset(20, 0, 20, 0));
            return pill;
        }
    }
}

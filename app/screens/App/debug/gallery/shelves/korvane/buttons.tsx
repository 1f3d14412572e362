/*
 * Shows the pressable parts of the design system, and the label that only looks like one. Most
 * examples are static and set one group of props apiece, which the caption above them names. Lists
 * of variants, sizes and shapes are mapped into rows, so adding a value to a list adds a button.
 * Two demos react to a press, with WithValue holding a flag that flips and changes icon and text
 * together.
 */
import { Button, colors, Icon, IconButton, Label, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * These entries give no `from`, unlike lists whose components come from several places: everything
 * shown here is imported from korvane.
 */
export const buttons: Exhibit[] = [
  { name: 'Button', use: 'The one push button; mostly a capsule of size lg.', Demo: ButtonDemo },
  { name: 'Label', use: 'A badge with the face of a button. Never pressed.', Demo: LabelDemo },
  { name: 'IconButton', use: 'One icon on a disc: close, share, save.', Demo: IconButtonDemo },
  {
    name: 'Touchable',
    use: 'Makes a drawing of your own pressable.',
    Demo: TouchableDemo,
  },
];

/**
 * Pairs of variant and label. `as const` keeps 'accent' and the others as literal types; without
 * it they would widen to string and no longer fit the `variant` prop. The first variant row's
 * caption repeats these names by hand, so it has to be changed along with them.
 */
const VARIANTS = [
  ['accent', 'Book now'],
  ['primary', 'Continue'],
  ['secondary', 'Message'],
  ['outline', 'Share'],
  ['ghost', 'Not now'],
] as const;

/**
 * Ordered from small to large, which is the order on screen. Each value is at once the prop, the
 * text and the key, so a button says which size it has.
 */
const SIZES = ['xs', 'sm', 'md', 'lg', 'xl'] as const;
const SHAPES = ['squircle', 'rounded', 'capsule'] as const;

/**
 * The outer map draws the variants twice, first enabled and then disabled, so the two rows can be
 * compared one above the other. Its key goes through String because React's key type doesn't
 * accept a boolean. Of all these buttons only 'Save this pool' has a handler: it flips `saved`,
 * and heart and 'Save this pool' become check and 'Saved'. The two isBusy buttons differ in having
 * a left icon or none, since a busy state has to work with both.
 */
function ButtonDemo() {
  return (
    <>
      {[false, true].map((disabled) => (
        <Specimen
          key={String(disabled)}
          row
          caption={disabled ? 'disabled' : 'variant: accent, primary, secondary, outline, ghost'}
        >
          {VARIANTS.map(([variant, label]) => (
            <Button key={variant} variant={variant} buttonStyle="capsule" disabled={disabled}>
              {label}
            </Button>
          ))}
        </Specimen>
      ))}
      <Specimen row caption="size">
        {SIZES.map((size) => (
          <Button key={size} size={size} variant="secondary">
            {size}
          </Button>
        ))}
      </Specimen>
      <Specimen row caption="buttonStyle">
        {SHAPES.map((shape) => (
          <Button key={shape} size="xl" variant="outline" buttonStyle={shape}>
            {shape}
          </Button>
        ))}
      </Specimen>
      <Specimen caption="fullWidth, leftIcon; textFullFlex, textAlign, rightIcon">
        <WithValue initial={false}>
          {(saved, setSaved) => (
            <Button
              fullWidth
              size="lg"
              buttonStyle="capsule"
              leftIcon={saved ? 'check' : 'heart'}
              onPress={() => setSaved(!saved)}
            >
              {saved ? 'Saved' : 'Save this pool'}
            </Button>
          )}
        </WithValue>
        <Button
          fullWidth
          textFullFlex
          textAlign="left"
          variant="secondary"
          leftIcon="calendar"
          rightIcon="caret-right"
        >
          Edit availability
        </Button>
      </Specimen>
      <Specimen caption="isBusy">
        <Button isBusy fullWidth size="lg" variant="secondary" buttonStyle="capsule" leftIcon="heart">
          Add to favorites
        </Button>
        <Button isBusy fullWidth size="lg" variant="primary" buttonStyle="capsule">
          Decline request
        </Button>
      </Specimen>
      <Specimen row caption="icon overrides; labelColor, borderColor; underline">
        <Button
          size="sm"
          variant="secondary"
          buttonStyle="capsule"
          rightIcon="dot"
          iconSizeOverride={8}
          iconGapOverride={4}
          iconColorOverride="text-accent"
        >
          Unread
        </Button>
        <Button
          size="sm"
          variant="outline"
          buttonStyle="capsule"
          leftIcon="trash"
          labelColor="text-danger"
          borderColor="border-error"
        >
          Remove
        </Button>
        <Button size="sm" variant="ghost" underline>
          Clear all
        </Button>
      </Specimen>
      <Specimen dark row caption="backgroundColor, typographyProps">
        <Button
          buttonStyle="capsule"
          backgroundColor="yellow-500"
          labelColor="primary"
          typographyProps={{ weight: 'extrabold' }}
        >
          Get the pass
        </Button>
        <Button buttonStyle="capsule" backgroundColor="whiteAlpha-8">
          Details
        </Button>
      </Specimen>
    </>
  );
}

/**
 * Takes the same look props as Button, such as size, buttonStyle and variant, but no onPress.
 * Colours are passed as token names, not as values from `colors`, and backgroundColor accepts a
 * text token as well as a plain one.
 */
function LabelDemo() {
  return (
    <Specimen row>
      <Label size="xs" buttonStyle="capsule">
        New
      </Label>
      <Label size="xs" buttonStyle="capsule" variant="secondary" leftIcon="timer">
        2 min
      </Label>
      <Label size="xs" buttonStyle="capsule" backgroundColor="text-secondary">
        Draft
      </Label>
      <Label size="sm" buttonStyle="capsule" backgroundColor="accent-100" labelColor="text-accent">
        Cover photo
      </Label>
    </Specimen>
  );
}

/**
 * Every button carries an accessibilityLabel, because an icon alone gives a screen reader no words
 * to speak. The second and fourth pass no size and so show the default one. The tertiary row adds
 * one thing at a time to the plain form: first a border, then a shadow with an icon colour.
 */
function IconButtonDemo() {
  return (
    <>
      <Specimen row caption="secondary: xs, sm, lg, disabled">
        <IconButton size="xs" icon="x" accessibilityLabel="Close" />
        <IconButton icon="share" accessibilityLabel="Share" />
        <IconButton size="lg" icon="calendar" accessibilityLabel="Open calendar" />
        <IconButton disabled icon="trash" accessibilityLabel="Delete" />
      </Specimen>
      <Specimen row caption="tertiary: plain, borderWidth, shadow">
        <IconButton variant="tertiary" icon="dots-horizontal" accessibilityLabel="More" />
        <IconButton variant="tertiary" borderWidth={1} icon="sliders" accessibilityLabel="Filters" />
        <IconButton variant="tertiary" shadow icon="heart" iconColor="red" accessibilityLabel="Save" />
      </Specimen>
    </>
  );
}

/**
 * Touchable brings the press handling, while the tile's look comes entirely from the style passed
 * in. One flag picks both the icon and the second line, so an open lock never stands beside 'Tap
 * to reveal'. A second press hides the code again.
 */
function TouchableDemo() {
  return (
    <WithValue initial={false}>
      {(revealed, setRevealed) => (
        <Touchable onPress={() => setRevealed(!revealed)} style={styles.tile}>
          <Icon name={revealed ? 'lock-open' : 'lock'} color="text-accent" />
          <View>
            <Typography weight="bold">Gate code</Typography>
            <Typography size="sm" color="text-secondary">
              {revealed ? '4 8 1 5' : 'Tap to reveal'}
            </Typography>
          </View>
        </Touchable>
      )}
    </WithValue>
  );
}

/**
 * The row direction sets the icon beside the two lines of text, and the padding belongs to the
 * pressable itself, so a press near the tile's edge counts too.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
});

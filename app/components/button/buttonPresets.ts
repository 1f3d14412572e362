/*
 * Builds the style tables that buttons are drawn from. Each preset pairs a shape, which sets size
 * and label type, with a colouring, which sets fill and inks. `tableOf` runs over these pairs
 * once, at load, and yields three tables with the same keys: one for the body, one for the label
 * and one for the label of a disabled button.
 */
import { colors, presets, radius, shadows } from 'korvane';
import type { TextStyle, ViewStyle } from 'react-native';

/**
 * The height is required because the button takes it out of the body and applies it as a minimum,
 * or as a fixed height for round buttons.
 */
type Shape = { body: ViewStyle & { height: number }; label: TextStyle };

type Colouring = {
  body: ViewStyle & { backgroundColor: string };
  ink: string;
  /** The label of a disabled button, whose fill has grown too pale for white. */
  dimmedInk: string;
};

const LARGE_LABEL = { fontSize: 17 };
const SMALL_LABEL = { fontSize: 15 };

/**
 * `width` is spread last, so it can also replace the radius, as `flex` does with 26.
 */
const pill = (
  height: number,
  paddingHorizontal: number,
  label: TextStyle,
  width?: Omit<ViewStyle, 'height'>,
): Shape => ({
  body: { height, paddingHorizontal, borderRadius: radius.full, ...width },
  label,
});

/**
 * The numeric width is what marks a button as round, and so keeps its height from growing with its
 * content.
 */
const circle = (size: number, fontSize: number): Shape => ({
  body: { width: size, height: size, borderRadius: radius.full },
  label: { fontSize },
});

const full = pill(52, presets[4], LARGE_LABEL, { alignSelf: 'stretch' });
/**
 * Two of these fill 96% of a row and leave 4% between them.
 */
const half = pill(52, presets[2], LARGE_LABEL, { width: '48%' });
// Some of these grow into cards, which a full radius would turn into eggs.
const flex = pill(52, presets[3], LARGE_LABEL, { flexShrink: 1, borderRadius: 26 });
const medium = pill(48, presets[4], LARGE_LABEL);
const small = pill(44, presets[3], SMALL_LABEL);
const round = circle(44, 20);
/**
 * Smaller than a fingertip needs, so the button widens its touch area on all four sides.
 */
const smallRound = circle(28, 14);
/**
 * With no width set, the touch area grows just above and below, not sideways into neighbouring
 * text.
 */
const inline: Shape = {
  body: { height: 24, borderRadius: radius.sm },
  label: { fontSize: 16 },
};

const filled = (backgroundColor: string, dimmedInk: string): Colouring => ({
  body: { backgroundColor },
  ink: colors['text-on-accent'],
  dimmedInk,
});

const light = (
  backgroundColor: string,
  ink: string,
  edge?: Omit<ViewStyle, 'backgroundColor'>,
): Colouring => ({
  body: { backgroundColor, ...edge },
  ink,
  dimmedInk: colors['text-tertiary'],
});

/**
 * The label takes the border's colour unless another ink is given.
 */
const outlined = (borderColor: string, ink = borderColor) =>
  light(colors.white, ink, { borderWidth: 1, borderColor });

/**
 * The transparent fill has a second effect: when such a button is dimmed, the caller's background
 * is used in its place.
 */
const plain = (ink: string) => light(colors.transparent, ink);

const blue = filled(colors['background-accent'], colors['text-secondary']);
const deep = filled(colors['dark-blue'], colors['dark-blue']);
const black = filled(colors['background-btn-primary'], colors['gray-dark']);
const red = filled(colors['background-danger'], colors['red-600']);
const violet = filled(colors['fans-shop'], colors['gray-dark']);
const white = light(colors.white, colors['text-accent']);
const sky = light(colors['accent-100'], colors['text-accent']);
const floating = light(colors.white, colors['text-primary'], { boxShadow: shadows.control });
const blueOutline = outlined(colors['border-accent'], colors['text-accent']);

/**
 * `satisfies` checks every pair yet keeps the literal keys, from which `ButtonPreset` is derived.
 * Keep `fullWidthPrimary`: the button falls back to it for a missing or unknown preset.
 */
const recipes = {
  fullWidthPrimary: [full, blue],
  fullWidthBlue: [full, blue],
  fullWidthBlack: [full, black],
  fullWidthDark: [full, deep],
  fullWidthGhost: [full, plain(colors['text-primary'])],
  fullWidthBare: [full, white],
  fullWidthInverse: [full, blueOutline],
  fullWidthInverseBlack: [full, outlined(colors['border-inverse'])],
  fullWidthSummerSun: [full, red],
  fullWidthSummerSunInverse: [full, outlined(colors['border-error'])],
  fullWidthRed: [full, red],
  fullWidthNivlo: [full, violet],
  fullWidthNivloInverse: [full, outlined(colors['fans-shop'])],
  halfWidthPrimary: [half, blue],
  halfWidthBare: [half, white],
  halfWidthInverse: [half, blueOutline],
  halfWidthSummerSun: [half, red],
  flexWidthPrimary: [flex, blue],
  flexWidthInverse: [flex, blueOutline],
  flexWidthBare: [flex, white],
  flexWidthDark: [flex, deep],
  smallPrimary: [small, blue],
  smallLightBlue: [small, sky],
  mediumPrimary: [medium, blue],
  mediumBlack: [medium, black],
  mediumBlue: [medium, blue],
  fab: [round, light(colors['background-tertiary'], colors['text-primary'])],
  skyFab: [round, sky],
  inverseFab: [round, outlined(colors['border-secondary'], colors['text-tertiary'])],
  smallFab: [smallRound, floating],
  shadowFab: [round, floating],
  linkInline: [inline, plain(colors['text-accent'])],
  linkInline2: [inline, plain(colors['text-secondary'])],
  linkInline3: [{ ...inline, label: SMALL_LABEL }, plain(colors['text-secondary'])],
  linkInline4: [{ ...inline, label: SMALL_LABEL }, plain(colors['text-accent'])],
} satisfies Record<string, [Shape, Colouring]>;

export type ButtonPreset = keyof typeof recipes;

/**
 * `Object.fromEntries` forgets the key names, so the cast restores them; it holds because the
 * entries come from `recipes` itself.
 */
function tableOf<Entry>(make: (shape: Shape, colouring: Colouring) => Entry) {
  const entries = Object.entries(recipes).map(([name, [shape, colouring]]) => [name, make(shape, colouring)]);
  return Object.fromEntries(entries) as Record<ButtonPreset, Entry>;
}

export const viewPresets = tableOf((shape, colouring) => ({ ...shape.body, ...colouring.body }));
export const textPresets = tableOf((shape, { ink }) => ({ ...shape.label, color: ink }));
/**
 * Used for disabled buttons, not for loading ones, whose spinner takes the normal ink.
 */
export const dimmedTextPresets = tableOf((shape, { dimmedInk }) => ({ ...shape.label, color: dimmedInk }));

/**
 * Holds the font sizes and line heights that `Typography` draws with: two tables of single tokens,
 * and a scale whose steps pair a size with its line. The types at the end are derived from the
 * tables, so a new entry becomes a valid prop value by itself.
 */
export const FONT_SIZE = {
  'font/size/xs': 12,
  'font/size/sm': 14,
  'font/size/base': 16,
  'font/size/lg': 18,
  'font/size/xl': 20,
} as const;

/**
 * The number in a name is the line height divided by four: "font/leading/9" is 36.
 */
export const FONT_LEADING = {
  'font/leading/4': 16,
  'font/leading/5': 20,
  'font/leading/6': 24,
  'font/leading/7': 28,
  'font/leading/9': 36,
  'font/leading/10': 40,
} as const;

/**
 * The pairs also serve as proportions when a caller changes only the size, as with 24 / 16 = 1.5
 * for the "base" step of `body`.
 */
export const TYPE_SCALE = {
  body: {
    xxs: { fontSize: 11, lineHeight: 14 },
    xs: { fontSize: 12, lineHeight: 16 },
    sm: { fontSize: 14, lineHeight: 20 },
    base: { fontSize: 16, lineHeight: 24 },
    md: { fontSize: 17, lineHeight: 24 },
    lg: { fontSize: 18, lineHeight: 26 },
    xl: { fontSize: 20, lineHeight: 28 },
  },
  title: {
    xxs: { fontSize: 16, lineHeight: 22 },
    xs: { fontSize: 18, lineHeight: 24 },
    sm: { fontSize: 20, lineHeight: 26 },
    base: { fontSize: 22, lineHeight: 28 },
    md: { fontSize: 24, lineHeight: 30 },
    lg: { fontSize: 28, lineHeight: 36 },
    xl: { fontSize: 34, lineHeight: 42 },
  },
} as const;

export type FontSizeToken = keyof typeof FONT_SIZE;
export type FontLeadingToken = keyof typeof FONT_LEADING;
export type TypographyVariant = keyof typeof TYPE_SCALE;
/**
 * Taken from `body` alone, so `title` must keep the same step names, or a lookup by variant and
 * size would fail.
 */
export type TypographySize = keyof typeof TYPE_SCALE.body;

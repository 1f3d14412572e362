import type { TextStyle } from 'react-native';

// Each face is a family of its own. A `fontWeight` beside it makes Android fall back to the system
// font and a browser embolden it twice, so weights are always turned into faces.
const FACES = {
  proxima: {
    thin: 'proxima-thin',
    light: 'proxima-light',
    regular: 'proxima-regular',
    'regular-it': 'proxima-regular-it',
    medium: 'proxima-medium',
    semibold: 'proxima-semibold',
    bold: 'proxima-bold',
    extrabold: 'proxima-extrabold',
  },
  inter: {
    thin: 'inter-light',
    light: 'inter-light',
    regular: 'inter-regular',
    'regular-it': 'inter-regular',
    medium: 'inter-medium',
    semibold: 'inter-semibold',
    bold: 'inter-bold',
    extrabold: 'inter-extrabold',
  },
} as const;

export type Font = keyof typeof FACES;
export type FontWeight = keyof typeof FACES.proxima;
export type Face = (typeof FACES)[Font][FontWeight];

type StyleWeight = NonNullable<TextStyle['fontWeight']>;

const WEIGHT_OF_STYLE: Record<string, FontWeight> = {
  100: 'thin',
  200: 'thin',
  300: 'light',
  500: 'medium',
  600: 'semibold',
  700: 'bold',
  800: 'extrabold',
  900: 'extrabold',
  ultralight: 'thin',
  thin: 'thin',
  light: 'light',
  medium: 'medium',
  semibold: 'semibold',
  bold: 'bold',
  heavy: 'extrabold',
  black: 'extrabold',
};

export function getFace(font: Font, weight: FontWeight): Face {
  return FACES[font][weight];
}

export function getSimplifiedFamilyStyle(fontWeight: StyleWeight, font: Font = 'proxima') {
  return { fontFamily: getFace(font, WEIGHT_OF_STYLE[fontWeight] ?? 'regular') };
}

/** Trades a style's `fontWeight` for the face of that weight. A family that is not ours keeps it. */
export function withWeightAsFace(style: TextStyle): TextStyle {
  if (style.fontWeight === undefined) return style;
  const { fontWeight, ...rest } = style;
  const font = style.fontFamily?.split('-')[0];
  if (font !== 'proxima' && font !== 'inter') return style;
  return { ...rest, ...getSimplifiedFamilyStyle(fontWeight, font) };
}

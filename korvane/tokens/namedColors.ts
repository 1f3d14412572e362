import { colors } from './colors';

// The text, icon and button tables also answer to every token, because data names colours both ways.

export const textColor = {
  ...colors,
  primary: colors['blackAlpha-90'],
  secondary: colors['text-secondary'],
  // The faint greys that these two names suggest are too pale to read as text.
  tertiary: colors['text-tertiary'],
  'gray-1': colors['text-tertiary'],
} as const;

export const iconColor = {
  ...colors,
  primary: colors['text-primary'],
  secondary: colors['icon-secondary'],
  tertiary: colors['neutralLight-600'],
} as const;

export const buttonColor = {
  ...colors,
  tertiary: colors['background-tertiary'],
} as const;

export const backgroundColor = {
  secondary: colors['background-secondary'],
  tertiary: colors['background-tertiary'],
} as const;

export const semanticLight = {
  text: { primary: colors['text-primary'], secondary: colors['text-secondary'] },
  background: { secondary: colors['background-secondary'] },
  border: { primary: colors['border-primary'] },
} as const;

/** Any other string counts as a colour value; the intersection keeps the names in an editor's hints. */
type ColorValue = string & {};

export type TextColor = keyof typeof textColor | ColorValue;
export type IconColor = keyof typeof iconColor | ColorValue;

export function resolveColor(table: Readonly<Record<string, string>>, nameOrValue: string): string {
  return table[nameOrValue] ?? nameOrValue;
}

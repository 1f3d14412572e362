import { colors } from 'korvane';
import { palette } from './palette';

/** A key that `palette` has too need not be the same colour there. */
const lagunexPalette = {
  black: colors['blackAlpha-full'],
  white: colors.white,

  lagunexBlue: colors['accent-500'],
  blue: colors['accent-500'],
  blue250: colors['accent-500'],
  blue100: colors['accent-100'],
  blue200: colors['blue-50'],
  blue400: colors['accent-700'],
  darkBlue: colors['accent-950'],
  unselectedSlider: colors['accent-200'],

  textTertiary: colors['text-tertiary'],
  gray2: colors['text-secondary'],
  gray4: colors['gray-2'],
  gray5: colors['gray-3'],
  grayBackground: `${colors['gray-2']}66`,
  promoBannerBg: colors['background-secondary'],

  orange200: colors['red-500'],
  softRed: colors['red-100'],
  warning: colors['text-warning'],
  softYellow: colors['yellow-100'],
  yellowWarning: colors['yellow-100'],

  green200: colors['green-500'],
  promoGreen: colors['green-800'],
  softGreen: colors['green-100'],
  softGreen2: colors['green-100'],
  promoIconBg: colors['pass-sale-green'],
} as const;

/** Older names for korvane's tokens, still part of the kit. Screens take the tokens. */
export const color = {
  palette,
  lagunexPalette,
  transparent: 'rgba(0, 0, 0, 0)',
  background: palette.white,
  primary: palette.poolBlue,
  primaryDarker: palette.deepEnd,
  line: palette.grayLighter,
  text: palette.textDark,
  /** For spinners and idle icons: too pale for text. */
  dim: palette.grayLight,
  textLight: palette.grayDark,
  separator: palette.grayLighter,
  error: palette.summerSun,
  storybookDarkBg: palette.textDark,
  storybookTextColor: palette.textDark,
} as const;

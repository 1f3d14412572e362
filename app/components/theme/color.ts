import { lagunexPalette } from './lagunexPalette';
import { palette } from './palette';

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

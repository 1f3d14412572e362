import { colors } from 'korvane';
import type { TextStyle } from 'react-native';
import { presets } from '@/components/text/textPresets';
import { Fonts } from '@/components/theme/Fonts';
import { growWithText } from './growWithText';

/**
 * An input inside a `FieldBox`, without Android's padding or a browser's ring and least width. It has no line
 * height: a tight one would cut the letters, and a caller's larger size all the more.
 */
export const bareInput = {
  ...growWithText,
  flex: 1,
  minWidth: 0,
  padding: 0,
  outlineStyle: 'solid',
  outlineWidth: 0,
  fontFamily: Fonts.Proxima_Regular,
  fontSize: presets.p.fontSize,
  color: colors['text-primary'],
} as const satisfies TextStyle;

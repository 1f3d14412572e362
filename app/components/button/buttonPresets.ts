import { colors, presets, radius } from 'korvane';
import type { TextStyle, ViewStyle } from 'react-native';

const fullWidth = {
  alignSelf: 'stretch',
  minHeight: 52,
  paddingHorizontal: presets[4],
  borderRadius: radius.full,
} as const;

export const viewPresets = {
  fullWidthPrimary: { ...fullWidth, backgroundColor: colors['background-accent'] },
  fullWidthBare: { ...fullWidth, backgroundColor: colors.white },
  fullWidthInverseBlack: {
    ...fullWidth,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors['border-inverse'],
  },
  smallPrimary: {
    minHeight: 44,
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
} as const satisfies Record<string, ViewStyle>;

export type ButtonPreset = keyof typeof viewPresets;

export const textPresets: Record<ButtonPreset, TextStyle> = {
  fullWidthPrimary: { color: colors['text-on-accent'] },
  fullWidthBare: { color: colors['text-accent'] },
  fullWidthInverseBlack: { color: colors['text-primary'] },
  smallPrimary: { color: colors['text-on-accent'] },
};

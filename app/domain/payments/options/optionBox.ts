import { colors, presets, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';

/** The box around one way to pay, or to pay less. */
export const optionBox = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: moderateScale(70),
    marginTop: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  open: { borderColor: colors['border-tertiary'] },
  closed: { borderColor: colors.transparent, backgroundColor: colors['background-secondary'] },
  ticked: { borderColor: colors['border-accent'] },
});

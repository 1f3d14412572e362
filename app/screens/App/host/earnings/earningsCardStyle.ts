/*
 * Gives the cards of the earnings screens one common frame, which each card extends with styles of
 * its own.
 */
import { colors, presets, shadows } from 'korvane';
import type { ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

export const earningsCardStyle: ViewStyle = {
  padding: presets[3],
  borderRadius: moderateScale(16),
  backgroundColor: colors['background-elevated'],
  boxShadow: shadows.card,
};

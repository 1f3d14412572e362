import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { palette } from '@/components/theme/palette';
import { moderateScale } from '@/components/theme/scaling';

const THUMB = moderateScale(25);

export const sliderParts = StyleSheet.create({
  rail: { backgroundColor: palette.sliderColor },
  fill: { backgroundColor: colors['text-primary'] },
  thumb: { width: THUMB, height: THUMB, borderWidth: 2, borderColor: colors['text-primary'] },
});

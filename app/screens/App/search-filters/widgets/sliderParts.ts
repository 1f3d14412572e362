/*
 * Gives sliders one shared look: the rail, the filled stretch and a square thumb whose side
 * follows `moderateScale`.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

const THUMB = moderateScale(25);

export const sliderParts = StyleSheet.create({
  rail: { backgroundColor: colors['border-primary'] },
  fill: { backgroundColor: colors['text-primary'] },
  thumb: { width: THUMB, height: THUMB, borderWidth: 2, borderColor: colors['text-primary'] },
});

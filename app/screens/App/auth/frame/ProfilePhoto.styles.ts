/*
 * Styles for a round picture with a small bordered button over its top right corner.
 */
import { colors, radius, shadows } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';

/**
 * The corner radius is half of this same value, so the square picture is cut to a circle at
 * whatever scale.
 */
const SIZE = moderateScale(150);

export const styles = StyleSheet.create({
  frame: { alignSelf: 'center' },
  round: { borderRadius: radius.full },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  add: {
    position: 'absolute',
    top: -moderateScale(10),
    right: 0,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});

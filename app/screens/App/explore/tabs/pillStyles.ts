/*
 * Sets the pill's shape in two layers: target is the full touch height, and fill is a shorter
 * rounded background inside it, so a pill can look smaller than the area that takes the press.
 */
import { colors, MIN_TARGET, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { BADGE_RISE, PILL_GAP, PILL_HEIGHT, PILL_PADDING, PILL_RADIUS, STRIP_INSET } from './stripLook';

/**
 * Splits the spare height evenly: a target of 48 around the 40 high pill would give 4.
 */
const PILL_MARGIN = (MIN_TARGET - PILL_HEIGHT) / 2;

/** What the tabs, the use cases and their placeholders have in common. */
export const pillStyles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: PILL_GAP, paddingTop: BADGE_RISE, paddingHorizontal: STRIP_INSET },
  target: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1] * 1.5,
    height: MIN_TARGET,
    paddingLeft: PILL_PADDING,
    paddingRight: PILL_PADDING + presets[1] / 2,
  },
  fill: {
    position: 'absolute',
    top: PILL_MARGIN,
    bottom: PILL_MARGIN,
    left: 0,
    right: 0,
    borderRadius: PILL_RADIUS,
    backgroundColor: colors['gray-3'],
  },
});

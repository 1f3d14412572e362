/*
 * Holds the measures and styles of the bar's row: the summary box, its first line and the round
 * filters button. Both outlined parts spread the same outline. The summary's corner radius is left
 * out, because it differs between the search generations.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet } from 'react-native';

/**
 * The skeleton uses it too, so a new size reaches both.
 */
export const FILTERS_BUTTON_SIZE = 46;
const SUMMARY_HEIGHT = 52;

const outline = {
  borderWidth: 1,
  borderColor: colors['border-secondary'],
  backgroundColor: colors['background-primary'],
};

/** Shared with the skeleton, so that nothing moves when the bar takes its place. */
export const barStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  summary: {
    ...outline,
    flex: 1,
    minHeight: SUMMARY_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: presets[1],
    boxShadow: shadows.card,
  },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  filters: {
    ...outline,
    width: FILTERS_BUTTON_SIZE,
    height: FILTERS_BUTTON_SIZE,
    marginLeft: presets[2],
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

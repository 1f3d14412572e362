import { colors, shadows } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';

const HEADER_HEIGHT = 56;

const CORNER = 14;

/** The card around a panel: `innerHeader` inside `outerHeader`, which throws the shadow. */
export const sharedStyles = StyleSheet.create({
  innerHeader: { backgroundColor: colors['background-primary'], borderRadius: CORNER, overflow: 'hidden' },
  outerHeader: { borderRadius: CORNER, boxShadow: shadows.card },
});

export const panelStyles = StyleSheet.create({
  // As high open as closed, so that the cards below do not jump by a line.
  header: {
    minHeight: HEADER_HEIGHT,
    justifyContent: 'center',
    paddingVertical: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.medium,
  },
});

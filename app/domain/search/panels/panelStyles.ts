import { StyleSheet } from 'react-native';
import { color, horizontalSpacing, palette, verticalSpacing } from '@/components';

const HEADER_HEIGHT = 56;

/** The card around a panel: `innerHeader` inside `outerHeader`, which throws the shadow. */
export const sharedStyles = StyleSheet.create({
  innerHeader: { backgroundColor: color.background, borderRadius: 14, elevation: 2, overflow: 'hidden' },
  outerHeader: {
    shadowColor: palette.shadow,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.8,
    shadowRadius: 2,
  },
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

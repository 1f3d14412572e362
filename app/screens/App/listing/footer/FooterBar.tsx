/*
 * Wraps the footer's content in a white bar with a shadow along its top edge, and keeps that
 * content clear of the device's bottom inset.
 */
import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing } from '@/components';

type Props = { children: ReactNode; omitBottomInset?: boolean };

/** Stands below the page, never over its last line. */
export function FooterBar({ children, omitBottomInset }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The caller omits the inset where something else already makes room for it.
  const inset = omitBottomInset ? 0 : bottom;
  // With no inset the bottom padding equals the top one, presets[2] + presets[1]; a larger inset
  // replaces the first part.
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(inset, presets[2]) + presets[1] }]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: presets[2],
    minHeight: 72,
    paddingTop: presets[2] + presets[1],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -1px 0 ${colors['blackAlpha-4']}, 0 -8px 24px ${colors['accent-900']}14`,
  },
});

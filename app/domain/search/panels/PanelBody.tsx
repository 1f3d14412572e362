/*
 * Pads whatever an open panel holds: a small space above, a larger one below, and the sides in
 * line with the header.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components';

export const PanelBody = ({ children }: { children?: ReactNode }) => (
  <View style={styles.body}>{children}</View>
);

const styles = StyleSheet.create({
  body: {
    paddingTop: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.medium,
    paddingBottom: verticalSpacing.midLarge,
  },
});

import { Card, colors, presets } from 'korvane';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/** What is worth knowing about a step, in a band that the footer below it carries on. */
export const FooterCard = ({ children }: PropsWithChildren) => (
  <View style={styles.band}>
    <Card style={styles.card}>{children}</Card>
  </View>
);

const styles = StyleSheet.create({
  band: {
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: verticalSpacing.midLarge,
    backgroundColor: colors['accent-50'],
  },
  card: { gap: presets[2] },
});

import { Card, colors, presets } from 'korvane';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/** A card with advice, in a band that continues the footer's colour upwards. */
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

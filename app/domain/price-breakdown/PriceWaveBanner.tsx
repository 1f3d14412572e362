/*
 * Sets its children on a green band that makes its own room for the bottom inset.
 */
import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { verticalSpacing } from '@/components';

/** As wide as the screen, down to its edge. */
export function PriceWaveBanner({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The larger of the two, not their sum: the inset replaces the usual step once it exceeds it.
  return (
    <View style={[styles.band, { paddingBottom: Math.max(bottom, verticalSpacing.midLarge) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors['green-100'] },
});

/*
 * Draws a box with one row for each bundle, an icon beside the name that nameTier makes from its
 * monthly hours. Those hours are also the React key, so a list must not hold two bundles with the
 * same number of hours.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { HourBundle } from '@/domain/passes/hourBundles';
import { nameTier } from '@/screens/App/host/memberships/tiers/tierTexts';

/** Names the passes that a sheet is about. */
export const TierList = ({ tiers }: { tiers: readonly HourBundle[] }) => (
  <View style={styles.box}>
    {tiers.map(({ hoursPerMonth }) => (
      <View key={hoursPerMonth} style={styles.tier}>
        <LagunexSvg icon="PassesColored" />
        <Text weight="semibold">{nameTier(hoursPerMonth)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 12,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  tier: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});

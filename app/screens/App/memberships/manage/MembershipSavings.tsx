import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { LagunexSvg } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useMembershipFigures } from './useMembershipFigures';

/** What the membership has been good for. Nothing until it has been used. */
export function MembershipSavings({ membershipId }: { membershipId: number }) {
  const { figures } = useMembershipFigures(membershipId);
  if (!figures?.totalPremiumBookings) return null;

  const format = (amount: number) => Localization().formatCurrency(amount, { showZeroCents: true });
  return (
    <Animated.View entering={FadeIn} style={styles.card}>
      <View style={styles.words}>
        <Text preset="headline">{`You've saved ${format(figures.totalFeesSaved)} so far`}</Text>
        {figures.totalCreditsEarned > 0 && (
          <Text preset="subheadline" color="secondary">
            {`And earned ${format(figures.totalCreditsEarned)} in credits.`}
          </Text>
        )}
      </View>
      <LagunexSvg icon="PremiumPool" width={100} height={82} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
});

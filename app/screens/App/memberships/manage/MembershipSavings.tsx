/*
 * Shows what a membership has saved and earned, above whatever the caller passes as children. Both
 * wait behind one skeleton until the figures arrive or fail, so the children don't jump when the
 * savings appear above them. A failure costs only the savings: the children are shown all the
 * same.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, SkeletonLoader } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { type MembershipFigures, useMembershipFigures } from './useMembershipFigures';

type Props = {
  membership: Premium;
  /** Stands below, and comes with the savings: they would push it down. */
  children: ReactNode;
};

/** What the membership has been good for. Nothing until it has been used. */
export function MembershipSavings({ membership, children }: Props) {
  // Cancelling may charge fees that it had saved.
  const { figures, hasFailed } = useMembershipFigures(membership.id, membership.autoRenewState);
  // hasFailed has to be asked too, or a failed load would leave the skeleton up and the children
  // hidden for good.
  if (!figures && !hasFailed) return <SkeletonLoader height={280} style={styles.skeleton} />;

  // The double negation matters: a count of 0 would otherwise be rendered itself, and React Native
  // throws on text outside a Text.
  return (
    <>
      {!!figures?.totalPremiumBookings && <Savings figures={figures} />}
      {children}
    </>
  );
}

/**
 * Mounted only with at least one booking. The line on credits is left out at 0, while the savings
 * are named whatever they come to.
 */
function Savings({ figures }: { figures: MembershipFigures }) {
  // These amounts are formatted as they come, unlike the prices in the billing history, which are
  // divided by 100 first.
  const format = (amount: number) => Localization().formatCurrency(amount, { showZeroCents: true });
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text preset="headline">{`You've saved ${format(figures.totalFeesSaved)} so far`}</Text>
        {figures.totalCreditsEarned > 0 && (
          <Text preset="subheadline" color="secondary">
            {`And earned ${format(figures.totalCreditsEarned)} in credits.`}
          </Text>
        )}
      </View>
      <LagunexSvg icon="PremiumPool" width={100} height={82} />
    </View>
  );
}

const styles = StyleSheet.create({
  skeleton: { borderRadius: 20 },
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

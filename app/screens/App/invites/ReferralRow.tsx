/*
 * Draws a row of the referral history, and a placeholder of the same shape for the time before it
 * is known. The placeholder sets blank texts in the row's own presets and lays skeleton bars over
 * them, so its height follows from the type and not from fixed numbers. A change to the presets or
 * lines of one has to be made in the other, or the list will jump when it arrives.
 */
import { colors, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader, Text, verticalSpacing } from '@/components';
import { convertAction, paidReferral, type Referral } from '@/domain/referrals/referralSteps';

/**
 * The reward needs both a step that pays and an amount. Comparing with null lets 0 through as "+
 * $0.00", where a plain truth test would drop it, and 12.5 is written as "+ $12.50".
 */
export function ReferralRow({ firstname, email, action, amount }: Referral) {
  // A step without a label, such as `invited`, leaves out the line below the email.
  const label = convertAction(action);

  return (
    <View accessible role="listitem" style={styles.row}>
      <View style={styles.person}>
        <Text preset="h4" weight="medium" text={firstname} />
        {!!email && <Text weight="regular" numberOfLines={1} text={email} style={styles.email} />}
        {label && <Text preset="h5" weight="bold" text={label} style={styles.step} />}
      </View>
      {paidReferral(action) && amount != null && (
        <Text preset="h4" weight="bold" text={`+ $${amount.toFixed(2)}`} style={styles.reward} />
      )}
    </View>
  );
}

/** Keeps the place of somebody who has joined. */
export const ReferralRowLoading = () => (
  <View aria-hidden style={styles.row}>
    <View style={styles.person}>
      <Text preset="h4" weight="medium" text={EMPTY_LINE} />
      <Text weight="regular" text={EMPTY_LINE} />
      <Text preset="h5" weight="bold" text={EMPTY_LINE} style={styles.step} />
      <View style={styles.loading}>
        <SkeletonLoader width="25%" height={16} style={styles.line} />
        <SkeletonLoader width="60%" height={12} style={styles.line} />
        <SkeletonLoader width="15%" height={12} style={styles.line} />
      </View>
    </View>
  </View>
);

/** A browser gives no height to a text of mere blanks. */
const EMPTY_LINE = '\u00a0';

/**
 * `loading` lies over the blank texts without adding to their height, and spreads its three bars
 * from the first line to the last.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: verticalSpacing.midLarge,
  },
  person: { flex: 1 },
  email: { color: colors['text-secondary'] },
  step: { marginTop: verticalSpacing.small, color: colors['gray-dark'] },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', paddingVertical: 3 },
  line: { borderRadius: radius.full },
  reward: { color: colors['green-500'] },
});

/*
 * Draws one referral of the history: the name, the email if there is one, the step it has reached,
 * and the amount once it is paid.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, palette, Text, verticalSpacing } from '@/components';
import { convertAction, paidReferral, type Referral } from '@/domain/referrals/history/referralSteps';

export function ReferralRow({ firstname, email, action, amount }: Referral) {
  const label = convertAction(action);

  // The row is read out as one item. Only a null or undefined amount is left out, so a paid 0
  // shows "+ $0.00" and 12.5 shows "+ $12.50".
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

/**
 * The person takes the free width, which keeps the amount at the right edge.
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
  email: { color: palette.grayDark },
  step: { marginTop: verticalSpacing.small, color: palette.grayDarker },
  reward: { color: palette.grass },
});

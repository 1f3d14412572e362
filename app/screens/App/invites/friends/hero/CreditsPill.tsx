/*
 * Shows the user's credit balance in a rounded pill that also works as a refresh button. The
 * balance and loading flag come from the parent, and a press calls the context's refresh. While
 * loading, dots cover the balance and presses do nothing.
 */
import { colors, Icon, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, horizontalSpacing, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { formatCreditBalance } from './formatCreditBalance';

export type CreditsPillProps = { creditBalance?: number; loading: boolean };

/** What the user has earned. A press loads it again. */
export function CreditsPill({ creditBalance, loading }: CreditsPillProps) {
  const { refresh } = useInviteFriendsV2();
  // An undefined balance reads "$0" here, so the pill has words even before the first load.
  const balance = formatCreditBalance(creditBalance, Localization());

  // The old balance turns transparent but keeps its space, so the pill holds its width under the
  // dots. The spoken label leaves the amount out meanwhile, as it may be about to change.
  return (
    <Touchable
      accessibilityLabel={loading ? 'Your credits' : `Your credits: ${balance}`}
      accessibilityHint="Updates them"
      aria-busy={loading}
      drawnHeight={HEIGHT}
      onPress={() => !loading && refresh?.()}
      style={styles.pill}
    >
      <View style={[styles.balance, loading && styles.hidden]}>
        <Icon name="gift" color="blue" width={moderateScale(22)} />
        <Typography weight="bold">{balance}</Typography>
      </View>
      {loading && (
        <View style={styles.loader}>
          <DotsLoader size={5} height={5} dotCount={3} dotColor={colors['accent-500']} />
        </View>
      )}
    </Touchable>
  );
}

const HEIGHT = moderateScale(36);

/**
 * The pill is at least twice as wide as it is high, which keeps a short balance from making it a
 * circle.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 2 * HEIGHT,
    minHeight: HEIGHT,
    paddingHorizontal: horizontalSpacing.medium,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  balance: { flexDirection: 'row', alignItems: 'center', gap: horizontalSpacing.tiny },
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

import { colors, Icon, radius, Touchable, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { color, DotsLoader, horizontalSpacing, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { formatCreditBalance } from './formatCreditBalance';

export type CreditsPillProps = { creditBalance?: number; loading: boolean };

/** What the user has earned. A press asks anew. */
export function CreditsPill({ creditBalance, loading }: CreditsPillProps) {
  const { refresh } = useInviteFriendsV2();
  const balance = formatCreditBalance(creditBalance, Localization());

  return (
    <Touchable
      accessibilityLabel={`Your credits: ${balance}`}
      accessibilityHint="Updates them"
      aria-busy={loading}
      drawnHeight={HEIGHT}
      onPress={() => !loading && refresh?.()}
      style={styles.pill}
    >
      {loading ? (
        <DotsLoader size={5} height={5} dotCount={3} dotColor={color.palette.ctaBlue} />
      ) : (
        <>
          <Icon name="gift" color="blue" width={moderateScale(22)} />
          <Typography weight="bold">{balance}</Typography>
        </>
      )}
    </Touchable>
  );
}

const HEIGHT = moderateScale(36);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: horizontalSpacing.tiny,
    minWidth: 2 * HEIGHT,
    minHeight: HEIGHT,
    paddingHorizontal: horizontalSpacing.medium,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
});

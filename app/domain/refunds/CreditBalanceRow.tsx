import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';

type Props = {
  incomingRefund?: number;
  showPremiumPerk?: boolean;
  /** The amount comes back as money instead of as credits. */
  isCashRefund?: boolean;
  /** The screen around it tells of the service fee. */
  refundScreen?: boolean;
  /** Of the listing, for money. Credits are counted in the device's region. */
  countryCode?: string;
};

/** By how much the credit balance grows, or how much money comes back. */
export function CreditBalanceRow({
  incomingRefund = 0,
  showPremiumPerk = true,
  isCashRefund = false,
  refundScreen = false,
  countryCode,
}: Props) {
  const isPremium = useUserStore((state) => state.userIsLagunexPremiumActive());
  const hasPerk = isPremium && showPremiumPerk;
  const amount = Localization(countryCode).formatCurrency(incomingRefund, { showZeroCents: true });

  return (
    <View style={styles.row}>
      {!refundScreen && (
        <CentredText preset="subheadline" color="secondary">
          {hasPerk
            ? 'Premium perk: Your service fee is refundable as cash'
            : 'However, Lagunex service fee will be refunded in credits towards your next booking!'}
        </CentredText>
      )}
      <View style={styles.pill}>
        <LagunexSvg icon={hasPerk ? 'DuckCardStraight' : 'PiggyBank'} width={PICTURE} height={PICTURE} />
        <Text preset="subheadline" style={styles.words}>
          {isCashRefund ? 'You will receive a refund of ' : 'Your credit balance will increase by '}
          <Text preset="subheadline" weight="bold">
            {isCashRefund ? amount : `${amount}!`}
          </Text>
        </Text>
      </View>
    </View>
  );
}

const PICTURE = 36;

const styles = StyleSheet.create({
  row: { gap: presets[3] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[2],
    minHeight: PICTURE + presets[4],
    paddingHorizontal: presets[3],
    borderRadius: radius.xl,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1 },
});

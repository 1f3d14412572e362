/*
 * Shows the renewal switch with its date and price, and below it either a prompt to review changed
 * terms or the card that pays. Its state comes from `useAutoRenew`, whose result the parent
 * spreads into the props. The switch and both ways of choosing a card end in `updateAutoRenew`,
 * and the hook's flags then decide what is disabled and whether the card sheet is open.
 */
import { colors, MIN_TARGET, presets, radius, Text, ThumbToggle, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import type { GuestPassWithRenewPassFragment } from '@/core/graphql/generated';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { formatPassDay } from '@/domain/passes/guest-pass/passEnding';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import { PayingCard } from '@/domain/payments/cards/PayingCard';
import { SelectPaymentMethodsSheet } from '@/domain/payments/cards/SelectPaymentMethodsSheet';
import { usePaymentMethods } from '@/domain/payments/cards/usePaymentMethods';
import type { useAutoRenew } from './useAutoRenew';

const FROM = UserSavedAddPaymentMethodWalletEnteredFrom.PassManagement;

/**
 * Taken from the hook's return type, so that the spread result and these props cannot drift apart.
 */
type Props = ReturnType<typeof useAutoRenew> & {
  guestPass: GuestPassWithRenewPassFragment;
  /** Where the host has changed the terms: they are to be read before the pass renews. */
  onReview?(): void;
};

/** Whether the pass goes on after its month, what that costs, and which card pays. */
export function AutoRenewSection({
  guestPass,
  isAutoRenew,
  isChanging,
  payer,
  asksForCard,
  stopAskingForCard,
  updateAutoRenew,
  onReview,
}: Props) {
  const { paymentMethods } = usePaymentMethods();
  // `renewPass` may be missing: the line then gives the date alone, without a price.
  const { end, renewPass } = guestPass;
  const date = formatPassDay(end);

  // Switching on while there are terms to review opens the review and changes nothing, and as
  // `value` is controlled, the switch stays off. Switching off needs no review and goes straight
  // through. The promise is not awaited, since `isChanging` shows the progress.
  function toggle(isOn: boolean) {
    if (isOn && onReview) onReview();
    else void updateAutoRenew(isOn);
  }
  // Passes true along with the card: on the paying card's row the renewal is on already, and in
  // the sheet the guest was switching it on when no card was found.
  const payWith = (method: CheckoutPaymentMethod) => void updateAutoRenew(true, method);

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text weight="bold">Pass Renewal</Text>
          <Text preset="subheadline" color="secondary">
            {isAutoRenew
              ? `Renews on ${date}${renewPass ? ` for\u00A0${priceOf(renewPass)}` : ''}`
              : `Ends on ${date}, and you won’t be charged again`}
          </Text>
        </View>
        <ThumbToggle
          accessibilityLabel="Pass Renewal"
          value={isAutoRenew}
          disabled={isChanging}
          onValueChange={toggle}
        />
      </View>
      {onReview ? (
        <Touchable onPress={onReview} style={[styles.row, styles.review]}>
          <LagunexSvg icon="AlertOutlined" width={22} height={22} color={colors['text-warning']} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            Your host changed the terms of the Pass
          </Text>
          <Text preset="subheadline" weight="bold" color="blue">
            Review
          </Text>
        </Touchable>
      ) : (
        isAutoRenew && <PayingCard card={payer} onChange={payWith} from={FROM} disabled={isChanging} />
      )}
      <SelectPaymentMethodsSheet
        open={asksForCard}
        closePaymentMethods={stopAskingForCard}
        paymentMethods={paymentMethods}
        setPaymentMethod={payWith}
        showAppleGooglePay={false}
        from={FROM}
      />
    </View>
  );
}

type RenewPass = NonNullable<GuestPassWithRenewPassFragment['renewPass']>;

/**
 * The first price that is neither null nor undefined wins. Without a `renewalPrice`, the
 * `fullPrice` is shown, and `price` counts only where both are missing.
 */
const priceOf = ({ renewalPrice, fullPrice, price }: RenewPass) =>
  formatPassMoney(renewalPrice ?? fullPrice ?? price);

const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: 2 },
  review: {
    minHeight: MIN_TARGET,
    paddingTop: presets[2],
    borderTopWidth: 1,
    borderTopColor: colors['accent-200'],
  },
});

/*
 * Shows what pays as a single row, and opens a sheet to choose something else. The owner holds the
 * choice: it comes in as a prop, and what is set in the sheet goes straight to onChange. The
 * component itself keeps only whether the sheet is open, and takes the saved cards from
 * usePaymentMethods.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';
import type { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { isWallet } from '@/domain/payments/pseudoSources';
import { getCardLagunexIcon } from './getCardLagunexIcon';
import { SelectPaymentMethodsSheet } from './SelectPaymentMethodsSheet';
import { usePaymentMethods } from './usePaymentMethods';

type Props = {
  /**
   * While it is absent the row asks for a choice, although the sheet is already given the default
   * card as the selected one.
   */
  card?: CheckoutPaymentMethod;
  onChange(card: CheckoutPaymentMethod): void;
  from: UserSavedAddPaymentMethodWalletEnteredFrom;
  /**
   * Stops the press and draws the row at half strength.
   */
  disabled?: boolean;
};

/** The card that pays, and the way to another. */
export function PayingCard({ card, onChange, from, disabled = false }: Props) {
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethods();
  const [isPicking, setIsPicking] = useState(false);

  return (
    <>
      <Touchable
        disabled={disabled}
        onPress={() => setIsPicking(true)}
        style={[styles.row, disabled && styles.disabled]}
      >
        <LagunexSvg icon={getCardLagunexIcon(card)} width={27} height={18} />
        <Text preset="subheadline" style={styles.words}>
          {describePayer(card)}
        </Text>
        <LagunexSvg icon="ChevronRight" />
      </Touchable>
      <SelectPaymentMethodsSheet
        open={isPicking}
        closePaymentMethods={() => setIsPicking(false)}
        paymentMethods={paymentMethods}
        selectedPaymentMethod={card ?? defaultPaymentMethod}
        setPaymentMethod={onChange}
        showAppleGooglePay={false}
        from={from}
      />
    </>
  );
}

/**
 * A card whose last4 is 4242 reads "Pay with card ending in 4242". A wallet is told apart first,
 * as it is not named by its digits.
 */
function describePayer(card?: CheckoutPaymentMethod) {
  if (!card) return 'Select your payment method';
  return isWallet(card) ? 'Pay with Google Pay' : `Pay with card ending in ${card.last4}`;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: MIN_TARGET + presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
  },
  words: { flex: 1 },
  disabled: { opacity: 0.5 },
});

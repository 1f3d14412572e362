import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { Localization } from '@/core/localization/Localization';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { SelectPaymentMethodsSheet } from '@/domain/payments/cards/SelectPaymentMethodsSheet';
import { getCardLagunexIcon } from '@/domain/payments/getCardLagunexIcon';
import { usePaymentMethods } from '@/domain/payments/usePaymentMethods';
import { NoticeText, StepNotice } from '@/screens/App/cancellation/StepNotice';

type Props = {
  cancelCharges: number;
  /** Holds the card that pays. */
  selectedPaymentMethodRef: RefObject<CheckoutPaymentMethod | undefined>;
};

/** The pass goes with the booking, and with it the price that it gave. */
export function GuestCancelMembershipChargesInfo({ cancelCharges, selectedPaymentMethodRef }: Props) {
  const { paymentMethods, selectedPaymentMethod: card, setSelectedPaymentMethod } = usePaymentMethods();
  const [isPicking, setIsPicking] = useState(false);

  useEffect(() => {
    selectedPaymentMethodRef.current = card;
  }, [card, selectedPaymentMethodRef]);

  return (
    <View style={styles.step}>
      <StepNotice
        icon={<LagunexSvg icon="Money" />}
        title={`You will be charged ${Localization().formatCurrency(cancelCharges)}`}
      >
        <NoticeText>
          No surprises -- this just covers the difference between the member price and the full booking price.
          Your Pass will be canceled
        </NoticeText>
      </StepNotice>
      <Touchable onPress={() => setIsPicking(true)} style={styles.card}>
        <LagunexSvg icon={getCardLagunexIcon(card)} width={27} height={18} color={colors.white} />
        <Text preset="subheadline" style={styles.words}>
          Pay with card ending in {card?.last4 ?? '****'}
        </Text>
        <LagunexSvg icon="ChevronRight" />
      </Touchable>
      <SelectPaymentMethodsSheet
        open={isPicking}
        closePaymentMethods={() => setIsPicking(false)}
        paymentMethods={paymentMethods}
        selectedPaymentMethod={card}
        setPaymentMethod={setSelectedPaymentMethod}
        showAppleGooglePay={false}
        from={UserSavedAddPaymentMethodWalletEnteredFrom.EditBooking}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: presets[4] },
  card: {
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
});

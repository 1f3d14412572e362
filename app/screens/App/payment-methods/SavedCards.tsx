import { useEffect, useRef, useState } from 'react';
import { ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { PaymentMethods } from '@/domain/payments/cards/PaymentMethods';
import { trackAddPressed, trackMethodChosen, trackMethodSet } from './walletEvents';

type Props = ScreenProps<'SavedCards'> & {
  paymentMethods: readonly PaymentSource[];
  searchId: { readonly current: string };
};

// A sign-out or a link that takes the screen away is nobody's way back to the opener.
const WAYS_BACK = ['GO_BACK', 'POP'];

/** The guest's cards: to choose one for a payment, or to manage them. */
export function SavedCards({ navigation, route, paymentMethods, searchId }: Props) {
  const { selectAMethod = false, onBack, onNavigateBack, ...params } = route.params ?? {};
  const { from, listingId, bookingId = null } = params;
  const [selectedMethod, setSelectedMethod] = useState(params.selectedMethod);
  const hasSet = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (!hasSet.current && WAYS_BACK.includes(data.action.type)) onBack?.();
      }),
    [navigation, onBack],
  );

  function addCard() {
    if (selectAMethod) void trackAddPressed({ searchId, listingId });
    navigation.navigate('PaymentInfo', {
      onNavigateBack: selectAMethod ? setSelectedMethod : undefined,
      from,
      bookingId,
      duringCheckout: selectAMethod,
      listingId,
      isMultiDip: false,
    });
  }

  function choose(method: CheckoutPaymentMethod) {
    void trackMethodChosen({ searchId, listingId, method, previous: selectedMethod });
    setSelectedMethod(method);
  }

  function setMethod() {
    if (!selectedMethod || hasSet.current) return;
    hasSet.current = true;
    void trackMethodSet({ ...params, searchId, method: selectedMethod, previous: params.selectedMethod });
    onNavigateBack?.(selectedMethod);
    navigation.goBack();
  }

  const openCard = (method: CheckoutPaymentMethod) =>
    navigation.navigate('UpdatePaymentInfo', {
      paymentMethod: method,
      onNavigateBack() {},
      from,
      bookingId,
    });

  return (
    <ScreenLayout preset="fixed">
      <PaymentMethods
        scrollMethodsList
        paymentMethods={paymentMethods}
        selectAMethod={selectAMethod}
        selectedMethod={selectedMethod}
        showAppleGooglePay={params.showAppleGooglePay}
        addPaymentMethod={addCard}
        onPaymentMethodSelect={selectAMethod ? choose : openCard}
        setPaymentMethod={setMethod}
      />
    </ScreenLayout>
  );
}

/*
 * Shows the guest's cards in one of two modes, set by selectAMethod in the route params. When
 * choosing, a press marks a method in local state, and confirming hands it to the opener's
 * onNavigateBack and goes back; leaving by a step back calls onBack instead. When managing, a
 * press opens the card's own screen. The hasSet ref keeps the two endings apart, and the analytics
 * functions at the bottom are started without being awaited.
 */
import { useEffect, useRef, useState } from 'react';
import { ScreenLayout } from '@/components';
import { Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { getCheckoutId } from '@/core/session/storedValues';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { PaymentMethods } from '@/domain/payments/cards/PaymentMethods';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';

type Props = ScreenProps<'SavedCards'> & {
  paymentMethods: readonly PaymentSource[];
  searchId: { readonly current: string };
};

// Only a step back counts as leaving without a choice, and no sign-out or link that takes the screen away.
const WAYS_BACK = ['GO_BACK', 'POP'];

/** The guest's cards: to choose one for a payment, or to manage them. */
export function SavedCards({ navigation, route, paymentMethods, searchId }: Props) {
  // The route may be opened without params, which means managing. The callbacks are taken out here
  // so that `params` can be spread into the final report without them.
  const { selectAMethod = false, onBack, onNavigateBack, ...params } = route.params ?? {};
  const { from, listingId, bookingId = null } = params;
  // The param only gives the starting value. Later changes live in this state, and
  // params.selectedMethod goes on naming what the payment would have used.
  const [selectedMethod, setSelectedMethod] = useState(params.selectedMethod);
  // A ref rather than state, because the beforeRemove listener reads it during goBack, before
  // another render could bring a new value.
  const hasSet = useRef(false);

  // addListener returns its own unsubscribe function, which the effect passes on as cleanup. A new
  // onBack therefore replaces the old listener instead of adding a second one.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (!hasSet.current && WAYS_BACK.includes(data.action.type)) onBack?.();
      }),
    [navigation, onBack],
  );

  // When choosing, the form gets setSelectedMethod itself, so a method it hands back is marked
  // here without going through `choose` and its report. It still has to be confirmed.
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

  // `selectedMethod` is the value of the current render, thus the one being replaced. Pressing
  // Visa and then MasterCard reports undefined and then the Visa's id as the previous one.
  function choose(method: CheckoutPaymentMethod) {
    void trackMethodChosen({ searchId, listingId, method, previous: selectedMethod });
    setSelectedMethod(method);
  }

  // hasSet must be raised before goBack, which fires beforeRemove: otherwise the listener would
  // call onBack after onNavigateBack had delivered the choice. It also turns a second press into
  // nothing.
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
      // The route type demands a callback, but there is nothing to do: the changed list arrives
      // through the paymentMethods prop.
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

// Analytics. Nobody waits for it: the person's choice holds whether or not it could be reported.

type Wallet = { searchId: { readonly current: string }; listingId?: string | number | null };

type Choice = Wallet & { method: CheckoutPaymentMethod; previous?: CheckoutPaymentMethod | null };

type FinalChoice = Choice & {
  checkoutType?: string;
  passType?: string;
  passId?: string | number;
  passName?: string;
};

/**
 * The properties are evaluated in order, so searchId.current is read after the checkout id has
 * arrived, and not at the moment of the press.
 */
const describeWallet = async ({ searchId, listingId }: Wallet) => ({
  checkoutId: await getCheckoutId(),
  searchId: searchId.current,
  isMultiDip: false,
  listingId,
});

/**
 * Whatever else was spread into the choice ends up in `wallet`, but describeWallet picks just
 * searchId and listingId from it, so other route params are not reported from here.
 */
const describeChoice = async ({ method, previous, ...wallet }: Choice) => ({
  ...(await describeWallet(wallet)),
  existingPaymentId: previous ? String(previous.id) : undefined,
  newPaymentId: String(method.id),
  isApplePay: method.id === APPLE_PAY_ID,
  isGooglePay: method.id === GOOGLE_PAY_ID,
});

async function trackAddPressed(wallet: Wallet) {
  const properties = await describeWallet(wallet);
  SegmentService.client?.userPressedAddPaymentMethod({ ...properties, enteredFrom: 'wallet' });
}

/** `previous` is what was marked on the screen until now. */
async function trackMethodChosen(choice: Choice) {
  // Without a client the optional call skips its arguments too, so nothing is gathered for a
  // report that cannot be sent.
  SegmentService.client?.userChosePaymentMethodInWallet(await describeChoice(choice));
}

/** `previous` is what the payment would have used. */
async function trackMethodSet(choice: FinalChoice) {
  // The default stands in for a missing checkoutType only; the pass fields are sent as undefined
  // when there is no pass.
  const { checkoutType = Type.StandardBooking, passType, passId, passName } = choice;
  SegmentService.client?.userSetPaymentMethodInWallet({
    ...(await describeChoice(choice)),
    checkoutType,
    passType,
    passId,
    passName,
  });
}

/*
 * Reports what a guest does in the wallet: pressing to add a method, choosing one, and confirming
 * it. The exported functions build their properties from describeWallet, two of them by way of
 * describeChoice, and pass them to the Segment client if there is one.
 */
import { Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { APPLE_PAY_ID, GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';

// Nobody waits for these: the person's choice holds whether or not it could be reported.

type Wallet = { searchId: { readonly current: string }; listingId?: string | number | null };

type Choice = Wallet & { method: CheckoutPaymentMethod; previous?: CheckoutPaymentMethod | null };

type FinalChoice = Choice & {
  checkoutType?: string;
  passType?: string;
  passId?: string | number;
  passName?: string;
};

/**
 * The checkout id is awaited first, so searchId.current is read afterwards and gives the value of
 * that later moment.
 */
const describeWallet = async ({ searchId, listingId }: Wallet) => ({
  checkoutId: await getCheckoutId(),
  searchId: searchId.current,
  isMultiDip: false,
  listingId,
});

/**
 * A missing previous method, null or undefined, is reported as undefined. Ids are turned into
 * strings so that numbers and texts look alike in the reports.
 */
const describeChoice = async ({ method, previous, ...wallet }: Choice) => ({
  ...(await describeWallet(wallet)),
  existingPaymentId: previous ? String(previous.id) : undefined,
  newPaymentId: String(method.id),
  isApplePay: method.id === APPLE_PAY_ID,
  isGooglePay: method.id === GOOGLE_PAY_ID,
});

export async function trackAddPressed(wallet: Wallet) {
  const properties = await describeWallet(wallet);
  SegmentService.client?.userPressedAddPaymentMethod({ ...properties, enteredFrom: 'wallet' });
}

/** `previous` is what was marked on the screen until now. */
export async function trackMethodChosen(choice: Choice) {
  SegmentService.client?.userChosePaymentMethodInWallet(await describeChoice(choice));
}

/** `previous` is what the payment would have used. */
export async function trackMethodSet(choice: FinalChoice) {
  // A checkout type left out counts as a standard booking.
  const { checkoutType = Type.StandardBooking, passType, passId, passName } = choice;
  SegmentService.client?.userSetPaymentMethodInWallet({
    ...(await describeChoice(choice)),
    checkoutType,
    passType,
    passId,
    passName,
  });
}

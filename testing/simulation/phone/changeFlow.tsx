import { act } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { readIso, readSql } from '@/components/utils/time/readTime';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { readRefundOfChange } from '@/screens/App/edit-booking/readRefundOfChange';
import { EditBookingGoogleApplePay } from '@/screens/App/edit-booking/review/EditBookingGoogleApplePay';
import { PayToAccept } from '@/screens/App/edit-booking/review/PayToAccept';
import { useAnswerChange } from '@/screens/App/edit-booking/review/useAnswerChange';
import { useChangeToSend } from '@/screens/App/edit-booking/useChangeToSend';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import type { Plan } from '../steps/Plan';
import * as app from './app';
import { loadBooking } from './loadBooking';
import { untilPaid } from './untilPaid';
import { pressWallet, type WalletAnswer } from './wallet';

const NOTE = 'Would that suit you?';

type Edit = ReturnType<typeof useEditBookingContext>;

let reviewed:
  | {
      edit: Edit;
      isOwn: boolean;
      price: ReturnType<typeof useGetGuestPriceDifference>;
      answers: ReturnType<typeof useAnswerChange>;
    }
  | undefined;
let edited: { edit: Edit; change: ReturnType<typeof useChangeToSend> } | undefined;

/** Reads the sheet over the flow, and closes it. */
function useStatusSheet({ statusSheet, setStatusSheet, setSelectedPaymentMethod }: Edit) {
  const choose = useEffectEvent(setSelectedPaymentMethod);
  useEffect(() => choose({ id: 'card_1_visa' }), []);
  const close = useEffectEvent(() => setStatusSheet(undefined));
  useEffect(() => {
    if (!statusSheet) return;
    app.say(`${statusSheet.title} ${statusSheet.description ?? ''}`);
    // A sheet with an action of its own ends the flow when it is closed.
    if (!statusSheet.onPress) close();
  }, [statusSheet]);
}

/** The other side's change, or the guest's own that waits for an answer. */
function Review() {
  const edit = useEditBookingContext();
  const price = useGetGuestPriceDifference(true);
  useStatusSheet(edit);
  reviewed = { edit, price, isOwn: useIsOwnRequest(), answers: useAnswerChange(price) };
  return edit.guestIsUsingAppleGooglePay ? <PayToAccept price={price} /> : null;
}

/** A change that the guest puts together. */
function Edits() {
  const edit = useEditBookingContext();
  useStatusSheet(edit);
  const change = useChangeToSend();
  edited = { edit, change };
  return change.paysByWallet ? <EditBookingGoogleApplePay price={change.price} reason={NOTE} /> : null;
}

async function openFlow(bookingId: number, screen: 'edit' | 'review', isFromRefund = false) {
  await app.close();
  reviewed = undefined;
  edited = undefined;
  await app.open(
    <EditBookingContext bookingId={String(bookingId)} isFromRefund={isFromRefund}>
      {screen === 'edit' ? <Edits /> : <Review />}
    </EditBookingContext>,
  );
  await app.wait(100);
}

const toCents = (amount: number) => Math.round(amount * 100);

type Changing = Pick<NonNullable<Edit['booking']>, 'adult_guests' | 'edited_fields'> & {
  start_datetime_utc: string;
  end_datetime_utc: string;
};

/** With what still waits for an answer. */
const readPlan = ({ edited_fields: asked, ...booking }: Changing): Plan => ({
  start: asked?.start_datetime ? readIso(asked.start_datetime) : readSql(booking.start_datetime_utc),
  end: asked?.end_datetime ? readIso(asked.end_datetime) : readSql(booking.end_datetime_utc),
  adults: asked?.adult_guests ?? booking.adult_guests,
});

export async function reviewChange(bookingId: number) {
  await openFlow(bookingId, 'review');
  return readReview();
}

/** What the guest reads of the change. Nothing where there is none, or no price. */
export function readReview() {
  const booking = reviewed?.edit.booking;
  if (!reviewed || !booking?.booking_update_request || reviewed.edit.statusSheet) return undefined;
  const { price, isOwn } = reviewed;
  if (price.loading || price.lastCharges === undefined) return undefined;
  return {
    isOwn,
    plan: readPlan(booking),
    price: { charges: toCents(price.lastCharges), deposit: toCents(price.newDeposit) },
  };
}

export const answerChange = (answer: 'accept' | 'decline' | 'withdraw') =>
  app.settle(async () => reviewed?.answers[answer]());

/** In hours, and by how many come. */
export async function editBooking(
  bookingId: number,
  { later, longer, adults }: { later: number; longer: number; adults: number },
  isFromRefund?: boolean,
) {
  await openFlow(bookingId, 'edit', isFromRefund);
  const booked = edited?.edit.bookingConfig;
  if (!edited || !booked) return undefined;
  const { setPendingGuestEdits, setPendingTimeEdits } = edited.edit;
  const { children = 0, infants = 0, pets = 0, selectedDate, startTime = 0, endTime = 0 } = booked;
  await act(async () => {
    if (adults !== booked.adults) setPendingGuestEdits({ adults, children, infants, pets });
    if (later || longer)
      setPendingTimeEdits({
        selectedDate,
        startTime: startTime + later,
        endTime: endTime + later + longer,
      });
  });
  await app.wait(300);
  return readEdits();
}

/** What the guest pays more for it. Nothing as long as it can't be sent. */
export function readEdits() {
  if (!edited?.edit.hasEdits || edited.edit.statusSheet) return undefined;
  const { price, isUnpriced } = edited.change;
  if (price.loading || isUnpriced || price.lastCharges === undefined) return undefined;
  return { charges: toCents(price.lastCharges), deposit: toCents(price.newDeposit) };
}

export const sendEdits = () =>
  app.settle(async () => {
    edited?.change.send(NOTE);
    await untilPaid();
  });

/** What the host gives back by it, in cents, and how. Nothing where it is no refund. */
export function readPartialRefund() {
  if (!readEdits() || !edited) return undefined;
  const { edit, change } = edited;
  const amount = readRefundOfChange(change.price);
  const { booking: reservation, mutationVariables: changeInput } = edit;
  return amount > 0 && reservation && changeInput
    ? { cents: toCents(amount), amount, reservation, changeInput }
    : undefined;
}

/** Sends the guest's own change, or agrees to the host's. */
export async function payInFlow(answer: WalletAnswer) {
  const edit = reviewed?.edit ?? edited?.edit;
  await act(async () => edit?.setSelectedPaymentMethod({ id: GOOGLE_PAY_ID }));
  await pressWallet(answer);
}

/** As the booking's page has it, with what the guest has asked for. Nothing where it can't be loaded. */
export async function readTerms(bookingId: number) {
  const booking = await loadBooking(bookingId);
  if (!booking) return undefined;
  const { booking_update_request: request, edited_fields, user } = booking;
  const isOwn = request?.requested_by.id === user.id;
  return {
    plan: readPlan({ ...booking, edited_fields: isOwn ? edited_fields : null }),
    /** Without what is asked of the host. */
    booked: readPlan({ ...booking, edited_fields: null }),
    isAsked: !!edited_fields,
  };
}

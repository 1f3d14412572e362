import { useEffect } from 'react';
import { act } from '@testing-library/react-native';
import { readIso, readSql } from '@/components/utils/time/readTime';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { useAnswerChange } from '@/screens/App/edit-booking/review/useAnswerChange';
import { useChangeToSend } from '@/screens/App/edit-booking/useChangeToSend';
import { useIsOwnRequest } from '@/screens/App/edit-booking/useIsOwnRequest';
import * as app from './app';
import { loadBooking } from './loadBooking';

const CARD = { id: 'card_1_visa' };

type Terms = { start: Date; end: Date; party: { adults: number } };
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

/** What the sheet over the flow says. */
function useStatusSheet({ statusSheet, setSelectedPaymentMethod }: Edit) {
  useEffect(() => setSelectedPaymentMethod(CARD), []);
  useEffect(() => {
    if (statusSheet) app.say(`${statusSheet.title} ${statusSheet.description ?? ''}`);
  }, [statusSheet]);
}

function Review() {
  const edit = useEditBookingContext();
  const price = useGetGuestPriceDifference(true);
  useStatusSheet(edit);
  reviewed = { edit, price, isOwn: useIsOwnRequest(), answers: useAnswerChange(price) };
  return null;
}

function Edits() {
  const edit = useEditBookingContext();
  useStatusSheet(edit);
  edited = { edit, change: useChangeToSend() };
  return null;
}

async function openFlow(bookingId: number, screen: 'edit' | 'review') {
  await app.close();
  reviewed = undefined;
  edited = undefined;
  await app.open(
    <EditBookingContext bookingId={String(bookingId)}>
      {screen === 'edit' ? <Edits /> : <Review />}
    </EditBookingContext>,
  );
  await app.wait(100);
}

/** The change that waits for an answer: whose it is, and what the guest pays more. Nothing where none can be read. */
export async function reviewChange(bookingId: number) {
  await openFlow(bookingId, 'review');
  return readReview();
}

export function readReview() {
  const request = reviewed?.edit.booking?.booking_update_request;
  const charges = reviewed?.price.lastCharges;
  if (!reviewed || !request || charges === undefined || reviewed.price.loading) return undefined;
  return {
    isOwn: reviewed.isOwn,
    charges: Math.round(charges * 100),
    deposit: Math.round(reviewed.price.newDeposit * 100),
  };
}

export const answerChange = (answer: 'accept' | 'decline' | 'withdraw') =>
  app.settle(async () => reviewed?.answers[answer]());

type Plan = { later: number; longer: number; adults: number };

/** In hours, and by how many come. Gives what the guest pays more. */
export async function editBooking(bookingId: number, { later, longer, adults }: Plan) {
  await openFlow(bookingId, 'edit');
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

export function readEdits() {
  if (!edited?.edit.hasEdits) return undefined;
  const { price, isUnpriced } = edited.change;
  if (price.loading || isUnpriced || price.lastCharges === undefined) return undefined;
  return { charges: Math.round(price.lastCharges * 100), deposit: Math.round(price.newDeposit * 100) };
}

export async function sendEdits() {
  await app.settle(async () => edited?.edit.submitChangeRequest('Would that suit you?'));
}

/** As the booking's page has it: what waits for the host included. */
export async function isAsPlanned(bookingId: number, { start, end, party }: Terms) {
  const booking = await loadBooking(bookingId);
  if (!booking) return false;
  const asked = booking.edited_fields;
  const isStart = asked?.start_datetime
    ? readIso(asked.start_datetime) === start.getTime()
    : readSql(booking.start_datetime_utc) === start.getTime();
  const isEnd = asked?.end_datetime
    ? readIso(asked.end_datetime) === end.getTime()
    : readSql(booking.end_datetime_utc) === end.getTime();
  return isStart && isEnd && (asked?.adult_guests ?? booking.adult_guests) === party.adults;
}

export const readRequest = async (bookingId: number) => (await loadBooking(bookingId))?.edited_fields;

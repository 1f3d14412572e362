/*
 * Acts for the host on one booking: accepting, declining, cancelling and refunding. openDesk finds
 * the booking in the host's lists and mounts the hooks for these actions, whose results the action
 * functions take from a module variable. refundPart is the exception: it mounts a component of its
 * own, from what the change flow has open. Statuses are read from the server's lists, without the
 * desk.
 */
import { clientRef } from '@/core/graphql/clientRef';
import { tellUndone } from '@/core/toast/tellRefusal';
import { useDeclineReservation } from '@/domain/hosting/decline/useDeclineReservation';
import { useAcceptRequest } from '@/domain/hosting/reservation-card/useAcceptRequest';
import { hostBookingsQuery, type ListedReservation } from '@/domain/hosting/reservations/hostBookings';
import { isRefunded } from '@/domain/reservations/cancellation/readRefund';
import { tellQuicker } from '@/domain/reservations/cancellation/tellQuicker';
import { useCancelReservation } from '@/domain/reservations/cancellation/useCancelReservation';
import type { RefundReservation } from '@/screens/App/refunds/RefundReservation';
import { useSendRefund } from '@/screens/App/refunds/useSendRefund';
import * as app from './app';
import { readPartialRefund } from './changeFlow';
import { loadBooking } from './loadBooking';

interface Desk {
  reservation: ListedReservation;
  accept: ReturnType<typeof useAcceptRequest>;
  decline: ReturnType<typeof useDeclineReservation>;
  cancel: ReturnType<typeof useCancelReservation>;
  refund: ReturnType<typeof useSendRefund>;
}

/**
 * Renewed on each render of HostDesk. Code that waits for a state to change has to read it again
 * rather than keep an old copy.
 */
let shown: Desk | undefined;

/** What a host can do about a booking, put together as on the screens. */
function HostDesk({ reservation }: { reservation: ListedReservation }) {
  const bookingId = Number(reservation.id);
  shown = {
    reservation,
    accept: useAcceptRequest(reservation, async () => {}),
    decline: useDeclineReservation({ bookingId, isInstantBook: false } as never),
    cancel: useCancelReservation(),
    refund: useSendRefund(reservation, 'Other'),
  };
  return null;
}

async function findListed(status: 'Past' | 'Upcoming', id: number) {
  // One page of 100, latest start first. A booking beyond that page counts as not found.
  const variables = { input: { status, count: 100, sort: 'BookingStartDesc' } } as const;
  // Bypasses the cache so the status is the server's present one. A failed query ends as
  // undefined, just like a booking that isn't listed.
  const answer = await clientRef.client
    ?.query({ query: hostBookingsQuery, variables, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  return answer?.data?.hostBookings.data.find((each) => Number(each.id) === id);
}

async function load(id: number) {
  let found: ListedReservation | undefined;
  await app.settle(async () => {
    // The past list is asked for only when the upcoming one doesn't have the booking.
    found = (await findListed('Upcoming', id)) ?? (await findListed('Past', id));
  });
  return found;
}

/** What the host's list says of it. */
export const readHostStatus = async (id: number) => (await load(id))?.status;

export async function readRefunded(id: number) {
  const booking = await loadBooking(id);
  return !!booking && isRefunded(booking);
}

export async function openDesk(id: number) {
  const reservation = await load(id);
  // The earlier desk goes even when the booking isn't found, so no action can reach the wrong
  // booking. The result tells whether a desk is open.
  await app.close();
  shown = undefined;
  if (reservation) await app.open(<HostDesk reservation={reservation} />);
  return !!reservation;
}

/** Where the screen closes without a word, the list shows what is done. */
const tell = (isDone: boolean) => void (isDone && app.say('Done.'));

export async function acceptRequest() {
  // The hook gives a pair: the function that submits, and a flag that is set while the answer is
  // awaited. Without a desk there is neither, and both steps below end at once.
  const [submit] = shown?.accept ?? [];
  await app.settle(async () => submit?.());
  await app.settle(() => new Promise<void>((resolve) => waitForAnswer(resolve)));
}

function waitForAnswer(resolve: () => void) {
  // Looks at the flag every 100 ms, through the module variable, because a render replaces the
  // pair and a copy would keep its old value.
  if (shown?.accept[1]) setTimeout(() => waitForAnswer(resolve), 100);
  else resolve();
}

/**
 * Without a desk the result counts as false, and nothing is said.
 */
export const declineRequest = () =>
  app.settle(async () => tell((await shown?.decline('Other', 'Sorry!')) ?? false));

export const cancelAsHost = () =>
  app.settle(async () => {
    if (!shown) return;
    const booking_id = Number(shown.reservation.id);
    const answer = await shown.cancel({
      booking_id,
      cancel_reason: 'Other',
      cancel_reason_message: 'Sorry!',
    });
    // The two checks run in this order, and the second only if tellQuicker returns false. "Done."
    // is said when neither has reported anything.
    if (!tellQuicker(answer)) tell(!tellUndone(answer));
  });

/**
 * Kept apart from the desk's variable, as a partial refund uses the reservation from the change
 * flow and not the listed one.
 */
let details: ReturnType<typeof useSendRefund> | undefined;

function RefundDetails({ reservation }: { reservation: RefundReservation }) {
  details = useSendRefund(reservation, '');
  return null;
}

/** Gives back what the host has read under the changes that the refund is for. */
export async function refundPart() {
  // Needs the change flow open with priced edits that give money back, and is read before the
  // refund component opens. Otherwise there is nothing to refund and the call ends here.
  const refund = readPartialRefund();
  if (!refund) return;
  await app.open(<RefundDetails reservation={refund.reservation} />);
  // Passes the amount as the flow has it, not the value in cents, along with the change that it
  // belongs to.
  await app.settle(async () => details?.refundPart('Sorry!', refund.amount, refund.changeInput));
}

export const refundAll = () =>
  app.settle(async () => tell((await shown?.refund.refundAll('Sorry!')) ?? false));

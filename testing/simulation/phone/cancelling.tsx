/*
 * Runs the hooks behind the guest's cancellation in a component that draws nothing, and leaves
 * their latest results in a module variable for the exported functions to act on. openBooking has
 * to come first: callOff and chooseRefund do nothing while that variable is empty. What comes of
 * those two actions is told through messages, not return values. readChoice needs no open page, as
 * it loads the booking itself.
 */
import { useState } from 'react';
import type { SelectableGuestCompensation } from '@/core/enums/booking';
import { clientRef } from '@/core/graphql/clientRef';
import { tellUndone } from '@/core/toast/tellRefusal';
import { UNPAID } from '@/domain/bookings/statusGroups';
import { useSelectRefundOption } from '@/domain/refunds/useSelectRefundOption';
import { awaitsRefundChoice } from '@/domain/reservations/cancellation/awaitsRefundChoice';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { describeCancelled } from '@/screens/App/cancellation/guest/describeCancelled';
import { useCallOff } from '@/screens/App/cancellation/guest/useCallOff';
import { useRefundTerms } from '@/screens/App/cancellation/guest/useRefundTerms';
import * as app from './app';
import { loadBooking } from './loadBooking';

type Opened = {
  reservation: Reservation;
  terms: ReturnType<typeof useRefundTerms>['terms'];
  callOff: ReturnType<typeof useCallOff>;
  select: ReturnType<typeof useSelectRefundOption>;
};

/**
 * Replaced on each render of Page, so a function that reads it after a refresh gets the newer
 * reservation together with the callbacks made for it.
 */
let shown: Opened | undefined;

/** The guest's page of a booking, with what it needs to be called off. */
function Page({ first }: { first: Reservation }) {
  const [reservation, setReservation] = useState(first);
  // Hands back the fetched booking as well as storing it, so the caller can use it before the next
  // render. Without a client or an answer, the page keeps the reservation it had.
  async function refresh() {
    const { client } = clientRef;
    const latest = client && (await fetchReservation(client, Number(reservation.id)));
    if (latest) setReservation(latest);
    return latest;
  }
  const { terms, load: loadTerms } = useRefundTerms(reservation);
  const callOff = useCallOff({ reservation, refresh }, loadTerms);
  shown = { reservation, terms, callOff, select: useSelectRefundOption() };
  return null;
}

export async function openBooking(id: number) {
  const reservation = await loadBooking(id);
  // The old page is closed before the variable is emptied, since a render of it in between would
  // fill the variable again. A booking that can't be loaded then leaves nothing for later calls to
  // act on.
  await app.close();
  shown = undefined;
  if (!reservation) return undefined;
  await app.open(<Page first={reservation} />);
  await app.wait(100);
  return reservation.status;
}

/** Confirms the last step of calling off, and says what that answers. */
export async function callOff(refundMethod: 'cash' | 'credits') {
  await app.settle(async () => {
    if (!shown) return;
    const { reservation, terms } = shown;
    // An unpaid booking is sent without terms and never counts as having a chosen method. With
    // 'credits' asked for on such a booking, hasChosenMethod is false, and so is hasChosenCredits
    // further down.
    const isUnpaid = UNPAID.includes(reservation.status);
    const hasChosenMethod = !isUnpaid && !!terms?.isWithinPolicy;
    const result = await shown.callOff({
      reason: 'Other',
      note: '',
      terms: isUnpaid ? undefined : terms,
      refundMethod,
      hasChosenMethod,
      refundAmount: 0,
    });
    // The order matters: a refusal carries its own message, any other result but 'cancelled' is
    // named as it is, and a booking that awaits a refund choice was called off by the host first.
    // What remains is the guest's own cancellation.
    if (result.is === 'refused') app.say(`Not cancelled: ${result.message ?? 'check your connection'}`);
    else if (result.is !== 'cancelled') app.say(`Not cancelled, as it has ${result.is}.`);
    else if (result.outcome.booking && awaitsRefundChoice(result.outcome.booking)) {
      app.say('Not cancelled, as the host has done it.');
    } else {
      const expected = {
        isUnpaid,
        isWithinPolicy: !!terms?.isWithinPolicy,
        hasChosenCredits: hasChosenMethod && refundMethod === 'credits',
      };
      // Takes the reservation and terms read before the call, because a refresh during it may have
      // replaced what the variable holds.
      const lines = describeCancelled({ reservation, outcome: result.outcome, expected });
      app.say(`Cancelled. ${lines.join(' ')}`);
    }
  });
}

/** After the host has cancelled. */
export async function chooseRefund(compensation: SelectableGuestCompensation) {
  await app.settle(async () => {
    // Comes from the reservation as last rendered. A host's cancellation made after the page was
    // opened is found once the page has refreshed or been opened again.
    const cancellation = shown?.reservation.booking_host_cancellation;
    if (!shown || !cancellation) return;
    const answer = await shown.select({
      bookingId: Number(shown.reservation.id),
      bookingHostCancellationId: Number(cancellation.id),
      compensation,
    });
    if (!tellUndone(answer)) app.say(`Refund chosen: ${compensation}`);
  });
}

export const readChoice = async (bookingId: number) =>
  (await loadBooking(bookingId))?.booking_host_cancellation?.guest_compensation;

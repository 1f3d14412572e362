/*
 * Carries a guest from the lifeguard offer to the booking's page, either with a lifeguard booked
 * or without one. Booking takes the card from `payment`, confirms the offer, requests the service,
 * and only then stores the result and replaces the old screens. Declining needs the terms accepted
 * and leaves this screen in place below the new one, so a return to it checks whether the offer
 * still stands. Both ways stop first if there is no booking id.
 */
import { useState } from 'react';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { isAboutSame } from '@/core/navigation/isAboutSame';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { isPaying, payOnce } from '@/domain/payments/paymentLock';
import { checkLifeguardAvailability, type ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { confirmOffer } from '@/screens/App/reservations/services/latestOffer';
import { requestService } from '@/screens/App/reservations/services/requestService';
import { storeServiceData } from '@/screens/App/reservations/services/storeServiceData';
import type { useLifeguardCard } from './useLifeguardCard';

type Options = ScreenProps<'LifeguardBookingScreen'> & { payment: ReturnType<typeof useLifeguardCard> };

/** The two ways on from the offer of a lifeguard. Both lead to the booking. */
export function useLifeguardBooking({ navigation, route, payment }: Options) {
  const { bookingId, lifeguardAvailabilityData, openRequestRefundModal, isAddedLater } = route.params;
  const client = useApolloClient();
  const isFocused = useIsScreenFocused();
  const [hasDeclined, setHasDeclined] = useState(false);

  // Whoever comes back here from the booking may have cancelled it there.
  useQuery(checkLifeguardAvailability, {
    variables: { input: { bookingId } },
    skip: !hasDeclined || !isFocused,
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
    // An offer that is gone closes this screen, but not during a payment, which still has to
    // report its result and move on by itself.
    onCompleted({ checkLifeguardAvailability: offer }) {
      if (!offer.available && !isPaying()) navigation.goBack();
    },
  });

  const toDetails = (bookedLifeguardOrMonitor: boolean, offer = lifeguardAvailabilityData) => ({
    bookingId,
    isHost: false,
    openRequestRefundModal,
    lifeguardOrMonitorServiceData: offer,
    bookedLifeguardOrMonitor,
  });

  function isMissing() {
    // Zero counts as missing too, not just null or undefined.
    if (bookingId) return false;
    Logger.ddReport({
      name: 'LifeguardBookingMissingBookingId',
      message: `Attempted to continue lifeguard flow without a valid bookingId: ${bookingId}`,
    });
    showToast({
      type: ToastTypes.API_ERROR,
      text1: 'Something went wrong',
      text2: "We couldn't find this booking. Please try again from your bookings list.",
    });
    return true;
  }

  async function pay(paymentSourceId: string) {
    // Starts before the first await, so a sign-out during either request is noticed. It is asked
    // again after each one: an answer that belongs to an ended session must not go on to book,
    // store, navigate or show a message.
    const hasSignedOut = watchSession();
    const shown = {
      offer: lifeguardAvailabilityData,
      isInFront: navigation.isFocused,
      show: (latest: ServiceAvailability) => navigation.setParams({ lifeguardAvailabilityData: latest }),
    };
    const offer = await confirmOffer(client, 'lifeguard', bookingId, shown);
    // Without a confirmed offer nothing has been requested yet, so stopping here charges no card.
    if (!offer || hasSignedOut()) return;
    const { isBooked, message } = await requestService(client, 'lifeguard', { bookingId, paymentSourceId });
    if (hasSignedOut()) return;
    if (!isBooked) return showError(message ?? 'Your lifeguard could not be booked. Please try again.');

    // Uses the confirmed offer and not `lifeguardAvailabilityData`, which in this closure stays
    // what it was when the guest pressed, even if `show` has set newer params since.
    storeServiceData(bookingId, offer);
    // Neither the offer nor the booking as it was before is left to come back to.
    const isReplaced = ({ name, params }: { name: string; params?: object }) =>
      ['LifeguardBookingScreen', 'ReservationDetails'].includes(name) &&
      isAboutSame(name, params, { bookingId });
    whereabouts.finishFlow(isReplaced, 'ReservationDetails', toDetails(true, offer));
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Lifeguard Booking Successful' });
  }

  return {
    book() {
      if (isMissing()) return;
      const { card } = payment;
      // The lock covers the whole of `pay`, confirmation included, and is what `isPaying` reports
      // to the query above.
      if (card) void payOnce(() => pay(card.id));
      else payment.tellMissing();
    },

    decline(hasAcceptedTerms: boolean) {
      if (isMissing()) return;
      if (!hasAcceptedTerms) return showError('Please accept both terms to continue');
      if (isAddedLater) return navigation.goBack();
      // Turns on the availability query, which runs only while this screen has focus and so asks
      // again when the guest comes back.
      setHasDeclined(true);
      // A page of its own: one that lies further down is of another booking.
      navigation.navigate('ReservationDetails', toDetails(false), { pop: false });
    },
  };
}

import { BOOKING_STEPS } from '@/core/navigation/bookingSteps';
import { openPlaces } from '@/core/navigation/places';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { checkoutStore, type OwnCheckout } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { ConfirmedBooking } from './ConfirmedBooking';
import { useLastPaymentStore } from './lastPaymentStore';

/**
 * Takes the place of the booking's own steps, so that nobody returns to them. Other bookings stay open, and so does
 * what the guest has gone on to meanwhile. A partner has yet to approve a booking of their programme.
 */
export function openConfirmation(
  checkout: OwnCheckout,
  booking: ConfirmedBooking,
  isPartnershipListing = false,
) {
  const { paymentMethod } = checkout.getState();
  const isOfBooking = (key?: string) => checkoutStore.isSharedBy(checkout, key);
  const isStep = ({ name, key }: { name: string; key?: string }) =>
    BOOKING_STEPS.includes(name) && isOfBooking(key);
  if (!whereabouts.isAtStep(isStep)) tellOfBooking(booking, isPartnershipListing);

  renewFlows(checkout, booking);
  if (isPartnershipListing) {
    whereabouts.finishFlow(isStep, 'WaitlistConfirmationScreen', { listing: booking.listing });
  } else {
    whereabouts.finishFlow(isStep, 'BookingConfirmationScreen', { booking });
  }
  useLastPaymentStore.setState({ bookingId: booking.id, paymentMethod });
}

/** For a guest who will see the confirmation only when they come back, or not at all. */
function tellOfBooking({ isInstant, listing }: ConfirmedBooking, isPartnershipListing: boolean) {
  const outcome = isInstant ? 'Your booking is confirmed' : 'Your request was sent';
  showToast({
    type: ToastTypes.API_SUCCESS,
    text1: isPartnershipListing ? "You've joined the waitlist" : outcome,
    text2: listing.title ?? undefined,
  });
}

/** All that a booking uses up of what the page was opened with. The party may come again. */
const USED_UP = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
  flexibleStartRangeHours: undefined,
  weekend: undefined,
  flexibleStartDate: undefined,
  flexibleEndDate: undefined,
  purchasedPass: undefined,
};

/**
 * The next booking of the listing begins anew, wherever the guest returns to: its page has an empty choice in place of
 * the booked visit, and the discounts that are left, and no checkout that they had left hands on its choices. Another
 * booking of which a step is open keeps them.
 */
function renewFlows(checkout: OwnCheckout, { id, listing }: ConfirmedBooking) {
  const open = openPlaces().map(({ key, place }) => ({ key, ...place.route, flow: checkoutStore.at(place) }));
  const underWay = new Set(
    open.filter(({ name = '' }) => BOOKING_STEPS.includes(name)).map(({ flow }) => flow),
  );
  underWay.delete(checkout);

  const party = partyOf(checkout.getState().bookingConfig);
  whereabouts.updateParams(
    ['PoolDetailsLong'],
    { ...USED_UP, ...party, latestBookingId: id },
    ({ poolId }: { poolId?: string }, key) =>
      String(poolId) === String(listing.id) &&
      open.some((page) => page.key === key && !underWay.has(page.flow)),
  );
  for (const flow of new Set([checkout, ...open.map((place) => place.flow)])) {
    const isOfListing = flow === checkout || flow.getState().listingId === listing.id;
    if (!isOfListing || underWay.has(flow)) continue;
    flow.getState().beginBooking();
    flow.setState({ listingId: undefined });
  }
}

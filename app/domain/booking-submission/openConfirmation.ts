import { openPlaces } from '@/core/navigation/places';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { BOOKING_STEPS, checkoutStore, type OwnCheckout } from '@/domain/bookings/checkoutStore';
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
  const { beginBooking, paymentMethod } = checkout.getState();
  const isOfBooking = (key?: string) => checkoutStore.isSharedBy(checkout, key);
  const isStep = ({ name, key }: { name: string; key?: string }) =>
    BOOKING_STEPS.includes(name) && isOfBooking(key);
  if (!isOfBooking(whereabouts.frontKey())) tellOfBooking(booking);

  renewListingPages(checkout, booking);
  if (isPartnershipListing) {
    whereabouts.finishFlow(isStep, 'WaitlistConfirmationScreen', { listing: booking.listing });
  } else {
    whereabouts.finishFlow(isStep, 'BookingConfirmationScreen', { booking });
  }
  useLastPaymentStore.setState({ bookingId: booking.id, paymentMethod });
  // The next booking from the same page begins anew.
  beginBooking();
  checkout.setState({ listingId: undefined });
}

/** For a guest who will see the confirmation only when they come back. */
const tellOfBooking = ({ isInstant, listing }: ConfirmedBooking) =>
  showToast({
    type: ToastTypes.API_SUCCESS,
    text1: isInstant ? 'Your booking is confirmed' : 'Your request was sent',
    text2: listing.title ?? undefined,
  });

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
 * On returning to a listing's page, the guest finds an empty choice in place of the booked visit, and the discounts that
 * are left. A page from which they are booking yet another visit keeps what was chosen there.
 */
function renewListingPages(checkout: OwnCheckout, { id, listing }: ConfirmedBooking) {
  const flows = openPlaces().map(({ key, place }) => ({ key, flow: checkoutStore.at(place) }));
  const isFinished = (page: string) => {
    const flow = flows.find(({ key }) => key === page)?.flow;
    return flow === checkout || !flows.some((other) => other.key !== page && other.flow === flow);
  };
  whereabouts.updateParams(
    ['PoolDetailsLong'],
    { ...USED_UP, ...partyOf(checkout.getState().bookingConfig), latestBookingId: id },
    ({ poolId }: { poolId?: string }, key) => String(poolId) === String(listing.id) && isFinished(key),
  );
}

import pluralize from 'pluralize';
import { Helpers } from '@/components/utils/Helpers';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { BookingSpecialOfferStatus } from '@/core/enums/booking';
import { clientRef } from '@/core/graphql/clientRef';
import type { SpecialOfferFragment } from '@/core/graphql/generated';
import type { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showError } from '@/core/toast/showError';
import { PoolAvailability } from '@/domain/availability/PoolAvailability';
import { askForGuestPass } from '@/domain/booking-entry/askForGuestPass';
import { earlierChoices } from '@/domain/booking-entry/earlierChoices';
import { withoutBegunVisit } from '@/domain/booking-entry/withoutBegunVisit';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { isOneAdult } from '@/domain/bookings/guests/isOneAdult';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { noteStepTap } from '@/domain/bookings/StepTapGuard';
import { toBookedListing } from '@/domain/listing-detail/BookedListing';
import { promoCodeStateForFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { systemAlert } from '@/platform/systemAlert';
import { bookingToHeader, type InquiredBooking } from './chatHeaders';
import { openOfferCheckout } from './openOfferCheckout';

type Navigation = Pick<ReturnType<typeof useAppNavigation>, 'navigate' | 'goBack'>;

/**
 * Leads from an inquiry to the first step of its booking that still needs an answer. The message with this action may
 * be old, and the server takes no booking for an inquiry that is over. Its host, who can't book it, sees its page.
 * Resolves once it has opened something, or never will: the steps wait for the guest's pass.
 */
export async function navigationCheckoutForInquiry(
  booking: InquiredBooking & { booking_special_offer?: SpecialOfferFragment | null },
  navigation: Navigation,
  isHost: boolean,
  isLate = () => false,
) {
  const { status } = booking;
  if (status === BookingStatuses.InquiryExpired) return showError('Inquiry is no longer available');
  if (isHost || (status !== BookingStatuses.Empty && status !== BookingStatuses.PreApproved)) {
    navigation.navigate('ReservationDetails', { bookingId: Number(booking.id), isHost });
    return;
  }
  // A guest who has an offer books that, at its price.
  const offer = booking.booking_special_offer;
  if (offer?.status === BookingSpecialOfferStatus.Pending) return openOfferCheckout(offer, booking);

  const header = bookingToHeader(booking);
  const listing = booking.poolPrivate;
  const dayOf = (instant?: number) => toDayInZone(instant, listing.time_zone);
  const inquiredDay = dayOf(header.date?.getTime());
  const isPreApproved = status === BookingStatuses.PreApproved;
  const asked = { selectedDate: inquiredDay, startTime: header.start, endTime: header.end };

  /** Without a time that leaves the host less notice than they want. Hours that they have agreed to need none. */
  function inTime<Choice extends Partial<BookingConfig>>(choice: Choice): Choice {
    const { selectedDate, startTime = 0, endTime = 0 } = choice;
    const isThen = !header.end || (startTime >= (header.start ?? 0) && endTime <= header.end);
    const isAgreed = isPreApproved && isThen && selectedDate === inquiredDay;
    return withoutBegunVisit(choice, listing.time_zone, isAgreed ? 0 : listing.advance_notice);
  }
  const earlier = earlierChoices(checkoutStore.getState(), listing, header.id);
  const chosen = {
    bookingId: header.id,
    instantOverride: isPreApproved ? inquiredDay : undefined,
    hasAllHours: isPreApproved && !header.end,
    fromScreen: 'ConversationScreen',
    pool: toBookedListing(listing),
    promoInfo: promoCodeStateForFeaturedPromo(listing),
    ...asked,
    ...header.guests,
    // What costs something is for the guest to choose.
    premiumAmenities: listing.enabled_premium_amenities.map((amenity) => ({
      ...amenity,
      active: amenity.enable && amenity.price_amount === 0,
    })),
    ...earlier,
    // It may be too late for what was chosen since, and not for what was asked.
    ...(earlier && inTime(earlier) !== earlier && asked),
  };
  const hasDayPassed = !!chosen.selectedDate && chosen.selectedDate < dayOf(Date.now());
  const hasBegun = withoutBegunVisit(chosen, listing.time_zone) !== chosen;
  const params = inTime(chosen);
  const step = findStep();

  const hasGone = whereabouts.watch();
  const [guestPass] = await Promise.all([
    // The checkout asks by itself.
    step && askForGuestPass(clientRef.client, listing.id),
    // The id only ties events together: the guest goes on without one.
    Promise.resolve()
      .then(Helpers.setCheckoutId)
      .catch(() => {}),
  ]);
  if (hasGone() || isLate()) return;

  noteStepTap();
  if (step) navigation.navigate(step, { ...params, guestPass });
  else navigation.navigate('BookingDetailsScreen', { ...params, customOnBack: navigation.goBack });
  // Only now, this is the store of the booking.
  const { resetReason, beginBooking } = checkoutStore.getState();
  if (earlier) resetReason();
  else beginBooking();

  if (hasDayPassed) {
    systemAlert.show(
      'Initial Booking Date Has Passed',
      'It looks like your initial inquiry was for a date that has passed. You will need to select a new date.',
    );
  } else if (hasBegun) {
    systemAlert.show(
      'Initial Booking Time Has Passed',
      'It looks like your initial inquiry was for earlier today. You will need to select a new time.',
    );
  } else if (params !== chosen) {
    systemAlert.show(
      'Initial Booking Time Is Too Soon',
      `This host needs ${pluralize('hour', listing.advance_notice, true)} of notice. Please choose a later time.`,
    );
  }

  function findStep() {
    if (!params.startTime || !params.endTime) return 'SelectDateTimeScreen';
    if (isOneAdult(partyOf(params))) return 'SelectGuestsScreen';
    return PoolAvailability.isExistPremiumAmenities(listing) ? 'SelectPremiumAmenitiesScreen' : undefined;
  }
}

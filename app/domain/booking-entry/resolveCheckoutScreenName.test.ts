/*
 * Pins the order in which a booking's open questions are asked, one table row for each situation.
 * A row's booking goes through the real `checkBookingConfig`, and the outcome goes to
 * `resolveCheckoutScreenName` along with the row's other flags, so the limits on party size are
 * tested too.
 */
import {
  checkBookingConfig,
  type EntryOptions,
  resolveCheckoutScreenName,
} from './resolveCheckoutScreenName';

/**
 * Complete as to time and party: both hours are set, and two adults exceed the one that the page
 * starts with. A row without its own `booking` therefore gets past those two questions.
 */
const afternoon = { selectedDate: '2031-07-05', startTime: 13.5, endTime: 16, adults: 2 };
const free = { price_amount: 0 };

/**
 * A `booking` replaces `afternoon` as a whole and is not merged with it, so `{}` has no day, hours
 * or guests.
 */
type Case = {
  booking?: Parameters<typeof checkBookingConfig>[0];
  options?: EntryOptions;
  isPartnershipListing?: boolean;
  isReservation?: boolean;
  amenities?: { price_amount?: number | null }[];
  /** Whether a monthly pass, and one along with the booking, may be offered. */
  offers?: boolean;
};

test.each<[string, string, Case]>([
  ["a partner's listing", 'SelectGuestsScreen', { booking: {}, isPartnershipListing: true, offers: true }],
  ['no day', 'SelectDateTimeScreen', { booking: { ...afternoon, selectedDate: '' } }],
  ['no day, and passes on sale', 'SelectBookingOptionScreen', { booking: {}, offers: true }],
  ['a start of 0', 'SelectBookingOptionScreen', { booking: { ...afternoon, startTime: 0 }, offers: true }],
  [
    'no day, after the pass was bought',
    'SelectDateTimeScreen',
    { booking: {}, offers: true, options: { skipBookingOptionScreen: true } },
  ],
  ['one adult alone', 'SelectGuestsScreen', { booking: { ...afternoon, adults: 1 }, amenities: [{}] }],
  ['one adult with a dog', 'BookingDetailsScreen', { booking: { ...afternoon, adults: 1, pets: 1 } }],
  ['free amenities', 'BookingDetailsScreen', { amenities: [free, free] }],
  [
    'an amenity to pay, on request',
    'SelectPremiumAmenitiesScreen',
    { amenities: [free, { price_amount: 15 }], isReservation: true },
  ],
  ['an amenity without a price', 'SelectPremiumAmenitiesScreen', { amenities: [free, {}] }],
  ['a request', 'SendMessageToHost', { isReservation: true, offers: true }],
  ['a large party whose host may be asked', 'SelectGuestsScreen', { booking: { ...afternoon, adults: 11 } }],
  [
    'a large party, at once',
    'BookingDetailsScreen',
    { booking: { ...afternoon, adults: 11 }, isReservation: false },
  ],
  ['an instant booking that a pass would cover', 'SelectMembershipScreen', { offers: true }],
])(
  '%s leads to %s',
  (_, screenName, { booking = afternoon, options, amenities, offers = false, ...params }) => {
    // `offers` sets both flags, yet the time decides which one matters: without hours it can lead
    // to the booking options, with them to the memberships.
    const situation = {
      listing: { enabled_premium_amenities: amenities },
      hasValidBookingConfig: checkBookingConfig(booking),
      poolPassGuestUpsellEligible: offers,
      showMembershipSelector: offers,
    };
    expect(resolveCheckoutScreenName(params, options, situation)).toBe(screenName);
  },
);

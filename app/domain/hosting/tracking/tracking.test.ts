/*
 * Calls the tracking functions one by one and checks which event each sends and with what payload.
 * A row of the table holds the event's name, the call and the part of the payload that matters to
 * it. The shared `save` supplies the listing, and a row overrides only what it wants to differ.
 */
import { watchEvents } from '@testing/watchEvents';
import { trackListingAvailability } from './trackListingAvailability';
import { trackListingDatesExcluded } from './trackListingDatesExcluded';
import { trackListingGuests } from './trackListingGuests';
import { trackListingPricing } from './trackListingPricing';
import { trackListingProfile } from './trackListingProfile';
import { trackListingProfilePhotos } from './trackListingProfilePhotos';

/**
 * `HostOnboardingFlow` is what makes `isDuringOnboarding` true in the last row; the photo row
 * before it overrides it with `ProfileScreen` and expects false.
 */
const save = { listingId: '7', listingType: 'privateLake', enteredFrom: 'HostOnboardingFlow' } as const;
/**
 * Prices and guest counts are numbers here, but the tier rows expect strings: 40.5 becomes '40.5'
 * and 8 becomes '8'.
 */
const hourly = [{ hourly_price: 40.5, max_guests: 8 }];
const daily = [{ daily_price: 400, max_guests: 20 }];

// The three pricing rows differ by structure. With `TieredPricing`, the 30 and 5 entered are
// expected as 0 and 0, while `FullDayTiered` keeps the hourly 30 beside its daily tiers. For the
// excluded dates, SATURDAY and MONDAY are available, so the other five days are expected, from
// TUESDAY on.
test.each<[event: string, track: () => void, payload: object]>([
  [
    'hostPoolPricingEntered',
    () =>
      trackListingPricing({
        ...save,
        pricingStructure: 'FlatRate',
        hourlyPriceEntered: 30,
        perGuestFeeEntered: 5,
        countryCode: 'NZ',
      }),
    { hourlyPriceEntered: 30, perGuestFeeEntered: 5, tiers: [], hourlyPriceCurrency: 'NZD', poolId: '7' },
  ],
  [
    'hostPoolPricingEntered',
    () =>
      trackListingPricing({
        ...save,
        pricingStructure: 'TieredPricing',
        hourlyPriceEntered: 30,
        perGuestFeeEntered: 5,
        tiers: hourly,
      }),
    { hourlyPriceEntered: 0, perGuestFeeEntered: 0, tiers: [{ price: '40.5', maxGuests: '8' }] },
  ],
  [
    'hostPoolPricingEntered',
    () =>
      trackListingPricing({
        ...save,
        pricingStructure: 'FullDayTiered',
        hourlyPriceEntered: 30,
        dailyTiers: daily,
      }),
    { hourlyPriceEntered: 30, tiers: [{ price: '400', maxGuests: '20' }] },
  ],
  [
    'hostPoolAvailabilityDatesExcluded',
    () => trackListingDatesExcluded({ availableDays: ['SATURDAY', 'MONDAY'], listingId: 7 }),
    { datesExcludedBooking: ['TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SUNDAY'], poolId: 7 },
  ],
  [
    'hostPoolAvailability',
    () => trackListingAvailability({ listingId: 7 }),
    {
      bufferTime: 30,
      dailyStartTime: 5.5,
      dailyEndTime: 23.5,
      enteredFrom: 'HostExistingListingManagement',
      globalListingType: 'Other',
    },
  ],
  [
    'hostPoolGuestInformation',
    () =>
      trackListingGuests({
        ...save,
        infantsAllowed: false,
        maxGuestsAmount: 12,
        partiesAllowed: false,
        petsRuleDetails: 'NotInSpace',
      }),
    { childrenAllowed: true, infantsAllowed: false, maxGuestsAmount: 12, petsRuleDetails: 'NotInSpace' },
  ],
  [
    'hostPoolProfileAdded',
    () => trackListingProfile({ ...save, title: 'Lake house', pressedSaveExit: true }),
    { poolTitle: 'Lake house', poolDescription: '', pressedSaveExit: true, globalListingType: 'PrivateLake' },
  ],
  [
    'hostProfilePhotosAdded',
    () => trackListingProfilePhotos({ ...save, enteredFrom: 'ProfileScreen', uploadPhotosPressed: true }),
    { isDuringOnboarding: false, uploadPhotosPressed: true, pressedSaveExit: false },
  ],
  [
    'hostProfilePhotosAdded',
    () => trackListingProfilePhotos(save),
    { isDuringOnboarding: true, uploadPhotosPressed: false },
  ],
])('%s tells of what was saved', (event, track, payload) => {
  // The watcher is set up before the call, so that the event is recorded.
  const tracked = watchEvents();
  track();
  // `objectContaining` passes over payload keys that a row leaves out, but the list of calls has
  // to match in full, so a second event would fail the test.
  expect(tracked.mock.calls).toEqual([[event, expect.objectContaining(payload)]]);
});

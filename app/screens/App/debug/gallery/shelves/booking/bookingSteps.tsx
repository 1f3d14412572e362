/*
 * Shows the steps in which a booking is put together: who comes, which extras, and what a pass
 * means for it. The samples at the top are plain data, and some are derived from others by
 * spreading. GuestsSelector and the first AmenitiesSelector need somebody to receive their
 * changes, so Party shows the reported counts in its caption and Extras keeps the chosen ids. The
 * membership cards are given fixed props.
 */
import { useState } from 'react';
import type { PriceTypeEnum } from '@/core/enums/listing';
import { AmenitiesSelector, type AmenitiesSelectorProps } from '@/domain/amenities/AmenitiesSelector';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { GuestsSelector, type GuestsSelectorProps } from '@/domain/bookings/guests/GuestsSelector';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import type { BookingPass } from '@/domain/passes/booking/BookingPass';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

const EVERYBODY = { children: true, infants: true, pets: true };

/**
 * The keys are captions. onChange is left out of the type because Party supplies it. The first
 * party starts from 2 adults and 1 pet, the second has no bookingConfig to start from.
 */
const PARTIES: Record<string, Omit<GuestsSelectorProps, 'onChange'>> = {
  'allowed, maxGuests 6': { allowed: EVERYBODY, maxGuests: 6, bookingConfig: { adults: 2, pets: 1 } },
  'allowKeyboardInput, maxGuests 20': {
    allowed: { children: true },
    maxGuests: 20,
    allowKeyboardInput: true,
  },
};

/**
 * Fills in a whole amenity from the few fields that vary. The name is also the id, so names must
 * differ from one another, and a demo can select by plain words such as 'Grill'.
 */
const offer = (name: string, price_type: PriceTypeEnum, price_amount: number, description = '') => ({
  __typename: 'PoolPremiumAmenity' as const,
  id: name,
  title: name,
  description,
  price_type,
  price_amount,
  enable: true,
  is_pending_approval: false,
  main_category: 'Comfort',
  pool_id: 1,
  square_footage: null,
  amenity: {
    __typename: 'Amenity' as const,
    id: name,
    name,
    active: true,
    category: 'Comfort',
    icon: '',
    image: null,
    premium: true,
  },
});

const SAUNA = offer('Sauna', 'PerHour', 15, 'Seats six. Give it half an hour to heat up.');
const TOWELS = offer('Towels', 'PerGuest', 2, 'A fresh towel for everyone.');
const GRILL = offer('Grill', 'Flat', 25, 'Gas and tools included.');
const WIFI = offer('Wi-Fi', 'Flat', 0);
const BUTLER = offer('Poolside butler', 'PerHour', 1250);
/**
 * Together they cover a price by the hour, by the guest and flat, as well as a price of zero, an
 * empty description and an amount of four digits.
 */
const OFFERS: readonly CheckoutAmenity[] = [SAUNA, TOWELS, GRILL, WIFI, BUTLER];

const PASS: BookingPass = {
  id: '1',
  hoursLeft: 7,
  end: '2031-08-01T12:00:00Z',
  maxGuestCount: 5,
  pass: {
    name: 'Family Pass',
    type: 'FAMILY_AND_FRIENDS',
    enabledForWeekends: true,
    enabledForHolidays: true,
  },
};
/**
 * The inner pass is spread as well; without that, the new object would hold enabledForWeekends
 * alone and lose the name and type. PASS itself stays as it was.
 */
const WEEKDAYS: BookingPass = { ...PASS, pass: { ...PASS.pass, enabledForWeekends: false } };
/**
 * Taken as hours, 10 to 12.5 makes 2.5, which fits into the 7 that PASS has left.
 */
const TIMES = { startTime: 10, endTime: 12.5 };

export const bookingSteps: Exhibit[] = [
  {
    name: 'GuestsSelector',
    from: '@/domain/bookings/guests/GuestsSelector',
    use: 'Who is coming. A screen that saves the counts holds its ref, and asks settle() for them.',
    Demo: () =>
      Object.entries(PARTIES).map(([caption, look]) => <Party key={caption} {...{ caption, ...look }} />),
  },
  {
    name: 'AmenitiesSelector',
    from: '@/domain/amenities/AmenitiesSelector',
    use: "A listing's extras, to pick or to review.",
    // The first specimen starts with Grill and Sauna chosen, and Grill is also disabled. The
    // second gets no list of offers, just the difference: Sauna added, Wi-Fi kept, Towels removed.
    Demo: () => (
      <>
        <Specimen caption="selectedAmenities, disabledIds">
          <Extras listingAmenities={OFFERS} selectedAmenities={['Grill', 'Sauna']} disabledIds={['Grill']} />
        </Specimen>
        <Specimen caption="isReviewOnly, amenitiesDifference">
          <AmenitiesSelector
            isReviewOnly
            amenitiesDifference={{ added: [SAUNA], remaining: [WIFI], removed: [TOWELS] }}
          />
        </Specimen>
      </>
    ),
  },
  {
    name: 'BookingMembershipCard',
    from: '@/domain/passes/booking/BookingMembershipCard',
    use: "What the guest's pass means for a step of the booking.",
    Demo: () => (
      <>
        <Specimen caption="screen date-time">
          <BookingMembershipCard fullWidth guestPass={PASS} bookingConfig={TIMES} />
        </Specimen>
        <Specimen caption="a pass for weekdays, useHostLanguage">
          <BookingMembershipCard fullWidth useHostLanguage guestPass={WEEKDAYS} bookingConfig={TIMES} />
        </Specimen>
        <Specimen caption="screen guests">
          <BookingMembershipCard fullWidth screen="guests" guestPass={PASS} bookingConfig={TIMES} />
        </Specimen>
        <Specimen caption="screen premium-amenities">
          <BookingMembershipCard
            fullWidth
            screen="premium-amenities"
            guestPass={PASS}
            bookingConfig={TIMES}
          />
        </Specimen>
      </>
    ),
  },
];

/**
 * The empty string is falsy, so the caption names the look until the first onChange, and from then
 * on shows the latest counts as JSON.
 */
function Party({ caption, ...look }: { caption: string } & Omit<GuestsSelectorProps, 'onChange'>) {
  const [reported, setReported] = useState('');
  return (
    <Specimen caption={reported || caption}>
      <GuestsSelector {...look} onChange={(counts) => setReported(`onChange: ${JSON.stringify(counts)}`)} />
    </Specimen>
  );
}

/**
 * selectedAmenities is just the starting value, as the state takes over after the first render.
 * The props after the spread win, so an onChange or scrollEnabled passed in has no effect.
 */
function Extras({ selectedAmenities = [], ...look }: AmenitiesSelectorProps) {
  const [ids, setIds] = useState(selectedAmenities);
  return <AmenitiesSelector {...look} scrollEnabled={false} selectedAmenities={ids} onChange={setIds} />;
}

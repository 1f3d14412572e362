/*
 * Builds the gallery exhibit that shows a changed booking on its date, guest and amenity rows. The
 * looks are plain data: a caption, optional row props and the context fields that differ. Rows
 * merges a look over one demo booking and provides the result as context to the three tabs. The
 * last look is drawn a second time inside a sheet.
 */
import { useRef } from 'react';
import { Button, CustomSheet, type SheetHandle } from '@/components';
import type { PriceTypeEnum } from '@/core/enums/listing';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingState } from '@/domain/booking-changes/EditBookingState';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import type { EditRowProps } from '@/domain/booking-changes/tabs/EditRowProps';
import type { BookingConfig, CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

/**
 * The title also becomes the amenity's name. Because of the cast, the compiler will not report a
 * field that is left out here. Without a fourth argument the price is flat, as for the grill at
 * 25.
 */
const offer = (id: string, title: string, price_amount: number, price_type: PriceTypeEnum = 'Flat') =>
  ({ id, title, price_amount, price_type, amenity: { name: title } }) as CheckoutAmenity;

const SAUNA = offer('1', 'Sauna', 20, 'PerHour');
const GRILL = offer('2', 'Grill', 25);

const BOOKED: BookingConfig = {
  selectedDate: '2031-07-04',
  startTime: 13,
  endTime: 16.5,
  adults: 2,
  children: 1,
  infants: 0,
  pets: 0,
};

/**
 * Keeps the day, the infants and the length of 3.5 (13 to 16.5 against 20.5 to 24), so the rows
 * get changed and unchanged values together.
 */
const OTHER: BookingConfig = { ...BOOKED, startTime: 20.5, endTime: 24, adults: 6, children: 3, pets: 1 };

/**
 * Against the booking's current grill and towels, this set keeps the grill, adds the sauna and
 * drops the towels.
 */
const ASKED = { premium_amenities: [GRILL, SAUNA] } as unknown as BookingInfo['edited_fields'];

type Look = { rows?: EditRowProps; edit: Partial<EditBookingContextValue> };

const LOOKS: Record<string, Look> = {
  'edits that are not sent yet': {
    edit: { pendingTimeEdits: OTHER, filteredPendingAmenityEdits: ['1', '2', '3'] },
  },
  userIsReviewing: {
    rows: { userIsReviewing: true },
    edit: { requestedBookingConfig: OTHER, editedFields: ASKED },
  },
  'userIsReviewing, swap': {
    rows: { userIsReviewing: true, swap: true },
    edit: { requestedBookingConfig: OTHER, lastChangeRequest: ASKED },
  },
};

export const changeRows: Exhibit[] = [
  {
    name: 'EditDateTab',
    from: '@/domain/booking-changes/tabs/EditDateTab',
    use: 'What a change makes of a booking, with EditGuestsTab and EditAmenitiesTab. Inside an EditBookingContext.',
    Demo: () => (
      <>
        {Object.entries(LOOKS).map(([caption, look]) => (
          <Specimen key={caption} caption={caption}>
            <Rows {...look} />
          </Specimen>
        ))}
        <InSheet />
      </>
    ),
  },
];

const TOWELS = offer('3', 'Towels', 2.5, 'PerGuest');

const BOOKING = {
  // Without an id, the picker of days shows all that the listing has free.
  id: '',
  current_premium_amenities: [GRILL, TOWELS],
  pool: {
    id: '1',
    time_zone: 'America/Los_Angeles',
    country_code: 'US',
    max_guests: 12,
    guests_children_allowed: true,
    guests_pets_allowed: true,
  },
} as unknown as BookingInfo;

function Rows({ rows, edit }: Look) {
  // The order of the spreads matters. The outer context fills the fields that the demo does not
  // set, and edit comes last so that a look can replace what stands before it. A look without
  // pendingTimeEdits spreads undefined, which adds nothing, so its local pending config equals
  // BOOKED; with OTHER it runs from 20.5 to 24 for 6 adults.
  const value = {
    ...useEditBookingContext(),
    booking: BOOKING,
    bookingConfig: BOOKED,
    localPendingBookingConfig: { ...BOOKED, ...edit.pendingTimeEdits },
    availableAmenities: [SAUNA, GRILL, TOWELS],
    ...edit,
  };
  return (
    <EditBookingState value={value}>
      <EditDateTab {...rows} />
      <EditGuestsTab {...rows} />
      <EditAmenitiesTab {...rows} />
    </EditBookingState>
  );
}

/**
 * The cast hides a missing key: if the caption were renamed in LOOKS alone, edit would be
 * undefined here and Rows would throw on reading pendingTimeEdits.
 */
function InSheet() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <Specimen caption="in a sheet">
      <Button text="Latest change" onPress={() => sheet.current?.present()} />
      <CustomSheet isModal enableDynamicResize addHorizontalSpacing sheetRef={sheet}>
        <Rows {...(LOOKS['userIsReviewing, swap'] as Look)} />
      </CustomSheet>
    </Specimen>
  );
}

/*
 * Lets the guest change the party of the booking in a sheet. The steppers report each change
 * upwards, and these unsaved counts feed the booking checks, while the checkout store keeps the
 * old party. On save the selector gives the final counts, which go into the store before the sheet
 * closes and the report is sent.
 */
import { type RefObject, useRef, useState } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { trackGuestsConfirmed, trackGuestsDisplayed } from '@/domain/booking-entry/trackGuests';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { GuestsSelectorHandle } from '@/domain/bookings/guests/GuestsSelector';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { ListingGuestsSelector } from '@/domain/bookings/guests/ListingGuestsSelector';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: BookedListing;
};

/** Another party for the booking that is being paid. */
export function CheckoutGuestsSheet({ forwardRef, listing }: Props) {
  const { searchId } = useSearchAnalytics();
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const updateBookingConfig = useCheckoutStore((state) => state.updateBookingConfig);
  const selector = useRef<GuestsSelectorHandle>(null);
  /** None until a stepper is touched. */
  const [changed, setChanged] = useState<GuestCounts>();
  // The touched counts lie over the booking. With 3 adults booked and the stepper at 4, the checks
  // run on 4 while the store still says 3. Spreading undefined adds nothing, so an untouched sheet
  // checks the booking as saved.
  const wanted = { ...bookingConfig, ...changed };

  const check = usePreBookingChecks({ ...wanted, poolId: listing.id, timeZone: listing.time_zone });
  // A function, so that the search id is read from its ref when a report is made.
  const describeVisit = () => ({
    listing,
    enteredFrom: 'fromCheckout',
    searchId: searchId.current,
    isInstantBookingEligible: !check.isReservation,
  });

  function save() {
    // The selector can answer with nothing. The sheet then stays open, with the booking unchanged
    // and no report sent.
    const counts = selector.current?.settle();
    if (!counts) return;
    // Merged over the whole booking, which keeps its day and times.
    updateBookingConfig({ ...bookingConfig, ...counts });
    forwardRef.current?.close();
    // Sends the counts just saved and is not awaited, so closing does not depend on it.
    void trackGuestsConfirmed(counts, describeVisit());
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Change who's coming"
      height="80%"
      save={{ text: 'Save guests', onPress: save }}
      onClose={() => {
        // The steppers start anew when the sheet opens again.
        setChanged(undefined);
        void trackGuestsDisplayed(describeVisit());
      }}
    >
      {selectedPass && (
        <BookingMembershipCard
          fullWidth
          screen="guests"
          guestPass={selectedPass}
          bookingConfig={bookingConfig}
          listingTimezone={listing.time_zone}
        />
      )}
      <ListingGuestsSelector
        listing={listing}
        ref={selector}
        bookingConfig={bookingConfig}
        onChange={setChanged}
      />
    </EditSheet>
  );
}

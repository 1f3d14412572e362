/*
 * Edits the party of an offer in a sheet. The selector keeps the counts while the host changes
 * them, and they are asked for through its ref on saving. The settled party is then reported and
 * merged into the checkout store's booking configuration, and the sheet closes.
 */
import { useRef } from 'react';
import { EditSheet } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { GuestsSelectorHandle } from '@/domain/bookings/guests/GuestsSelector';
import { ListingGuestsSelector } from '@/domain/bookings/guests/ListingGuestsSelector';
import type { OfferSheetProps } from './OfferDateSheet';

/** Who may come. */
export function OfferGuestsSheet({ forwardRef, listing, bookingId, start }: OfferSheetProps) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selector = useRef<GuestsSelectorHandle>(null);

  function save() {
    const party = selector.current?.settle();
    // Without a settled party nothing is reported or stored, and the sheet stays open. This covers
    // a ref that is still null as well.
    if (!party) return;
    SegmentService.client?.hostPressedSaveChangeGuest({
      bookingId,
      newAdultGuest: party.adults,
      newChildrenGuest: party.children,
      newInfantGuest: party.infants,
      newPetGuest: party.pets,
      ...start.guests,
    });
    // The party comes last so that its counts replace the old ones, while the day and times stay.
    checkoutStore.getState().updateBookingConfig({ ...bookingConfig, ...party });
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Who's coming?"
      height="80%"
      save={{ text: 'Save guests', onPress: save }}
    >
      <ListingGuestsSelector
        listing={listing}
        ref={selector}
        bookingConfig={bookingConfig}
        // Read when it is saved.
        onChange={() => {}}
      />
    </EditSheet>
  );
}

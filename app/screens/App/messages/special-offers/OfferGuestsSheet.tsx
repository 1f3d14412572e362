import { Text } from 'korvane';
import { useRef } from 'react';
import { Divider, EditSheet } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { describeGuestLimit } from '@/domain/bookings/guests/describeGuestLimit';
import { GuestsSelector, type GuestsSelectorHandle } from '@/domain/bookings/guests/GuestsSelector';
import { readGuestRules } from '@/domain/bookings/guests/readGuestRules';
import type { OfferSheetProps } from './OfferDateSheet';

/** Who may come. */
export function OfferGuestsSheet({ forwardRef, listing, bookingId, start }: OfferSheetProps) {
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selector = useRef<GuestsSelectorHandle>(null);

  function save() {
    const party = selector.current?.settle();
    if (!party) return;
    SegmentService.client?.hostPressedSaveChangeGuest({
      bookingId,
      newAdultGuest: party.adults,
      newChildrenGuest: party.children,
      newInfantGuest: party.infants,
      newPetGuest: party.pets,
      ...start.guests,
    });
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
      <Text preset="subheadline" color="secondary">
        {describeGuestLimit(listing)}
      </Text>
      <Divider />
      <GuestsSelector
        ref={selector}
        bookingConfig={bookingConfig}
        {...readGuestRules(listing)}
        // Read when it is saved.
        onChange={() => {}}
      />
    </EditSheet>
  );
}

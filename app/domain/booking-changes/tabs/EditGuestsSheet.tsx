import { type RefObject, useState } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { sumGuests } from '@/components/utils/sumGuests';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import { ListingGuestsSelector } from '@/domain/bookings/guests/ListingGuestsSelector';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { BookingMembershipCard } from '@/domain/passes/booking/BookingMembershipCard';
import { trackEdit } from './trackEdit';
import { useRunningStay } from './useRunningStay';

type Props = { forwardRef: RefObject<SheetHandle | null> };

/** Another party for a booking. Nothing changes until it is saved. */
export function EditGuestsSheet({ forwardRef }: Props) {
  const edit = useEditBookingContext();
  /** None until a stepper is touched. */
  const [chosen, setChosen] = useState<GuestCounts>();
  const { booking, bookingConfig, localPendingBookingConfig: pending, guestPass } = edit;
  const { canOnlyGrow } = useRunningStay(edit);
  if (!booking || !bookingConfig || !pending) return null;
  const booked = partyOf(bookingConfig);
  // A partial refund can only take guests away.
  const listing = edit.isFromRefund ? { ...booking.pool, max_guests: sumGuests(booked) } : booking.pool;

  function save() {
    if (chosen) keep(chosen);
    forwardRef.current?.close();
  }

  function keep(party: GuestCounts) {
    const names = { host: 'hostPressedSaveChangeGuest', guest: 'guestReservationSaveChangeGuest' } as const;
    trackEdit(edit, names, {
      bookingId: booking?.id,
      newAdultGuest: party.adults,
      newChildrenGuest: party.children,
      newInfantGuest: party.infants,
      newPetGuest: party.pets,
      originalAdultGuest: booked.adults,
      originalChildrenGuest: booked.children,
      originalInfantGuest: booked.infants,
      originalPetGuest: booked.pets,
    });

    const kinds = Object.keys(booked) as (keyof GuestCounts)[];
    edit.setPendingGuestEdits(kinds.some((kind) => party[kind] !== booked[kind]) ? party : undefined);
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Change who's coming"
      subtitle={canOnlyGrow ? "Your stay has begun. Your group can't be made smaller." : undefined}
      height="80%"
      save={{ text: 'Save guests', onPress: save }}
      // The steppers start anew when the sheet opens again.
      onClose={() => setChosen(undefined)}
    >
      {guestPass && (
        <BookingMembershipCard
          fullWidth
          screen="guests"
          guestPass={guestPass}
          bookingConfig={pending}
          listingTimezone={booking.pool.time_zone}
          useHostLanguage={edit.currentUserIsHost}
          booking={booking}
        />
      )}
      <ListingGuestsSelector
        listing={listing}
        bookingConfig={pending}
        isCheckIn={canOnlyGrow}
        booking={booking}
        onChange={setChosen}
      />
    </EditSheet>
  );
}

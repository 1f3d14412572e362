/*
 * Shows two panels of a booking's details, each in two states, with made-up data. The map takes
 * its props straight from place, while the guide card also gets a context, which GuideCard
 * provides around it. WithValue holds the guide's status there, so an update from the card comes
 * back to it as a new status.
 */
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReadGuide } from '@/domain/bookings/reservationGuide';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { ReservationDetailsReadGuide } from '@/screens/App/reservations/reservation-details/guide/ReservationDetailsReadGuide';
import {
  ReservationDetailsContext,
  useReservationContext,
} from '@/screens/App/reservations/reservation-details/ReservationDetailsContext';
import { ReservationDetailsMap } from '@/screens/App/reservations/reservation-details/sections/ReservationDetailsMap';

const LISTING = { title: 'Olive Grove Saltwater Pool', city: 'Los Angeles', state: 'CA' };
const ADDRESS = '2418 Larkmere Drive, Los Angeles, CA 90027';

/**
 * The two map specimens share these coordinates and the listing's title, city and state, so
 * full_address is the one thing that differs between them. The cast lets an object with just these
 * four fields pass for the full poolPrivate.
 */
const place = (full_address: string | null) => ({
  id: '7',
  latitude: 34.11,
  longitude: -118.29,
  poolPrivate: { ...LISTING, full_address } as Reservation['poolPrivate'],
});

export const arrivalPanels: Exhibit[] = [
  {
    name: 'ReservationDetailsMap',
    from: '@/screens/App/reservations/reservation-details/sections/ReservationDetailsMap',
    use: "Where a booking takes place. The address is for those who may know it; others see the listing's area.",
    Demo: () => (
      <>
        <Specimen caption="with full_address">
          <ReservationDetailsMap {...place(ADDRESS)} />
        </Specimen>
        <Specimen caption="without">
          <ReservationDetailsMap {...place(null)} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'ReservationDetailsReadGuide',
    from: '@/screens/App/reservations/reservation-details/guide/ReservationDetailsReadGuide',
    use: 'The way into the guide before a stay, and the thanks after it.',
    Demo: () => (
      <>
        <Specimen caption="ReadGuide, host">
          <GuideCard isHost />
        </Specimen>
        <Specimen caption="ThanksForReading, guest">
          <GuideCard isHost={false} />
        </Specimen>
      </>
    ),
  },
];

/**
 * It is read when GuideCard renders, after the module has been evaluated, so it may stand below
 * the array. Fields other than id and status are undefined despite the cast.
 */
const CONFIRMED = { id: '7', status: BookingStatuses.Confirmed } as Reservation;

function GuideCard({ isHost }: { isHost: boolean }) {
  // The surrounding context is spread first below, so the three fields named after it win and the
  // others pass through.
  const context = useReservationContext();
  // WithValue hands initial to useState, which heeds it on the first render alone; a later change
  // of isHost would not reset the status.
  return (
    <WithValue<ReadGuide> initial={isHost ? ReadGuide.ReadGuide : ReadGuide.ThanksForReading}>
      {(readGuideStatus, updateReadGuide) => (
        <ReservationDetailsContext value={{ ...context, isHost, readGuideStatus, updateReadGuide }}>
          <ReservationDetailsReadGuide isHost={isHost} reservation={CONFIRMED} />
        </ReservationDetailsContext>
      )}
    </WithValue>
  );
}

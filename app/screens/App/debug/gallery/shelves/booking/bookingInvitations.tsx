/*
 * Shows how far the invitations to a booking have come. Card turns a row of CARDS into a made-up
 * reservation through sample and passes it to the invitation panel, while the progress bar takes
 * its counts directly. PLACES keeps the two in step, and Success opens its sheet through a ref
 * that also closes it.
 */
import { useRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { userStore } from '@/core/stores/userStore';
import { InviteSuccessSheet } from '@/domain/booking-invites/InviteSuccessSheet';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { GuestInvitesProgressBar } from '@/screens/App/reservations/reservation-details/invite/GuestInvitesProgressBar';
import { ReservationDetailsInviteFriends } from '@/screens/App/reservations/reservation-details/invite/ReservationDetailsInviteFriends';

/**
 * The number to be invited. sample adds one adult to it, so the booking has 3 + 1 = 4 adults,
 * while the progress bar counts out of 3.
 */
const PLACES = 3;

/**
 * joined runs from 0 to PLACES. sample has three photos to give, so a higher number would still
 * yield three invitations.
 */
const CARDS = [
  { variant: 'Control', joined: 0, isPrime: true },
  { variant: 'Test1', joined: 1, isPrime: true },
  { variant: 'Test3', joined: 2, isPrime: true },
  { variant: 'Test3', joined: 3, isPrime: true },
  { variant: 'Test1', joined: 1, isPrime: false },
];

export const bookingInvitations: Exhibit[] = [
  {
    name: 'ReservationDetailsInviteFriends',
    from: '@/screens/App/reservations/reservation-details/invite/ReservationDetailsInviteFriends',
    use: "Who has joined a booking, and the way to invite the others. It speaks as the booking's experiment has it.",
    // No single field tells the rows apart, as Test1 and Test3 both occur twice, so the whole row
    // is the key. The caption joins the values in the order in which they are written: the last
    // row reads "Test1, 1, false".
    Demo: () =>
      CARDS.map((card) => (
        <Specimen key={JSON.stringify(card)} caption={Object.values(card).join(', ')}>
          <Card {...card} />
        </Specimen>
      )),
  },
  {
    name: 'GuestInvitesProgressBar',
    from: '@/screens/App/reservations/reservation-details/invite/GuestInvitesProgressBar',
    use: 'How many of a party have joined. Small for Test1, large for Test2 and Test3, else nothing.',
    // Two variants times two counts make four specimens, flattened into one list. isComplete is
    // true for 3 of 3 and false for 1 of 3.
    Demo: () =>
      ['Test1', 'Test2'].flatMap((variant) =>
        [1, PLACES].map((joined) => (
          <Specimen key={`${variant}${joined}`} caption={`${variant}, ${joined} of ${PLACES}`}>
            <GuestInvitesProgressBar
              totalGuests={PLACES}
              confirmedInvites={joined}
              experimentType={variant}
              isComplete={joined === PLACES}
            />
          </Specimen>
        )),
      ),
  },
  {
    name: 'InviteSuccessSheet',
    from: '@/domain/booking-invites/InviteSuccessSheet',
    use: 'Follows an invitation to a booking, sent or not.',
    Demo: Success,
  },
];

function Card({ variant, joined, isPrime }: { variant: string; joined: number; isPrime: boolean }) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <ReservationDetailsInviteFriends
      reservation={sample(variant, joined, isPrime)}
      isPrime={isPrime}
      inviteSheetRef={sheet}
    />
  );
}

function sample(variant: string, joined: number, isPrime: boolean) {
  // The first photos are taken, one for each guest who joined: 2 gives 12 and 4, and 0 gives an
  // empty list. The number serves as the invitation's id and as the name of its picture.
  const invites = [12, 4, 7].slice(0, joined).map((photo) => ({
    id: String(photo),
    acceptedAt: '2027-06-20T18:00:00Z',
    attendee: { imgUrl: `${device.sandboxOrigin()}/media/avatars/any/${photo}.svg` },
  }));
  // For isPrime the booking belongs to the signed-in user, whose id is read from the store at that
  // moment without subscribing; it is undefined when nobody is signed in. The double cast hides
  // missing fields from the compiler, so one that the panel newly reads has to be added by hand.
  return {
    // There is no booking of this id, so nobody can be invited from here.
    id: 'sample',
    status: BookingStatuses.Confirmed,
    adult_guests: PLACES + 1,
    user: { id: isPrime ? userStore.getState().user?.id : 'maya', firstname: 'Maya' },
    poolPrivate: { country_code: 'US' },
    bookingInvites: invites,
    booking_invites_experiment: variant,
    booking_invites_exp_cap_amount: 15,
  } as unknown as Reservation;
}

function Success() {
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <Button text="An invitation was sent" onPress={() => sheet.current?.present()} />
      <InviteSuccessSheet forwardRef={sheet} closeBottomSheet={() => sheet.current?.dismiss()} />
    </>
  );
}

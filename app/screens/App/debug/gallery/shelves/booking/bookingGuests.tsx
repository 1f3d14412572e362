/*
 * Shows how guests are picked from the contacts and how those invited are listed. invite makes one
 * record and guests a party of four, which the list sheets and the cards share. Contacts and
 * GuestLists open their sheets through refs; Contacts also closes its sheet once a choice is
 * submitted.
 */
import { presets, Row } from 'korvane';
import { useRef, useState } from 'react';
import { BottomSheet, Button, type SheetHandle } from '@/components';
import type { ContactRow } from '@/domain/booking-invites/contacts/contactRows';
import { HighlightedText } from '@/domain/booking-invites/contacts/HighlightedText';
import { SelectContacts } from '@/domain/booking-invites/contacts/SelectContacts';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import type { BookingInvite } from '@/screens/App/reservations/reservation-details/invite/BookingInvite';
import { GuestsListSheet } from '@/screens/App/reservations/reservation-details/invite/GuestsListSheet';
import { InviteeCard } from '@/screens/App/reservations/reservation-details/invite/InviteeCard';

/**
 * The attendee decides two fields: with one, the invitation gets a time of acceptance; without
 * one, both are null. A record that is accepted but has no attendee can't come out of here.
 */
const invite = (
  id: string,
  firstName: string | null,
  attendee?: BookingInvite['attendee'],
): BookingInvite => ({
  __typename: 'BookingInvite',
  id,
  acceptedAt: attendee ? '2027-06-20T18:00:00Z' : null,
  attendee: attendee ?? null,
  firstName,
  lastName: null,
});

/**
 * Being a function, it asks for the sandbox origin when called and not as the module loads. The
 * four cover an accepted guest with a picture, an accepted one with neither picture nor email, an
 * open invitation with a name, and one without.
 */
const guests = () => [
  invite('1', 'Priya', {
    __typename: 'AttendeeUser',
    firstName: 'Priya',
    email: 'priya@lagunex.test',
    imgUrl: `${device.sandboxOrigin()}/media/avatars/any/12.svg`,
  }),
  invite('2', 'Theo', { __typename: 'AttendeeUser', firstName: 'Theo', email: null, imgUrl: null }),
  invite('3', 'Noor'),
  invite('4', null),
];

export const bookingGuests: Exhibit[] = [
  {
    name: 'SelectContacts',
    from: '@/domain/booking-invites/contacts/SelectContacts',
    use: "The phone's contacts, to choose several. It asks for the permission by itself.",
    Demo: Contacts,
  },
  {
    name: 'HighlightedText',
    from: '@/domain/booking-invites/contacts/HighlightedText',
    use: 'A line in which what is searched for stands out.',
    // The search is in lower case while the name has a capital C, so the pair matches only if case
    // is ignored.
    Demo: () => <HighlightedText text="Maya Castellanos" search="cast" />,
  },
  {
    name: 'GuestsListSheet',
    from: '@/screens/App/reservations/reservation-details/invite/GuestsListSheet',
    use: 'Who was invited to a booking. Who booked can take invitations back.',
    Demo: GuestLists,
  },
  {
    name: 'InviteeCard',
    from: '@/screens/App/reservations/reservation-details/invite/InviteeCard',
    use: 'The picture of one of them.',
    Demo: () => (
      <Row style={{ gap: presets[2] }}>
        {guests().map((guest) => (
          <InviteeCard key={guest.id} invitee={guest} isEmpty={false} />
        ))}
      </Row>
    ),
  },
];

function Contacts() {
  const sheet = useRef<SheetHandle>(null);
  const [chosen, setChosen] = useState<ContactRow[]>([]);

  // The submitted rows replace the earlier choice and are not added to it: two contacts and then
  // three make the button say 3.
  function finish(rows: ContactRow[]) {
    setChosen(rows);
    sheet.current?.dismiss();
  }

  return (
    <>
      <Button text={`Choose contacts (${chosen.length})`} onPress={() => sheet.current?.present()} />
      <BottomSheet isModal forwardRef={sheet} snapPoints={['90%']} dismissPreset="leftX">
        <SelectContacts onSubmit={finish} />
      </BottomSheet>
    </>
  );
}

function GuestLists() {
  const asPrime = useRef<SheetHandle>(null);
  const asAttendee = useRef<SheetHandle>(null);
  // Both sheets spread this one list, so isPrime alone accounts for what differs between them.
  // Inviting does nothing here.
  const list = { invitees: guests(), reservationId: '1', onInvite() {} };
  return (
    <>
      <Button text="As who booked" onPress={() => asPrime.current?.present()} />
      <Button
        text="As who came along"
        preset="fullWidthInverse"
        onPress={() => asAttendee.current?.present()}
      />
      <GuestsListSheet {...list} forwardRef={asPrime} isPrime />
      <GuestsListSheet {...list} forwardRef={asAttendee} isPrime={false} />
    </>
  );
}

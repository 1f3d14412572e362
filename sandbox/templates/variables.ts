import { isTimeToTell } from '../data/access';
import type { Booking } from '../data/Booking';
import { listingById, userById } from '../data/lookups';
import { spokenDay, spokenTime } from '../data/time';
import type { World } from '../data/World';

interface Variable {
  key: string;
  displayName: string;
  read(booking: Booking, world: World): string;
  /** Goes out no sooner than the host tells guests the way in. */
  isWayIn?: true;
}

const listingOf = ({ listingId }: Booking, world: World) => listingById(world, listingId);

/** What stands between double braces in a template. A booking and its listing fill every one of them. */
export const variables: Variable[] = [
  {
    key: 'guest_first_name',
    displayName: "Guest's first name",
    read: ({ guestId }, world) => userById(world, guestId).firstName,
  },
  {
    key: 'host_first_name',
    displayName: 'Your first name',
    read: (booking, world) => userById(world, listingOf(booking, world).hostId).firstName,
  },
  {
    key: 'listing_title',
    displayName: 'Listing title',
    read: (booking, world) => listingOf(booking, world).title,
  },
  {
    key: 'booking_date',
    displayName: 'Booking date',
    read: (booking, world) => spokenDay(listingOf(booking, world).timeZone, booking.start),
  },
  {
    key: 'start_time',
    displayName: 'Start time',
    read: (booking, world) => spokenTime(listingOf(booking, world).timeZone, booking.start),
  },
  {
    key: 'end_time',
    displayName: 'End time',
    read: (booking, world) => spokenTime(listingOf(booking, world).timeZone, booking.end),
  },
  {
    key: 'address',
    displayName: 'Address',
    read(booking, world) {
      const { street, city } = listingOf(booking, world).address;
      return `${street}, ${city}`;
    },
    isWayIn: true,
  },
  {
    key: 'access_instructions',
    displayName: 'How to get in',
    read: (booking, world) => listingOf(booking, world).arrival.instructions,
    isWayIn: true,
  },
];

/** In the place of the way in. */
const FOLLOWS = '(your booking will show it shortly before you come)';

/** What can't be filled goes, together with the blank before it: no braces ever reach a guest. */
export function fillTemplate(text: string, booking: Booking, world: World, at: Date): string {
  const isEarly = !isTimeToTell(listingOf(booking, world), booking, at);
  return text
    .replace(/( ?)\{\{(.*?)\}\}/gs, (_all, blank: string, name: string) => {
      const variable = variables.find(({ key }) => key === name.trim());
      const value = variable?.isWayIn && isEarly ? FOLLOWS : variable?.read(booking, world);
      return value ? blank + value : '';
    })
    .trim();
}

export type BookingMembershipScreen = 'date-time' | 'guests' | 'premium-amenities';

type BookingMembershipText = {
  title: string;
  description: string;
  /** In place of the description, for a pass that is not good every day. */
  validDaysDescription?: string;
};

const times = { description: '{{renews}} {{end}}', validDaysDescription: 'Valid {{validDays}}' };
const guests = { title: 'Up to {{maxGuests}} guests allowed', description: 'Extra guest will incur a fee' };

export const BOOKING_MEMBERSHIP_TEXTS: Record<
  BookingMembershipScreen,
  Record<'guest' | 'host', BookingMembershipText>
> = {
  'date-time': {
    guest: { title: 'You have {{hours}} left', ...times },
    host: { title: 'This guest will have {{hours}} left', ...times },
  },
  guests: { guest: guests, host: guests },
  'premium-amenities': {
    guest: { title: 'Amenities are not covered', description: 'Premium amenities are out of pocket' },
    host: { title: '', description: '' },
  },
};

/** To a guest whose pass brings extras of its own. */
export const SOME_AMENITIES_COVERED = {
  title: 'Some amenities come with your pass',
  description: 'Other premium amenities are out of pocket',
};

/** When the booking is on a day or at an hour that the pass is not for. */
export const NOT_COVERED_TITLES = {
  guest: "Your pass doesn't cover this time",
  host: "This guest's pass doesn't cover this time",
};

/** When the booking takes the last of the hours. */
export const LAST_HOURS_TITLES = {
  guest: "You're using your remaining hours",
  host: 'This guest will run out of hours',
};

/*
 * Holds the choices that a host gets in a listing's availability settings, as pairs of a text to
 * show and a number, together with the words for each listing status. Nearly all of it is fixed
 * data gathered in `settingsConstants`; the one method there finds the minimum booking lengths for
 * a type of listing. The status table is declared apart, so that `ListingStatusKey` can be derived
 * from its keys.
 */
import { Days } from '@/core/enums/availability';
import { ListingStatusInput, ListingType, type ListingTypeName } from '@/core/enums/listing';
import { unlistReasons } from './unlistReasons';

/**
 * `value` carries no unit of its own: it is days for `futureBookingsOptions`, hours for
 * `advanceNoticeOptions` and the booking lengths, and minutes for `bufferTimeOptions`. One hour is
 * thus 1 in one list and 60 in another.
 */
export type SettingOption = { text: string; value: number };

/** "{space}" and "{date}" stand in them once each, at most. */
export type ListingStatusTexts = {
  label: string;
  text: string;
  /** Where the listing has this status already, and other words are needed. */
  activeLabel?: string;
  /**
   * "{date}" stands only in texts of this kind, those of `paused` and `offseason`, so the other
   * texts can be shown without a date at hand.
   */
  activeText?: string;
};

const minBookingLengthOptions: SettingOption[] = [
  { text: '1 hour', value: 1 },
  { text: '1.5 hours', value: 1.5 },
  { text: '2 hours', value: 2 },
];

/**
 * Half-hour steps from 1 to `most`, both ends included: two for each hour after the first, and the
 * 1 itself, which makes `most * 2 - 1`. For 3 that is five entries: 1, 1.5, 2, 2.5 and 3.
 */
const hoursUpTo = (most: number): SettingOption[] =>
  Array.from({ length: most * 2 - 1 }, (_, index) => {
    // Index 0 gives 1 and index 4 gives 3. Halves are exact as floating point numbers, so
    // comparing with `===` works.
    const value = 1 + index / 2;
    return { text: `${value} ${value === 1 ? 'hour' : 'hours'}`, value };
  });

const hidden =
  'Your {space} will be hidden from search and will only be visible to users with previous bookings or people you share your listing with.';

/**
 * `satisfies` checks each entry but keeps the exact keys, which a `Record<string,
 * ListingStatusTexts>` annotation would widen to any string. It keeps each entry's own shape as
 * well, so the optional texts can be read by a `ListingStatusKey` only after widening the entry to
 * `ListingStatusTexts`.
 */
const listingStatuses = {
  stealth: { label: 'Stealth mode', text: hidden },
  [ListingStatusInput.ACTIVE]: { label: 'Active', text: 'Your {space} is live and bookable.' },
  paused: {
    label: 'Paused',
    text: 'Your {space} will not be bookable and visible for a short period of time.',
    activeText: 'Your {space} will not be bookable until {date}.',
  },
  offseason: {
    label: 'Offseason',
    text: 'Your {space} will not be bookable until the next swim season.',
    activeText:
      "Shhhh. Your {space} is hibernating and will not be available for booking during your off season dates. Your listing is scheduled to go live {date}. Don't worry, guests who have its link can already book the days after that, as far ahead as your “Reservation settings” allow.",
  },
  [ListingStatusInput.UNLISTED]: {
    label: 'Unlist',
    text: 'Your {space} will be entirely removed from Lagunex. Unlisting is best if you no longer want to host.',
    activeLabel: 'Unlisted',
    activeText: 'Your {space} has been removed from Lagunex',
  },
  // Nobody can choose these.
  incomplete: { label: 'Incomplete', text: 'You have not finished listing your {space} yet.' },
  awaitingInspection: {
    label: 'Pending inspection',
    text: "Your {space} is waiting for its inspection. Guests can't book it yet.",
  },
  awaitingApproval: {
    label: 'Pending approval',
    text: "Your {space} is waiting for approval. Guests can't book it yet.",
  },
  rejected: {
    label: 'Not approved',
    text: 'Your {space} was not approved. Please write to our support team.',
  },
} satisfies Record<string, ListingStatusTexts>;

export type ListingStatusKey = keyof typeof listingStatuses;

/** What a host can choose from in a listing's availability, in the app's words. */
export const settingsConstants = {
  futureBookingsOptions: [
    { text: 'Up to 1 month in advance', value: 30 },
    { text: 'Up to 3 months in advance', value: 90 },
    { text: 'Up to 6 months in advance', value: 180 },
    { text: 'Up to 1 year in advance', value: 365 },
  ] satisfies SettingOption[],
  advanceNoticeOptions: [
    { text: 'No advanced notice needed', value: 0 },
    { text: 'I need 1 hour before a booking', value: 1 },
    { text: 'I need 3 hours before a booking', value: 3 },
    { text: 'I need 6 hours before a booking', value: 6 },
    { text: 'I need 12 hours before a booking', value: 12 },
    { text: 'I need 24 hours before a booking', value: 24 },
  ] satisfies SettingOption[],
  bufferTimeOptions: [
    { text: 'No buffer time needed', value: 0 },
    { text: 'I need 30 minutes of buffer time', value: 30 },
    { text: 'I need 1 hour of buffer time', value: 60 },
  ] satisfies SettingOption[],
  minBookingLengthOptions,
  // A type other than pool or home, or none at all, gets the three fixed options. The other two
  // get a new array on each call, so results can't be compared by identity.
  getMinBookingOptionsByType(type?: ListingTypeName): SettingOption[] {
    if (type === ListingType.pool) return hoursUpTo(3);
    return type === ListingType.home ? hoursUpTo(8) : minBookingLengthOptions;
  },
  days: [
    { day: Days.SUNDAY, label: 'S' },
    { day: Days.MONDAY, label: 'M' },
    { day: Days.TUESDAY, label: 'T' },
    { day: Days.WEDNESDAY, label: 'W' },
    { day: Days.THURSDAY, label: 'T' },
    { day: Days.FRIDAY, label: 'F' },
    { day: Days.SATURDAY, label: 'S' },
  ],
  listingStatuses,
  unlistReasons,
};

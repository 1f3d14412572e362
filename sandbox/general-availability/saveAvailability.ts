/*
 * Turns what a host sends about opening hours, season, off season, visibility and instant booking
 * into a listing's new availability and status. saveAvailability calls a reader for each group of
 * fields, which checks the input against the stored listing and mostly falls back to it where
 * nothing was sent. Opening hours are read before the shortest booking, which must fit into them,
 * and the pause before the status, which depends on it. Days are compared as numbers, with today
 * taken in the listing's time zone.
 */
import { refuse } from '../context';
import { isPausedOn, plannedPause } from '../data/availability';
import {
  type Availability,
  instantGroupSizeOf,
  isDraft,
  type Listing,
  ListingStatus,
  type Weekday,
} from '../data/Listing';
import { readDay, readEndHour, readHour, readPhoneDay } from '../data/readDay';
import { dayIn, dayText, instantIn } from '../data/time';
import { WEEKDAYS } from '../data/weekdays';

type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/**
 * Null counts as not sent, except in seasonStart and seasonEnd, where it clears the season.
 */
export type AvailabilityInput = { listingId: string } & Optional<{
  availableDays: (typeof WEEKDAYS)[number][];
  availableFrom: string;
  availableTo: string;
  seasonStart: string;
  seasonEnd: string;
  isInstantBook: boolean;
  maxInstantGuestCount: number;
  instantBookingMinHoursInAdvance: number;
  instantBookingRequireVerified: boolean;
  bookingBufferMinutes: number;
  advanceBookingNotice: number;
  futureBookingLimit: number;
  minimumBookingLength: number;
  status: 'ACTIVE' | 'UNLISTED';
  pauseStart: string;
  pauseEnd: string;
  cancelPause: boolean;
}>;

export const hasRoomFor = (minHours: number, { opens, closes }: Pick<Availability, 'closes' | 'opens'>) =>
  minHours <= closes - opens;

/** Undefined where nothing was sent. */
function readNumber(given: number | null | undefined, [least, most]: [number, number], complaint: string) {
  // Loose equality catches null and undefined alike, while 0 is checked as a real value. Undefined
  // lets callers fall back with ??.
  if (given == null) return undefined;
  return given >= least && given <= most ? given : refuse(complaint);
}

function readOpening(input: AvailabilityInput, current: Availability) {
  const { availableDays, availableFrom, availableTo } = input;
  if (availableDays?.length === 0) refuse('Please keep at least one day of the week open.');
  const opens = availableFrom ? readHour(availableFrom) : current.opens;
  const closes = availableTo ? readEndHour(availableTo) : current.closes;
  // A newly sent hour is also compared with the stored other one: opening at 18 is refused where
  // the stored closing is 17.
  if (closes <= opens) refuse('The closing time must be later than the opening time.');
  const days = availableDays?.map((name) => (WEEKDAYS.indexOf(name) + 1) as Weekday) ?? current.days;
  // Single digits, so sorting them as text gives their order as numbers too. A day sent twice
  // stays once.
  return { days: [...new Set(days)].sort(), opens, closes };
}

/** MM-dd */
const readSeasonDay = (text: string) => dayText(readPhoneDay(text)).slice(5);

function readSeason({ seasonStart, seasonEnd }: AvailabilityInput, { availability }: Listing) {
  if (seasonStart === null || seasonEnd === null) return null;
  if (!seasonStart && !seasonEnd) return availability.season;
  // One end sent alone is joined with the stored other end, and is refused where no season is
  // stored.
  const from = seasonStart ? readSeasonDay(seasonStart) : availability.season?.from;
  const to = seasonEnd ? readSeasonDay(seasonEnd) : availability.season?.to;
  return from && to ? { from, to } : refuse('A season needs a first and a last day.');
}

function readPause(
  { pauseStart, pauseEnd, cancelPause, status }: AvailabilityInput,
  listing: Listing,
  now: Date,
): Pick<Availability, 'pause' | 'startsOn'> {
  const { pause, startsOn } = listing.availability;
  if (status === 'UNLISTED') return { pause: null, startsOn: undefined };
  // Only what the host has read of: who opens early keeps the off season that they plan for later.
  if (cancelPause) return { pause: plannedPause(listing, now) === pause ? null : pause, startsOn: undefined };
  if (!pauseStart && !pauseEnd) return { pause, startsOn };
  if (!pauseStart || !pauseEnd) return refuse('Off season needs a first and a last day.');
  const [from, to] = [readDay(pauseStart), readDay(pauseEnd)];
  const today = dayIn(listing.timeZone, now);
  if (to < from) refuse('Off season must end after it begins.');
  // Off season from day 3 to day 5 counts as over on day 5 already, but one of a single day, 5 to
  // 5, is still accepted then.
  if (to < today || (to === today && from < to)) refuse('These days are over. Please choose new ones.');
  // A new listing still opens by its own clocks when its host moves the day.
  const opensAt = pause?.opensAt && instantIn(listing.timeZone, to, 0);
  return {
    pause: { from: dayText(from), to: dayText(to), ...(opensAt && { opensAt }) },
    // Whoever plans the winter does not open a pool that is not ready yet.
    startsOn: from <= today ? undefined : startsOn,
  };
}

const UNAPPROVED: ListingStatus[] = [ListingStatus.AwaitingApproval, ListingStatus.Rejected];

function readStatus(
  { status }: AvailabilityInput,
  listing: Listing,
  pause: Availability['pause'],
  today: number,
) {
  // Without a status sent, the stored one stays, even where the same input changes the off season.
  if (!status) return listing.status;
  if (isDraft(listing) || listing.onboardingPercent < 100) refuse('Please finish listing your space first.');
  if (status === 'UNLISTED') return ListingStatus.Deactivated;
  // unlistedFrom is looked at too, or an unapproved listing could go live by being unlisted first
  // and activated afterwards.
  if ([listing.status, listing.unlistedFrom].some((each) => each && UNAPPROVED.includes(each)))
    refuse('We need to approve your listing first. Please write to our support team.');
  // Activating on a day of the off season gives Paused rather than Live.
  if (pause && isPausedOn({ pause }, dayText(today))) return ListingStatus.Paused;
  return ListingStatus.Live;
}

function readInstantBooking(input: AvailabilityInput, listing: Listing) {
  const { instantUpTo, instantTerms, maxGuests } = listing;
  const isInstantBook = input.isInstantBook ?? instantUpTo > 0;
  const groupSize = instantGroupSizeOf(listing);
  const verified = input.instantBookingRequireVerified;
  const most = readNumber(
    input.maxInstantGuestCount,
    [0, maxGuests],
    `Your space takes ${maxGuests} guests at most.`,
  );
  const notice = readNumber(
    input.instantBookingMinHoursInAdvance,
    [0, 14 * 24],
    'Instant booking can ask for two weeks of notice at most.',
  );
  // With 20 guests at most, a group size of 8 and no limit sent, switching on gives instantUpTo 8,
  // or 20 if the size were 0. Switching off gives 0 and keeps the 8 in instantGroupSize.
  return {
    instantUpTo: isInstantBook ? (most ?? (groupSize || maxGuests)) : 0,
    instantGroupSize: isInstantBook ? undefined : most || groupSize || undefined,
    // Who only sets their opening hours has not said yet what it takes to book at once.
    instantTerms:
      notice === undefined && verified == null
        ? instantTerms
        : {
            noticeHours: notice ?? instantTerms?.noticeHours ?? 0,
            verifiedOnly: verified ?? instantTerms?.verifiedOnly ?? false,
          },
  };
}

/** Changes what is sent, all or nothing. */
export function saveAvailability(listing: Listing, input: AvailabilityInput, now: Date): void {
  const today = dayIn(listing.timeZone, now);
  const current = listing.availability;
  const { days, opens, closes } = readOpening(input, current);
  const minHours =
    readNumber(
      input.minimumBookingLength,
      [0.5, 12],
      'The shortest booking lasts from half an hour to 12 hours.',
    ) ?? current.minHours;
  // Halves are exact in binary, so the remainder can be compared with 0: 1.5 leaves 0, 1.25 leaves
  // 0.25.
  if (minHours % 0.5 !== 0) refuse('Bookings are counted in half hours.');
  // Runs even if only the hours changed, since a stored minimum of 3 hours no longer fits into 10
  // to 12.
  if (!hasRoomFor(minHours, { opens, closes }))
    refuse('The shortest booking must fit into your opening hours.');
  const { pause, startsOn } = readPause(input, listing, now);
  const status = readStatus(input, listing, pause, today);

  // Unlisting again changes no status and so keeps the earlier unlistedFrom, by which readStatus
  // recognises an unapproved listing.
  if (input.status === 'UNLISTED' && listing.status !== status) listing.unlistedFrom = listing.status;

  // The spread carries over what the input has no field for, such as blocks and dayModes.
  const availability: Availability = {
    ...current,
    days,
    opens,
    closes,
    minHours,
    bufferMinutes:
      readNumber(
        input.bookingBufferMinutes,
        [0, 240],
        'There can be up to four hours between two bookings.',
      ) ?? current.bufferMinutes,
    noticeHours:
      readNumber(input.advanceBookingNotice, [0, 14 * 24], 'You can ask for two weeks of notice at most.') ??
      current.noticeHours,
    windowDays:
      readNumber(input.futureBookingLimit, [1, 365], 'Guests can book up to a year ahead.') ??
      current.windowDays,
    season: readSeason(input, listing),
    pause,
    startsOn,
  };
  Object.assign(listing, { availability, status, ...readInstantBooking(input, listing) });
}

/*
 * Turns a pass, and what it covers of a visit, into a title and description for one screen, worded
 * for the guest or the host. A pass with amenities of its own and a visit that it pays nothing for
 * have their own texts and return early. For the rest, the hours left are worked out and filled
 * into the templates. The cover comes from the caller, and nothing here checks it against the
 * pass.
 */
import { interpolate } from 'korvane';
import pluralize from 'pluralize';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { GuestPassAutoRenewState, GuestPassState } from '@/core/enums/passes';
import { countsHours } from '@/domain/passes/guest-pass/countsHours';
import { describeDaysInFull } from '@/domain/passes/terms/passDays';
import { shortTextForHours } from '@/domain/passes/terms/passTexts';
import type { BookingPass } from './BookingPass';
import {
  BOOKING_MEMBERSHIP_TEXTS,
  type BookingMembershipScreen,
  LAST_HOURS_TITLES,
  NOT_COVERED_TITLES,
  SOME_AMENITIES_COVERED,
} from './bookingMembershipTexts';
import type { PassCover } from './usePassCover';
import { INELIGIBLE_DAY, INELIGIBLE_TIME } from './whyNotCovered';

// Rounded, because a pass may hold a third of an hour.
const getRemainingHours = ({ hoursLeft }: BookingPass, cover: PassCover | undefined) =>
  Math.max(0, Math.round(((hoursLeft ?? 0) - (cover?.hours ?? 0)) * 100) / 100);

/**
 * A list of eligible days wins over the weekend flag, even when it is empty. Without a list, a
 * missing flag reads as Monday through Friday.
 */
function validDaysOf(pass: BookingPass['pass']) {
  if (pass?.eligibleDays) return describeDaysInFull(pass.eligibleDays);
  return pass?.enabledForWeekends ? 'any day' : 'Monday through Friday';
}

/** A pass renews unless its record says otherwise. */
const isEnding = ({ state, autoRenewState, renewAvailable }: BookingPass) =>
  state === GuestPassState.CANCELED ||
  renewAvailable === false ||
  autoRenewState === GuestPassAutoRenewState.DISABLED;

/** What a pass means for a booking, as its guest or the host reads it. */
export function getBookingMembershipWords(
  guestPass: BookingPass,
  /** Of the day and time; none while they are not chosen. */
  cover: PassCover | undefined,
  screen: BookingMembershipScreen,
  side: 'guest' | 'host',
  listingTimezone: Zone,
) {
  const { pass, maxGuestCount, end } = guestPass;
  const { title, description, validDaysDescription } = BOOKING_MEMBERSHIP_TEXTS[screen][side];
  // No cover means that no time is chosen yet, and counts as used; only an exact 0 brings the
  // texts for a visit that is not covered.
  const isUsed = cover?.hours !== 0;
  if (screen === 'premium-amenities' && side === 'guest' && isUsed && pass?.passAmenities?.length)
    return SOME_AMENITIES_COVERED;

  const validDays = `${validDaysOf(pass)}${pass?.enabledForHolidays ? '' : ' except holidays'}`;
  if (screen === 'date-time' && !isUsed) {
    // Names only the first time window, the same one that getCoveredHours counts by.
    const times = [validDays, shortTextForHours(pass?.availableTimes?.[0])].filter(Boolean).join(', ');
    // One is enough for a small card. Its own days and hours explain no other reason.
    const [reason] = cover.reasons;
    // An estimate may give no reason at all, and then the valid days and hours are the whole
    // description.
    const tellsTimes = !reason || reason === INELIGIBLE_DAY || reason === INELIGIBLE_TIME;
    return {
      title: NOT_COVERED_TITLES[side],
      description: [reason, tellsTimes && `Valid ${times}`].filter(Boolean).join('. '),
    };
  }
  const remainingHours = getRemainingHours(guestPass, cover);
  // Has to be settled before runsOut: a balance of -1 is also raised to 0 and would otherwise read
  // as hours running out.
  const isUncounted = screen === 'date-time' && !countsHours(guestPass.hoursLeft);
  const runsOut = screen === 'date-time' && !isUncounted && remainingHours === 0;
  // Only an explicit false counts, so a pass that lacks these flags keeps the text about its
  // renewal or expiry.
  const isLimitedInDays = pass?.enabledForWeekends === false || pass?.enabledForHolidays === false;

  const fill = (text: string) =>
    interpolate(text, {
      hours: pluralize('hour', remainingHours, true),
      renews: isEnding(guestPass) ? 'Expires' : 'Renews',
      end: writeDay(toDayInZone(end, listingTimezone), 'July 4, 2024'),
      maxGuests: maxGuestCount ?? pass?.maxGuests ?? 0,
      validDays,
    });

  // The title for the last hours has no placeholders and skips the filling. The description then
  // tells the renewal or expiry, even for a pass limited to certain days.
  const titleText = runsOut ? LAST_HOURS_TITLES[side] : fill(title);
  return {
    title: isUncounted ? '' : titleText,
    description: fill((!runsOut && isLimitedInDays && validDaysDescription) || description),
  };
}

/*
 * Words a listing's cancellation policy for the listing page, the checkout and the cancel flow.
 * The hook turns the policy and the booking's start into a deadline, then puts together sentences
 * from optional pieces that are empty when they don't apply. Once the deadline has passed, the
 * checkout sentence depends on the booking's status instead.
 */
import { millisecondsInHour } from 'date-fns/constants';
import pluralize from 'pluralize';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { readPattern } from '@/components/utils/time/readTime';
import { writeDeadline } from '@/components/utils/time/writeTime';
import { getInstantInZone, type Zone } from '@/components/utils/time/zones';
import { Localization } from '@/core/localization/Localization';
import { BookingStatuses } from './BookingStatuses';

/** `hours` before the start, a cancellation still gets a full refund. */
type CancellationPolicy = { hours: string | number };

type Booking = {
  /** "yyyy-MM-dd". */
  date?: string | null;
  /** "1:30 PM". */
  time?: string | null;
  /** The listing's. */
  timezone?: Zone;
  /** Absent where it is paid at once. */
  status?: number;
};

/**
 * The title changes here: 23 hours read "Cancel anytime", 24 read "Free cancellation".
 */
const DAY_HOURS = 24;

export const CANCEL_ANYTIME = 'Cancel and reschedule anytime';

/** What a booking waits for that nobody has paid for. Until then, cancelling costs nothing. */
const FREE_UNTIL: Partial<Record<number, string>> = {
  [BookingStatuses.Pending]: 'your host accepts',
  [BookingStatuses.Approved]: 'it is paid',
};

/** A listing's cancellation policy in the words of each screen that tells of it. */
export function useCancellationPolicyDescription(
  policy?: CancellationPolicy | null,
  countryCode?: string | null,
  booking?: Booking | null,
  klarnaFee?: number | null,
  isPremium?: boolean | null,
) {
  const deviceZone = useTimeZone();
  // Without a policy this is NaN, and each comparison with NaN is false: the title becomes "Free
  // cancellation" and no hours are named.
  const hours = policy ? Number(policy.hours) : NaN;
  const deadline = policy && booking ? getDeadline(policy, booking, deviceZone) : undefined;

  // A fee of 0 or null leaves a falsy value here, not a text, so the sentences below test it
  // before they print it.
  const klarna =
    klarnaFee && `excluding Klarna's ${Localization(countryCode).formatCurrency(klarnaFee)} transaction fee`;
  // The optional pieces bring their own leading space, so leaving one out doesn't leave a double
  // space.
  const untilDeadline = deadline?.text ? ` if you cancel before ${deadline.text}` : '';
  // Some can cancel until the start.
  const upToHours = hours > 0 ? ` up to ${pluralize('hour', hours, true)}` : '';
  const fees = isPremium
    ? 'including the service fees due to your premium pass'
    : 'Lagunex fees always 100% refundable in credits';

  return {
    title: hours < DAY_HOURS ? 'Cancel anytime' : 'Free cancellation',
    pdpDescription: `Get a full refund${policy ? ` if you cancel${upToHours} before your booking` : ''}.`,
    checkoutDescription:
      booking && deadline?.hasPassed
        ? describeLate(booking)
        : `Get a full refund${klarna ? ` ${klarna}` : ''}${untilDeadline}.`,
    cancelDescription: [
      `Full refund (${fees}) to original payment method or Lagunex credit balance`,
      klarna ? ` (${klarna})` : '',
      untilDeadline,
      policy ? `${upToHours} before reservation start time` : '',
      '.',
    ].join(''),
    cancelFlowDescription: `Only bookings canceled${upToHours} before the check-in time are eligible for a refund.`,
  };
}

/**
 * A missing status becomes -1, which has no entry, so the booking reads as non-refundable.
 */
function describeLate({ status }: Booking) {
  const end = FREE_UNTIL[status ?? -1];
  return end
    ? `You can cancel for free until ${end}. After that, this booking is non-refundable.`
    : 'This booking is non-refundable';
}

/**
 * Has to match `date` and `time` joined by one space, as in "2024-06-06 2:00 PM".
 */
const MOMENT = 'yyyy-MM-dd h:mm a';

function getDeadline({ hours }: CancellationPolicy, { date, time, timezone }: Booking, deviceZone: Zone) {
  // Without a day or an hour there is no deadline, so the booking never counts as late.
  if (!date || !time) return undefined;
  // The start is read on the listing's clocks, not the phone's: 2:00 PM on 6 June 2024 in Los
  // Angeles is 21:00 UTC.
  const start = getInstantInZone(readPattern(`${date} ${time}`, MOMENT), timezone);
  // Takes off elapsed hours, not calendar days, so the hour shown can shift when the clocks change
  // within them.
  const deadline = start - Number(hours) * millisecondsInHour;
  return {
    text: writeDeadline(deadline, '9:05 AM on July 4, 2024', timezone, deviceZone),
    hasPassed: deadline <= Date.now(),
  };
}

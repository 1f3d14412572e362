import { millisecondsInHour } from 'date-fns/constants';
import pluralize from 'pluralize';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { readPattern } from '@/components/utils/time/readTime';
import { writeDeadline } from '@/components/utils/time/writeTime';
import { getInstantInZone, type Zone } from '@/components/utils/time/zones';
import { Localization } from '@/core/localization/Localization';

/** `hours` before the start, a cancellation still gets a full refund. */
type CancellationPolicy = { hours: string | number };

type BookingMoment = {
  /** "yyyy-MM-dd". */
  date?: string | null;
  /** "1:30 PM". */
  time?: string | null;
  /** The listing's. */
  timezone?: Zone;
};

const DAY_HOURS = 24;

/** A listing's cancellation policy in the words of each screen that tells of it. */
export function useCancellationPolicyDescription(
  policy?: CancellationPolicy | null,
  countryCode?: string | null,
  booking?: BookingMoment | null,
  klarnaFee?: number | null,
  isPremium?: boolean | null,
) {
  const deviceZone = useTimeZone();
  const hours = policy ? Number(policy.hours) : NaN;
  const deadline = policy && booking ? getDeadline(policy, booking, deviceZone) : undefined;

  const klarna =
    klarnaFee && `excluding Klarna's ${Localization(countryCode).formatCurrency(klarnaFee)} transaction fee`;
  const untilDeadline = deadline?.text ? ` if you cancel before ${deadline.text}` : '';
  // Some can cancel until the start.
  const upToHours = hours > 0 ? ` up to ${pluralize('hour', hours, true)}` : '';
  const fees = isPremium
    ? 'including the service fees due to your premium pass'
    : 'Lagunex fees always 100% refundable in credits';

  return {
    title: hours < DAY_HOURS ? 'Cancel anytime' : 'Free cancellation',
    pdpDescription: `Get a full refund${policy ? ` if you cancel${upToHours} before your booking` : ''}.`,
    checkoutDescription: deadline?.hasPassed
      ? 'This booking is non-refundable'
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

const MOMENT = 'yyyy-MM-dd h:mm a';

function getDeadline(
  { hours }: CancellationPolicy,
  { date, time, timezone }: BookingMoment,
  deviceZone: Zone,
) {
  if (!date || !time) return undefined;
  const start = getInstantInZone(readPattern(`${date} ${time}`, MOMENT), timezone);
  const deadline = start - Number(hours) * millisecondsInHour;
  return {
    text: writeDeadline(deadline, '9:05 AM on July 4, 2024', timezone, deviceZone),
    hasPassed: deadline <= Date.now(),
  };
}

import { readClockText } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { isForDay } from '@/domain/passes/terms/passDays';

type Pass = Pick<HostPassV2, 'hoursPerMonth' | 'eligibleDays' | 'availableTimes'>;

function isGoodFor(pass: Pass, { selectedDate, startTime = 0, endTime = 0 }: Partial<BookingConfig>) {
  if (!selectedDate) return true;
  const day = writeDay(selectedDate, 'Thursday').toUpperCase();
  return (
    isForDay(pass, day) &&
    (!pass.availableTimes ||
      pass.availableTimes.some(
        ({ from, to }) => readClockText(from) <= startTime && endTime <= (readClockText(to) || 24),
      ))
  );
}

/**
 * The pass whose trial is offered first: the smallest that would pay for such a visit again. To a guest of the evening,
 * a pass for the mornings is of no use.
 */
export function pickTrialPass<Offered extends Pass>(
  passes: readonly Offered[],
  booking: Partial<BookingConfig>,
): Offered | undefined {
  const bySize = [...passes].sort((a, b) => (a.hoursPerMonth ?? 0) - (b.hoursPerMonth ?? 0));
  return bySize.find((pass) => isGoodFor(pass, booking)) ?? bySize[0];
}

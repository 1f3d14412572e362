import { dayAfter } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';

/** The day on which a trial becomes a pass: the one after the visit. Nothing while that has no day ("yyyy-MM-dd"). */
export const getTrialEnd = (bookingDate: string | undefined) =>
  bookingDate ? writeDay(dayAfter(bookingDate, 1), 'July 4, 2024') : undefined;

import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import { formatDate } from './formatDate';

/** The day on which a trial becomes a pass: the one after the visit. Nothing while that has no day ("yyyy-MM-dd"). */
export const getTrialEnd = (bookingDate: string | undefined) =>
  bookingDate ? formatDate(addDays(parseISO(bookingDate), 1).toISOString(), 'MMMM d, yyyy') : undefined;

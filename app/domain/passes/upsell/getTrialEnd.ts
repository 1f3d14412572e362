import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

/** The day on which a trial becomes a pass: the one after the visit. Nothing while that has no day ("yyyy-MM-dd"). */
export const getTrialEnd = (bookingDate: string | undefined) =>
  bookingDate ? format(addDays(parseISO(bookingDate), 1), 'MMMM d, yyyy') : undefined;

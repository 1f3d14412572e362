import { format } from 'date-fns';

/** "Mar 9, 2025" */
export const formatDay = (date: Date) => format(date, 'MMM d, yyyy');

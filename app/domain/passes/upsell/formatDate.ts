import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

export const formatDate = (isoText: string, pattern = 'MMM d') => format(parseISO(isoText), pattern);

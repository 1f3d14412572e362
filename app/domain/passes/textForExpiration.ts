import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';

/** The day on the phone's own calendar. */
export const textForExpiration = (iso: string) => lightFormat(parseISO(iso), 'MM/dd');

import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import { Localization } from '@/core/localization/Localization';

/** The day on the phone's own calendar. */
export const textForExpiration = (iso: string) =>
  lightFormat(parseISO(iso), Localization().getValuesFromRegion().numericDay);

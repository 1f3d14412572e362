import { lightFormat } from 'date-fns/lightFormat';
import { readDeviceClock } from '@/components/utils/time/readDeviceClock';
import { readIso } from '@/components/utils/time/readTime';
import { Localization } from '@/core/localization/Localization';

/** The day on the phone's own calendar. */
export const textForExpiration = (iso: string) =>
  lightFormat(readDeviceClock(readIso(iso)), Localization().getValuesFromRegion().numericDay);

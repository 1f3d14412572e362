import { differenceInHours } from 'date-fns/differenceInHours';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { splitFansMessageParts } from './splitFansMessageParts';

type ParsedFansMessage = {
  /** The host's own words. */
  customMessage: string;
  code?: string;
  discount?: string;
  /** "7/04 @ 5:00 PM". */
  expires?: string;
  /** Whole hours until the promotion expires; negative afterwards. */
  differenceInHours?: number;
};

/** Reads "… PROMOCODE: SUN20 20% … EXPIRES: 7/04/2024 5:00 PM". What a message lacks of that is left out. */
export function parseFansMessage(message: string): ParsedFansMessage {
  const [offer = '', expiryAndLink = ''] = message.split('EXPIRES: ');
  const [customMessage = '', promotion] = offer.split('PROMOCODE: ');
  if (promotion === undefined) return { customMessage: message };

  const [code, discount] = promotion.split(/\s/);
  const [expiryText] = splitFansMessageParts(expiryAndLink);
  const now = readDeviceClock();
  const expiry = parse(expiryText.trim(), 'M/dd/yyyy h:mm aa', now);
  if (!isValid(expiry)) return { customMessage, code, discount };
  return {
    customMessage,
    code,
    discount,
    expires: writeDay(expiry, { pattern: 'M/dd @ h:mm aa' }),
    differenceInHours: differenceInHours(expiry, now),
  };
}

import type { PriceLine } from '@/domain/pricing/pricingSummaryQueries';

/** A line of a price, worded by the server: the app adds nothing up. A pass has none for members. */
export type DisplayLine = Pick<
  PriceLine,
  'title' | 'amount' | 'subtitle' | 'is_discount' | 'is_total' | 'is_subtotal'
> & { is_premium?: boolean };

export type DisplaySection = { lines: readonly DisplayLine[] };

/** Whole, in a panel of a reservation, or in the checkout. */
export type BreakdownLook = 'full' | 'condensed' | 'checkout';

export function subtitlesOf({ subtitle }: DisplayLine): string[] {
  const texts = Array.isArray(subtitle) ? subtitle : [subtitle];
  return texts.filter((text): text is string => typeof text === 'string' && text !== '');
}

const EARNINGS_NOTE = 'Earnings are calculated from your total price after the host service fee.';
const RATES_NOTE = "These rates and fees are calculated by your listing's price setting";
const SPECIAL_PRICE_NOTE = '(This is a special price set by your host)';

/** The server tells of a host's special price by a line's title alone. */
export function getPriceNotes(sections: readonly DisplaySection[], isHost: boolean): string[] {
  const isCustom = sections.some(({ lines }) => lines.some(({ title }) => title.includes('Custom price')));
  if (isHost) return isCustom ? [EARNINGS_NOTE] : [EARNINGS_NOTE, RATES_NOTE];
  return isCustom ? [SPECIAL_PRICE_NOTE] : [];
}

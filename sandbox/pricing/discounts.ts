import type { Cents } from '../data/countries';
import type { DiscountKind, Listing, PromotionKind } from '../data/Listing';
import { percentOf } from './fees';
import type { Occasion } from './Occasion';
import { isDaily } from './rates';

export interface Discount {
  kind: DiscountKind;
  title: string;
  percent: number;
  /** Of the promo code. */
  promoId?: number;
}

/** Off-peak is before noon and after seven; a long booking is longer than this. */
const offPeak = { until: 12, from: 19 };
export const LONG_BOOKING_HOURS = 6;

const DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

const titles: Record<PromotionKind, string> = {
  offPeak: 'Off-peak discount',
  longBooking: 'Long booking discount',
  sameDay: 'Same-day discount',
};
const kinds = Object.keys(titles) as PromotionKind[];

/** Where only the day is known, only what holds all day counts. */
const holds: Record<PromotionKind, (occasion: Occasion) => boolean> = {
  offPeak: ({ span }) => !!span && (span.to <= offPeak.until || span.from >= offPeak.from),
  longBooking: ({ hours = 0 }) => hours > LONG_BOOKING_HOURS,
  sameDay: ({ isSameDay }) => isSameDay,
};

/** The promotions that a listing can have: a day's price does not depend on the hours. */
export const canHave = ({ pricing }: Listing, kind: PromotionKind): boolean =>
  kind === 'sameDay' || !isDaily(pricing);

export function promotionsOf(listing: Listing): Listing['promotions'] {
  return Object.fromEntries(
    kinds.filter((kind) => canHave(listing, kind)).map((kind) => [kind, listing.promotions[kind]]),
  );
}

export const hasDiscount = (listing: Listing): boolean =>
  [...Object.values(promotionsOf(listing)), ...Object.values(listing.dayDiscounts)].some(Boolean);

/** What hosts read where they set them. */
export const ALL_COUNT = 'If several apply to a visit, guests get all of them.';

/** What the host takes off for everybody, in the order in which it comes off. */
export function discountsOn(listing: Listing, occasion: Occasion): Discount[] {
  const discounts: Discount[] = [];
  const weekday = listing.dayDiscounts[occasion.weekday] ?? 0;
  if (weekday > 0)
    discounts.push({ kind: 'weekday', title: `${DAYS[occasion.weekday - 1]} discount`, percent: weekday });
  const promotions = promotionsOf(listing);
  for (const kind of kinds) {
    const percent = promotions[kind] ?? 0;
    if (percent > 0 && holds[kind](occasion)) discounts.push({ kind, title: titles[kind], percent });
  }
  return discounts;
}

/** What comes off for everybody leaves a round price, as hosts like them: cards and pages then read the same. */
const leavesRoundPrice = ({ kind }: Discount) => kind === 'weekday' || kind in titles;

/** The rate after each discount. It stays in whole cents, so that three hours cost three times as much as one. */
export function takeOff(rate: Cents, discounts: Discount[]): Cents[] {
  let left = rate;
  return discounts.map((discount) => {
    const exact = left - percentOf(left, discount.percent);
    const round = Math.round(exact / 100) * 100;
    // Rounded, a low price might stay as it was, or be nothing.
    left = leavesRoundPrice(discount) && 0 < round && round < left ? round : exact;
    return left;
  });
}

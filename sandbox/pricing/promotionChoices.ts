/*
 * Lists the discounts a host can switch on for a listing and writes the host's choices back. What
 * takes effect sits on the listing itself, or among the cart offers for DROP_OFF, while a map for
 * each world remembers the choices as saved. promotionsFor reconciles the two, and savePromotions
 * calls it first to find what really changed, then checks everything before it writes.
 */
import { refuse } from '../context';
import { areaState } from '../data/areaState';
import type { Listing, PromotionKind, Weekday } from '../data/Listing';
import type { World } from '../data/World';
import { cartOffersOf, saveCartOffer, USUAL_OFFER } from '../marketing/abandonedCarts';
import { canHave } from './discounts';

const TYPES = ['WEEKDAY', 'OFF_PEAK', 'SAME_DAY', 'LONG_BOOKING', 'DROP_OFF'] as const;
type PromotionType = (typeof TYPES)[number];

export interface PromotionChoice {
  promotionType: PromotionType;
  isEnabled: boolean;
  discountPercentage: number;
}

/**
 * WEEKDAY and DROP_OFF are left out because neither is stored in the listing's promotions. A
 * missing kind is what sends them down their own paths below.
 */
const KINDS: Partial<Record<PromotionType, PromotionKind>> = {
  OFF_PEAK: 'offPeak',
  SAME_DAY: 'sameDay',
  LONG_BOOKING: 'longBooking',
};
const WEEKDAYS: Weekday[] = [1, 2, 3, 4];
const USUAL_PERCENT = 20;
export const MOST_PERCENT = 90;

/** As hosts have left them. What is switched off keeps its percentage. */
const keptOf = areaState((): Map<string, PromotionChoice> => new Map());

function isOffered(listing: Listing, type: PromotionType): boolean {
  const kind = KINDS[type];
  return !kind || canHave(listing, kind);
}

/** What guests get off. Who leaves the checkout gets a code instead. */
function percentInForce({ dayDiscounts, promotions }: Listing, type: PromotionType) {
  const kind = KINDS[type];
  if (kind) return promotions[kind] ?? 0;
  // Day 1 stands for all of WEEKDAYS here, so a different discount on day 2 alone does not show.
  return type === 'WEEKDAY' ? (dayDiscounts[1] ?? 0) : undefined;
}

export const promotionsFor = (world: World, listing: Listing): PromotionChoice[] =>
  TYPES.filter((type) => isOffered(listing, type)).map((promotionType) => {
    if (promotionType === 'DROP_OFF') {
      const { isActive, percentOff } = cartOffersOf(world).get(listing.id) ?? USUAL_OFFER;
      return { promotionType, isEnabled: isActive, discountPercentage: percentOff };
    }
    const kept = keptOf(world).get(`${listing.id} ${promotionType}`);
    const inForce = percentInForce(listing, promotionType);
    // The listing can change without this map, for instance when single days are saved. A choice
    // kept as enabled at 30 no longer matches 10 in force, so 10 is reported; one switched off at
    // 30 matches 0 and keeps its 30.
    const isCurrent = inForce === undefined || (kept?.isEnabled ? kept.discountPercentage : 0) === inForce;
    if (kept && isCurrent) return kept;
    return { promotionType, isEnabled: !!inForce, discountPercentage: inForce || USUAL_PERCENT };
  });

/** All or nothing. */
export function savePromotions(world: World, listing: Listing, choices: PromotionChoice[], now: Date): void {
  const before = promotionsFor(world, listing);
  // The app sends all promotions. Saving an unchanged one would overwrite the discounts of single days.
  const changed = choices.filter(
    ({ promotionType, isEnabled, discountPercentage }) =>
      !before.some(
        (known) =>
          known.promotionType === promotionType &&
          known.isEnabled === isEnabled &&
          known.discountPercentage === discountPercentage,
      ),
  );
  // Switched-off choices are checked too, since their percentage is remembered.
  if (changed.some(({ discountPercentage: percent }) => percent < 0 || percent > MOST_PERCENT))
    refuse(`A discount can be ${MOST_PERCENT}% at most.`);
  if (changed.some(({ isEnabled, promotionType }) => isEnabled && !isOffered(listing, promotionType)))
    refuse('Your guests pay for the whole day, so a discount can’t depend on the hours.');
  // First, since it can still be refused, and then nothing may have changed.
  const dropOff = changed.findLast(({ promotionType }) => promotionType === 'DROP_OFF');
  if (dropOff) {
    const offer = cartOffersOf(world).get(listing.id) ?? USUAL_OFFER;
    const { isEnabled: isActive, discountPercentage: percentOff } = dropOff;
    saveCartOffer(world, listing, { ...offer, isActive, percentOff }, now);
  }
  for (const choice of changed) {
    const { promotionType: type, isEnabled, discountPercentage } = choice;
    if (type === 'DROP_OFF') continue;
    // Switching off a 30% choice writes 0 to the listing, while the map below still holds 30 for
    // the next time it is switched on.
    const percent = isEnabled ? discountPercentage : 0;
    const kind = KINDS[type];
    if (kind) listing.promotions[kind] = percent;
    // Replaces whatever days 1 to 4 had and leaves the other days alone.
    if (type === 'WEEKDAY') for (const day of WEEKDAYS) listing.dayDiscounts[day] = percent;
    keptOf(world).set(`${listing.id} ${type}`, choice);
  }
}

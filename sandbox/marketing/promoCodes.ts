/*
 * Keeps the promo codes of listings and the rules for making and featuring them. A code lives in a
 * list of the world, or only in featuredPromo of its listing; codesOf joins the two, and unfeature
 * moves a code of the second sort into the list before it leaves the listing. createCode and
 * featureCode make their checks before they change anything, and rely on refuse to end the call.
 */
import { isDeepStrictEqual } from 'node:util';
import { refuse } from '../context';
import { areaState } from '../data/areaState';
import type { Listing, PromoCode } from '../data/Listing';
import { DAY, shifted } from '../data/time';
import { nextId, type World } from '../data/World';
import { isExpired, isSpent } from '../pricing/promos';

type ListingsCode = PromoCode & { listingId: number };

const madeCodesOf = areaState((): ListingsCode[] => []);

/** All codes of a listing, the newest first. */
export function codesOf(
  world: World,
  { id, featuredPromo }: Pick<Listing, 'featuredPromo' | 'id'>,
): PromoCode[] {
  const made: PromoCode[] = madeCodesOf(world).filter(({ listingId }) => listingId === id);
  // The comparison is by identity, so a featured code that is also in the list appears once. One
  // that is only on the listing goes last, as if it were the oldest.
  return featuredPromo && !made.includes(featuredPromo) ? [...made, featuredPromo] : made;
}

export function addCode(
  world: World,
  listing: Listing,
  terms: Omit<PromoCode, 'id' | 'timesRedeemed'> & Partial<Pick<PromoCode, 'timesRedeemed'>>,
): PromoCode {
  // The order of the spread matters: terms may replace the count of 0, but never the new id or the
  // listing.
  const code = { timesRedeemed: 0, ...terms, id: nextId(world, 'promo'), listingId: listing.id };
  madeCodesOf(world).unshift(code);
  return code;
}

export const isValid = (code: PromoCode, now: Date) => !isExpired(code, now) && !isSpent(code);

/** Guests are shown discounts that are worth a look, and that leave the host something. */
export const canBeFeatured = ({ percentOff, guestId }: PromoCode) =>
  !guestId && percentOff >= 10 && percentOff <= 95;

const TEXT = { least: 10, most: 100 };
const LARGEST_LIMIT = 1000;
const LONGEST = 3653 * DAY;

export interface CodeInput {
  name: string;
  discountPercent: number;
  expirationDate: string;
  maxRedemptions: number;
  redemptionRuleLimit: number;
}

/** Asked again for the very same code, after an answer that got lost, it gives the one that there is. */
export function createCode(world: World, listing: Listing, input: CodeInput, now: Date): PromoCode {
  const { discountPercent: percentOff, maxRedemptions, redemptionRuleLimit: usesPerGuest } = input;
  // Trimming and upper case come before the pattern and the search for a taken name, so " h-lemon"
  // and "H-LEMON" are one code.
  const code = input.name.trim().toUpperCase();
  const redeemBy = new Date(input.expirationDate);
  if (!/^H-[A-Z0-9]{1,12}$/.test(code)) refuse('A code has up to 12 letters and digits.');
  if (percentOff < 5 || percentOff > 100) refuse('A code takes 5% to 100% off.');
  // Written as a negation so that an unreadable date is refused too: comparing an invalid Date
  // gives false either way round.
  if (!(redeemBy > now)) refuse('Choose an expiration date that is still to come.');
  if (redeemBy > shifted(now, LONGEST)) refuse('Choose an expiration date within the next ten years.');
  for (const limit of [maxRedemptions, usesPerGuest])
    if (limit < 1 || limit > LARGEST_LIMIT) refuse(`A code can be used 1 to ${LARGEST_LIMIT} times.`);

  const terms = { code, percentOff, redeemBy, maxRedemptions, usesPerGuest, timesRedeemed: 0 };
  // Laying the terms over a code changes nothing exactly when it has these values already, so its
  // id, listing and text don't count. A code used once has timesRedeemed 1 instead of 0 and is not
  // the same.
  const same = codesOf(world, listing).find((each) => isDeepStrictEqual({ ...each, ...terms }, each));
  if (same) return same;
  // A name is unique across all listings, not just this one. The check follows the search above,
  // or a repeated request would be refused because of its own code.
  const isTaken = world.listings.flatMap((each) => codesOf(world, each)).some((each) => each.code === code);
  if (isTaken) refuse('A promo code with this name already exists.');
  return addCode(world, listing, terms);
}

/** It takes the place of the one before. Asked again, after an answer that got lost, it changes nothing. */
export function featureCode(
  world: World,
  listing: Listing,
  code: PromoCode,
  text: string | undefined,
  now: Date,
): void {
  const words = text?.trim();
  if (!isValid(code, now)) refuse('This promo code can no longer be used.');
  if (!canBeFeatured(code)) refuse('Only codes that take 10% to 95% off can be shown on a listing.');
  if (words !== undefined && (words.length < TEXT.least || words.length > TEXT.most))
    refuse(`Write ${TEXT.least} to ${TEXT.most} characters, or nothing.`);
  // This comes after all checks, so a refusal leaves the earlier code showing. It must come before
  // the assignment below, as it sets featuredPromo to null.
  unfeature(world, listing);
  code.text = words;
  listing.featuredPromo = code;
}

/** Guests can still type it. */
export function unfeature(world: World, listing: Listing): void {
  const { featuredPromo } = listing;
  // Without this, a code that is only on the listing would be lost once the field is null. The
  // same object is kept, with its count of uses, and goes to the end because newer codes are put
  // in front.
  if (featuredPromo && !madeCodesOf(world).some((made) => made === featuredPromo))
    madeCodesOf(world).push(Object.assign(featuredPromo, { listingId: listing.id }));
  listing.featuredPromo = null;
}

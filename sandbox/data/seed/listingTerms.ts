/*
 * Draws the terms on which a listing is let: prices, promotions, amenities, house rules and
 * opening times. The kind of space sets the ranges, while its theme can force or forbid some
 * answers. Prices are drawn in dollars and kept in cents. Pricing has to be chosen before
 * availability, which reads from it whether the listing is let by the day.
 */
import { dailyPartySizes, partySizes } from '../../pricing/partySizes';
import { isDaily } from '../../pricing/rates';
import type { Cents } from '../countries';
import type { Availability, HouseRules, Listing, ListingAmenity, Pricing } from '../Listing';
import { type AmenityEntry, amenities } from '../tables/amenities';
import type { SpaceKind, Theme } from '../tables/kinds/SpaceKind';
import { nextId, type World } from '../World';
import type { Dice } from './Dice';

const HOURS_IN_A_DAY_RATE = 6;
/** Nobody counts the heads of a large party. */
const MOST_PAID_BY_HEAD = 12;

/** Dealt out in turn, so that they cost no draw. */
const promotionPlans: Listing['promotions'][] = [
  {},
  { offPeak: 20 },
  {},
  { sameDay: 15 },
  {},
  { longBooking: 10 },
  {},
];

/** Hosts ask round prices. */
const rounded = (dollars: number, step = 1): Cents => Math.round(dollars / step) * step * 100;

/** Each tier is dearer than the one below it by the same amount. */
function tiersOf<Tier>(
  maxGuests: number,
  sizes: { minGuests: number; maxGuests: number }[],
  makeTier: (size: { minGuests: number; maxGuests: number }, index: number) => Tier,
): [Tier, ...Tier[]] {
  // Sizes that start above the limit are dropped and the last one kept is cut to it: sizes 1-5,
  // 6-10 and 11-20 with at most 8 guests leave 1-5 and 6-8. If none fits, one tier covers
  // everybody.
  const [first = { minGuests: 1, maxGuests }, ...others] = sizes
    .filter(({ minGuests }) => minGuests <= maxGuests)
    .map((size) => ({ minGuests: size.minGuests, maxGuests: Math.min(size.maxGuests, maxGuests) }));
  // The first tier is made apart so that the result is known to have at least one, which is why
  // the others count from index + 1.
  return [makeTier(first, 0), ...others.map((size, index) => makeTier(size, index + 1))];
}

export function choosePricing(dice: Dice, kind: SpaceKind, level: number, maxGuests: number): Pricing {
  const dollars = dice.between(...kind.hourly) * level;
  const step = dollars > 50 ? 5 : 1;
  // Small places are priced by the guest without a draw; the kind's own schemes only matter from
  // six guests on.
  const scheme = maxGuests <= 5 ? 'PER_GUEST' : dice.pick(kind.schemes);
  const hourly = rounded(dollars, step);
  // At 43 dollars an hour a day comes to 258, which rounds to 250 dollars, or 25000 cents.
  const daily = rounded(dollars * HOURS_IN_A_DAY_RATE, 25);
  const tiered = (): Pricing => {
    // At 43 dollars the rise is 10.75, rounded to 11, so the third tier costs 43 + 2 * 11 = 65
    // dollars an hour.
    const rise = rounded(dollars / 4, step);
    // Named one by one, since V8 would give each copy made by a spread a shape of its own.
    const tiers = tiersOf(maxGuests, partySizes, ({ minGuests, maxGuests }, index) => ({
      minGuests,
      maxGuests,
      hourly: hourly + index * rise,
    }));
    return { scheme: 'TIERED', tiers };
  };
  switch (scheme) {
    case 'DAILY':
      return { scheme, daily };
    case 'DAILY_TIERED': {
      const rise = rounded(dollars * 1.5, 25);
      return {
        scheme,
        tiers: tiersOf(maxGuests, dailyPartySizes, ({ minGuests, maxGuests }, index) => ({
          minGuests,
          maxGuests,
          daily: daily + index * rise,
        })),
      };
    }
    case 'TIERED':
      return tiered();
    case 'PER_GUEST': {
      // Drawn before the size is checked, so that falling back to tiers uses up as many draws as
      // staying with this scheme.
      const extraGuestHourly = rounded(dice.between(3, 8));
      if (maxGuests > MOST_PAID_BY_HEAD) return tiered();
      // The price covers 2 guests in a place for up to 5, 4 in one for 6 to 8, and 5 in one for 9
      // to 12.
      const includedGuests = maxGuests > 8 ? 5 : maxGuests > 5 ? 4 : 2;
      return { scheme, hourly, includedGuests, extraGuestHourly };
    }
  }
}

/**
 * Listing 8 gets plan 8 % 7 = 1, which is 20 off-peak. The spread gives each listing an object of
 * its own, so changing one leaves the plan alone.
 */
export const choosePromotions = (listingId: number): Listing['promotions'] => ({
  ...promotionPlans[listingId % promotionPlans.length],
});

export function chooseAmenities(
  world: World,
  dice: Dice,
  listingId: number,
  kind: SpaceKind,
  theme: Theme,
): ListingAmenity[] {
  const promised = theme.has ?? [];
  // What the theme promises is taken out of the extras, or it could be listed twice.
  const others = kind.extras.filter((key) => !promised.includes(key));
  return [...promised, ...dice.some(others, dice.between(3, 6))].map((key) => {
    const { amenity, description, count, charge }: AmenityEntry = amenities[key];
    // Promised amenities are free even where the table has a charge, and only a chargeable extra
    // costs a draw here.
    const paid = charge && !promised.includes(key) && dice.chance(0.85);
    return {
      id: nextId(world, 'listingAmenity'),
      listingId,
      amenity,
      description,
      count,
      price: paid ? rounded(charge.dollars) : 0,
      priceType: paid ? charge.type : 'Flat',
      enabled: true,
    };
  });
}

export function chooseRules(dice: Dice, kind: SpaceKind, theme: Theme, maxGuests: number): HouseRules {
  // From 20 guests parties are allowed, from 10 they may be, and below that they are not. Loud
  // music depends on this answer, and outside vendors are certain once it is yes.
  const parties = maxGuests >= 20 || (maxGuests >= 10 && dice.chance(0.6));
  const tooHotForChildren = theme.has?.includes('sauna') ?? false;
  return {
    allows: {
      alcohol: !tooHotForChildren && dice.chance(0.65),
      loud_music: parties && dice.chance(0.35),
      parties,
      smoking: dice.chance(0.12),
      third_party_vendors: parties || dice.chance(0.5),
    },
    children: !tooHotForChildren,
    infants: !tooHotForChildren && dice.chance(0.85),
    pets: dice.pick(['NotAllowed', 'NotAllowed', 'NotInSpace', 'InSpace'] as const),
    additional: dice.pick(kind.rules),
    securityCameras: dice.chance(0.3),
  };
}

/**
 * Repeated values in the lists weight the draw: notice of 24 hours is one entry in five. Lanes fix
 * the opening hour and lights the closing hour, and neither then takes a draw.
 */
export function chooseAvailability(dice: Dice, theme: Theme, pricing: Pricing): Availability {
  return {
    days: dice.chance(0.8) ? [1, 2, 3, 4, 5, 6, 7] : [3, 4, 5, 6, 7],
    opens: theme.has?.includes('lanes') ? 6 : dice.between(7, 10),
    closes: theme.has?.includes('lights') ? 22 : dice.between(19, 21),
    minHours: isDaily(pricing) ? 3 : dice.pick([1, 1, 1, 2]),
    bufferMinutes: dice.pick([0, 30, 30, 60]),
    noticeHours: dice.pick([0, 0, 0, 0, 24]),
    windowDays: dice.pick([90, 180, 365]),
    pause: null,
    season: null,
    blocks: [],
  };
}

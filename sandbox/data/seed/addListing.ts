/*
 * Makes a complete listing out of a plan of who, what and where, and adds it to the world. The
 * helpers each settle one side of it, such as the address, the details or the arrival, and draw
 * from the one dice passed in. The order of the rolls is therefore part of the result: a roll
 * added or moved can change this listing and those made after it with the same dice.
 */
import type { WayIn } from '../../pictures/scenes/waysIn';
import { listingPicturePath, wayInPicturePath } from '../../pictures/urls';
import { isDaily } from '../../pricing/rates';
import {
  type Address,
  type Arrival,
  type Listing,
  ListingStatus,
  type ListingType,
  type Photo,
  type PromoCode,
  type SpaceDetails,
} from '../Listing';
import type { Theme } from '../tables/kinds/SpaceKind';
import { spaceKinds } from '../tables/kinds/spaceKinds';
import { type Metro, type Neighbourhood, streets } from '../tables/metros';
import { arrivalPhrases, parking, promos } from '../tables/phrases';
import { cancellationPolicies } from '../tables/policies';
import { DAY, dayEndIn, shifted } from '../time';
import type { User } from '../User';
import { inOwnUnits } from '../units';
import { nextId, type World } from '../World';
import type { Dice } from './Dice';
import {
  chooseAmenities,
  chooseAvailability,
  choosePricing,
  choosePromotions,
  chooseRules,
} from './listingTerms';
import { describeListing } from './listingWords';

interface ListingPlan {
  type: ListingType;
  theme: Theme;
  title: string;
  host: User;
  metro: Metro;
  neighbourhood: Neighbourhood;
}

type Site = keyof typeof parking;

/**
 * A neighbourhood is a tuple, so `includes` looks for an entry that is exactly this word, not for
 * a part of a name. A marina wins over downtown where both are given.
 */
function siteOf(place: Neighbourhood): Site {
  if (place.includes('marina')) return 'dock';
  return place.includes('downtown') ? 'downtown' : 'house';
}

function chooseAddress(dice: Dice, { metro, neighbourhood: place }: ListingPlan): Address {
  const [neighbourhood, city, postalCode, latitude, longitude] = place;
  const atDock = siteOf(place) === 'dock';
  // In hundred-thousandths of a degree: never into the water, but where there is room, a mile apart like real pins.
  const inlandReach = metro.country === 'US' ? 1500 : 1000;
  const reach = atDock ? 50 : place.includes('coast') ? 500 : inlandReach;
  // Rounded to a whole number first, so that the roll is added in whole steps of the fifth
  // decimal: 34.05 becomes 3405000, and with a roll of 1200 it ends as 34.062. Latitude and
  // longitude roll separately.
  const near = (degrees: number) => (Math.round(degrees * 1e5) + dice.between(-reach, reach)) / 1e5;
  const street = atDock
    ? dice.pick(streets.docks)
    : `${dice.pick(streets.names)} ${dice.pick(streets.kinds)}`;
  return {
    street: `${dice.between(2, metro.country === 'US' ? 4800 : 240)} ${street}`,
    neighbourhood,
    city,
    state: metro.state,
    postalCode,
    country: metro.country,
    latitude: near(latitude),
    longitude: near(longitude),
  };
}

function chooseDetails(dice: Dice, { type, theme }: ListingPlan): SpaceDetails {
  if (type !== 'pool') return { setting: type === 'home' ? 'Indoor' : 'Outdoor', ...theme.details };
  // Doubled to be even, so that half of it is a whole width: 14 to 22 for a length of 28 to 44.
  const length = dice.between(14, 22) * 2;
  // The theme's own details come last and win. The spread is shallow, so a `poolSize` there
  // replaces all four measures.
  return {
    setting: 'Outdoor',
    poolType: 'Full-sized',
    waterSystem: dice.chance(0.25) ? 'Saltwater' : 'Chlorine',
    poolSize: {
      length,
      width: length / 2,
      shallowEnd: 3,
      deepEnd: theme.has?.includes('divingBoard') ? 9 : dice.between(5, 8),
    },
    ...theme.details,
  };
}

function choosePhotos(world: World, dice: Dice, subject: string, listingId: number): Photo[] {
  // Four to seven, counted from 0 without gaps, so that each set has exactly one cover.
  return [0, 1, 2, 3, 4, 5, 6].slice(0, dice.between(4, 7)).map((index) => ({
    id: nextId(world, 'photo'),
    path: listingPicturePath(subject, listingId, index),
    cover: index === 0,
    index,
  }));
}

/** In the colours of the listing's own pictures. */
export function photographWayIn(
  world: World,
  sights: readonly WayIn[],
  { type, theme }: Pick<ListingPlan, 'type' | 'theme'>,
  listingId: number,
) {
  // Falls back on the type just as `choosePhotos` does; if the two differed, the way in would not
  // match the other pictures.
  return sights.map((sight) => ({
    id: nextId(world, 'accessPhoto'),
    path: wayInPicturePath(sight, theme.picture ?? type, listingId),
  }));
}

function chooseArrival(world: World, dice: Dice, plan: ListingPlan, listingId: number): Arrival {
  const site = siteOf(plan.neighbourhood);
  const { instructions, photos } = dice.pick(arrivalPhrases[site]);
  // Beginning at 1000 gives the code four digits without padding. It is rolled even when the
  // instructions have no place for it, while the roll for the restroom is made at a house alone.
  return {
    instructions: instructions.replace('{code}', `${dice.between(1000, 9999)}`),
    photos: photographWayIn(world, photos, plan, listingId),
    greeting: dice.pick(['MayGreet', 'WillGreet', 'WillNotGreet'] as const),
    restroom: site === 'house' && dice.chance(0.4) ? 'ResidenceRestroom' : 'PrivateRestroom',
    ...dice.pick(parking[site]),
  };
}

function choosePromo(world: World, dice: Dice, timeZone: string): PromoCode {
  return {
    id: nextId(world, 'promo'),
    ...dice.pick(promos),
    redeemBy: dayEndIn(timeZone, shifted(world.createdAt, dice.between(10, 30) * DAY)),
    maxRedemptions: 20,
    timesRedeemed: 0,
  };
}

export function addListing(world: World, dice: Dice, plan: ListingPlan): Listing {
  const { type, theme, title, host, metro, neighbourhood } = plan;
  const kind = spaceKinds[type];
  // Taken first, because the amenities, photos and arrival are all made with it.
  const id = nextId(world, 'listing');
  const maxGuests = theme.maxGuests ?? dice.pick(kind.maxGuests);
  const pricing = choosePricing(dice, kind, metro.priceLevel * (theme.priceLevel ?? 1), maxGuests);
  const details = chooseDetails(dice, plan);
  const amenities = chooseAmenities(world, dice, id, kind, theme);
  // Written into the offers themselves, so these must be the listing's own and not shared with one
  // in another country, where the units may differ.
  for (const offer of amenities) offer.description = inOwnUnits(offer.description, metro.country);
  // Either 0 or one percentage for Monday to Thursday, as weekday 1 is Monday.
  const weekdaysOff = dice.chance(0.3) ? dice.pick([10, 15, 20]) : 0;
  const isDraft = type === 'pending';
  const { flexible, standard, moderate } = cancellationPolicies;

  // The fields are evaluated from top to bottom, and many roll the dice, so moving one changes the
  // values of others. So does swapping the sides of `maxGuests >= 20 && dice.chance(0.5)`, which
  // as it stands makes no roll for a smaller listing.
  const listing: Listing = {
    id,
    hostId: host.id,
    type,
    status: isDraft ? ListingStatus.Waitlisted : ListingStatus.Live,
    title,
    description: inOwnUnits(
      describeListing(dice, { kind, theme, whereabouts: neighbourhood[5] }, { details, amenities }),
      metro.country,
    ),
    address: chooseAddress(dice, plan),
    timeZone: metro.timeZone,
    photos: choosePhotos(world, dice, theme.picture ?? type, id),
    tourPath: null,
    details,
    privacy:
      type === 'dockedBoat' ? 'Partly visible' : dice.pick(['Secluded', 'Private', 'Private'] as const),
    stepFree: type !== 'dockedBoat' && dice.chance(0.25),
    maxGuests,
    instantUpTo: !isDaily(pricing) && dice.chance(0.65) ? Math.min(maxGuests, 10) : 0,
    pricing,
    promotions: choosePromotions(id),
    dayDiscounts: weekdaysOff ? { 1: weekdaysOff, 2: weekdaysOff, 3: weekdaysOff, 4: weekdaysOff } : {},
    deposit:
      maxGuests >= 20 && dice.chance(0.5) ? { amount: dice.pick([10000, 25000]), fromGuests: 15 } : null,
    featuredPromo: dice.chance(0.12) ? choosePromo(world, dice, metro.timeZone) : null,
    amenities,
    rules: chooseRules(dice, kind, theme, maxGuests),
    cancellationPolicy: maxGuests >= 25 ? moderate : dice.pick([flexible, standard, standard]),
    availability: chooseAvailability(dice, theme, pricing),
    arrival: chooseArrival(world, dice, plan, id),
    responseMinutes: dice.pick([5, 15, 15, 60, 180]),
    stealth: false,
    closedForWinter: false,
    onboardingPercent: isDraft ? 20 : 100,
    createdAt: shifted(
      world.createdAt,
      -(dice.chance(0.08) ? dice.between(2, 18) : dice.between(150, 720)) * DAY,
    ),
  };
  world.listings.push(listing);
  // A host with several listings keeps the first as selected, since `??=` leaves an id that is
  // already set.
  host.selectedListingId ??= id;
  return listing;
}

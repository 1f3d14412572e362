/*
 * Defines the occasions a guest can search by, each with a test of an offer. In runSearch an offer
 * must fit all the chosen ones, and every listed use case gets a count of the found offers that
 * fit it. Most tests read the listing alone; "luxe" and "budget" go through `priceRank`, and
 * "today" needs the survey for the clock and the bookings.
 */
import type { ListingType } from '../data/Listing';
import { spaceKinds } from '../data/tables/kinds/spaceKinds';
import { metros } from '../data/tables/metros';
import { dayIn } from '../data/time';
import { startingPrice } from '../pricing/rates';
import { isFreeOn, type Offer } from './Offer';
import { allowsAllAges, allowsPets, has } from './offerTests';
import type { Survey } from './Survey';
import type { SpaceTypeSlug } from './spaceTypes';

export interface UseCase {
  id: number;
  /** The app draws the icon "use_case_<slug>". */
  slug: string;
  name: string;
  description: string;
  /** The app puts its name in the plural: "Saunas coming soon!" */
  waitlistable: boolean;
  /** The space types that suggest it; none for all. */
  only?: SpaceTypeSlug[];
  fits(offer: Offer, survey: Survey): boolean;
}

/** The largest Nivlos are among them. */
const PARTY_FROM_GUESTS = 12;

/**
 * The price at a given share of the way from the low to the high end of the kind's hourly range.
 * For a range of 50 to 150, a share of 0.8 gives 130 and 0.3 gives 80.
 */
const usualPrice = (type: ListingType, share: number) => {
  const [low, high] = spaceKinds[type].hourly;
  return low + (high - low) * share;
};

/** Against its own kind and city, and for the smallest party, so that a listing is or is not luxe for everybody. */
function priceRank({ listing: { type, pricing, address } }: Offer): 'budget' | 'usual' | 'luxe' {
  // A country with no metro in the table counts as level 1, which leaves its prices as they are.
  const level = metros.find(({ country }) => country === address.country)?.priceLevel ?? 1;
  // From cents to dollars, then to the level of the `hourly` ranges: 18000 cents at level 1.2
  // become 180, then 150.
  const dollars = startingPrice(pricing) / 100 / level;
  // Both limits are inclusive. Luxe is tried first, so if a range had equal ends, a price exactly
  // on them would be luxe, not budget.
  if (dollars >= usualPrice(type, 0.8)) return 'luxe';
  return dollars <= usualPrice(type, 0.3) ? 'budget' : 'usual';
}

const rows: (Omit<UseCase, 'id' | 'waitlistable'> & { waitlistable?: true })[] = [
  {
    slug: 'today',
    name: 'Today',
    description: 'Still free today',
    // "Today" is the date where the listing is, which can differ between two listings at the same
    // moment.
    fits: ({ listing }, survey) => isFreeOn(listing, dayIn(listing.timeZone, survey.now), undefined, survey),
  },
  { slug: 'family', name: 'Family', description: 'Children of every age are welcome', fits: allowsAllAges },
  {
    slug: 'party',
    name: 'Party',
    description: `Room to celebrate with ${PARTY_FROM_GUESTS} or more`,
    // Tests the listing's limit, not the size of the visiting party: 12 passes and 11 does not.
    fits: ({ listing }) => listing.rules.allows.parties && listing.maxGuests >= PARTY_FROM_GUESTS,
  },
  {
    slug: 'hot_tub',
    name: 'Hot tub',
    description: 'With a hot tub',
    only: ['pool', 'nivlo', 'home'],
    waitlistable: true,
    fits: has('hotTub'),
  },
  {
    slug: 'heated',
    name: 'Heated',
    description: 'Warm water in any season',
    only: ['pool', 'nivlo'],
    fits: has('heating'),
  },
  {
    slug: 'sauna',
    name: 'Sauna',
    description: 'With a sauna',
    only: ['nivlo'],
    waitlistable: true,
    fits: has('sauna'),
  },
  {
    slug: 'cold_plunge',
    name: 'Cold plunge',
    description: 'With a cold plunge',
    only: ['nivlo'],
    fits: has('plunge'),
  },
  {
    slug: 'luxe',
    name: 'Luxe',
    description: 'The finest of their kind',
    fits: (offer) => priceRank(offer) === 'luxe',
  },
  { slug: 'pet', name: 'Pets', description: 'Your dog can come too', fits: allowsPets },
  {
    slug: 'grill',
    name: 'BBQ',
    description: 'With a grill',
    only: ['pool', 'home', 'yard', 'boat'],
    fits: has('grill'),
  },
  { slug: 'night', name: 'After dark', description: 'Lit for the evening', fits: has('lights') },
  {
    slug: 'privacy_plus',
    name: 'Secluded',
    description: 'Out of everybody’s sight',
    only: ['pool', 'nivlo', 'home', 'yard'],
    fits: ({ listing }) => listing.privacy === 'Secluded',
  },
  {
    slug: 'salt_water',
    name: 'Saltwater',
    description: 'Gentle on eyes and skin',
    only: ['pool'],
    fits: ({ listing }) => listing.details.waterSystem === 'Saltwater',
  },
  {
    slug: 'budget',
    name: 'Budget',
    description: 'Easy on the wallet',
    fits: (offer) => priceRank(offer) === 'budget',
  },
  {
    slug: 'photo',
    name: 'Photo shoots',
    description: 'A fine backdrop, and room for a crew',
    // A listing that states no privacy fails, just as a partly visible one does. The "Private"
    // choice in filters.ts applies the same condition.
    fits: ({ listing: { privacy, rules } }) =>
      rules.allows.third_party_vendors && !!privacy && privacy !== 'Partly visible',
  },
  { slug: 'new', name: 'New', description: 'Opened in the last month', fits: ({ isNew }) => isNew },
];

/**
 * Ids follow the position in `rows`, starting at 1, so a row inserted before others shifts their
 * ids. The row is spread last so that its own `waitlistable: true` overrides the default.
 */
export const useCases: UseCase[] = rows.map((row, index) => ({ id: index + 1, waitlistable: false, ...row }));

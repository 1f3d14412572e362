/*
 * Describes four group sizes, from 1 to 50 guests, with a hint at the earnings of each. The fixed
 * table is copied row by row, and ids and flags are added; of the listing, only its type affects
 * the result.
 */
import type { Listing } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';

interface GuestTier {
  minGuestCount: number;
  maxGuestCount: number;
  /** {EARNINGS_AMOUNT} becomes "is on par", "20% less", "35% greater" or "within the Top 10%". */
  earningsText: string;
  earningsPerc: number;
}

/**
 * The order of rows matters: ids are positions plus one, and the last row gets the top ten flag.
 */
const TIERS: GuestTier[] = [
  {
    minGuestCount: 1,
    maxGuestCount: 5,
    earningsText: 'Spaces for this many guests earn {EARNINGS_AMOUNT} than Lagunexs that take more',
    earningsPerc: -20,
  },
  {
    minGuestCount: 6,
    maxGuestCount: 15,
    earningsText: 'What you can earn {EARNINGS_AMOUNT} with Lagunexs nearby',
    earningsPerc: 0,
  },
  {
    minGuestCount: 16,
    maxGuestCount: 30,
    earningsText: 'Your earnings would be {EARNINGS_AMOUNT} than Lagunexs nearby',
    earningsPerc: 35,
  },
  {
    minGuestCount: 31,
    maxGuestCount: 50,
    earningsText: 'Your earnings would be {EARNINGS_AMOUNT} than Lagunexs nearby',
    earningsPerc: 60,
  },
];
/**
 * Takes the second row, 6 to 15 guests, so the default count is 15. The flag compares by identity,
 * so this must remain the table's own object.
 */
const [, MOST_COMMON] = TIERS;

export const describeGuestTiers = ({ type }: Listing) => ({
  minRecommendedMaxGuestCount: 10,
  defaultMaxGuestCount: MOST_COMMON?.maxGuestCount ?? 15,
  tiers: TIERS.map((tier, index) => ({
    ...tier,
    id: index + 1,
    listingTypeId: listingTypes[type].id,
    isMostListings: tier === MOST_COMMON,
    isTopTenPerc: tier === TIERS.at(-1),
  })),
});

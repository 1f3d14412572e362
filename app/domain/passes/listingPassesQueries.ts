import type {
  ListingPassesForGuestQuery,
  ListingPassesForGuestQueryVariables,
  ListingPassesForGuestWithV2AvailablePassesQuery,
  ListingPassesForGuestWithV2AvailablePassesQueryVariables,
  PassMonthsQuery,
  PassMonthsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { type GuestPass, guestPassFragment, type HostPassV2, offeredPassFragment } from './passFragments';

type PassRow = ListingPassesForGuestWithV2AvailablePassesQuery['listingPassesV2'][number];

/** One of a listing's passes, with the prices that the guest is shown, and when it is good. */
export type ListingPass = PassRow & Pick<HostPassV2, 'eligibleDays' | 'availableTimes'>;

/** Passes are sold for small and for large parties. */
const SMALL_PARTY = 5;
const LARGE_PARTY = 10;

export const passesForListing: TypedDocumentNode<
  ListingPassesForGuestQuery,
  ListingPassesForGuestQueryVariables
> = gql`
  query listingPassesForGuest($listingId: Int!) {
    listingPassesForGuestV2(listingId: $listingId, includeV3Passes: true) {
      ... on ListingPassesForGuestOutput {
        availablePasses { ...HostPassV2 }
        guestPass { ...GuestPass }
      }
    }
  }
  ${guestPassFragment}
`;

export const passesForListingWithV2AvailablePasses: TypedDocumentNode<
  ListingPassesForGuestWithV2AvailablePassesQuery,
  ListingPassesForGuestWithV2AvailablePassesQueryVariables
> = gql`
  query listingPassesForGuestWithV2AvailablePasses(
    $listingPassesInput: GetListingPassesV2Input!
    $listingId: Int!
  ) {
    listingPassesV2(input: $listingPassesInput) {
      ...OfferedPass
      discountedMonthlyPriceWithFees
      discountedMonthlyPriceNoFees
      maxGuestCount
    }
    listingPassesForGuestV2(listingId: $listingId, includeV3Passes: true) {
      ... on ListingPassesForGuestOutput {
        guestPass { ...GuestPass }
      }
    }
  }
  ${offeredPassFragment}
  ${guestPassFragment}
`;

/** How long a month lasts that is bought now. Off sale, a pass may still be there for who holds it, so `active` is left out. */
export const passMonths: TypedDocumentNode<PassMonthsQuery, PassMonthsQueryVariables> = gql`
  query passMonths($input: GetListingPassesV2Input!, $listingId: Int!) {
    listingPassesV2(input: $input) { id passExpiration }
    poolPublic(id: $listingId) { id time_zone }
  }
`;

export const passesForListingVariables = (listingId: number) => ({ listingId });

export const getListingPassesV2InputForGuests = (listingId: number, totalGuests: number) => ({
  active: true,
  listingId,
  totalGuests: totalGuests <= SMALL_PARTY ? SMALL_PARTY : LARGE_PARTY,
  includeV3Passes: true,
});

export const passesForListingVariablesV2 = (listingId: number, totalGuests: number) => ({
  listingId,
  listingPassesInput: getListingPassesV2InputForGuests(listingId, totalGuests),
});

export function availableListingPassesFromQuery(answer?: ListingPassesForGuestQuery): HostPassV2[] {
  const passes = answer?.listingPassesForGuestV2;
  return (passes?.__typename === 'ListingPassesForGuestOutput' && passes.availablePasses) || [];
}

/** The rows don't say when a pass is good: the host's record of the same pass does. */
export function availableListingPassesFromQueryV2(
  answer: ListingPassesForGuestWithV2AvailablePassesQuery | undefined,
  hostPasses: readonly HostPassV2[] = [],
): ListingPass[] {
  return (answer?.listingPassesV2 ?? []).map((row) => {
    const pass = hostPasses.find(({ id }) => String(id) === String(row.id));
    return {
      ...row,
      eligibleDays: pass?.eligibleDays ?? null,
      availableTimes: pass?.availableTimes ?? null,
    };
  });
}

/** The pass that the guest has for the listing. Null for none, undefined without an answer. */
export function guestPassFromListingPassesQuery(
  answer?: ListingPassesForGuestQuery | ListingPassesForGuestWithV2AvailablePassesQuery,
): GuestPass | null | undefined {
  const passes = answer?.listingPassesForGuestV2;
  return passes?.__typename === 'ListingPassesForGuestOutput' ? (passes.guestPass ?? null) : undefined;
}

/*
 * Joins two queries, the listing's guest fields and the tiers of guest counts, into one state for
 * a form. The stored limits exist only when both answers hold data; until then the limits are
 * undefined too. Edits gather in a local partial object that is spread over the stored values at
 * each render, so a reload leaves them in force. Nothing here saves them, which is left to the
 * caller.
 */
import { useState } from 'react';
import type {
  DefaultMaxGuestCountTiersForManagementQuery,
  DefaultMaxGuestCountTiersForManagementQueryVariables,
  GetListingDetailsForGuestsScreenQuery,
  GetListingDetailsForGuestsScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { listingPriceFragment, ruleSettingFragment } from '@/domain/listings/listingFragments';

type Listing = NonNullable<GetListingDetailsForGuestsScreenQuery['poolPublic']>;
type Tiers = DefaultMaxGuestCountTiersForManagementQuery['defaultMaxGuestCountTiers'];
type GuestLimits = Pick<
  Listing,
  'max_guests' | 'guests_children_allowed' | 'guests_infants_allowed' | 'pets_rule'
>;

/** The listing's guest rules: the stored ones, with the host's unsaved changes on top. */
export function useGuestLimits(listingId: string | undefined) {
  // An empty id counts as none. Without this flag the variables would be NaN and the text
  // "undefined".
  const skip = !listingId;
  const details = useFormQuery(getListingDetailsForGuestsScreen, {
    skip,
    variables: { id: Number(listingId) },
  });
  const tiers = useFormQuery(defaultMaxGuestCountTiersForManagement, {
    skip,
    variables: { input: { listingId: `${listingId}` } },
  });
  const [changes, setChanges] = useState<Partial<GuestLimits>>({});
  // How many the host can choose is unknown without the tiers.
  const stored = (tiers.data && details.data?.poolPublic) ?? undefined;

  function retry() {
    for (const { reload } of [details, tiers]) reload();
  }

  return {
    stored,
    limits: stored && { ...stored, ...changes },
    // Merges into the former changes, so two calls within one event both survive, and fields not
    // named keep their edits.
    change: (next: Partial<GuestLimits>) => setChanges((former) => ({ ...former, ...next })),
    mostGuests: findMostGuests(tiers.data?.defaultMaxGuestCountTiers, stored?.listingType.name),
    loading: details.loading || tiers.loading,
    retry,
  };
}

function findMostGuests(tiers: Tiers | undefined, listingType: string | undefined) {
  // With tiers of 10, 25 and 50 the result is 50. Without tiers, or with a last count of 0, the
  // default count stands in.
  if (tiers?.__typename === 'GetDefaultMaxGuestCountTiersResponse')
    return tiers.tiers.at(-1)?.maxGuestCount || tiers.defaultMaxGuestCount;
  // Applies while the tiers are absent or the answer is of another type. An unknown listing type
  // gets 200.
  return listingType === 'home' ? 1000 : 200;
}

const getListingDetailsForGuestsScreen: TypedDocumentNode<
  GetListingDetailsForGuestsScreenQuery,
  GetListingDetailsForGuestsScreenQueryVariables
> = gql`
  query getListingDetailsForGuestsScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      guests_children_allowed
      guests_infants_allowed
      guests_pets_allowed
      pets_rule
      listingType {
        id
        name
      }
      currentPoolPrice {
        ...ListingPrice
      }
      rules {
        id
        name
        active
      }
      rule_settings {
        ...RuleSetting
      }
    }
  }
  ${listingPriceFragment}
  ${ruleSettingFragment}
`;

/** The last tier holds the largest number that a host can choose. */
const defaultMaxGuestCountTiersForManagement: TypedDocumentNode<
  DefaultMaxGuestCountTiersForManagementQuery,
  DefaultMaxGuestCountTiersForManagementQueryVariables
> = gql`
  query defaultMaxGuestCountTiersForManagement($input: GetDefaultMaxGuestCountTiersInput!) {
    defaultMaxGuestCountTiers(input: $input) {
      ... on GetDefaultMaxGuestCountTiersResponse {
        defaultMaxGuestCount
        tiers {
          id
          maxGuestCount
        }
      }
    }
  }
`;

import { useState } from 'react';
import type {
  GetListingDetailsForDetailsScreenQuery,
  GetListingDetailsForDetailsScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';

const getListingDetailsForDetailsScreen: TypedDocumentNode<
  GetListingDetailsForDetailsScreenQuery,
  GetListingDetailsForDetailsScreenQueryVariables
> = gql`
  query getListingDetailsForDetailsScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      custom_listing_type
    }
  }
`;

/** Puts the host's own name for the listing's type into the store, unless one stands there. True while it loads. */
export function useLoadCustomListingType(listingId: string | number | undefined) {
  // Asked once, or it would come back to whoever empties the field to type another.
  const [isMissing] = useState(() => !hostSettingsStore.getState().customListingType);
  const { loading } = useQuery(getListingDetailsForDetailsScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId || !isMissing,
    onCompleted({ poolPublic }) {
      const { customListingType, setCustomListingType } = hostSettingsStore.getState();
      if (!customListingType) setCustomListingType(poolPublic?.custom_listing_type ?? undefined);
    },
  });
  return loading;
}

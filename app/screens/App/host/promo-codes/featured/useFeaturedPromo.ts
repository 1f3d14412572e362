import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type {
  GetListingFeaturedPromoIdQuery,
  GetListingFeaturedPromoIdQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import {
  deactivateFeaturedPromoCode,
  type ListingPromocode,
  listingPromocodeFragment,
} from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { type FeaturedPromo, hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { findSelectedListing } from './selectedListing';

/** The code that a listing's guests are shown, if there is one. */
export function useFeaturedPromo(listingId: string) {
  const { data, loading, reload } = useQuery(getListingFeaturedPromoId, {
    variables: featuredPromoVariables(listingId),
    fetchPolicy: 'cache-and-network',
    // Without a notice, since the screens that open from here load the codes themselves and offer a retry.
    context: ownErrors.context,
  });
  useOnReturn(reload);
  const { featured_promo_code: featured } = (data ? data.myPool : findSelectedListing(listingId)) ?? {};
  const answer = data?.hostListingPromocodes;
  const codes = answer?.__typename === 'GetListingPromocodesResponse' ? answer.promocodes : [];

  return {
    /** The code on the listing. Until the server has answered, the one that the store knows. */
    featured,
    /** Only while guests can use it. */
    promo: featured ? codes.find(({ id, isValid }) => id === String(featured.id) && isValid) : undefined,
    isUnknown: loading && !data,
  };
}

/** Takes a code off its listing. The caller tells the host of a refusal. */
export function useStopFeaturing(listingId: string) {
  const client = useApolloClient();
  const [deactivate] = useRepeatableMutation(deactivateFeaturedPromoCode);

  return async (promoCodeId: string) => {
    const answer = await deactivate({ variables: { input: { promoCodeId } } });
    if (readMutationAnswer(answer).done) noteFeaturedPromo(client, listingId, null);
    void refreshHostListing(client, listingId);
    return answer;
  };
}

/** Lets all of the host's screens know at once, not only when the listing has been fetched again. */
export function noteFeaturedPromo(client: GraphQLClient, listingId: string, featured: FeaturedPromo | null) {
  if (findSelectedListing(listingId)) {
    const { setFeaturedPromo, clearFeaturedPromo } = hostAnalyticsStore.getState();
    if (featured) setFeaturedPromo(featured);
    else clearFeaturedPromo();
  }
  client.cache.updateQuery(
    { query: getListingFeaturedPromoId, variables: featuredPromoVariables(listingId) },
    (data) => data?.myPool && { ...data, myPool: { ...data.myPool, featured_promo_code: featured } },
  );
}

/** The listing with the code that guests see now: another phone may have changed it. Undefined without an answer. */
export const askFeaturedPromo = async (client: GraphQLClient, listingId: string) =>
  (await askServer(client, getListingFeaturedPromoId, featuredPromoVariables(listingId)))?.myPool;

/** Which of a listing's codes its guests are shown. */
const getListingFeaturedPromoId: TypedDocumentNode<
  GetListingFeaturedPromoIdQuery,
  GetListingFeaturedPromoIdQueryVariables
> = gql`
  query getListingFeaturedPromoId($listingId: Int!, $promo: GetListingPromocodesInput!) {
    myPool(id: $listingId) {
      id
      featured_promo_code {
        feature_text
        id
        promo_code
      }
    }
    hostListingPromocodes(input: $promo) {
      ... on GetListingPromocodesResponse {
        promocodes {
          ...ListingPromocode
        }
      }
    }
  }
  ${listingPromocodeFragment}
`;

const featuredPromoVariables = (listingId: string) => ({
  listingId: Number(listingId),
  promo: { listingId },
});

export const qualifiesForFeaturing = ({ isExpired, isValid, canBeFeatured }: ListingPromocode) =>
  !isExpired && isValid && canBeFeatured;

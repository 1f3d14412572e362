import { useQuery } from '@/core/graphql/hooks';
import { getListingFeaturedPromoId } from './getListingFeaturedPromoId';

/** The code that a listing's guests are shown, if there is one. */
export function useFeaturedPromo(listingId: string) {
  const { data, loading } = useQuery(getListingFeaturedPromoId, {
    variables: { listingId: Number(listingId), promo: { listingId } },
    fetchPolicy: 'cache-and-network',
  });
  const featured = data?.myPool?.featured_promo_code;
  const answer = data?.hostListingPromocodes;
  const codes = answer?.__typename === 'GetListingPromocodesResponse' ? answer.promocodes : [];

  return {
    /** As it stands on the listing. */
    featured,
    promo: featured ? codes.find(({ id }) => id === String(featured.id)) : undefined,
    isUnknown: loading && !data,
  };
}

import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { featuredPromoVariables, getListingFeaturedPromoId } from './getListingFeaturedPromoId';
import { findSelectedListing } from './selectedListing';

/** The code that a listing's guests are shown, if there is one. */
export function useFeaturedPromo(listingId: string) {
  const { data, loading } = useQuery(getListingFeaturedPromoId, {
    variables: featuredPromoVariables(listingId),
    fetchPolicy: 'cache-and-network',
    // What opens from here loads the codes itself, and offers the retry.
    context: ownErrors.context,
  });
  const { featured_promo_code: featured } = (data ? data.myPool : findSelectedListing(listingId)) ?? {};
  const answer = data?.hostListingPromocodes;
  const codes = answer?.__typename === 'GetListingPromocodesResponse' ? answer.promocodes : [];

  return {
    /** As it stands on the listing. Until that is known, as the host's screens have it. */
    featured,
    /** Only while guests can use it. */
    promo: featured ? codes.find(({ id, isValid }) => id === String(featured.id) && isValid) : undefined,
    isUnknown: loading && !data,
  };
}

/*
 * Reads a listing's promo codes from the cache and the network, and hands the same `reload` to
 * `useOnReturn` and to the caller as `retry`.
 */
import type { ListingPromocodesQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { listingPromoCodesQuery } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/** A listing's codes: those known already at once, and then the latest. A failure leaves what is known. */
export function useLoadPromoCodes(listingId: string) {
  // `notifyOnNetworkStatusChange` makes `loading` true during a reload too, not just the first
  // read.
  const { data, previousData, loading, reload } = useQuery(listingPromoCodesQuery, {
    variables: { input: { listingId } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  useOnReturn(reload);

  // Undefined codes mean that none could be read; an empty list means that the listing has none.
  return { codes: readCodes(data) ?? readCodes(previousData), loading, retry: reload };
}

function readCodes(data: ListingPromocodesQuery | undefined) {
  const answer = data?.hostListingPromocodes;
  return answer?.__typename === 'GetListingPromocodesResponse' ? answer.promocodes : undefined;
}

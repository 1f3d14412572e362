import type {
  ServerOnboardingPricingTiersQuery,
  ServerOnboardingPricingTiersQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { serverOnboardingBasePriceV2 } from '@/domain/listing-pricing/serverOnboardingBasePriceV2';

/**
 * The price for the smallest groups: the current one, and the recommended range. The price list can change the current
 * one as well, so it is read again whenever the host comes back; `onReadAgain` hears when it is known.
 */
export function useBasePrice(listingId: string | number | undefined, onReadAgain: () => void) {
  const tiers = useQuery(serverOnboardingPricingTiers, {
    ...ownErrors,
    variables: { listingId: Number(listingId), listingIdString: `${listingId}` },
    skip: !listingId,
    notifyOnNetworkStatusChange: true,
  });
  useOnReturn(async () => {
    const answer = listingId && (await tiers.refetch().catch(() => undefined));
    if (answer && !answer.error) onReadAgain();
  });
  // If a refresh fails, the former data stays.
  const known = tiers.data ?? tiers.previousData;
  const tierId = known?.defaultAvailablePriceTiers[0]?.id;
  const advice = useFormQuery(serverOnboardingBasePriceV2, {
    variables: { basePriceInput: { listingId: `${listingId}`, tierId: tierId ?? 0 } },
    skip: !listingId || !tierId || !known?.poolPublic?.listingType?.name,
  });

  const answer = advice.data?.basePrice;
  const basePrice = answer?.__typename === 'GetBasePriceResponse' ? answer : undefined;
  const isLoading = tiers.loading || advice.loading;
  const storedPrice = known && (known.poolPublic?.currentPoolPrice?.hourly_price || null);

  return {
    tierId,
    basePrice,
    /** Null until the listing has one. */
    storedPrice,
    initialPrice: basePrice && (storedPrice ?? basePrice.targetPriceMajor),
    isLoading,
    retry: tierId ? advice.reload : tiers.reload,
  };
}

/** The base price applies to the first tier. */
const serverOnboardingPricingTiers: TypedDocumentNode<
  ServerOnboardingPricingTiersQuery,
  ServerOnboardingPricingTiersQueryVariables
> = gql`
  query serverOnboardingPricingTiers($listingId: Int!, $listingIdString: ID!) {
    poolPublic(id: $listingId) {
      id
      listingType {
        name
      }
      currentPoolPrice {
        id
        hourly_price
      }
    }
    defaultAvailablePriceTiers(listingId: $listingIdString) {
      id
      title
      minGuests: min_guests
      maxGuests: max_guests
      defaultPrice: default_price
    }
  }
`;

import { useEffect, useEffectEvent, useRef } from 'react';
import type {
  ServerOnboardingPricingTiersQuery,
  ServerOnboardingPricingTiersQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { serverOnboardingBasePriceV2 } from '@/domain/listing-pricing/serverOnboardingBasePriceV2';

/**
 * The price for the smallest groups: the current one, and the recommended range. `onReadAgain` hears when the host has
 * come back, and the current one is known anew.
 */
export function useBasePrice(listingId: string | number | undefined, onReadAgain: () => void) {
  const isFocused = useIsScreenFocused();
  const wasFocused = useRef(isFocused);
  const tiers = useQuery(serverOnboardingPricingTiers, {
    ...loadAnew,
    variables: { listingId: Number(listingId), listingIdString: `${listingId}` },
    skip: !listingId,
  });
  // If a refresh fails, the former data stays.
  const known = tiers.data ?? tiers.previousData;
  const tierId = known?.defaultAvailablePriceTiers[0]?.id;
  const advice = useQuery(serverOnboardingBasePriceV2, {
    ...loadAnew,
    variables: { basePriceInput: { listingId: `${listingId}`, tierId: tierId ?? 0 } },
    skip: !listingId || !tierId || !known?.poolPublic?.listingType?.name,
  });

  const readAgain = useEffectEvent(() =>
    tiers.refetch().then(
      ({ error }) => !error && onReadAgain(),
      () => {},
    ),
  );
  useEffect(() => {
    // Refreshes when the host comes back from the price list, which can change this price as well.
    if (isFocused && !wasFocused.current && listingId) void readAgain();
    wasFocused.current = isFocused;
  }, [isFocused, listingId]);

  const answer = (advice.data ?? advice.previousData)?.basePrice;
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
    retry() {
      const { refetch: ask } = tierId ? advice : tiers;
      void ask().catch(() => {});
    },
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

import { useEffect, useEffectEvent, useState } from 'react';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { getShownPriceTiers, type PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getListingDetailsForPricing } from '@/domain/listing-pricing/getListingDetailsForPricing';
import { defaultPriceTiers } from '@/domain/listing-pricing/priceDocuments';
import { PriceLinesSkeleton } from './PriceLinesSkeleton';
import { SetPrice } from './SetPrice';
import { Tier } from './Tier';

type Props = {
  listingId?: string | number;
  /** Empty until the tiers have loaded. */
  tierData: readonly PriceTier[];
  setTierData(tiers: PriceTier[]): void;
  setQueryLoading?(isLoading: boolean): void;
  /** By the tier's id. */
  errors?: Record<number, string>;
};

const NO_ERRORS = {};

/** What an hour costs each size of party. Its owner holds the list, and saves it. */
export function PricingRenderer({
  listingId,
  tierData,
  setTierData,
  setQueryLoading,
  errors = NO_ERRORS,
}: Props) {
  const details = useQuery(getListingDetailsForPricing, {
    ...loadAnew,
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const defaults = useQuery(defaultPriceTiers, {
    ...loadAnew,
    variables: { listingId: listingId ? `${listingId}` : undefined },
  });
  const listing = details.data?.myPool;
  const saved = listing?.currentPoolPrice?.price_tiers;
  const suggested = defaults.data?.defaultAvailablePriceTiers;
  const isLoading = details.loading || defaults.loading;
  // The suggested prices alone would take the place of the host's own.
  const isKnown = !isLoading && (!!listing || !listingId) && !!suggested?.length;

  const [edited, setEdited] = useState<Record<number, number>>({});
  const [selected, setSelected] = useState<PriceTier>();

  const rebuild = useEffectEvent(() => {
    if (!isKnown) return;
    const tiers = getShownPriceTiers(saved, suggested, listing?.max_guests);
    setTierData(
      tiers.map((tier) => ({ ...tier, hourly_price: edited[tier.price_tier_id] ?? tier.hourly_price })),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever the list is made of.
  useEffect(() => rebuild(), [isKnown, saved, suggested, listing?.max_guests]);

  useEffect(() => setQueryLoading?.(isLoading), [setQueryLoading, isLoading]);

  function setPrice({ price_tier_id: id }: PriceTier, hourly_price: number) {
    setEdited({ ...edited, [id]: hourly_price });
    setTierData(tierData.map((tier) => (tier.price_tier_id === id ? { ...tier, hourly_price } : tier)));
  }

  if (tierData.length === 0) {
    if (isLoading || isKnown) return <PriceLinesSkeleton count={4} />;
    const retry = () => {
      if (!listing && listingId) void details.refetch().catch(() => {});
      void defaults.refetch().catch(() => {});
    };
    return <LoadFailure message="We couldn't load your prices." onRetry={retry} />;
  }

  const countryCode = listing?.country_code;
  return (
    <>
      {tierData.map((tier) => (
        <Tier
          key={tier.price_tier_id}
          item={tier}
          listingId={listingId}
          countryCode={countryCode}
          error={errors[tier.price_tier_id]}
          onSelect={() => setSelected(tier)}
        />
      ))}
      {selected && (
        <SetPrice
          item={selected}
          listingId={listingId}
          countryCode={countryCode}
          onSave={(price) => setPrice(selected, price)}
          close={() => setSelected(undefined)}
        />
      )}
    </>
  );
}

import { useEffect, useState } from 'react';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { usePriceList } from '@/domain/listing-pricing/usePriceList';
import { PriceLinesSkeleton } from './PriceLinesSkeleton';
import { SetPrice } from './SetPrice';
import { Tier } from './Tier';

type Props = {
  listingId?: string | number;
  /** Guests can book it already, so its host must see which prices are only suggested. */
  isLive?: boolean;
  /** Empty until the tiers have loaded. */
  tierData: readonly PriceTier[];
  setTierData(tiers: PriceTier[]): void;
  setQueryLoading?(isLoading: boolean): void;
  /** Hears whether the host has changed a price, or is about to. */
  onTouch?(isTouched: boolean): void;
  /** By the tier's id. */
  errors?: Record<number, string>;
};

const NO_ERRORS = {};

/** What an hour costs each size of party. Its owner is handed the list, and saves it. */
export function PricingRenderer({
  listingId,
  isLive,
  tierData,
  setTierData,
  setQueryLoading,
  onTouch,
  errors = NO_ERRORS,
}: Props) {
  const { tiers, hasChanged, countryCode, setPrice, isLoading, retry } = usePriceList(listingId);
  const [selected, setSelected] = useState<PriceTier>();

  useEffect(() => setTierData(tiers), [setTierData, tiers]);
  useEffect(() => setQueryLoading?.(isLoading), [setQueryLoading, isLoading]);
  const isTouched = hasChanged || !!selected;
  useEffect(() => onTouch?.(isTouched), [onTouch, isTouched]);

  if (tierData.length === 0) {
    if (isLoading || tiers.length > 0) return <PriceLinesSkeleton count={4} />;
    return <LoadFailure message="We couldn't load your prices." onRetry={retry} />;
  }

  return (
    <>
      {tierData.map((tier) => (
        <Tier
          key={tier.price_tier_id}
          item={tier}
          listingId={listingId}
          countryCode={countryCode}
          isLive={isLive}
          error={errors[tier.price_tier_id]}
          onSelect={() => setSelected(tier)}
        />
      ))}
      {selected && (
        <SetPrice
          item={selected}
          listingId={listingId}
          countryCode={countryCode}
          onSave={(price) => setPrice(selected.price_tier_id, price)}
          close={() => setSelected(undefined)}
        />
      )}
    </>
  );
}

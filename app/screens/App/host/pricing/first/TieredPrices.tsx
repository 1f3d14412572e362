/*
 * Edits and saves the hourly price of each guest tier. PricingRenderer fills the tiers and reports
 * its loading state through the setters it is given, and the same array is then validated, sent
 * and tracked. A separate query adds the listing type and country to the tracking event.
 */
import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { PricingRenderer } from '@/domain/listing-pricing/editors/PricingRenderer';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { saveListingPriceTier } from '@/domain/listing-pricing/priceDocuments';
import { validatePricing } from '@/domain/listing-pricing/validatePricing';
import { getListingDetailsForTieredPricesScreen } from './listingDetailDocuments';
import type { PriceEditorProps } from './PriceRoutes';
import { PricesForm } from './PricesForm';
import { usePriceSave } from './usePriceSave';

/** An hourly price for each size of party. */
export function TieredPrices({ listingId, enteredFrom, onDone }: PriceEditorProps) {
  const id = Number(listingId);
  const [tiers, setTiers] = useState<PriceTier[]>([]);
  // True from the start, because an empty array counts as a failed load once this is false.
  const [isLoading, setIsLoading] = useState(true);
  // Tracking reads this with optional access, so a slow or failed answer doesn't block saving.
  const { data } = useQuery(getListingDetailsForTieredPricesScreen, { ...ownErrors, variables: { id } });
  const [saveTiers] = useRepeatableMutation(saveListingPriceTier);
  // An object keyed by problem: no keys means that the tiers can be saved.
  const errors = validatePricing(tiers);

  const [save, saving] = usePriceSave({
    listingId,
    onDone,
    // Maps the tiers down to the two fields that the mutation is given.
    send: () =>
      saveTiers({
        variables: {
          data: {
            pool_id: id,
            tiers: tiers.map(({ hourly_price, price_tier_id }) => ({ hourly_price, price_tier_id })),
          },
        },
      }),
    track: () =>
      trackListingPricing({
        pricingStructure: 'TieredPricing',
        enteredFrom,
        listingId,
        listingType: data?.poolPublic?.listingType.name,
        countryCode: data?.poolPublic?.country_code,
        tiers,
      }),
  });

  // An empty array disables saving, so a listing's tiers can't be overwritten with none.
  return (
    <PricesForm
      hasFailed={!isLoading && tiers.length === 0}
      disabled={tiers.length === 0 || Object.keys(errors).length > 0}
      saving={saving}
      onSave={save}
    >
      <PricingRenderer
        listingId={listingId}
        tierData={tiers}
        setTierData={setTiers}
        setQueryLoading={setIsLoading}
        errors={errors}
      />
    </PricesForm>
  );
}

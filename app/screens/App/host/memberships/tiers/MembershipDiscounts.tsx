/*
 * Shows a row for each size of bundle, with its tick, discount and price. The ticks and discounts
 * belong to the caller: a press in a row goes up through onToggle or onDiscount and comes back as
 * new props. The prices are looked up here, from the listing's basics and the tier previews. Where
 * either lookup fails, one message with a retry stands below the rows, which stay usable.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { useListingBasics } from '@/domain/hosting/selected-listing/useListingBasics';
import { BUNDLE_HOURS, type BundleHours, type HourBundle } from '@/domain/passes/host/hourBundles';
import { MembershipSetup } from './MembershipSetup';
import type { TierDiscounts } from './tierDiscounts';
import { useTierPreviews } from './useTierPreviews';

/**
 * Both callbacks name the tier by its hours. The percentage in onDiscount is the one picked for
 * that tier; what it does to the others is up to the caller.
 */
type Props = {
  selected: readonly BundleHours[];
  discounts: TierDiscounts;
  onToggle(hours: BundleHours): void;
  onDiscount(hours: BundleHours, percent: number): void;
  /** As they are stored by now. */
  bundles?: readonly HourBundle[];
  listingID: number;
};

/** The tiers that a host can sell: which of them, and at what price. */
export function MembershipDiscounts({
  selected,
  discounts,
  onToggle,
  onDiscount,
  bundles,
  listingID,
}: Props) {
  // The country code decides how a price is formatted. Until it is there, the rows get no info and
  // show a placeholder, rather than an amount in a currency that may be wrong.
  const basics = useListingBasics(listingID);
  const { listingType, countryCode } = basics;
  // The stored bundles let a tier that is on sale keep its own price when the query for offered
  // passes has none for it.
  const { previewOf, hasFailed, retry } = useTierPreviews(listingID, bundles);

  return (
    <View style={styles.tiers}>
      {BUNDLE_HOURS.map((hours) => (
        <MembershipSetup
          key={hours}
          hours={hours}
          discountPercent={discounts[hours]}
          isSelected={selected.includes(hours)}
          info={countryCode ? previewOf(hours) : undefined}
          listingType={listingType}
          countryCode={countryCode}
          onSelect={onToggle}
          onChange={(percent) => onDiscount(hours, percent)}
        />
      ))}
      {(hasFailed || basics.hasFailed) && (
        <LoadFailure
          message="Your listing’s price did not load."
          onRetry={() => {
            // Only the lookup that failed is repeated. Both can have failed at once, so these are
            // two separate checks and not an either-or.
            if (hasFailed) retry();
            if (basics.hasFailed) basics.retry();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tiers: { gap: 12 } });

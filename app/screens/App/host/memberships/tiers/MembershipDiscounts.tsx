import { type RefObject, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components';
import { useListingBasics } from '@/domain/hosting/selected-listing/useListingBasics';
import { BUNDLE_HOURS, type BundleHours, type HourBundle } from '@/domain/passes/host/hourBundles';
import { MembershipSetup } from './MembershipSetup';
import { changeDiscount, DEFAULT_MEMBERSHIP_DISCOUNTS, type TierDiscounts } from './tierDiscounts';
import { useTierPreviews } from './useTierPreviews';

type Props = {
  /** These two hold what the host has chosen by now, for whoever saves it. */
  selectedDiscountsRef: RefObject<readonly BundleHours[]>;
  discountsRef: RefObject<TierDiscounts>;
  initialDiscounts?: Partial<TierDiscounts>;
  /** All of them by default. */
  initialHours?: readonly BundleHours[];
  /** As they are stored by now. */
  bundles?: readonly HourBundle[];
  listingID: number;
};

/** The tiers that a host can sell: which of them, and at what price. */
export function MembershipDiscounts({
  selectedDiscountsRef,
  discountsRef,
  initialDiscounts,
  initialHours = BUNDLE_HOURS,
  bundles,
  listingID,
}: Props) {
  const [discounts, setDiscounts] = useState({ ...DEFAULT_MEMBERSHIP_DISCOUNTS, ...initialDiscounts });
  const [selected, setSelected] = useState(initialHours);
  useEffect(() => {
    discountsRef.current = discounts;
    selectedDiscountsRef.current = selected;
  }, [discounts, discountsRef, selected, selectedDiscountsRef]);

  const basics = useListingBasics(listingID);
  const { listingType, countryCode } = basics;
  const { previewOf, hasFailed, retry } = useTierPreviews(listingID, bundles);
  const toggle = (hours: BundleHours) =>
    setSelected((now) => (now.includes(hours) ? now.filter((each) => each !== hours) : [...now, hours]));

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
          onSelect={toggle}
          onChange={(percent) => setDiscounts((now) => changeDiscount(now, hours, percent))}
        />
      ))}
      {(hasFailed || basics.hasFailed) && (
        <LoadFailure
          message="Your listing’s price did not load."
          onRetry={() => {
            if (hasFailed) retry();
            if (basics.hasFailed) basics.retry();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tiers: { gap: 12 } });

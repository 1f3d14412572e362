/*
 * Lays the listing's same-day offer over the pictures, taking the offer and the partnership flag
 * from the listing context. Dismissal is kept in component state, so it lasts while this instance
 * stays mounted, and a fresh mount shows the offer again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { SameDayFloatingSmartPricingBanner } from '@/domain/pricing/smart/SameDayFloatingSmartPricingBanner';
import { SmartPricingBannerTestIds } from '@/domain/pricing/smart/SmartPricingBannerTestIds';

const HEADER_BUTTONS = moderateScale(40);

/** Today's offer, over the top of the pictures. It stays away once dismissed. */
export function ListingSameDayFloatingBanner() {
  const { sameDayPricing, isPartnershipListing } = ListingDetailContext.useListingDetailContext();
  const insets = useSafeAreaInsets();
  const [isDismissed, setIsDismissed] = useState(false);
  // The hooks stand above this return so that their order is the same on every render.
  if (isDismissed || isPartnershipListing || !sameDayPricing) return null;

  // Safe area inset, small gap, button height and medium gap add up, so the banner starts below
  // the header's buttons rather than over them.
  const top = insets.top + verticalSpacing.small + HEADER_BUTTONS + verticalSpacing.medium;
  return (
    <View style={[styles.overlay, { top }]}>
      <SameDayFloatingSmartPricingBanner
        testID={SmartPricingBannerTestIds.listingSameDayFloating}
        pricing={sameDayPricing}
        onDismiss={() => setIsDismissed(true)}
      />
    </View>
  );
}

/**
 * With `box-none` the overlay takes no touches itself, while the banner inside it still does.
 */
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: horizontalSpacing.medium,
    right: horizontalSpacing.medium,
    zIndex: 20,
    pointerEvents: 'box-none',
  },
});

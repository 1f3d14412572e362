/*
 * Turns one price tier into a PriceLine named after its party size, with an edit button that
 * reports the press and then calls onSelect.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PriceTier } from '@/domain/listing-pricing/generatePriceTiers';
import { getGuestString } from '@/domain/listing-pricing/guestTexts';
import { PriceLine } from './PriceLine';

type Props = {
  item: PriceTier;
  listingId?: string | number;
  countryCode?: string;
  /**
   * A suggested price is marked only on a live listing; elsewhere the mark is left out even if the
   * tier has it.
   */
  isLive?: boolean;
  error?: string;
  onSelect(): void;
};

export function Tier({ item, listingId, countryCode, isLive, error, onSelect }: Props) {
  const guests = getGuestString(item.min_guests, item.max_guests);

  function edit() {
    SegmentService.client?.hostTieredPricingPressedAdjustGroupPrice({ listingId });
    onSelect();
  }

  return (
    <PriceLine
      label={guests}
      price={item.hourly_price}
      per="hr"
      countryCode={countryCode}
      isSuggested={isLive && item.isSuggested}
      error={error}
      edit={{ accessibilityLabel: `Edit the price for ${guests.toLowerCase()}`, onPress: edit }}
    />
  );
}

/*
 * Decides the text of the pass pill by ruling out cases in order: no coverage, an amenity outside
 * the pass, one that is wholly free, and last one that is free for the included minutes.
 */
import { PriceTypeEnum } from '@/core/enums/listing';
import { PassPricingStatus } from '@/core/enums/passes';
import type { PassCoverage } from '@/domain/passes/booking/useGuestPassPricing';
import { textForLength } from '@/domain/passes/terms/passTexts';

type Coverage = Pick<PassCoverage, 'status' | 'includedPaidPremiumAmenityIds' | 'includedMinutes'> & {
  hostPass?: { passAmenities: readonly (string | number)[] | null };
};

/** What the pass that pays for a booking makes free of a booked amenity. */
export function getPassPillText(
  { id, price_type }: { id: string; price_type: string },
  coverage: Coverage | undefined,
) {
  // Ids may be numbers or strings, so they are compared as strings; a missing list holds nothing.
  const holds = (ids?: readonly (string | number)[] | null) => ids?.some((each) => String(each) === id);
  if (!coverage || coverage.status === PassPricingStatus.NotCovered) return undefined;
  const { hostPass, includedPaidPremiumAmenityIds, includedMinutes } = coverage;
  if (!holds(hostPass?.passAmenities)) return undefined;
  if (price_type === PriceTypeEnum.Flat || holds(includedPaidPremiumAmenityIds)) return 'Free with Pass';
  // With 90 included minutes this reads "Free for 1.5 hours with Pass"; with 0 there is no pill.
  return includedMinutes > 0 ? `Free for ${textForLength(includedMinutes)} with Pass` : undefined;
}

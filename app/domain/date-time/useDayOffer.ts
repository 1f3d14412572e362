import { useState } from 'react';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';

type Offer = ParsedSmartPricingDisplay | null;

/**
 * What a day's times are offered for. The prices are asked for anew with each hour and day that is chosen; until they
 * come the last offer stays, or the times under it would jump away from the finger.
 */
export function useDayOffer(offer: Offer | undefined, day: string | undefined, isDayLoading: boolean) {
  const [last, setLast] = useState({ offer, day });
  if (offer && (day !== last.day || offer.description !== last.offer?.description)) setLast({ offer, day });
  return offer ?? (isDayLoading || day === last.day ? last.offer : undefined);
}

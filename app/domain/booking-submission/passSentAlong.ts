import { chosenOf } from '@/domain/bookings/chosenAmenities';
import type { CheckoutChoices } from './Submission';

/**
 * The pass that the booking is sent with. The guest cannot always take off one that no longer covers it, and the server
 * refuses that. Where a code leaves nothing of the rent, the pass can still bring extras; if it brings none, its hours
 * are spared.
 */
export function passSentAlong({
  selectedPass,
  pricing,
  amenities,
}: Pick<CheckoutChoices, 'amenities' | 'pricing' | 'selectedPass'>) {
  if (!pricing) return selectedPass;
  const { passDiscountAmount } = pricing;
  const brought = selectedPass?.pass.passAmenities;
  const bringsExtras =
    passDiscountAmount !== undefined &&
    chosenOf(amenities).some(({ id, price_amount }) => !!price_amount && (!brought || brought.includes(id)));
  return passDiscountAmount || bringsExtras ? selectedPass : undefined;
}

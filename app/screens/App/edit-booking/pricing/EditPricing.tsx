import { Text } from 'korvane';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';

/** What the edits that are not sent yet do to the money. */
export function EditPricing() {
  const { difference } = useGetGuestPriceDifference();
  return difference ? <Text>{difference}</Text> : null;
}

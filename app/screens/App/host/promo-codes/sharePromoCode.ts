/*
 * Builds the text that offers a code, and hands a finished message to the phone's share sheet.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { systemAlert } from '@/platform/systemAlert';

type Options = { listingId: string; message: string };

export const describeOffer = ({ name, discountPercent }: ListingPromocode, link: string) =>
  `Use code ${name} to get ${discountPercent}% off my listing on Lagunex! ${link}`;

/** Offers the message to the phone's other apps. Closing their sheet again is no failure. */
export async function sharePromoCode(promo: ListingPromocode, { listingId, message }: Options) {
  // Reported before the sheet opens, so a press counts even if the host then closes the sheet.
  SegmentService.client?.hostPressedToSharePromoCode({
    currentRedemption: promo.redemptionCount,
    listingId,
    promoCodeName: promo.name,
  });
  const result = await openNativeShareSheet({ message });
  // A failure is shown only if it brings a message; one without a message passes silently.
  if (result && !result.success && result.message) systemAlert.show('', result.message);
}

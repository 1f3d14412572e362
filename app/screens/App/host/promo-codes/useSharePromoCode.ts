import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { openNativeShareSheet } from '@/core/share/openNativeShareSheet';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { useListingShareUrl } from '@/domain/hosting/sharing/useListingShareUrl';
import { systemAlert } from '@/platform/systemAlert';

const describeOffer = ({ name, discountPercent }: ListingPromocode, link: string) =>
  `Use code ${name} to get ${discountPercent}% off my listing on Lagunex! ${link}`;

/**
 * Offers a code and its listing's link to the phone's other apps, unless the host has gone elsewhere before the link is
 * known. Closing their sheet again is no failure.
 */
export function useSharePromoCode(listingId: string) {
  const { askUrl } = useListingShareUrl({ listingId });

  return useSubmit(
    async (isInFront, promo: ListingPromocode, describe: typeof describeOffer = describeOffer) => {
      SegmentService.client?.hostPressedToSharePromoCode({
        currentRedemption: promo.redemptionCount,
        listingId,
        promoCodeName: promo.name,
      });
      const link = await askUrl();
      if (!link || !isInFront()) return;
      const result = await openNativeShareSheet({ message: describe(promo, link) });
      if (result && !result.success && result.message) systemAlert.show('', result.message);
    },
  );
}

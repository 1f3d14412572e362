/*
 * Puts a code on a listing in three steps: the former code is taken off, the new one is activated,
 * and the result is noted in analytics and in the store. `feature` leaves the text in a ref and
 * starts the submit, which reads it from there.
 */
import { useRef, useState } from 'react';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  activateFeaturedPromoCode,
  type ListingPromocode,
} from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { refreshHostListing } from '@/domain/hosting/refreshHostListing';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { findSelectedListing, trackedListingType } from './selectedListing';
import { useStopFeaturing } from './useStopFeaturing';

type Options = {
  promo: ListingPromocode;
  listingId: string;
  isNewPromo: boolean;
  onFeatured(): void;
};

/** Shows a code on its listing, with the host's message or without one, in place of the code before. */
export function useFeaturePromoCode({ promo, listingId, isNewPromo, onFeatured }: Options) {
  const client = useApolloClient();
  const stopFeaturing = useStopFeaturing(listingId);
  const [activate] = useRepeatableMutation(activateFeaturedPromoCode);
  // A ref and not state, since `submit` runs in the same tick and would still see the old state.
  const message = useRef<string>(undefined);
  const [isSkipping, setIsSkipping] = useState(false);

  const [submit, isRunning] = useSubmit(async (isInFront) => {
    const featureText = message.current;
    // Undefined means that the host skipped the message. An empty string would count as a message.
    setIsSkipping(featureText === undefined);

    const former = findSelectedListing(listingId)?.featured_promo_code;
    // The server would replace a code that it refuses to take off.
    const removal = former && (await stopFeaturing(former.id));
    if (removal?.error && tellRefusal(removal)) return;

    const answer = await activate({ variables: { input: { promoCodeId: promo.id, featureText } } });
    // Not awaited, and started even after a refusal, because the former code may be gone by then.
    void refreshHostListing(client, listingId);
    // A refused code must be neither reported as added nor written to the store.
    if (tellRefusal(answer)) return;

    SegmentService.client?.hostAddedPromotionToListing({
      isNew: isNewPromo,
      expireDate: new Date(promo.expirationDate).toISOString(),
      amountOff: promo.discountPercent,
      listingId,
      globalListingType: trackedListingType(listingId),
      maxRedemption: promo.maxRedemptions,
      promocodeId: Number(promo.id),
      promoCodeName: promo.name,
    });
    // Checked again after the waiting, as the host may have selected another listing, whose record
    // would be overwritten.
    if (findSelectedListing(listingId))
      hostAnalyticsStore.getState().setFeaturedPromo({
        __typename: 'FeaturedPromoCode',
        id: promo.id,
        promo_code: promo.name,
        feature_text: featureText ?? null,
      });
    // The code is featured either way, but a host who has moved on is not pulled along.
    if (isInFront()) onFeatured();
  });

  return {
    feature(text?: string) {
      message.current = text;
      submit();
    },
    isRunning,
    isSkipping,
  };
}

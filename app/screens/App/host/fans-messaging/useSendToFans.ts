/*
 * Builds the submit handler that sends a message with a promo code to the chosen groups of fans.
 * The groups are read from the store at the moment of sending, the rest comes from the arguments.
 * Analytics go first, then the mutation and the session check; a refusal ends in a toast, while a
 * success shows its toast, may move on to marketing and clears the store last.
 */
import { parseISO } from 'date-fns';
import { useSubmit } from '@/components';
import { toLocalIsoTime } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useAbandonCartSettings } from '@/domain/hosting/abandon-cart/useAbandonCartSettings';
import { fansStoreStore } from '@/domain/hosting/fans/fansStore';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import type { FanCounts } from './getFans';
import sendGroupMessageMutation from './sendGroupMessageMutation';

const REFUSED = 'SEND_GROUP_MESSAGE_ERROR';

type Draft = {
  listingId: string;
  fans: FanCounts | null | undefined;
  promo: ListingPromocode | undefined;
  message: string;
};

/** Sends a message to the chosen fans of a listing, and leaves for its marketing. */
export function useSendToFans({ listingId, fans, promo, message }: Draft) {
  const { currentSettings } = useAbandonCartSettings({ listingId });
  const [send] = useMutation(sendGroupMessageMutation, ownErrors);

  return useSubmit(async (isInFront) => {
    if (!promo) return;
    const { guestTypes, reset } = fansStoreStore.getState();
    SegmentService.client?.fansComposeMessageCTAPressed({
      discountPercentage: promo.discountPercent,
      groupTypes: guestTypes,
      promoCode: promo.name,
      displayedNumberOfFans: fans?.total_fans,
      messageBlurb: message,
      promoCodeExpireDate: toLocalIsoTime(parseISO(promo.expirationDate)),
    });

    const data = { pool_id: listingId, promo_code_id: promo.id, message, group_types: guestTypes };
    // Begins before the request, so that a sign-out during the wait is noticed. The answer is then
    // dropped without toast, navigation or reset.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data } });
    if (hasSignedOut()) return;
    const result = answer.data?.sendGroupMessage;
    const isWinningBack = !!currentSettings?.isActive;
    const position = isWinningBack ? 'bottom' : 'top';
    // A missing result, or a refusal without a message, goes to tellRefusal. Either kind of
    // refusal returns before the reset, so the chosen groups remain for another try.
    if (!result || (result.status === REFUSED && !result.message)) return void tellRefusal(answer);
    if (result.status === REFUSED)
      return showToast({ type: ToastTypes.API_ERROR, text1: result.message ?? '', position });

    if (!isWinningBack) sheetsStore.getState().setShowAbandonCartPrompt(true);
    // Adds up the chosen groups: counts of 12 and 3 give 15, and a group without a count adds 0.
    const total = guestTypes.reduce((sum, group) => sum + (fans?.[group] ?? 0), 0);
    showToast({ type: ToastTypes.FANS_SUCCESS, position, props: { total } });
    if (isInFront()) await openMarketingTab(listingId);
    // Not before: this step shows what is cleared. Whoever went back may have begun another message meanwhile.
    if (fansStoreStore.getState().guestTypes === guestTypes) reset();
  });
}

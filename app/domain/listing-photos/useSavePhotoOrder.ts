/*
 * Gives a function that sends the order of a listing's photos and resolves to whether the caller
 * may go on. It first lets the uploads settle, then reads the images from the shared store, sends
 * their order and weighs the answer. The session is watched from the start and checked after both
 * waits, so a host who signs out meanwhile gets false without a message.
 */
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { showError } from '@/core/toast/showError';
import { tellRefusal, UNANSWERED } from '@/core/toast/tellRefusal';
import { getImageOrder } from './listingImages';
import { imagesOf } from './listingImagesStore';
import { setImageOrder } from './listingPhotoDocuments';
import type { useListingImages } from './useListingImages';

type Options = {
  listingId: string | number | undefined;
  /**
   * Only these two are used, so a caller need not hand over the whole hook result.
   */
  photos: Pick<ReturnType<typeof useListingImages>, 'renewImages' | 'settleUploads'>;
};

/** False where the server has not taken the order, and the host has read so. */
export function useSavePhotoOrder({ listingId, photos }: Options) {
  const [send] = useRepeatableMutation(setImageOrder);

  return async () => {
    // Must come before the first wait, or a sign-out during it would go unnoticed.
    const hasSignedOut = watchSession();
    const isSettled = await photos.settleUploads();
    if (hasSignedOut()) return false;
    if (!isSettled) {
      showError(UNANSWERED);
      return false;
    }
    // Read after the wait and from the store, since a list captured at drawing could be older than
    // the settled uploads.
    const order = getImageOrder(imagesOf(listingId));
    // With nothing to send, the step counts as saved.
    if (listingId === undefined || order.length === 0) return true;

    const answer = await send({ variables: { data: { listingId: String(listingId), order } } });
    if (hasSignedOut()) return false;
    if (answer.error) {
      tellRefusal(answer, { words: 'Error uploading image, try with another one' });
      Logger.ddReport({
        name: 'Photo order',
        message: 'The order of the photos could not be saved',
        stacktrace: toLogJson(answer.error),
      });
      return false;
    }
    // An answer without an error can still be a refusal, so both are checked.
    const isRefused = tellRefusal(answer, { doneType: 'SetImageOrderResponse' });
    // A photo has been removed elsewhere: without the server's list, no order could be saved any more.
    if (isRefused) photos.renewImages();
    return !isRefused;
  };
}

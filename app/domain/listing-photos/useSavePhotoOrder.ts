import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { forgetUploadIndexes, getImageOrder, type ListingImageItem } from './listingImages';
import { listingImagesStore } from './listingImagesStore';
import { setImageOrder } from './listingPhotoDocuments';

type Options = {
  listingId: string | number | undefined;
  images: ListingImageItem[];
  /** Called when a photo has been removed elsewhere: without the server's list, no order could be saved any more. */
  onPhotosGone(): void;
};

/** False where the server has not taken the order, and the host has read so. */
export function useSavePhotoOrder({ listingId, images, onPhotosGone }: Options) {
  const [send] = useRepeatableMutation(setImageOrder);

  return async () => {
    const order = getImageOrder(images);
    if (listingId === undefined || order.length === 0) return true;

    listingImagesStore.getState().change(listingId, forgetUploadIndexes);
    const hasSignedOut = watchSession();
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
    const isRefused = tellRefusal(answer, { doneType: 'SetImageOrderResponse' });
    if (isRefused) onPhotosGone();
    return !isRefused;
  };
}

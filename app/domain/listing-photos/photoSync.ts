import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { holdRestart } from '@/core/updates/restartHold';
import {
  applyUploadSuccess,
  getNextUploadIndex,
  ImageStatus,
  isExisting,
  type ListingImageItem,
  mergeServerPhotosWithInFlight,
  orderLike,
  storedIdOf,
} from './listingImages';
import { imagesOf, listingImagesStore } from './listingImagesStore';
import {
  deletePhoto,
  getUploadErrorToastMessage,
  isMaxImagesUploadError,
  type StoredPhoto,
  uploadPhoto,
} from './listingMedia';
import { listingPhotos } from './listingPhotoDocuments';

/** The listing whose photos are edited, and how its owner shows them. */
export type EditedListing = {
  listingId: string | number;
  fromOnboarding: boolean;
  mapUrl(url: string): string;
  onImageSuccess?(): void;
  onImageRemoved?(): void;
};

const store = () => listingImagesStore.getState();

let localIds = 0;

/** Takes over the server's list. False where there was no answer, and then nothing has changed. */
export async function loadPhotos({ listingId, mapUrl }: EditedListing, keepsOrder = false): Promise<boolean> {
  const hasSignedOut = watchSession();
  for (;;) {
    const before = store();
    const { client } = clientRef;
    // The cache knows photos by their addresses, and would make one of two equal pictures.
    const answer =
      client && (await askServer(client, listingPhotos, { listingId: Number(listingId) }, 'no-cache'));
    if (!answer?.poolPublic || hasSignedOut()) return false;
    // The answer may lack a photo that was stored meanwhile, or still hold one that was removed.
    if (before !== store()) continue;

    const photos = answer.poolPublic.images.filter(
      ({ id, playback_url }) => !playback_url && !before.removedIds.includes(String(id)),
    );
    store().change(listingId, (images) => {
      const merged = mergeServerPhotosWithInFlight(photos, images, mapUrl);
      return keepsOrder ? orderLike(images, merged) : merged;
    });
    return true;
  }
}

/** Loads the photos while the host is editing them, and keeps the order on the screen, which may not be saved yet. */
export const renewPhotos = (listing: EditedListing) => loadPhotos(listing, true);

export function addPhoto(listing: EditedListing, uri: string, mimeType: string) {
  localIds += 1;
  void sendPhoto(listing, {
    id: `local_photo_id${localIds}`,
    status: ImageStatus.Uploading,
    uri,
    mimeType,
    uploadIndex: getNextUploadIndex(imagesOf(listing.listingId)),
  });
}

export function retryPhoto(listing: EditedListing, image: ListingImageItem) {
  if (image.status !== ImageStatus.Failed) return;
  void sendPhoto(listing, {
    ...image,
    status: ImageStatus.Uploading,
    uploadIndex: getNextUploadIndex(imagesOf(listing.listingId)),
  });
}

/** The photo is gone at once. If the server keeps it, the host reads so, and sees it again. */
export async function removePhoto(listing: EditedListing, image: ListingImageItem) {
  const { listingId } = listing;
  const place = imagesOf(listingId).indexOf(image);
  dropImage(listingId, image);
  if (isExisting(image)) await deleteStored(listing, image, place);
  else store().markRemoved(image.id);
}

async function sendPhoto(listing: EditedListing, image: ListingImageItem) {
  const { listingId, fromOnboarding, mapUrl, onImageSuccess } = listing;
  const hasSignedOut = watchSession();
  const isRemoved = (id = image.id) => store().removedIds.includes(id);
  putImage(listingId, image);

  // The phone's picker has just led back to the app, which is when it looks for updates.
  const letRestart = holdRestart();
  let stored: StoredPhoto;
  try {
    stored = await uploadPhoto({
      imageFileURI: image.uri,
      imageFileMIMEType: image.mimeType ?? 'image/jpeg',
      listingId,
      index: image.uploadIndex ?? 0,
      fromOnboarding,
    });
  } catch (error) {
    if (!hasSignedOut() && !isRemoved()) await takeFailure(listing, image, error);
    return;
  } finally {
    letRestart();
  }

  const storedId = String(stored.id);
  // The server's list may have shown it already, and the host removed it there.
  if (hasSignedOut() || isRemoved(storedId)) return;
  if (isRemoved()) {
    await deleteStored(listing, { ...image, id: storedId, status: ImageStatus.Existing });
    return;
  }
  const shown = { ...stored, url: stored.url && mapUrl(stored.url) };
  store().change(listingId, (images) => applyUploadSuccess(images, image.id, shown));
  onImageSuccess?.();
}

async function takeFailure(listing: EditedListing, image: ListingImageItem, error: unknown) {
  showError(getUploadErrorToastMessage(error));
  if (!isMaxImagesUploadError(error)) {
    putImage(listing.listingId, { ...image, status: ImageStatus.Failed });
    return;
  }
  dropImage(listing.listingId, image);
  await renewPhotos(listing);
}

async function deleteStored(
  listing: EditedListing,
  image: ListingImageItem,
  place = Number.POSITIVE_INFINITY,
) {
  const { listingId } = listing;
  const imageId = storedIdOf(image);
  const hasSignedOut = watchSession();
  store().markRemoved(imageId);
  try {
    await deletePhoto({ listingId, imageId });
    if (!hasSignedOut()) listing.onImageRemoved?.();
  } catch (error) {
    if (hasSignedOut()) return;
    store().unmarkRemoved(imageId);
    // Put back by hand, because without a connection the server's list won't do it.
    store().change(listingId, (images) => [...images.slice(0, place), image, ...images.slice(place)]);
    showError(getUploadErrorToastMessage(error));
    await renewPhotos(listing);
  }
}

/** Replaces the photo, or adds it at the end: loading the server's list may have dropped it. */
const putImage = (listingId: string | number, image: ListingImageItem) =>
  store().change(listingId, (images) =>
    images.some(({ id }) => id === image.id)
      ? images.map((other) => (other.id === image.id ? image : other))
      : [...images, image],
  );

const dropImage = (listingId: string | number, image: ListingImageItem) =>
  store().change(listingId, (images) => images.filter(({ id }) => id !== image.id));

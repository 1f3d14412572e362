import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { holdRestart } from '@/core/updates/restartHold';
import {
  applyUploadSuccess,
  forgetUploadIndexes,
  getNextUploadIndex,
  ImageStatus,
  isExisting,
  isFailed,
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
const lastPlaceOf = (listingId: string | number) => store().lastPlaces[listingId] ?? -1;
const raiseLastPlace = (listingId: string | number, ...places: number[]) =>
  store().setLastPlace(listingId, Math.max(lastPlaceOf(listingId), ...places));
const isRemoved = (id: string) => store().removedIds.includes(id);

let localIds = 0;

/** Takes over the server's list. False where there was no answer, and then nothing has changed. */
export async function loadPhotos(listing: EditedListing, keepsOrder = () => false): Promise<boolean> {
  const { listingId, mapUrl, onImageSuccess } = listing;
  const hasSignedOut = watchSession();
  const listStored = () => imagesOf(listingId).filter(isExisting).map(storedIdOf).join();
  for (;;) {
    const before = listStored();
    const { client } = clientRef;
    // The cache knows photos by their addresses, and would make one of two equal pictures.
    const answer =
      client && (await askServer(client, listingPhotos, { listingId: Number(listingId) }, 'no-cache'));
    if (!answer?.poolPublic || hasSignedOut()) return false;
    // The answer may lack a photo that was stored meanwhile.
    if (before !== listStored()) continue;

    const stored = answer.poolPublic.images;
    const photos = stored.filter(({ id, playback_url }) => !playback_url && !isRemoved(String(id)));
    const images = imagesOf(listingId);
    const merged = mergeServerPhotosWithInFlight(photos, images, mapUrl);
    // What is not stored yet has its place on the screen alone.
    const isKept = keepsOrder() || !images.every(isExisting);
    store().change(listingId, isKept ? orderLike(images, merged) : merged);
    raiseLastPlace(listingId, ...stored.map(({ index }) => index ?? -1));
    // What still uploads is told by its upload.
    for (const image of images) if (isFailed(image) && !merged.includes(image)) onImageSuccess?.();
    return true;
  }
}

/** Loads the photos while the host is editing them, and keeps the order on the screen, which may not be saved yet. */
export const renewPhotos = (listing: EditedListing) => loadPhotos(listing, () => true);

/**
 * Call it before the server numbers its photos anew: what has got no answer may be stored all the same, which only its
 * place tells. False where the server could not be asked.
 */
export async function settleUploads(listing: EditedListing): Promise<boolean> {
  const isOpen = (image: ListingImageItem) => !isExisting(image) && image.uploadIndex !== undefined;
  if (imagesOf(listing.listingId).some(isOpen) && !(await renewPhotos(listing))) return false;
  store().change(listing.listingId, forgetUploadIndexes);
  return true;
}

export function addPhoto(listing: EditedListing, uri: string, mimeType: string) {
  localIds += 1;
  void sendPhoto(listing, {
    id: `local_photo_id${localIds}`,
    status: ImageStatus.Uploading,
    uri,
    mimeType,
  });
}

/** Uploads a photo again, unless its last upload has lost only the answer. */
export async function retryPhoto(listing: EditedListing, failed: ListingImageItem) {
  if (!isFailed(failed)) return;
  const image = { ...failed, status: ImageStatus.Uploading };
  putImage(listing.listingId, image);
  const letRestart = holdRestart();
  try {
    const fate = image.uploadIndex === undefined ? 'missing' : await findFate(listing, image);
    // Its place may have changed meanwhile.
    const latest = imagesOf(listing.listingId).find(({ id }) => id === image.id) ?? image;
    if (fate === 'missing') await sendPhoto(listing, latest);
    if (fate === 'unknown') markFailed(listing, image, new Error(UNANSWERED));
  } finally {
    letRestart();
  }
}

/** The photo is gone at once. If the server keeps it, the host reads so, and sees it again. */
export async function removePhoto(listing: EditedListing, image: ListingImageItem) {
  const { listingId } = listing;
  const place = imagesOf(listingId).indexOf(image);
  dropImage(listingId, image);
  if (isExisting(image)) {
    await deleteStored(listing, image, place);
    return;
  }
  store().markRemoved(image.id);
  // It may be stored all the same. Then it shows again, and the host decides: nobody knows for sure whose photo it is.
  if (isFailed(image) && image.uploadIndex !== undefined) await renewPhotos(listing);
}

async function sendPhoto(listing: EditedListing, image: ListingImageItem) {
  const { listingId, fromOnboarding, mapUrl, onImageSuccess } = listing;
  const hasSignedOut = watchSession();
  const others = imagesOf(listingId).filter(({ id }) => id !== image.id);
  const uploadIndex = image.uploadIndex ?? getNextUploadIndex(others, lastPlaceOf(listingId));
  raiseLastPlace(listingId, uploadIndex);
  putImage(listingId, { ...image, uploadIndex });

  // The phone's picker has just led back to the app, which is when it looks for updates.
  const letRestart = holdRestart();
  let stored: StoredPhoto;
  try {
    stored = await uploadPhoto({
      imageFileURI: image.uri,
      imageFileMIMEType: image.mimeType ?? 'image/jpeg',
      listingId,
      index: uploadIndex,
      isCover: others.every(isFailed),
      fromOnboarding,
    });
  } catch (error) {
    if (!hasSignedOut()) await takeFailure(listing, { ...image, uploadIndex }, error);
    return;
  } finally {
    letRestart();
  }

  const storedId = String(stored.id);
  // The server's list may have shown it already, and the host removed it there.
  if (hasSignedOut()) return;
  if (isRemoved(storedId)) {
    dropImage(listingId, image);
    return;
  }
  if (isRemoved(image.id)) {
    const late = { ...image, id: storedId, status: ImageStatus.Existing };
    // The server's list may have shown it meanwhile.
    dropImage(listingId, late);
    await deleteStored(listing, late);
    return;
  }
  const shown = { ...stored, url: stored.url && mapUrl(stored.url) };
  store().change(listingId, (images) => applyUploadSuccess(images, image.id, shown));
  onImageSuccess?.();
}

async function takeFailure(listing: EditedListing, image: ListingImageItem, error: unknown) {
  if (mayStillHappen(error)) {
    if ((await findFate(listing, image)) !== 'settled') markFailed(listing, image, error);
    return;
  }
  // The next upload can have the place of a photo that was refused.
  const { listingId } = listing;
  if (lastPlaceOf(listingId) === image.uploadIndex) store().setLastPlace(listingId, image.uploadIndex - 1);
  if (isRemoved(image.id)) return;
  if (!isMaxImagesUploadError(error)) {
    markFailed(listing, image, error);
    return;
  }
  showError(getUploadErrorToastMessage(error));
  dropImage(listingId, image);
  await renewPhotos(listing);
}

/**
 * What became of a photo whose upload got no answer. One that is stored takes the place of its tile, and the host need
 * not hear of it. One that they have removed meanwhile shows again if it is there, since guests see it, too.
 */
async function findFate(listing: EditedListing, { id }: ListingImageItem) {
  const hasSignedOut = watchSession();
  const isAnswered = await renewPhotos(listing);
  if (hasSignedOut() || isRemoved(id)) return 'settled';
  if (imagesOf(listing.listingId).some((image) => image.id === id)) return isAnswered ? 'missing' : 'unknown';
  listing.onImageSuccess?.();
  return 'settled';
}

function markFailed({ listingId }: EditedListing, image: ListingImageItem, error: unknown) {
  showError(getUploadErrorToastMessage(error));
  // The order may have been saved meanwhile, which leaves the tile without its place.
  const { uploadIndex } = imagesOf(listingId).find(({ id }) => id === image.id) ?? image;
  putImage(listingId, {
    ...image,
    status: ImageStatus.Failed,
    uploadIndex: mayStillHappen(error) ? uploadIndex : undefined,
  });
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
    if (!(await settleUploads(listing))) throw new Error(UNANSWERED);
    await deletePhoto({ listingId, imageId });
    if (hasSignedOut()) return;
    // Photos that were picked meanwhile have asked for places as they were before.
    store().change(listingId, forgetUploadIndexes);
    listing.onImageRemoved?.();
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

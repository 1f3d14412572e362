import type { StoredPhoto } from './listingMedia';

export enum ImageStatus {
  /** On the server. */
  Existing = 0,
  Uploading = 1,
  Failed = 2,
}

export type ListingImageItem = {
  /** The server's, or a local one until the photo is stored. */
  id: string;
  /** The server's id of a photo that was uploaded here. */
  serverId?: string;
  /** The `id` that it had until then. */
  localId?: string;
  status: ImageStatus;
  uri: string;
  /** The file that it was uploaded from. */
  localUri?: string;
  /** Kept to repeat a failed upload. */
  mimeType?: string;
  /**
   * The place that its upload has asked for, and no other: by it the photo is known if the answer got lost. There is
   * none where the server has refused it, or may have numbered its photos anew.
   */
  uploadIndex?: number;
};

type ServerPhoto = { id?: string | number | null; url?: string | null; index?: number | null };

type MapUrl = (url: string) => string;

export const storedIdOf = ({ serverId, id }: ListingImageItem) => serverId ?? id;

/** The key of a photo's tile. It stays the same when the upload ends, since the host may be dragging the tile. */
export const tileKeyOf = ({ localId, id }: ListingImageItem) => localId ?? id;

/** What was picked stays in sight when its upload ends: the server's picture would have to load first. */
export const shownUriOf = ({ localUri, uri }: ListingImageItem) => localUri ?? uri;

export const isExisting = ({ status }: ListingImageItem) => status === ImageStatus.Existing;
export const isUploading = ({ status }: ListingImageItem) => status === ImageStatus.Uploading;
export const isFailed = ({ status }: ListingImageItem) => status === ImageStatus.Failed;

/** The first photo that didn't fail to upload. */
export const findCover = (images: ListingImageItem[]) => images.find((image) => !isFailed(image));

/**
 * The place that the next photo asks for: behind all that are there or on their way. `lastPlace` is the highest one that
 * a photo of the listing has, or may have.
 */
export const getNextUploadIndex = (images: ListingImageItem[], lastPlace: number) =>
  Math.max(images.filter((image) => !isFailed(image)).length, lastPlace + 1);

export function applyUploadSuccess(
  images: ListingImageItem[],
  localId: string,
  { id, url }: StoredPhoto,
): ListingImageItem[] {
  const storedId = String(id);
  const stored = { id: storedId, serverId: storedId, status: ImageStatus.Existing };
  if (images.some((image) => storedIdOf(image) === storedId)) {
    return images.filter((image) => image.id !== localId);
  }
  if (!images.some((image) => image.id === localId)) return [...images, { ...stored, uri: url ?? '' }];
  return images.map((image) =>
    image.id === localId
      ? { ...image, ...stored, localId, localUri: image.uri, uri: url ?? image.uri }
      : image,
  );
}

/** The server's photos in its order, followed by those that are still on their way or have failed. */
export function mergeServerPhotosWithInFlight(
  photos: ServerPhoto[],
  images: ListingImageItem[],
  mapUrl: MapUrl = (url) => url,
): ListingImageItem[] {
  const known = new Map(images.filter(isExisting).map((image) => [storedIdOf(image), image]));
  const waiting = images.filter((image) => !isExisting(image));
  const arrived = new Set<ListingImageItem>();
  const serverImages = mapServerPhotosToImages(photos, mapUrl).map((image, place) => {
    const former = known.get(image.id);
    const upload = former ? undefined : waiting.find((each) => isUploadAlreadyOnServer(each, photos[place]));
    if (!upload) return { ...former, ...image };
    arrived.add(upload);
    // The tile stays, but its picture is now the server's: by its place alone it could be another photo.
    return { ...image, localId: upload.id };
  });
  return [...serverImages, ...waiting.filter((image) => !arrived.has(image))];
}

const mapServerPhotosToImages = (photos: ServerPhoto[], mapUrl: MapUrl): ListingImageItem[] =>
  photos.map(({ id, url }) => ({
    id: String(id ?? ''),
    status: ImageStatus.Existing,
    uri: mapUrl(url ?? ''),
  }));

/** The server holds a photo before its answer arrives, and also if that gets lost. */
const isUploadAlreadyOnServer = ({ uploadIndex }: ListingImageItem, photo?: ServerPhoto) =>
  !!photo?.id && uploadIndex !== undefined && uploadIndex === photo.index;

/** Sorts images like the former list. New ones come last. */
export function orderLike(former: ListingImageItem[], images: ListingImageItem[]) {
  const places = new Map(former.map((image, place) => [tileKeyOf(image), place]));
  const placeOf = (image: ListingImageItem) => places.get(tileKeyOf(image)) ?? former.length;
  return [...images].sort((one, other) => placeOf(one) - placeOf(other));
}

/** Call it before the server numbers its photos anew, as it does for an order and when one of them goes. */
export const forgetUploadIndexes = (images: ListingImageItem[]) =>
  images.map((image) => ({ ...image, uploadIndex: undefined }));

/** Only what is stored has a place to save. The first of them is the cover. */
export const getImageOrder = (images: ListingImageItem[]) =>
  images
    .filter(isExisting)
    .map((image, index) => ({ imageId: storedIdOf(image), index, isCover: index === 0 }));

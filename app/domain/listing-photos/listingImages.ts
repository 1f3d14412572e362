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
  /** This and the next are kept to repeat a failed upload. */
  mimeType?: string;
  uploadIndex?: number;
};

type ServerPhoto = { id?: string | number | null; url?: string | null };

type MapUrl = (url: string) => string;

export const storedIdOf = ({ serverId, id }: ListingImageItem) => serverId ?? id;

/** The key of a photo's tile. It stays the same when the upload ends, since the host may be dragging the tile. */
export const tileKeyOf = ({ localId, id }: ListingImageItem) => localId ?? id;

/** What was picked stays in sight when its upload ends: the server's picture would have to load first. */
export const shownUriOf = ({ localUri, uri }: ListingImageItem) => localUri ?? uri;

export const isExisting = ({ status }: ListingImageItem) => status === ImageStatus.Existing;
export const isUploading = ({ status }: ListingImageItem) => status === ImageStatus.Uploading;

/** The first photo that didn't fail to upload. */
export const findCover = (images: ListingImageItem[]) =>
  images.find(({ status }) => status !== ImageStatus.Failed);

/** The position of the next photo. Failed ones take up none. */
export const getNextUploadIndex = (images: ListingImageItem[]) =>
  images.filter(({ status }) => status !== ImageStatus.Failed).length;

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
  const serverImages = mapServerPhotosToImages(photos, mapUrl);
  const knownIds = new Set(images.filter(isExisting).map(storedIdOf));
  const kept = images.filter(
    (image) => !isExisting(image) && !isUploadAlreadyOnServer(image, serverImages, knownIds),
  );
  return [...serverImages, ...kept];
}

/** Sorts images like the former list. New ones come last. */
export function orderLike(former: ListingImageItem[], images: ListingImageItem[]) {
  const places = new Map(former.map((image, place) => [storedIdOf(image), place]));
  const placeOf = (image: ListingImageItem) => places.get(storedIdOf(image)) ?? former.length;
  return [...images].sort((one, other) => placeOf(one) - placeOf(other));
}

const mapServerPhotosToImages = (photos: ServerPhoto[], mapUrl: MapUrl): ListingImageItem[] =>
  photos.map(({ id, url }) => ({
    id: String(id ?? ''),
    status: ImageStatus.Existing,
    uri: mapUrl(url ?? ''),
  }));

/** The server holds a photo before its answer arrives. */
function isUploadAlreadyOnServer(
  image: ListingImageItem,
  serverImages: ListingImageItem[],
  knownIds: ReadonlySet<string>,
) {
  if (!isUploading(image) || image.uploadIndex === undefined) return false;
  const id = serverImages[image.uploadIndex]?.id;
  return !!id && !knownIds.has(id);
}

/** Only what is stored has a place to save. The first of them is the cover. */
export const getImageOrder = (images: ListingImageItem[]) =>
  images
    .filter(isExisting)
    .map((image, index) => ({ imageId: storedIdOf(image), index, isCover: index === 0 }));

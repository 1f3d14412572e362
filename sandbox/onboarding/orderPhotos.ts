/*
 * Puts a listing's photos in the order asked for, with its videos last. The check comes before the
 * first write, so a refused order leaves the listing untouched.
 */
import { type Listing, stillsOf } from '../data/Listing';

export interface OrderedPhoto {
  imageId: string;
  index: number;
  isCover: boolean;
}

/** False, and nothing changes, where one of them isn't the listing's. Photos that aren't named come last. */
export function orderPhotos(listing: Listing, order: OrderedPhoto[]): boolean {
  const stills = stillsOf(listing);
  const ids = new Set(stills.map(({ id }) => String(id)));
  if (!order.every(({ imageId }) => ids.has(imageId))) return false;

  const placeOf = (id: number) =>
    order.find(({ imageId }) => imageId === String(id))?.index ?? Number.MAX_SAFE_INTEGER;
  const cover = order.find(({ isCover }) => isCover)?.imageId;
  const videos = listing.photos.filter((photo) => !stills.includes(photo));
  // The sort is stable, so unnamed photos keep their order among themselves.
  listing.photos = [...stills.toSorted((a, b) => placeOf(a.id) - placeOf(b.id)), ...videos];
  for (const [index, photo] of listing.photos.entries()) {
    // Places asked for as 3 and 7 become 0 and 1.
    photo.index = index;
    if (cover) photo.cover = String(photo.id) === cover;
  }
  return true;
}

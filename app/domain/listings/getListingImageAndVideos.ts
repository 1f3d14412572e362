import { findCover } from '@/components/image/findCover';
import { getSearchListingImageAndVideos, type MediaItem } from './getSearchListingImageAndVideos';

type ListingMedia = {
  images?: readonly ({ url?: string | null; cover?: boolean | null } | null)[] | null;
  video_thumbnail_url?: string | null;
  video_playback_url?: string | null;
};

/**
 * The cover, the video, then the further photos, among which the server lists the video's picture, too. A cover without
 * an address leaves none.
 */
export function getListingImageAndVideos(listing?: ListingMedia | null): MediaItem[] {
  const cover = findCover(listing?.images);
  const others = (listing?.images ?? [])
    .filter((image) => image !== cover)
    .map((image) => image?.url ?? null);
  // Only one: the video may borrow a photo's picture.
  const ofVideo = others.lastIndexOf(listing?.video_thumbnail_url ?? null);
  const photos = others.filter((_, index) => index !== ofVideo);
  return getSearchListingImageAndVideos({ ...listing, cover_image_url: cover?.url, image_urls: photos });
}

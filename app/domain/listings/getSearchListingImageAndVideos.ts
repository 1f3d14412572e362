export type MediaItem = {
  url: string;
  /** Only the video has one; its `url` is then the thumbnail. */
  playbackUrl?: string;
};

type SearchListingMedia = {
  cover_image_url?: string | null;
  video_thumbnail_url?: string | null;
  video_playback_url?: string | null;
  image_urls?: readonly (string | null)[] | null;
};

/** The cover, the video, then the further photos. */
export function getSearchListingImageAndVideos(listing?: SearchListingMedia | null): MediaItem[] {
  const items = [
    { url: listing?.cover_image_url },
    { url: listing?.video_thumbnail_url, playbackUrl: listing?.video_playback_url ?? undefined },
    ...(listing?.image_urls ?? []).map((url) => ({ url })),
  ];
  return items.filter((item): item is MediaItem => !!item.url);
}

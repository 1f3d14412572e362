import { isValidImageUri } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingType } from '@/core/enums/listing';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';
import { ListingPhoto } from './ListingPhoto';
import { PhotoPager } from './PhotoPager';
import { PhotoPress } from './PhotoPress';

type Props = {
  images: MediaItem[];
  listingId: string;
  /** For the drawing in place of a photo. */
  listingType?: ListingType;
  badgeName?: string;
  width: number;
  height: number;
  onPress(): void;
  /** Names the caller in the report of a refused address. */
  context: string;
};

/** A card's photos, to swipe where there are several. A video shows as its thumbnail. */
export function ImageGallery({
  images,
  listingId,
  listingType,
  badgeName,
  width,
  height,
  onPress,
  context,
}: Props) {
  const { searchId } = useSearchAnalytics();
  // The further photos may begin with the cover, and a swipe should always bring something new.
  const urls = [...new Set(images.map(({ url }) => url))].filter((url) => isValidImageUri(url, context));

  function trackPhoto(page: number) {
    const url = urls[page];
    if (!url) return;
    SegmentService.client?.listingPhotoCarouselChanged({
      newPhotoId: url,
      orderInCarousel: page + 1,
      searchId: searchId.current,
      listingId: String(listingId),
      badgeName: badgeName ?? null,
      newPhotoUrl: url,
    });
  }

  if (urls.length <= 1) {
    return (
      <PhotoPress style={{ width, height }} onPress={onPress}>
        <ListingPhoto url={urls[0]} width={width} listingType={listingType} />
      </PhotoPress>
    );
  }
  return (
    <PhotoPager
      listingId={listingId}
      listingType={listingType}
      urls={urls}
      width={width}
      height={height}
      onPress={onPress}
      onChange={trackPhoto}
    />
  );
}

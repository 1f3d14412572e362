import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Indicator, isValidImageUri, Swipeable } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingType } from '@/core/enums/listing';
import type { MediaItem } from '@/domain/listings/getSearchListingImageAndVideos';
import { LISTING_CARD_INSET } from '@/domain/results/card/listingCardSizes';
import { ListingPhoto } from './ListingPhoto';
import { OwnScrolling, ownSwipeProps } from './OwnScrolling';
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

const PAGES_DRAWN = 5;

type PhotoPagerProps = Pick<Props, 'listingId' | 'listingType' | 'width' | 'height' | 'onPress'> & {
  urls: string[];
  onChange(page: number): void;
};

function PhotoPager({ listingId, listingType, urls, width, height, onPress, onChange }: PhotoPagerProps) {
  const [scrollX] = useState(() => new Animated.Value(0));
  const lastWanted = useLastWantedPage(listingId, scrollX, width);
  const size = { width, height };
  // By this id the pager knows that it has been recycled, even where two listings share a photo.
  const pages = urls.map((photo) => ({ id: listingId, photo }));

  return (
    <OwnScrolling>
      <Swipeable
        accessibilityLabel="Photos"
        style={size}
        scrollX={scrollX}
        showIndicator={false}
        roundInstead
        newScrollFn
        onChange={onChange}
        flatListProps={{
          ...ownSwipeProps,
          data: pages,
          keyExtractor: (_page, index) => String(index),
          getItemLayout: (_pages, index) => ({ index, length: width, offset: width * index }),
          renderItem: ({ item, index }) => (
            <PhotoPress style={size} onPress={onPress}>
              {index <= lastWanted && (
                <ListingPhoto url={item.photo} width={width} listingType={listingType} />
              )}
            </PhotoPress>
          ),
          snapToInterval: width,
          initialNumToRender: PAGES_DRAWN,
          maxToRenderPerBatch: PAGES_DRAWN,
          windowSize: PAGES_DRAWN,
        }}
      />
      <Indicator itemCount={urls.length} itemWidth={width} scrollX={scrollX} style={styles.dots} />
    </OwnScrolling>
  );
}

/** A card that stays this long is being looked at, not scrolled past. */
const DWELL_MS = 600;

/** Only the first photo while the card flies by; then always one more than has been seen. */
function useLastWantedPage(listingId: string, scrollX: Animated.Value, width: number) {
  const [wanted, setWanted] = useState({ listingId, page: 0 });

  useEffect(() => {
    let furthest = 0;
    function want(page: number) {
      if (page <= furthest) return;
      furthest = page;
      setWanted((former) =>
        former.listingId === listingId && former.page >= page ? former : { listingId, page },
      );
    }

    const dwell = setTimeout(() => want(1), DWELL_MS);
    const listener = scrollX.addListener(
      ({ value }) => value > 0 && want(Math.ceil((value - 1) / width) + 1),
    );
    return () => {
      clearTimeout(dwell);
      scrollX.removeListener(listener);
    };
  }, [listingId, scrollX, width]);

  return wanted.listingId === listingId ? wanted.page : 0;
}

const styles = StyleSheet.create({
  // In the middle a long price would cover them.
  dots: { alignItems: 'flex-end', right: LISTING_CARD_INSET },
});

/*
 * Draws a listing's photos as a sideways pager with dots, and mounts each picture only once the
 * guest comes near it. The list, the dots and useLastWantedPage share one scrollX value. The hook
 * turns it into the highest page index that may load; pages beyond that keep their size and can be
 * pressed, but hold no photo yet.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Indicator, Swipeable } from '@/components';
import type { ListingType } from '@/core/enums/listing';
import { LISTING_CARD_INSET } from '@/domain/results/card/listingCardSizes';
import { ListingPhoto } from './ListingPhoto';
import { OwnScrolling, ownSwipeProps } from './OwnScrolling';
import { PhotoPress } from './PhotoPress';

const WINDOW = 5;
/** A card that stays this long is being looked at, not scrolled past. */
const DWELL_MS = 600;

type Props = {
  listingId: string;
  listingType?: ListingType;
  urls: string[];
  width: number;
  height: number;
  onPress(): void;
  onChange(page: number): void;
};

export function PhotoPager({ listingId, listingType, urls, width, height, onPress, onChange }: Props) {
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
          // Equal widths let the list place a page without measuring it: at width 300, page 3
          // starts at 900.
          getItemLayout: (_pages, index) => ({ index, length: width, offset: width * index }),
          renderItem: ({ item, index }) => (
            <PhotoPress style={size} onPress={onPress}>
              {index <= lastWanted && (
                <ListingPhoto url={item.photo} width={width} listingType={listingType} />
              )}
            </PhotoPress>
          ),
          snapToInterval: width,
          initialNumToRender: WINDOW,
          maxToRenderPerBatch: WINDOW,
          windowSize: WINDOW,
        }}
      />
      <Indicator itemCount={urls.length} itemWidth={width} scrollX={scrollX} style={styles.dots} />
    </OwnScrolling>
  );
}

/** Only the first photo while the card flies by; then always one more than has been seen. */
function useLastWantedPage(listingId: string, scrollX: Animated.Value, width: number) {
  // The page is stored with its listing, so that a recycled pager cannot apply the former
  // listing's progress to the new one.
  const [wanted, setWanted] = useState({ listingId, page: 0 });

  useEffect(() => {
    // Spares a state update for scroll events that bring nothing new. It restarts at 0 when the
    // effect reruns, and the check on the former state then keeps a change of width from lowering
    // the page.
    let furthest = 0;
    function want(page: number) {
      if (page <= furthest) return;
      furthest = page;
      setWanted((former) =>
        former.listingId === listingId && former.page >= page ? former : { listingId, page },
      );
    }

    const dwell = setTimeout(() => want(1), DWELL_MS);
    // The one point taken off tolerates a slight overshoot. At width 300, offsets 2 to 301 want
    // page 2, and 302 wants page 3.
    const listener = scrollX.addListener(
      ({ value }) => value > 0 && want(Math.ceil((value - 1) / width) + 1),
    );
    return () => {
      clearTimeout(dwell);
      scrollX.removeListener(listener);
    };
  }, [listingId, scrollX, width]);

  // Falls back to the first photo in the same render that brings another listing, before the
  // effect has rerun.
  return wanted.listingId === listingId ? wanted.page : 0;
}

const styles = StyleSheet.create({
  // In the middle a long price would cover them.
  dots: { alignItems: 'flex-end', right: LISTING_CARD_INSET },
});

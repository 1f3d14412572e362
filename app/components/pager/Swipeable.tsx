import { NavigationContext } from '@react-navigation/native';
import { colors } from 'korvane';
import {
  Children,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Indicator } from './Indicator';
import { OFFSET_TOLERANCE } from './RestWatcher';
import { usePager } from './usePager';

/** The pager needs these for itself. */
type OwnHandlers =
  | 'onContentSizeChange'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onScrollEndDrag'
  | 'onMomentumScrollEnd'
  | 'onScrollToIndexFailed';

export type SwipeableProps<Item> = {
  /** A page each. */
  children?: ReactNode;
  /** Without children: the pages as a list. Each item sets its own width. */
  flatListProps?: Omit<FlatListProps<Item>, OwnHandlers>;
  /** For the outer box, whose width is that of a page. */
  style?: StyleProp<ViewStyle>;
  /** When a swipe has come to rest, while the screen is focused. */
  onChange?(page: number): void;
  /** Reports the nearest page, not the one at the left edge. */
  roundInstead?: boolean;
  /** Stays silent about a swipe that ends on the page where it began. */
  newScrollFn?: boolean;
  /** Receives the offset, for an `Indicator` that stands elsewhere. */
  scrollX?: Animated.Value;
  enableScrollOnSelect?: boolean;
  selectedIndex?: number;
  viewOffset?: number;
  showIndicator?: boolean;
  indicatorColor?: string;
  /** Behind `children`. A list takes `flatListProps.style`. */
  backgroundColor?: string;
  accessibilityLabel?: string;
};

/** A horizontal pager. Given a list that starts with another `url` or `id`, as in a recycled cell, it starts over. */
export function Swipeable<Item>({
  children,
  flatListProps,
  style,
  onChange,
  roundInstead = false,
  newScrollFn = false,
  scrollX: givenScrollX,
  enableScrollOnSelect = false,
  selectedIndex,
  viewOffset = 0,
  showIndicator = true,
  indicatorColor,
  backgroundColor,
  accessibilityLabel = 'Carousel',
}: SwipeableProps<Item>) {
  const screen = use(NavigationContext);
  const [width, setWidth] = useState(0);
  const shownPage = useRef(0);

  const pages = Children.toArray(children);
  const settings =
    pages.length > 0
      ? (listOfChildren(pages, width, backgroundColor) as FlatListProps<Item>)
      : { data: [], renderItem: null, style: styles.list, ...flatListProps };
  const count = settings.data?.length ?? 0;

  function report(offset: number) {
    if (width === 0) return;
    const page = roundInstead ? Math.round(offset / width) : Math.floor((offset + OFFSET_TOLERANCE) / width);
    const isRepeat = newScrollFn && page === shownPage.current;
    shownPage.current = page;
    if (!isRepeat && screen?.isFocused() !== false) onChange?.(page);
  }

  const interval = flatListProps?.snapToInterval ?? width;
  const { list, listProps, scrollX, rewind } = usePager<Item>({
    interval,
    scrollX: givenScrollX,
    onRest: report,
  });
  const retryScroll = useScrollToPage(
    list,
    enableScrollOnSelect ? selectedIndex : undefined,
    count,
    viewOffset,
  );

  const subject = identify(flatListProps?.data?.[0]);
  const shownSubject = useRef(subject);
  const startOver = useEffectEvent(() => {
    // An owner that chooses the page also chooses it for the new list.
    if (enableScrollOnSelect) return;
    shownPage.current = 0;
    rewind();
  });
  useLayoutEffect(() => {
    if (subject !== shownSubject.current) startOver();
    shownSubject.current = subject;
  }, [subject]);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser measures a covered screen as 0 wide.
    if (layout.width > 0) setWidth(layout.width);
  }

  // TypeScript can't match the type of `Animated.FlatList` with an `Item` that is still open.
  const List = Animated.FlatList as unknown as typeof FlatList<Item>;

  return (
    <View style={style} onLayout={measure}>
      <List
        ref={list}
        role="group"
        aria-label={accessibilityLabel}
        scrollEventThrottle={32}
        {...listProps}
        {...settings}
        onScrollToIndexFailed={retryScroll}
      />
      {showIndicator && (
        <Indicator itemCount={count} itemWidth={width} scrollX={scrollX} indicatorColor={indicatorColor} />
      )}
    </View>
  );
}

function listOfChildren(pages: ReactNode[], width: number, backgroundColor?: string): FlatListProps<unknown> {
  return {
    data: pages,
    renderItem: ({ index }) => <View style={{ width }}>{pages[index]}</View>,
    // All stay drawn, and keep their state.
    initialNumToRender: pages.length,
    style: { backgroundColor },
  };
}

function identify(item: unknown) {
  if (typeof item !== 'object' || item === null) return item;
  const { url, id } = item as { url?: unknown; id?: unknown };
  return url ?? id;
}

const RETRY_MS = 100;

/** Keeps a list scrolled to `page`, if there is one. Returns the list's `onScrollToIndexFailed`. */
function useScrollToPage(
  list: RefObject<Pick<FlatList, 'scrollToIndex'> | null>,
  page: number | undefined,
  count: number,
  viewOffset: number,
) {
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (page !== undefined && page >= 0 && page < count) {
      list.current?.scrollToIndex({ index: page, animated: true, viewOffset });
    }
    // A late retry would undo a newer choice, or ask for a page that has gone.
    return () => clearTimeout(retry.current);
  }, [list, page, count, viewOffset]);

  return ({ index }: { index: number }) => {
    clearTimeout(retry.current);
    retry.current = setTimeout(
      () => list.current?.scrollToIndex({ index, animated: false, viewOffset: horizontalSpacing.midLarge }),
      RETRY_MS,
    );
  };
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors['background-quaternary'] },
});

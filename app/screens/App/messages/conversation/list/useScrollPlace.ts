import { type RefObject, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, SectionList } from 'react-native';

/** Further from the newest message than this, one is reading older ones. */
export const READING_OLDER = 160;

/** From further away than this, the way down would only flicker by. */
const FAR = 2500;

/** Of the visible length. */
export const END_THRESHOLD = 0.1;

type Options = {
  list: RefObject<Pick<SectionList, 'getScrollResponder'> | null>;
  onAway(isAway: boolean): void;
  onDrag(): void;
  onEndReached(): void;
};

/** Where one stands in an upside-down list, whose end is the oldest message. */
export function useScrollPlace({ list, onAway, onDrag, onEndReached }: Options) {
  /** Upwards from the newest message. */
  const offset = useRef(0);
  const longest = useRef(0);
  const isAtEnd = useRef(false);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.y;
    longest.current = contentSize.height - layoutMeasurement.height;
    isAtEnd.current = longest.current - contentOffset.y <= END_THRESHOLD * layoutMeasurement.height;
    onAway(contentOffset.y > READING_OLDER);
  }

  // The list tells of its end once; whoever stands there and pulls again, as after a failure, asks again.
  function handleDrag() {
    onDrag();
    if (isAtEnd.current) onEndReached();
  }

  function handleEnd() {
    isAtEnd.current = true;
    onEndReached();
  }

  function scrollDown(distance: number) {
    handleDrag();
    const y = Math.min(Math.max(0, offset.current - distance), longest.current);
    list.current?.getScrollResponder()?.scrollTo({ y, animated: false });
  }

  const goToNewest = () =>
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: offset.current < FAR });

  return { handleScroll, handleDrag, handleEnd, scrollDown, goToNewest };
}

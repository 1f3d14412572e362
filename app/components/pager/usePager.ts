import { HAS_NATIVE_DRIVER } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { RestWatcher } from './RestWatcher';
import { usePagerInput } from './usePagerInput';

type Options = {
  /** From the start of one page to the start of the next; 0 until that is known. */
  interval: number;
  scrollX?: Animated.Value;
  onRest?(offset: number): void;
};

/** Makes an `Animated.FlatList` a horizontal pager: give it `list` as its ref, and spread `listProps`. */
export function usePager<Item>({ interval, scrollX: givenScrollX, onRest }: Options) {
  const list = useRef<FlatList<Item>>(null);
  const [watcher] = useState(() => new RestWatcher());
  const [ownScrollX] = useState(() => new Animated.Value(0));
  const scrollX = givenScrollX ?? ownScrollX;
  const input = usePagerInput<Item>(list, interval, watcher);

  const handleRest = useEffectEvent((offset: number) => onRest?.(offset));
  useEffect(() => watcher.watch((offset) => handleRest(offset)), [watcher]);

  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
    useNativeDriver: HAS_NATIVE_DRIVER,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      watcher.move(nativeEvent.contentOffset.x),
  });

  /** Without an animation, and without a report to `onRest`. */
  function jumpTo(offset: number) {
    watcher.restAt(offset);
    scrollX.setValue(offset);
    list.current?.scrollToOffset({ offset, animated: false });
  }

  // A fold or a split screen changes the pages' width, and the old offset would show another page.
  const lastInterval = useRef(interval);
  const isResizing = useRef(false);
  const keepPage = useEffectEvent((formerInterval: number) => {
    isResizing.current = true;
    jumpTo(Math.round(watcher.restsAt / formerInterval) * interval);
  });
  useLayoutEffect(() => {
    if (lastInterval.current > 0 && lastInterval.current !== interval) keepPage(lastInterval.current);
    lastInterval.current = interval;
  }, [interval]);

  // Android scrolls no further than the content that it has laid out, so the jump is made again.
  function onContentSizeChange() {
    if (isResizing.current) jumpTo(watcher.restsAt);
    isResizing.current = false;
  }

  const listProps = {
    ...input,
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    onScroll,
    onContentSizeChange,
  };
  return { list, listProps, scrollX, rewind: () => jumpTo(0) };
}

import { HAS_NATIVE_DRIVER } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { RestWatcher } from './RestWatcher';
import { usePagerInput } from './usePagerInput';

type Options = {
  /** From the start of one page to the start of the next; 0 until that is known. */
  interval: number;
  initialOffset?: number;
  scrollX?: Animated.Value;
  onRest(offset: number): void;
};

/** Makes an `Animated.FlatList` a horizontal pager: give it `list` as its ref, and spread `listProps`. */
export function usePager<Item>({ interval, initialOffset = 0, scrollX: givenScrollX, onRest }: Options) {
  const list = useRef<FlatList<Item>>(null);
  const [watcher] = useState(() => new RestWatcher(initialOffset));
  const [ownScrollX] = useState(() => new Animated.Value(initialOffset));
  const scrollX = givenScrollX ?? ownScrollX;
  const input = usePagerInput<Item>(list, interval, watcher);

  const handleRest = useEffectEvent(onRest);
  useEffect(() => watcher.watch((offset) => handleRest(offset)), [watcher]);

  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
    useNativeDriver: HAS_NATIVE_DRIVER,
    listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      watcher.move(nativeEvent.contentOffset.x),
  });

  /** Back to the first page, at once and unreported. */
  function rewind() {
    watcher.restAt(0);
    scrollX.setValue(0);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  const listProps = { ...input, horizontal: true, showsHorizontalScrollIndicator: false, onScroll };
  return { list, listProps, scrollX, rewind };
}

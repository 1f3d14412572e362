import type { RefObject } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import type { RestWatcher } from './RestWatcher';

type PagerRef = RefObject<Pick<FlatList, 'getScrollableNode'> | null>;

/** The list settings with which a platform snaps to pages, and keeps the watcher informed. */
export type UsePagerInput = <Item>(
  list: PagerRef,
  interval: number,
  watcher: RestWatcher,
) => Partial<FlatListProps<Item>>;

import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

// The browser's page looks for this mark: see public/index.html.
const MARK = { dataSet: { longList: '' } };

/**
 * The app's `FlashList`. A bare one, under another screen in the browser, finds rows of no height and draws them all.
 */
export function LongList<Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) {
  return <FlashList {...MARK} {...props} />;
}

/*
 * Draws the bottom bar of the form, with the way to clear it and the main button that shows the
 * number of matches from the store. While an edit still waits to reach the store, that number is
 * left out of the label.
 */
import { useSyncExternalStore } from 'react';
import type { PendingCalls } from '@/core/debounce';
import { CountButton } from '@/domain/search/count/CountButton';
import { SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';

type Props = { pendingEdits: PendingCalls; onClear(): void; onShow(): void };

export function Footer({ pendingEdits, onClear, onShow }: Props) {
  // Read field by field, so that this bar redraws for these values and not for other changes in
  // the store.
  const count = useFindSpaceStore((state) => state.count);
  const searching = useFindSpaceStore((state) => state.searching);
  // The last count says nothing of a number that is still being typed.
  const isTyping = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting);

  return (
    <SearchFooter onClear={onClear}>
      <CountButton
        label={showListingsLabel(isTyping ? undefined : count)}
        isCounting={searching}
        onPress={onShow}
      />
    </SearchFooter>
  );
}

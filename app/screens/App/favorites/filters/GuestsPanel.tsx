/*
 * Shows the guest counts as a folding panel and writes each change straight to the find-a-space
 * store. The store holds the only copy, so the total in the panel's head and the rows inside it
 * come from the same counts.
 */
import pluralize from 'pluralize';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { sumGuests } from '@/components/utils/sumGuests';
import { TIC_OPTIONS } from '@/core/constants';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { type GuestCounts, getGuestCounts } from '@/domain/search/guestCounts';
import { GuestRows } from '@/domain/search/panels/GuestRows';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { haptics } from '@/platform/haptics';
import type { PanelProps } from './PanelProps';

export function GuestsPanel({ active, setActive }: PanelProps) {
  const counts = getGuestCounts(useFindSpaceStore((state) => state.selectedGuests));

  // Takes just the counts that changed. The others are filled in from the counts of this render,
  // so the store is handed a complete set and a change to one row keeps the rest.
  function change(part: Partial<GuestCounts>) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    useFindSpaceStore.getState().setSelectedGuests({ ...counts, ...part });
  }

  // A folded field would keep the keyboard.
  useEffect(() => (active ? () => Keyboard.dismiss() : undefined), [active]);

  return (
    <SearchPanel
      open={active}
      onPress={() => setActive(Panels.guestsPanel)}
      question="Who's coming?"
      label="Who?"
      value={pluralize('guest', sumGuests(counts), true)}
      placeholder="Add guests"
    >
      <GuestRows counts={counts} restsWhenFull onChange={change} />
    </SearchPanel>
  );
}

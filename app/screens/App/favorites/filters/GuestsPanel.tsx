import { colors } from 'korvane';
import pluralize from 'pluralize';
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { sumGuests } from '@/components/utils/sumGuests';
import { TIC_OPTIONS } from '@/core/constants';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { type GuestCounts, GuestRow, MAX_GUESTS } from '@/domain/search/panels/GuestRow';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { getGuestCounts } from '@/domain/search/quick-filters/guestCounts';
import { haptics } from '@/platform/haptics';
import type { PanelProps } from './PanelProps';

const ROWS = [
  { stateKey: 'adults', label: 'Adults (13+)' },
  { stateKey: 'children', label: 'Children (2-12)' },
  { stateKey: 'infants', label: 'Infants (< 2)' },
  { stateKey: 'pets', label: 'Pets' },
] as const;

export function GuestsPanel({ active, setActive }: PanelProps) {
  const counts = getGuestCounts(useFindSpaceStore((state) => state.selectedGuests));
  const total = sumGuests(counts);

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
      value={pluralize('guest', total, true)}
      placeholder="Add guests"
    >
      {ROWS.map(({ stateKey, label }, index) => (
        <View key={stateKey} style={index > 0 && styles.divided}>
          <GuestRow
            label={label}
            stateKey={stateKey}
            value={counts[stateKey]}
            maxValue={counts[stateKey] + MAX_GUESTS - total}
            restsWhenFull
            onChange={change}
          />
        </View>
      ))}
    </SearchPanel>
  );
}

const styles = StyleSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
});

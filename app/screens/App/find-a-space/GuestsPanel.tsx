import { shallowEqual, useSelector } from '@xstate/react';
import { colors } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { type GuestCounts, GuestRow, MAX_GUESTS } from '@/domain/search/panels/GuestRow';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { haptics } from '@/platform/haptics';
import { useFindASpace } from './FindASpaceProvider';
import { selectGuests, selectGuestsActive, selectTotalGuests } from './findASpaceSelectors';

const SEND_MS = 250;

const ROWS = [
  { stateKey: 'adults', label: 'Adults (13+)' },
  { stateKey: 'children', label: 'Children (2-12)' },
  { stateKey: 'infants', label: 'Infants (< 2)' },
  { stateKey: 'pets', label: 'Pets' },
] as const;

export function GuestsPanel() {
  const { interpreter } = useFindASpace();
  const isOpen = useSelector(interpreter, selectGuestsActive);
  const total = useSelector(interpreter, selectTotalGuests);
  const sent = useSelector(interpreter, selectGuests, shallowEqual);
  /** Counts that are not sent yet. */
  const [edited, setEdited] = useState<GuestCounts>();
  const [resets, setResets] = useState(0);

  const counts = edited ?? sent;
  const party = counts.adults + counts.children + counts.infants + counts.pets;
  // A search from the newer quick filters may hold a larger party: that one can only shrink.
  const room = Math.max(0, MAX_GUESTS - party);

  const send = useDebouncedCall((data: GuestCounts) => {
    interpreter.send({ type: 'update', meta: 'guests', data });
    setEdited(undefined);
  }, SEND_MS);

  function change(part: Partial<GuestCounts>) {
    const next = { ...counts, ...part };
    haptics.trigger('impactLight', TIC_OPTIONS);
    setEdited(next);
    send(next);
  }

  useEffect(() => {
    const subscription = interpreter.on('reset', () => {
      setEdited(undefined);
      // New rows drop a number that is still being typed.
      setResets((count) => count + 1);
    });
    return () => subscription.unsubscribe();
  }, [interpreter]);

  // A folded field would keep the keyboard.
  useEffect(() => (isOpen ? () => Keyboard.dismiss() : undefined), [isOpen]);

  return (
    <SearchPanel
      open={isOpen}
      onPress={() => interpreter.send({ type: 'select guests' })}
      question="Who's coming?"
      label="Who?"
      value={pluralize('guest', total, true)}
      placeholder="Add guests"
    >
      {ROWS.map(({ stateKey, label }, index) => (
        <View key={`${stateKey} ${resets}`} style={index > 0 && styles.divided}>
          <GuestRow
            label={label}
            stateKey={stateKey}
            value={counts[stateKey]}
            maxValue={counts[stateKey] + room}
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

/*
 * Lets the party be edited, and sends the counts to the search machine after a delay of 250 ms.
 * Until then the rows show a local copy; after that they follow the machine again. A reset in the
 * machine drops the copy and rebuilds the rows.
 */
import { shallowEqual, useSelector } from '@xstate/react';
import pluralize from 'pluralize';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { TIC_OPTIONS } from '@/core/constants';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import type { GuestCounts } from '@/domain/search/guestCounts';
import { GuestRows } from '@/domain/search/panels/GuestRows';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { haptics } from '@/platform/haptics';
import { useFindASpace } from './FindASpaceProvider';
import { selectGuests, selectGuestsActive, selectTotalGuests } from './findASpaceSelectors';

const SEND_MS = 250;

export function GuestsPanel() {
  const { interpreter } = useFindASpace();
  const isOpen = useSelector(interpreter, selectGuestsActive);
  const total = useSelector(interpreter, selectTotalGuests);
  const sent = useSelector(interpreter, selectGuests, shallowEqual);
  /** Counts that are not sent yet. */
  const [edited, setEdited] = useState<GuestCounts>();
  const [resets, setResets] = useState(0);

  // With pets sent as 1 and raised to 2, the rows show 2 at once, while `total` follows only after
  // the send.
  const counts = edited ?? sent;

  const send = useDebouncedCall((data: GuestCounts) => {
    interpreter.send({ type: 'update', meta: 'guests', data });
    // Dropped after the send, when the machine already holds these counts, so the rows do not jump
    // back.
    setEdited(undefined);
  }, SEND_MS);

  function change(part: Partial<GuestCounts>) {
    // Builds on the counts as shown, so quick changes add up, and the last call carries them all.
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
      <GuestRows key={resets} counts={counts} onChange={change} />
    </SearchPanel>
  );
}

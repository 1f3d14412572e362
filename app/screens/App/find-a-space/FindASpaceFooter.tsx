import { useSelector } from '@xstate/react';
import { useRef, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { CountButton } from '@/domain/search/count/CountButton';
import { SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from './FindASpaceProvider';
import { selectDayActive, selectIsEdited, selectIsSearching, selectTotal } from './findASpaceSelectors';

const DOUBLE_PRESS_MS = 700;

type Props = { generation: SearchGeneration; onShow(): void };

export function FindASpaceFooter({ generation, onShow }: Props) {
  const { interpreter, pendingEdits, dayPanelActiveTab } = useFindASpace();
  const total = useSelector(interpreter, selectTotal);
  const isSettled = useSelector(interpreter, (snapshot) => snapshot.matches({ count: 'idle' }));
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting);
  const isCounting = useSelector(interpreter, selectIsSearching);
  const isDayOpen = useSelector(interpreter, selectDayActive);
  // A calendar stays open after a press, so that a range can be tried out.
  const leadsOn = generation === 'v2' && isDayOpen && dayPanelActiveTab === 'dates';

  // The last count says nothing of a change that is still to be counted.
  const label = showListingsLabel(isSettled && !isEditing ? total : undefined);

  function clear() {
    const isEdited = isEditing || selectIsEdited(interpreter.getSnapshot());
    pendingEdits.cancel();
    Keyboard.dismiss();
    interpreter.send({ type: isEdited ? 'reset' : 'empty' });
  }

  // Show takes the place of Next, and must not take the second half of a double press.
  const ledOnAt = useRef(0);

  function leadOn() {
    ledOnAt.current = Date.now();
    interpreter.send({ type: 'next' });
  }

  function show() {
    if (Date.now() - ledOnAt.current >= DOUBLE_PRESS_MS) onShow();
  }

  return (
    <SearchFooter onClear={clear}>
      {leadsOn ? (
        <CountButton label="Next" onPress={leadOn} />
      ) : (
        <CountButton label={label} isCounting={isCounting} onPress={show} />
      )}
    </SearchFooter>
  );
}

import { useSelector } from '@xstate/react';
import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { CountButton } from '@/domain/search/count/CountButton';
import { SearchFooter } from '@/domain/search/count/SearchFooter';
import { showListingsLabel } from '@/domain/search/count/showListingsLabel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from './FindASpaceProvider';
import { selectDayActive, selectIsSearching, selectTotal } from './findASpaceSelectors';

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
    pendingEdits.cancel();
    Keyboard.dismiss();
    interpreter.send({ type: 'reset' });
  }

  return (
    <SearchFooter onClear={clear}>
      {leadsOn ? (
        <CountButton label="Next" onPress={() => interpreter.send({ type: 'next' })} />
      ) : (
        <CountButton label={label} isCounting={isCounting} onPress={onShow} />
      )}
    </SearchFooter>
  );
}

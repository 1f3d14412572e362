import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

/** Drops a press that comes while the step is at work, or once it has been left. */
export function useOneAtATime() {
  const navigation = useNavigation();
  // The state alone would let in a second press before the next drawing.
  const isTaken = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  function take(taken: boolean) {
    isTaken.current = taken;
    setIsBusy(taken);
  }

  function run(work: () => Promise<void>) {
    if (isTaken.current || !navigation.isFocused()) return;
    take(true);
    void work().finally(() => take(false));
  }

  return { run, isBusy };
}

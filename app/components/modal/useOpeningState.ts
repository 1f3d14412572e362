import { useState } from 'react';

/**
 * What somebody enters in a modal, begun anew at each opening. The modal's owner keeps it, since the content goes while
 * another screen lies over its own.
 */
export function useOpeningState<Value>(isOpen: boolean, begin: () => Value) {
  const [value, setValue] = useState(begin);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    // While the modal leaves, it keeps what it shows.
    if (isOpen) setValue(begin);
  }
  return [value, setValue] as const;
}

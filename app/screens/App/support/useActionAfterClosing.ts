import { useEffect, useRef } from 'react';

const CLOSING_MS = 350;

type Action = () => unknown;

/**
 * Gives the way to close a modal, with an action to run once it has gone: whatever opened sooner would open
 * beneath it. The action is dropped if the modal shows again or leaves the screen first.
 */
export function useActionAfterClosing(visible: boolean, onDismiss: () => void) {
  const pendingAction = useRef<Action>(undefined);

  useEffect(() => {
    const action = pendingAction.current;
    if (visible || !action) return;
    pendingAction.current = undefined;
    const timer = setTimeout(() => action(), CLOSING_MS);
    return () => clearTimeout(timer);
  }, [visible]);

  return (action?: Action) => {
    // While the modal fades out, a key can still reach the control that has the focus.
    if (!visible) return;
    pendingAction.current = action;
    onDismiss();
  };
}

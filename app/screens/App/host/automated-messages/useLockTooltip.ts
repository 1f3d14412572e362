import { useCallback, useEffect, useState } from 'react';

export const LOCK_TOOLTIP_DISMISS_MS = 4000;

/** The state of a `LockTooltip`, which goes by itself after a while. */
export function useLockTooltip(duration = LOCK_TOOLTIP_DISMISS_MS) {
  const [visible, setVisible] = useState(false);
  const show = useCallback(() => setVisible(true), []);
  const hide = useCallback(() => setVisible(false), []);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(hide, duration);
    return () => clearTimeout(timer);
  }, [visible, duration, hide]);

  return { visible, show, hide };
}

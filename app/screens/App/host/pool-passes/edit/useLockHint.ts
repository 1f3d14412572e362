import { useEffect, useState } from 'react';

const SHOWN_MS = 3000;

type LockHint = { id: string; message: string };

/** Why a choice is locked, for a while after it was pressed. */
export function useLockHint() {
  const [lockHint, setLockHint] = useState<LockHint>();

  useEffect(() => {
    if (!lockHint) return;
    const timer = setTimeout(() => setLockHint(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [lockHint]);

  return { lockHint, showLockHint: (id: string, message: string) => setLockHint({ id, message }) };
}

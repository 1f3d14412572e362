import { useState } from 'react';

/**
 * Shows what was edited last while there is no draft. A save empties the drafts before the form has left or
 * loads again, and the control would fall back to what the host has just replaced.
 */
export function useHeldDraft<Draft>(draft: Draft | undefined, atFirst: Draft): Draft {
  const [held, setHeld] = useState(draft ?? atFirst);
  if (draft !== undefined && draft !== held) setHeld(draft);
  return draft ?? held;
}

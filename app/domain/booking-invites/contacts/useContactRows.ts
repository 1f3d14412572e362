import { useEffect, useEffectEvent, useState } from 'react';
import { delay } from '@/core/delay';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { contacts } from '@/platform/contacts';
import { type ContactRow, toContactRows } from './contactRows';

/** A spinner that only flashes looks like a fault. */
const SHORTEST_WAIT_MS = 500;

/** The phone's contacts, read each time that they may be. They stay in here: no log and no server learns of them. */
export function useContactRows(isAllowed: boolean, onAllowed?: () => void) {
  const [rows, setRows] = useState<ContactRow[]>([]);
  const [outcome, setOutcome] = useState<'loading' | 'read' | 'failed'>('loading');
  const request = useLatestRequest();

  async function read() {
    const isLate = request.begin();
    setOutcome('loading');
    try {
      const [all] = await Promise.all([contacts.getAll(), delay(SHORTEST_WAIT_MS)]);
      if (isLate()) return;
      setRows(toContactRows(all));
      setOutcome('read');
    } catch {
      if (!isLate()) setOutcome('failed');
    }
  }

  const start = useEffectEvent(() => {
    onAllowed?.();
    void read();
  });
  useEffect(() => {
    if (isAllowed) start();
  }, [isAllowed]);

  return { rows, outcome, read };
}

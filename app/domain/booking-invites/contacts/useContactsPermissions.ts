/*
 * Finds out whether the contacts may be read, first by checking and then, if needed, by asking the
 * user. It runs once on mount and again through `retry`; results pass through `read`, which turns
 * them into one shape.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { contacts } from '@/platform/contacts';
import { isGranted } from '@/platform/contacts/isGranted';
import type { ContactsPermission, Rationale } from '@/platform/contacts/types';

const RATIONALE: Rationale = {
  title: 'Contacts',
  message: 'This app would like to view your contacts for sending invites.',
  buttonPositive: 'Allow',
  buttonNegative: 'Deny',
};

type Answer = { granted: boolean; denied: boolean; error: unknown; result?: ContactsPermission };

/** Asks for the contacts where they may not be read yet. `retry` does it all again. */
export function useContactsPermissions() {
  const [state, setState] = useState<Answer & { loading: boolean }>({
    loading: true,
    granted: false,
    denied: false,
    error: null,
  });
  const request = useLatestRequest();

  async function retry() {
    const isLate = request.begin();
    // Keeps the previous answer while loading, so `granted` and `denied` don't flicker.
    setState((before) => ({ ...before, loading: true }));
    let answer = await read('Check', contacts.checkPermission());
    // A check that failed also leads to the request, as it counts as not granted.
    if (!answer.granted && !isLate()) answer = await read('Request', contacts.requestPermission(RATIONALE));
    if (!isLate()) setState({ ...answer, loading: false });
  }

  const start = useEffectEvent(retry);
  useEffect(() => void start(), []);

  return { ...state, retry };
}

/**
 * Doesn't reject: an error gives neither granted nor denied, so a failure isn't mistaken for the
 * user's refusal.
 */
async function read(step: 'Check' | 'Request', answer: Promise<ContactsPermission>): Promise<Answer> {
  try {
    const result = await answer;
    const granted = isGranted(result);
    return { granted, denied: !granted, error: null, result };
  } catch (error) {
    Logger.error(`[Contacts Permissions] ${step} error for android:`, error);
    return { granted: false, denied: false, error };
  }
}

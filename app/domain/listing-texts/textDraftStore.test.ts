/*
 * Checks which drafts survive a restart, by writing to the storage, requiring the store anew and
 * asking it for the draft against different stored texts.
 */
import { restartApp } from '@testing/restartApp';
import { waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';

const restart = () => restartApp<typeof import('./textDraftStore')>(() => require('./textDraftStore'));

test('after a restart, a draft gives way to a text that was stored since, unless an older build wrote it', async () => {
  // Has no storedTexts, as in older builds, so findTextDraft has nothing to compare and returns
  // the draft.
  const state = { drafts: { 7: { title: 'Where the lemons grow' } } };
  await storage.setItem('listing-text-drafts', JSON.stringify({ state, version: 0 }));
  const updated = restart();
  await waitFor(() =>
    expect(updated.findTextDraft(7, 'title', 'Olive Grove Oasis')).toBe('Where the lemons grow'),
  );

  updated.keepTextDraft(7, 'title', 'Lemon loft', 'Olive Grove Oasis');
  const { findTextDraft } = restart();
  await waitFor(() => expect(findTextDraft(7, 'title', 'Olive Grove Oasis')).toBe('Lemon loft'));
  // Means something only after the wait above: until the drafts are loaded, any lookup gives
  // undefined.
  expect(findTextDraft(7, 'title', 'Old barn')).toBeUndefined();
});

// Alone: a run of the app reads once what the last one has left.
import { renderWithApp } from '@testing/renderWithApp';
import { waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { messagesOf } from '../../sandbox/messages/Message';
import { UnsentMessages } from './UnsentMessages';

test('a message that waited when the app was closed goes out at its start, wherever one is', async () => {
  const left = { id: '1_pending', message: 'On my way', senderId: '1', createdAt: new Date().toISOString() };
  // Has to be stored before the render, because UnsentMessages looks into the storage only once,
  // in the effect of its mount.
  await storage.setItem('unsent-messages', JSON.stringify({ 2: { messages: [left], failedIds: [] } }));
  const { marketplace } = await renderWithApp(<UnsentMessages />, { as: 'guest' });
  // Reading the storage, loading the sender and sending all happen after the first render, hence
  // the wait for the newest message in the marketplace.
  await waitFor(() => expect(messagesOf(marketplace.world).at(-1)?.text).toBe('On my way'));
});

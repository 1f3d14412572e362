import { useEffect, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { StoredKey } from '@/core/stores/storedCopies';
import { useUserStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';

const SendUnsentMessages = lazyPiece(
  () => require('@/screens/App/messages/conversation/SendUnsentMessages').SendUnsentMessages,
);

const KEY: StoredKey = 'unsent-messages';

/**
 * Sends the messages that waited for a connection when the app was closed. A start without any does not load the
 * sender.
 */
export function UnsentMessages() {
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const [areThere, setAreThere] = useState(false);
  useEffect(() => {
    storage.getItem(KEY).then(
      (text) => setAreThere(!!text),
      () => {},
    );
  }, []);
  return isSignedIn && areThere && <SendUnsentMessages />;
}

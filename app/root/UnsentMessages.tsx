import { useEffect, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import type { StoredKey } from '@/core/stores/storedCopies';
import { useUserStore } from '@/core/stores/userStore';
import { storage } from '@/platform/storage';

const LeftMessages = lazyPiece(
  () => require('@/screens/App/messages/conversation/LeftMessages').LeftMessages,
);

const KEY: StoredKey = 'unsent-messages';

/** Messages that waited for a connection when the app was closed. Hardly any start has one, or loads what sends it. */
export function UnsentMessages() {
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const [areThere, setAreThere] = useState(false);
  useEffect(() => {
    storage.getItem(KEY).then(
      (text) => setAreThere(!!text),
      () => {},
    );
  }, []);
  return isSignedIn && areThere && <LeftMessages />;
}

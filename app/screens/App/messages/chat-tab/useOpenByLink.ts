import { useEffect, useEffectEvent, useState } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ConversationListItem } from './conversationListQuery';
import { defaultParticipantValues } from './defaultParticipantValues';
import type { ConversationList } from './useConversationList';

type Options = {
  /** The other person of the conversation that a link names. */
  id?: string | null;
  /** Not while the list may not be loaded. */
  skip: boolean;
  list: Pick<ConversationList, 'data' | 'loading' | 'refetch'>;
  open(conversation: ConversationListItem): void;
  onOpened(): void;
};

/** Opens the conversation that a link leads to, once. */
export function useOpenByLink({ id, skip, list, open, onOpened }: Options) {
  const { data, loading, refetch } = list;
  // The first load brings what the tab was opened with.
  const [loadedFor, setLoadedFor] = useState(id);

  const follow = useEffectEvent((personId: string) => {
    const listed = data.find(({ participant }) => String(participant.id) === personId);
    if (loadedFor !== id) {
      setLoadedFor(id);
      void refetch();
    }
    if (!listed && (loading || loadedFor !== id)) return;

    if (listed) open(listed);
    else openStranger(personId);
    onOpened();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may bring the person into the list
  useEffect(() => {
    // Another link to the same person asks anew.
    if (!id) setLoadedFor(undefined);
    else if (!skip) follow(String(id));
  }, [id, skip, loading, loadedFor, data]);
}

/** Somebody further down the list, or nobody yet: the conversation finds out by itself. */
const openStranger = (id: string) =>
  RootNavigation.navigate('ConversationScreen', {
    receivers: [defaultParticipantValues({ id, firstName: '', lastName: '', imageUrl: null })],
  });

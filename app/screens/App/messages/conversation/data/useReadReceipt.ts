import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { readMessagesMutation } from './conversationDocuments';
import { getConversation } from './conversationStore';

/**
 * Tells the server that all has been read. What comes while nobody looks is read at the next look, and a receipt that
 * got lost is sent again. The function stays the same, as the list sends a receipt whenever it changes.
 */
export function useReadReceipt(personId: string, onRead?: (roomId?: string) => void) {
  const navigation = useNavigation();
  const [readMessages] = useMutation(readMessagesMutation, ownErrors);
  const isOwed = useRef(false);

  async function send() {
    const isLookedAt = navigation.isFocused() && AppState.currentState !== 'background';
    isOwed.current = !isLookedAt;
    if (!isLookedAt || !personId) return;

    const hasSignedOut = watchSession();
    const answer = await readMessages({ variables: { input: { participantUserId: personId } } });
    if (hasSignedOut()) return;
    if (!readMutationAnswer(answer).done) {
      Logger.ddReport({
        name: 'Mark as read mutation',
        message: `There was an issue marking as read a message from user ${personId}`,
        stacktrace: answer.error ?? answer.data?.readMessages,
      });
    }
    if (answer.error) isOwed.current = true;
    else onRead?.(getConversation(personId).roomId);
  }

  const latest = useRef(send);
  useLayoutEffect(() => {
    latest.current = send;
  });

  const sendOwed = useCallback(() => {
    if (isOwed.current) void latest.current();
  }, []);
  useFocusEffect(sendOwed);
  useEffect(() => onReconnect(sendOwed), [sendOwed]);
  useEffect(() => {
    const listening = AppState.addEventListener('change', sendOwed);
    return () => listening.remove();
  }, [sendOwed]);

  return useCallback(() => void latest.current(), []);
}

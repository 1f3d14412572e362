import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';

/**
 * Goes on towards a message to a listing's host, over the chat's rules for somebody who has yet to accept them. A
 * visitor goes on at once, since only the sign-in tells whether they have.
 */
export function afterChatRules(listing: object, goOn: () => void) {
  const { user } = userStore.getState();
  if (!user || user.accept_chat_rules) return goOn();
  RootNavigation.navigate('ChatRules', {
    fromScreen: 'PoolDetailsLong',
    poolDetails: listing,
    onSuccess: goOn,
  });
}

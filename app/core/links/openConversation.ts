import { whereabouts } from '@/core/navigation/whereabouts';
import { userStore } from '@/core/stores/userStore';
import { openScreen } from './linkNavigation';

/** Opens the conversation with somebody of whom only the id is known. It finds out the rest by itself. */
export function openConversation(personId: string) {
  const conversation = { receivers: [{ id: personId, firstName: '', lastName: '', imageUrl: null }] };
  // One that is in front already knows more than this.
  if (!whereabouts.isInFront('ConversationScreen', conversation)) {
    openScreen('ConversationScreen', conversation);
  }
}

/** The same, by way of the chat's rules for somebody who has yet to accept them. */
export function openConversationAfterRules(personId: string) {
  if (userStore.getState().user?.accept_chat_rules) openConversation(personId);
  else openScreen('ChatRules', { onSuccess: () => openConversation(personId) });
}

/*
 * Passes the chat calls on to Zendesk's messaging library, and asks for a channel key, which the
 * browser's simulation does without.
 */
import { initialize, logout, openMessagingView } from 'react-native-zendesk-messaging';
import type { SupportChat } from './types';

export const supportChat: SupportChat = {
  needsChannelKey: true,
  initialize: (settings) => initialize(settings),
  openMessagingView: () => openMessagingView(),
  logout: () => logout(),
};

/*
 * Simulates the support chat. Each call is recorded and may be made to fail before it does
 * anything else, and the panel's code is loaded only when the chat is first opened.
 */
import { simulator } from '@/platform/simulator';
import type { SupportChat } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Every call of the support chat fails with this message. */
    supportChatFailure: string;
  }
}

async function answer(action: string) {
  simulator.record('supportChat', action);
  const failure = simulator.get('supportChatFailure');
  if (failure) throw new Error(failure);
}

/**
 * Holds the promise rather than the module, so a second opening during the load shares the same
 * import.
 */
let panel: Promise<typeof import('./showChatPanel')> | undefined;

export const supportChat: SupportChat = {
  needsChannelKey: false,
  initialize: () => answer('initialize'),
  async openMessagingView() {
    await answer('openMessagingView');
    // Without a page the call is recorded and nothing is drawn.
    if (typeof document === 'undefined') return;
    panel ??= import('./showChatPanel');
    (await panel).showChatPanel();
  },
  async logout() {
    await answer('logout');
    // If the chat was not opened before, this is undefined: there is no conversation to forget,
    // and nothing is loaded for it.
    (await panel)?.forgetConversation();
  },
};

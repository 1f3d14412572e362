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

export const supportChat: SupportChat = {
  needsChannelKey: false,
  initialize: () => answer('initialize'),
  async openMessagingView() {
    await answer('openMessagingView');
    if (typeof document === 'undefined') return;
    const { showChatPanel } = await import('./showChatPanel');
    showChatPanel();
  },
};

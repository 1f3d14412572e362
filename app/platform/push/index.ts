import { simulator } from '@/platform/simulator';
import type { Push, PushPermission } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** "not-determined" by default, as on a new phone. */
    pushPermission: PushPermission;
    /** What the person answers when asked; they allow it by default. */
    pushPermissionAnswer: 'authorized' | 'denied';
    pushToken: string;
    /** Asking for the token, and deleting it, fails with this message. */
    pushTokenFailure: string;
  }
}

function failIfAsked() {
  const failure = simulator.get('pushTokenFailure');
  if (failure) throw new Error(failure);
}

const permission = () => simulator.get('pushPermission') ?? 'not-determined';

export const push: Push = {
  checkPermission: async () => permission(),
  async requestPermission() {
    simulator.record('push', 'requestPermission');
    if (permission() === 'not-determined') {
      simulator.set({ pushPermission: simulator.get('pushPermissionAnswer') ?? 'authorized' });
    }
    return permission();
  },
  async getToken() {
    failIfAsked();
    return simulator.get('pushToken') ?? 'simulated-phone';
  },
  async deleteToken() {
    failIfAsked();
    simulator.record('push', 'deleteToken');
  },
  ignoreBackgroundMessages: () => simulator.record('push', 'ignoreBackgroundMessages'),
};

/*
 * Plays the firewall's token provider in the simulator. A refresh first tells the listeners, with
 * a random token or the error that was set, and only then rejects if there was an error.
 */
import { simulator } from '@/platform/simulator';
import type { Firewall, FirewallTokenEvent } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    firewallError: string;
  }
}

const listeners: ((event: FirewallTokenEvent) => void)[] = [];

export const firewall: Firewall = {
  onTokenReady: (listener) => void listeners.push(listener),
  async refreshToken() {
    simulator.record('firewall', 'refreshToken');
    const error = simulator.get('firewallError');
    const event = error ? { error } : { token: Math.random().toString(36).slice(2) };
    for (const listener of listeners) listener(event);
    if (error) throw new Error(error);
  },
};

/*
 * Hands each monitoring call to the simulator as an action with its details. Nothing has to be
 * initialized first, and only the view tracker keeps state between calls.
 */
import { simulator } from '@/platform/simulator';
import { createViewTracker } from './createViewTracker';
import type { Monitoring } from './types';

const record = (action: string, details?: unknown) => simulator.record('monitoring', action, details);

export const monitoring: Monitoring = {
  // The client token and application id are left out of the record.
  initialize: async ({ environment, sessionSampleRate, firstPartyHosts }) =>
    record('initialize', { environment, sessionSampleRate, firstPartyHosts }),
  addAttributes: async (attributes) => record('addAttributes', attributes),
  setUser: (user) => record('setUser', user),
  clearUser: () => record('clearUser'),
  log: (level, message, attributes) => record('log', { level, message, attributes }),
  reportError: (report) => record('reportError', report),
  // An error's message is not enumerable and would be lost in JSON, so it is copied out.
  trackError: (error, source, attributes) =>
    record('trackError', { message: error.message, source, attributes }),
  trackAction: async (name, attributes) => record('trackAction', { name, attributes }),
  trackViews: createViewTracker((_key, name) => record('startView', { name })),
};

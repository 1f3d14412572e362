import { simulator } from '@/platform/simulator';
import type { Analytics } from './types';

const record = (action: string, details?: unknown) => simulator.record('analytics', action, details);

const randomUuid = () =>
  'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => Math.floor(Math.random() * 16).toString(16));

export const analytics: Analytics = {
  createClient() {
    record('createClient');
    const userInfo = { anonymousId: randomUuid() };
    return {
      screen: async (name, properties) => record('screen', { name, properties }),
      track: async (event, properties) => record('track', { event, properties }),
      identify: async (userId, traits) => record('identify', { userId, traits }),
      add: (plugin) => record('add', plugin),
      userInfo: { get: () => userInfo },
    };
  },
};

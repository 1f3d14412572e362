import { setBadgeCountAsync } from 'expo-notifications';
import type { Badge } from './types';

export const badge: Badge = {
  setCount: async (count) => void (await setBadgeCountAsync(count)),
};

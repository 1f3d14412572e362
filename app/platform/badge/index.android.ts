import { setBadgeCountAsync } from 'expo-notifications';
import type { Badge } from './types';

export const badge: Badge = {
  async setCount(count) {
    // For 0 the kit takes every notification off the shade, read or not. Android counts by those anyway.
    if (count > 0) await setBadgeCountAsync(count);
  },
};

import { storage } from '@/platform/storage';

const KEY = 'ghost-user';

/** Whether somebody of support is signed in as this user. */
export const getGhostUserStatus = async () => (await storage.getItem(KEY).catch(() => null)) === 'true';

export const setGhostUserStatus = (isGhost: boolean) =>
  isGhost ? storage.setItem(KEY, 'true') : storage.removeItem(KEY);

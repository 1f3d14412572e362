import { device } from '@/platform/device';

/** Ties the analytics events of one sign-in attempt together. */
export const authId: { current: string | null } = { current: null };

export function updateAuthId() {
  authId.current = device.randomUuid();
  return authId.current;
}

/** Null until the first attempt of this run. */
export const getAuthId = () => authId.current;

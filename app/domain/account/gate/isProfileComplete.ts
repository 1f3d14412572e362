import type { UserKey } from '@/core/session/authStore';
import type { User } from '@/core/stores/userStore';

/** An empty text counts as a value. */
export const isProfileComplete = (user: Partial<User> | null | undefined, keys: UserKey[] = []) =>
  keys.every((key) => user?.[key] != null);

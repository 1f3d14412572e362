/*
 * Tells whether a profile still has gaps, either in its names alone or in everything asked for.
 */
import type { User } from '@/core/stores/userStore';

const NAME = ['firstname', 'lastname'] as const;
const ALL = [...NAME, 'date_birthday', 'img_url', 'mobile_number'] as const;

/**
 * Any falsy value counts as missing, an empty string too, and without a user every field is
 * missing.
 */
export const hasMissingProfileData = (user?: Partial<User> | null, { nameOnly = false } = {}) =>
  (nameOnly ? NAME : ALL).some((key) => !user?.[key]);

/*
 * Reads the store once per call and lists the gaps; an empty list means that the form is complete.
 */
import { useAuthStore } from '@/core/session/authStore';

export type MissingField = 'first name' | 'last name' | 'picture';

/** What the profile form still lacks, in the form's order. */
export function getErrorKey() {
  const { profileDetails, userKeysRequired } = useAuthStore.getState();
  const missing: MissingField[] = [];
  // A name of spaces only counts as missing, and so does a profile that is not there yet.
  if (!profileDetails?.firstname.trim()) missing.push('first name');
  if (!profileDetails?.lastname.trim()) missing.push('last name');
  if (!profileDetails?.img_url && userKeysRequired.includes('img_url')) missing.push('picture');
  return missing;
}

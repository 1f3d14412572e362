/*
 * Wraps each reason label in an object with a `label` field, with the shared `OTHER_REASON` as the
 * last choice.
 */
import { OTHER_REASON } from '@/components/reasons/Reason';

export const stealthReasons = [
  'I only want reservations from experienced guests',
  'I only want people who I know personally booking my space pool',
  'I do not want to be visible to certain members of the city or township',
  'Regulatory Concerns',
  'HOA concerns',
  OTHER_REASON,
].map((label) => ({ label }));

import { createSlot } from '@/components/createSlot';
import type { BasicUserFragment } from '@/core/graphql/generated';
import type { ProfileIds } from './usePublicProfile';

export type ProfileReviewsSlotProps = ProfileIds & {
  user: BasicUserFragment | null | undefined;
  loadingDetails: boolean;
};

/** The reviews at the foot of the profile popup. What fills the slot loads them itself. */
export const ProfileReviewsSlot = createSlot<ProfileReviewsSlotProps>();

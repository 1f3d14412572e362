import type { User } from '@/core/stores/userStore';

export type DraftPhoto = {
  /** What is sent: the stored photo's address, a new photo as a data address, or "" for none. */
  image: string;
  /** What is drawn: a new photo comes from its file. */
  imageSource: string;
  /** The photo was replaced or removed in this visit. */
  isModify: boolean;
};

export type ProfileDraft = DraftPhoto & { firstName: string; lastName: string; bio: string };

export const handleUser = (user: User | null): ProfileDraft => ({
  image: user?.img_url ?? '',
  imageSource: user?.img_url ?? '',
  isModify: false,
  firstName: user?.firstname ?? '',
  lastName: user?.lastname ?? '',
  bio: user?.description ?? '',
});

/** The message of the first rule that the draft breaks. */
export function validation({ firstName, lastName }: ProfileDraft) {
  if (!firstName.trim()) return 'Please enter first name.';
  if (!lastName.trim()) return 'Please enter last name.';
  return undefined;
}

/*
 * Turns the user store's two block lists into one sentence, or `undefined` if neither holds the
 * person.
 */
import { useUserStore } from '@/core/stores/userStore';
import { nameOf } from '@/screens/App/messages/report/ReportRoutes';

/** Why nothing can be written to a person, if so. */
export function useBlockNotice(personId: string, firstName?: string) {
  // `includes` is strict: "12" would not be found among numbers.
  const id = Number(personId);
  const hasBlocked = useUserStore(({ user }) => !!user?.blocked_user_ids?.includes(id));
  const isBlocked = useUserStore(({ user }) => !!user?.blocked_by_user_ids?.includes(id));
  const name = nameOf({ firstName });

  // Asked first, so the user's own block is the one named when both apply.
  if (hasBlocked) return `You've blocked ${name}, so you can no longer write to each other.`;
  if (isBlocked) return `You can no longer write to ${name}.`;
  return undefined;
}

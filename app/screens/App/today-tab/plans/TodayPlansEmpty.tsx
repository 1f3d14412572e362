/*
 * Shows the notice of no plans to a signed-in guest whose lists are all empty.
 */
import { Spacer } from 'korvane';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useUserStore } from '@/core/stores/userStore';
import { TodayNoPlans } from './TodayNoPlans';

/** For a guest without any booking. */
export function TodayPlansEmpty() {
  const isSignedIn = useUserStore((state) => !!state.user?.id);
  // Set by `TodayPlans` in an effect, so the notice follows just after the lists.
  const isDue = useTodayTabStore((state) => state.showEmptyPlans);
  if (!isSignedIn || !isDue) return null;

  return (
    <>
      <Spacer height={4} />
      <TodayNoPlans removeSpacingBottom />
    </>
  );
}

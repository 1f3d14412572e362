import { useScreenBack } from '@/core/navigation/useScreenBack';
import { useGoBackAStep } from './useGoBackAStep';

/**
 * The way back from a step, which the phone's back button takes as well. The steps complete whatever the path
 * points at, so a screen that was left without moving the path back would have another step count as done.
 */
export function useStepBack(ownWay?: () => void) {
  const goBack = useGoBackAStep();
  useScreenBack(() => {
    (ownWay ?? goBack)();
    return true;
  });

  return goBack;
}

import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, useRef, useState } from 'react';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { OuterFocusContext } from '@/core/navigation/useIsScreenFocused';
import { userStore } from '@/core/stores/userStore';
import { hideFormerToast } from '@/core/toast/showToast';

/**
 * Runs a form's request once at a time, however often it is pressed. `isInFront` tells the work whether the
 * person is still there when the answer comes, and what the press names follows it.
 */
export function useSubmit<Args extends unknown[] = []>(
  work: (isInFront: () => boolean, ...args: Args) => Promise<unknown>,
) {
  const screen = use(NavigationContext);
  const [isRunning, setIsRunning] = useState(false);
  const isLocked = useRef(false);
  const isOuterFocused = use(OuterFocusContext);
  const isReachable = useRef(false);

  // A ref, since the work that is under way was begun by an earlier drawing.
  useLayoutEffect(() => {
    isReachable.current = isOuterFocused;
    return () => {
      isReachable.current = false;
    };
  }, [isOuterFocused]);

  const isInFront = () => isReachable.current && screen?.isFocused() !== false;

  function submit(...args: Args) {
    if (isLocked.current || !isInFront()) return;
    isLocked.current = true;
    setIsRunning(true);
    const { user } = userStore.getState();
    const hasSignedOut = watchSession();
    void work(isInFront, ...args).finally(() => {
      isLocked.current = false;
      setIsRunning(false);
      if (user && hasSignedOut()) hideFormerToast();
    });
  }

  return [submit, isRunning] as const;
}

/*
 * Draws the progress bar of a step, and on a forward move holds it one step back for a short pause
 * before letting it grow. The route's params tell whether the move was forward; without a route
 * the bar shows the current step at once.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { ProgressBar, type ProgressBarProps } from 'korvane';
import { use, useEffect, useState } from 'react';

const PAUSE_MS = 300;

type OnboardingProgressBarProps = ProgressBarProps & { currentStep: number; totalSteps: number };

/** After a step forward, the bar is seen to grow. */
export function OnboardingProgressBar({ currentStep, ...rest }: OnboardingProgressBarProps) {
  const { isAdvancingScreen } = (use(NavigationRouteContext)?.params ?? {}) as {
    isAdvancingScreen?: boolean;
  };
  // Kept from the first render, so that params changing later cannot replay the growth.
  const [isAdvancing] = useState(isAdvancingScreen === true);
  const [hasArrived, setHasArrived] = useState(!isAdvancing);

  useEffect(() => {
    if (hasArrived) return;
    const timer = setTimeout(() => setHasArrived(true), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [hasArrived]);

  return (
    <ProgressBar
      {...rest}
      currentStep={hasArrived ? currentStep : Math.max(currentStep - 1, 1)}
      animateChange={isAdvancing && hasArrived}
    />
  );
}

import { type ReactNode, useEffect, useState } from 'react';
import { DoubleTapGuard } from '@/components';

const DOUBLE_TAP_MS = 500;

let tappedAt = Number.NEGATIVE_INFINITY;

/** To be called by each button that leads to a step of a booking. */
export const noteStepTap = () => {
  tappedAt = Date.now();
};

/**
 * Wraps the button of such a step. It lies where the last step's button did, and the second half of a double tap would
 * press it.
 */
export function StepTapGuard({ children }: { children: ReactNode }) {
  const [followsTap] = useState(() => Math.abs(Date.now() - tappedAt) < DOUBLE_TAP_MS);
  useEffect(
    () => () => {
      tappedAt = Number.NEGATIVE_INFINITY;
    },
    [],
  );
  return followsTap ? <DoubleTapGuard>{children}</DoubleTapGuard> : children;
}

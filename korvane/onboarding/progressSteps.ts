/*
 * Works out the state of each step and the gap between steps, without drawing anything. A current
 * step beyond the total leaves every step complete and none active.
 */
import { clamp } from '../controls/slider/sliderValues';

export const ProgressStepState = { COMPLETE: 'complete', ACTIVE: 'active', DEFAULT: 'default' } as const;

export type ProgressStepState = (typeof ProgressStepState)[keyof typeof ProgressStepState];

/** Steps count from 1. */
export function getStepStates(totalSteps: number, currentStep: number): ProgressStepState[] {
  return Array.from({ length: totalSteps }, (_, index) => {
    if (index + 1 < currentStep) return ProgressStepState.COMPLETE;
    return index + 1 === currentStep ? ProgressStepState.ACTIVE : ProgressStepState.DEFAULT;
  });
}

const NARROW = { width: 500, gap: 4 };
const WIDE = { width: 1000, gap: 12 };

export function calculateGap(width: number): number {
  // Halfway between the two widths, at 750, the share is 0.5 and the gap 4 + 8 * 0.5 = 8. Clamping
  // holds it at 4 or 12 outside them.
  const share = (width - NARROW.width) / (WIDE.width - NARROW.width);
  return NARROW.gap + (WIDE.gap - NARROW.gap) * clamp(share, 0, 1);
}

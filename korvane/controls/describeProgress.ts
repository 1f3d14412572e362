import type { ViewProps } from 'react-native';
import { clamp } from './slider/sliderValues';

export const clampProgress = (value: number, max = 100) => clamp(value || 0, 0, max);

/** What a screen reader is told of a bar. Android takes whole numbers only. */
export function describeProgress(value: number, max = 100): ViewProps {
  return {
    accessible: true,
    role: 'progressbar',
    'aria-label': 'Progress',
    'aria-valuemin': 0,
    'aria-valuemax': max,
    'aria-valuenow': Math.round(clampProgress(value, max)),
  };
}

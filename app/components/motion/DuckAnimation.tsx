import { useReducedMotion } from 'korvane';
import duck from '@/assets/duck-on-water.json';
import { VectorAnimation } from '@/platform/vectorAnimation';

/** For whoever wants no motion: here the duck is awake, and upright on the water. */
const CALM_FRAME = 24;

/** Our duck on the water, over and over. It fills its parent, which is a square. */
export function DuckAnimation() {
  return <VectorAnimation animation={duck} stillAt={useReducedMotion() ? CALM_FRAME : undefined} />;
}

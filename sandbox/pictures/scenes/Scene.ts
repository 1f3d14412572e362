import type { View } from '../kit/camera';
import type { Hour } from '../kit/hours';
import type { Random } from '../kit/random';
import type { Stage } from '../kit/Stage';
import type { Style } from '../style';

export type Scene = {
  /** The pictures that may be a cover; the seed takes them in turn, so that neighbours differ. */
  covers: readonly (readonly [View, Hour])[];
  /** What the later pictures are taken from. */
  views: readonly View[];
  /** The size of the subject, a pool being 1. */
  reach: number;
  /** What it takes from `random` must not depend on the view or the hour, or the place would change. */
  build(stage: Stage, style: Style, random: Random): void;
};

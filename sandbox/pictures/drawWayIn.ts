/*
 * Draws one sight of the way in, from the front at noon, styled by subject and seed; a sight that
 * is not an own key of `waysIn` gives `undefined`.
 */
import { createCamera } from './kit/camera';
import { hours } from './kit/hours';
import { createRandom } from './kit/random';
import { Stage } from './kit/Stage';
import { type WayIn, waysIn } from './scenes/waysIn';
import { chooseStyle } from './style';

/** In the colours of the listing's own pictures. */
export function drawWayIn(sight: string, subject: string, seed: number): string | undefined {
  if (!Object.hasOwn(waysIn, sight)) return undefined;
  const stage = new Stage(createCamera('front', 0.72), hours.noon);
  waysIn[sight as WayIn](stage, chooseStyle(createRandom(subject, seed)));
  return stage.toSvg();
}

import { createCamera, type View } from './kit/camera';
import { type Hour, hours } from './kit/hours';
import { createRandom, cycle } from './kit/random';
import { Stage } from './kit/Stage';
import type { Scene } from './scenes/Scene';
import { scenesBySubject } from './scenes/scenesBySubject';
import { chooseStyle } from './style';

const LATER_HOURS: Hour[] = ['noon', 'golden', 'morning', 'dusk', 'noon', 'night', 'morning'];

export function drawListing(subject: string, seed: number, index: number): string | undefined {
  const scenes = scenesBySubject.get(subject);
  if (!scenes) return undefined;
  const scene = cycle(scenes, seed);
  const [view, hour] = chooseShot(scene, seed, index);
  const random = createRandom(subject, seed);
  const stage = new Stage(createCamera(view, scene.reach), hours[hour]);
  scene.build(stage, chooseStyle(random), random);
  return stage.toSvg();
}

function chooseShot({ covers, views }: Scene, seed: number, index: number): readonly [View, Hour] {
  const cover = cycle(covers, seed);
  if (index === 0) return cover;
  const otherHours = LATER_HOURS.filter((hour) => hour !== cover[1]);
  return [cycle(views, views.indexOf(cover[0]) + index), cycle(otherHours, index - 1)];
}

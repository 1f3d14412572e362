import { drawPerson } from '../drawAvatar';
import { createCamera } from '../kit/camera';
import { hours } from '../kit/hours';
import { createRandom } from '../kit/random';
import { Stage } from '../kit/Stage';
import { circle, stroke, tag } from '../kit/svg';
import { pools } from '../scenes/pools';
import { chooseStyle } from '../style';

/** One picture of a film, by how much of it has passed: 0 at the start, 1 at the end. */
type Film = (passed: number) => string;

const EYES = 1.65;
const ease = (passed: number) => passed * passed * (3 - 2 * passed);

function openStage(
  seed: number,
  walk: { back: number; around: number; up: number },
  hour: keyof typeof hours,
) {
  const random = createRandom('pool', seed);
  const stage = new Stage(createCamera({ ...walk, tilt: 0, focal: 800, centre: 375 }, 1), hours[hour]);
  pools[0]?.build(stage, chooseStyle(random), random);
  return stage;
}

/** Through the garden and up to the water. */
export const drawPovTour: Film = (passed) => {
  const way = ease(passed);
  const step = 0.035 * Math.abs(Math.sin(passed * Math.PI * 9));
  return openStage(7, { back: 13 - 7.6 * way, around: -30 + 46 * way, up: EYES + step }, 'noon').toSvg();
};

/** A host says hello in front of their pool. */
export const drawHostTour: Film = (passed) => drawHost(passed, 'scale(.34)');

/** Only the middle of it shows, with a button to play on top: the host stands beside that. */
export const drawHostPoster = () => drawHost(0.03, 'translate(35 0) scale(-.25 .25)');

function drawHost(passed: number, place: string) {
  const stage = openStage(11, { back: 9.4, around: 8 - 5 * ease(passed), up: EYES + 0.5 }, 'morning');
  const [x, y, height] = stage.camera.eye;
  const closeness = 1.5 / Math.hypot(x, y);
  const { drawing, skin, shirt } = drawPerson(4, 'feminine');

  const wave = 16 * Math.sin(passed * Math.PI * 14);
  const arm = tag('g', { transform: `rotate(${wave.toFixed(1)} 222 226)` }, [
    stroke('M222 226L236 164', skin, 19),
    circle(238, 150, 15, skin),
    stroke('M230 142l-5-16M237 139l-1-19M245 140l4-17M251 147l9-12', skin, 8),
  ]);
  const nod = `rotate(${(2 * Math.sin(passed * Math.PI * 6)).toFixed(1)} 128 256)`;
  const person = tag('g', { transform: `${place} translate(-138 -262)` }, [
    stroke('M196 236L222 228', shirt, 26),
    arm,
    tag('g', { transform: nod }, drawing),
  ]);
  const feet = [x * (1 - closeness), y * (1 - closeness), height - 0.82] as const;
  stage.stand([...feet], stage.cutout([...feet], person));
  return stage.toSvg();
}

// Makes the film of the duck that bobs on the water: npx tsx scripts/pictures/duck/makeDuck.ts
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../../lib/workspace';
import { fill, film, line, oval, stack } from './shapes';

const SIZE = 96;
/**
 * Must divide SIZE evenly: 96 / 32 gives waves that start at -32, 0, 32, 64 and 96.
 */
const WAVE = 32;
/** Four seconds. Whatever moves ends as it began. */
const END = 120;

const INK = '#12283A';
const YELLOW = '#FFC53D';
const SHADE = '#F5A81C';

/** One more on either side than fits, so that they can drift by one and begin again. */
const waveStarts = Array.from({ length: SIZE / WAVE + 2 }, (_, index) => (index - 1) * WAVE);

/**
 * One closed area with a wavy upper edge, from -32 to 128. Even when moved by a whole wave to
 * either side, it still covers the picture from 0 to 96.
 */
function water(colour: string, top: number, height: number) {
  const crests = waveStarts.map((x) => {
    // For x = 0 the handles stand at 8 and 24, the crest at 16 and the end at 32. Each handle is
    // level with its point, so neighbouring waves join without a kink.
    const [a, b, c, d] = [x + WAVE / 4, x + WAVE / 2, x + (WAVE * 3) / 4, x + WAVE];
    return `C${a} ${top} ${a} ${top - height} ${b} ${top - height}C${c} ${top - height} ${c} ${top} ${d} ${top}`;
  });
  return fill(colour, `M${-WAVE} ${top}${crests.join('')}L${SIZE + WAVE} ${SIZE}L${-WAVE} ${SIZE}Z`);
}

/**
 * The same two strokes for each wave, so that they too look unchanged after drifting by one.
 */
const glints = waveStarts.flatMap((x) => [
  line('#BFEBFC', 1.8, `M${x + 3} 86L${x + 12} 86`),
  line('#BFEBFC', 1.8, `M${x + 19} 90.5L${x + 23} 90.5`),
]);

const open = { 0: 100, 38: 100, 42: 0, 60: 0, 64: 100, [END]: 100 };
/**
 * Fades in while the open eye fades out: at frame 42 one is at 0 and the other at 100. From 60
 * they swap back.
 */
const winking = { 0: 0, 40: 0, 42: 100, 60: 100, 62: 0, [END]: 0 };
const eye = [
  oval(INK, [64, 29.5], [6.4, 7.6], { opacity: open }),
  oval('#FFFFFF', [65, 28.2], [2.4, 2.4], { opacity: open }),
  line(INK, 2.4, 'M60 30.5C61.5 27.5 66.5 27.5 68 30.5', { opacity: winking }),
];

const beak =
  'M71 32C75 30.5 78 32.8 82.5 32.5C84.5 32.4 86.5 31.5 87.5 33C88.9 35.3 86 38.5 82.5 39.8C83.3 43 77 45.8 69.5 43Z';
const tuft =
  'M54 15C51.5 13 51 10 52.5 9C54.5 9.5 56 11 57 12.5C57 10.5 58 8.7 59.5 8.5C60.7 10 60.7 12.5 60 15Z';
/**
 * The beak comes first, so the round head covers its root. The head tips up by 9 degrees from
 * frame 44 to 58, while the eye is shut.
 */
const head = stack(
  [
    fill('#FF7A45', beak),
    line('#DB5522', 1.3, 'M74 39C77 40.3 80 40.4 82.5 39.8'),
    fill(YELLOW, tuft),
    oval('#FFCE4F', [56, 32.5], [38, 38]),
    line('#FFF0BF', 3, 'M42.5 28C43.6 24 46.6 20.6 50.5 19'),
    oval('#FFA94A', [59.5, 39], [8.8, 6.4]),
    ...eye,
  ],
  { around: [55, 48], turn: { 0: 0, 32: 0, 44: -9, 58: -9, 70: 0, [END]: 0 } },
);

const feathers =
  'M27 57.5C26.7 56 28 55.2 29.3 55.7C35.3 58 40.3 55.5 46.3 56C51.8 56.5 54.8 60 54.3 64C53.7 68.7 48.8 71 43.3 71C34.8 71 28.5 65 27 57.5Z';
/**
 * Two flaps, at frames 44 and 56, both during the wink.
 */
const wing = stack([fill(SHADE, feathers)], {
  around: [50, 62],
  turn: { 0: 0, 38: 0, 44: 16, 50: 0, 56: 16, 62: 0, [END]: 0 },
});

const body =
  'M10.5 44.5C11 41.9 13.8 41.5 15.5 43.2C20.5 48.2 27 50.5 35 49.5C39 49 42 48 45 47L68 47C75 51 79 57 79 64C79 75 69 82 56 82L38 82C19 82 7.5 63 10.5 44.5Z';
/**
 * `place` says where the point `around` lands: 76 is 2 below its drawn height and 72.5 is 1.5
 * above. The duck bobs twice in the time it rocks once.
 */
const duck = stack([fill(YELLOW, body), fill(SHADE, 'M44 48C51 55 63 56 71 49L68 47L45 47Z'), head, wing], {
  around: [46, 74],
  place: { 0: [46, 76], 30: [46, 72.5], 60: [46, 76], 90: [46, 72.5], [END]: [46, 76] },
  turn: { 0: -4, 60: 4, [END]: -4 },
});

/**
 * From back to front: the nearer water hides the duck's underside. The two waters drift one wave
 * in opposite directions, so the last frame matches the first, and evenly, since easing would halt
 * them at each seam.
 */
const drawn = film(SIZE, END, [
  fill('#E2F6FF', `M0 0L${SIZE} 0L${SIZE} ${SIZE}L0 ${SIZE}Z`),
  stack([water('#8FDCF8', 70, 4)], { place: { 0: [0, 0], [END]: [WAVE, 0] }, isEven: true }),
  duck,
  stack([water('#2BB8EE', 79, 4.5), ...glints], { place: { 0: [0, 0], [END]: [-WAVE, 0] }, isEven: true }),
]);
writeFileSync(path.join(root, 'app/assets/duck-on-water.json'), `${JSON.stringify(drawn)}\n`);

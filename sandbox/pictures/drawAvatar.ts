/*
 * Draws a person from a seed as layered SVG shapes. drawPerson makes the choices and returns the
 * bare drawing together with its colours and a lean, and drawAvatar sets that drawing on a
 * backdrop and applies the lean. Everything is placed on a field of 256 by 256 with the face
 * centred on x = 128, so hair, beard and features fit each other only while they keep to the same
 * coordinates.
 */
import { mix } from './kit/colour';
import { createRandom } from './kit/random';
import { circle, type Drawing, ellipse, path, rect, stroke, svgDocument, tag } from './kit/svg';
import type { AvatarLook } from './urls';

const SIZE = 256;
const INK = '#2A1F2B';
const FAIR_SKINS = ['#FBD9C0', '#F5C6A2', '#E9B184'];
const DEEP_SKINS = ['#D39764', '#B57748', '#8F5A3A'];
const DARK_HAIR = ['#2A1F2B', '#3E2A26', '#54352A'];
const LIGHT_HAIR = ['#8A5330', '#B8582F', '#DDA84F', '#A9A9B4'];
const OUTFITS = [
  { backdrop: '#BFE6FA', shirt: '#FF7A45' },
  { backdrop: '#FFE3A0', shirt: '#0A72C9' },
  { backdrop: '#FFD2C4', shirt: '#16A394' },
  { backdrop: '#C4EDDF', shirt: '#0B3558' },
  { backdrop: '#DAD5F8', shirt: '#FFC53D' },
  { backdrop: '#8FD8F5', shirt: '#F2607A' },
];

/**
 * A style that falls behind the head comes in two parts: drawPerson paints `behind` before the
 * body and `over` after the face, so that long hair doesn't hide the features.
 */
type Hairstyle = (colour: string) => { behind?: Drawing; over: Drawing };

/**
 * Sets circles around the point (128, 108), with the angles counted clockwise from the top. With a
 * reach of 54, 0 degrees gives (128, 54) and 90 degrees gives (182, 108).
 */
const curls = (colour: string, reach: number, size: number, degrees: number[]) =>
  degrees.map((angle) =>
    circle(
      128 + Math.sin((angle * Math.PI) / 180) * reach,
      108 - Math.cos((angle * Math.PI) / 180) * reach,
      size,
      colour,
    ),
  );

const SIDE_PARTING = 'M76 122C66 62 100 48 128 48s62 14 52 74c-6-18-20-26-30-44-14 18-52 22-74 44';
const MIDDLE_PARTING = 'M76 122C68 66 96 50 128 50s60 16 52 72c-8-22-36-26-52-46-16 20-44 24-52 46';

const hairstyles: Record<AvatarLook, Hairstyle[]> = {
  feminine: [
    (colour) => ({
      behind: path('M68 112c0-84 120-84 120 0 0 36 22 60 4 98H64c-18-38 4-62 4-98', colour),
      over: path(SIDE_PARTING, colour),
    }),
    (colour) => ({
      behind: path('M66 112c0-86 124-86 124 0l3 48q0 20-24 20H87q-24 0-24-20z', colour),
      over: path('M76 108c-2-74 106-74 104 0q-12-4-18-14-44 8-68 0-6 10-18 14', colour),
    }),
    (colour) => ({ behind: circle(128, 44, 23, colour), over: path(MIDDLE_PARTING, colour) }),
    (colour) => ({
      behind: curls(colour, 54, 26, [-130, -98, -66, -33, 0, 33, 66, 98, 130]),
      over: curls(colour, 43, 17, [-62, -32, 0, 32, 62]),
    }),
    (colour) => ({
      behind: stroke('M82 110c-22 30 4 46-10 84M174 110c22 30-4 46 10 84', colour, 28),
      over: path(MIDDLE_PARTING, colour),
    }),
  ],
  masculine: [
    (colour) => ({
      over: path(
        'M78 120c-10-34-2-52 12-56 6-22 52-26 78-16 0 6-2 10-4 14 18 6 22 30 14 58-6-10-8-22-12-32-22 6-52 4-74-2-6 10-8 24-14 34',
        colour,
      ),
    }),
    (colour) => ({
      over: path('M78 118c-8-50 18-64 50-64s58 14 50 64c-6-8-6-24-14-34q-36-8-72 0c-8 10-8 26-14 34', colour),
    }),
    (colour) => ({ over: curls(colour, 45, 16, [-76, -52, -26, 0, 26, 52, 76]) }),
    (colour) => ({
      over: path(
        'M78 120C62 62 104 44 132 48c36-2 58 26 46 72-6-10-8-20-10-30-22 4-46-2-60-12-16 8-24 24-30 42',
        colour,
      ),
    }),
  ],
};

/** From the chest up, on a field of 256 by 256, whose lower edge cuts them off. */
export function drawPerson(seed: number, look?: AvatarLook) {
  // The choices below draw from this one generator in turn, so a draw that is added, removed or
  // moved also shifts those after it. A look that is passed in skips the first pick.
  const random = createRandom('avatar', seed);
  const chosenLook = look ?? random.pick(['feminine', 'masculine'] as const);
  const skin = random.pick([...FAIR_SKINS, ...DEEP_SKINS]);
  // Fair skins choose among all seven hair colours, the others among the three dark ones.
  const hairColour = random.pick(FAIR_SKINS.includes(skin) ? [...DARK_HAIR, ...LIGHT_HAIR] : DARK_HAIR);
  const hair = random.pick(hairstyles[chosenLook])(hairColour);
  const { backdrop, shirt } = random.pick(OUTFITS);
  const shade = mix(skin, '#8A3324', 0.25);
  // The chance is drawn for the masculine look only, as && stops before it otherwise.
  const bearded = chosenLook === 'masculine' && random.chance(0.45);

  // Later shapes cover earlier ones, so the order matters: the neck lies on the shirt, the head on
  // the neck and ears, and the beard on the head. The skin-coloured ellipse then clears room in
  // the beard for the mouth, which is drawn after it. What is false is a part that this person
  // lacks.
  const drawing: Drawing = [
    hair.behind ?? false,
    path('M40 270c0-58 34-76 88-76s88 18 88 76z', shirt),
    random.chance(0.35) && stroke('M68 220h120M54 238h148', '#FFFFFF', 6, 0.7),
    path('M109 160h38v36c0 26-38 26-38 0z', skin),
    path('M109 160h38v18q-19 16-38 4z', shade),
    [78, 178].map((x) => [
      circle(x, 126, 10, skin),
      chosenLook === 'feminine' && circle(x, 141, 5, '#FFC53D'),
    ]),
    path('M80 108c0-66 96-66 96 0v16c0 34-24 52-48 52s-48-18-48-52z', skin),
    [100, 156].map((x) => ellipse(x, 138, 10, 7, '#F2607A', 0.22)),
    bearded &&
      path('M79 120c6 14 12 22 22 24q27-14 54 0c10-2 16-10 22-24 2 42-20 63-49 63s-51-21-49-63', hairColour),
    bearded && ellipse(128, 153, 19, 11, skin),
    [108, 148].map((x) => [ellipse(x, 120, 4.6, 5.6, INK), circle(x + 2, 118, 1.5, '#FFFFFF')]),
    stroke('M99 106q9-6 17-2M140 104q8-4 17 2', mix(hairColour, INK, 0.3), 3.5),
    stroke('M123 135q5 5 10 0', shade, 3.5),
    random.chance(0.6)
      ? [path('M113 147h30c-2 19-28 19-30 0', '#8A2F3C'), path('M115 148h26l-2 6h-22z', '#FFFFFF')]
      : stroke('M115 149q13 12 26 0', '#7A2A35', 4),
    hair.over,
    random.chance(0.28) &&
      stroke('M122 120a15 15 0 1 0 0 1q6-6 12 0a15 15 0 1 0 0-1', random.pick([INK, '#A8452B']), 3.5),
  ];
  return { drawing, skin, shirt, backdrop, lean: random.around(5) };
}

export function drawAvatar(seed: number, look?: AvatarLook): string {
  const { drawing, backdrop, lean } = drawPerson(seed, look);
  // SVG applies these from right to left: the centre moves to the origin, the person is enlarged
  // and turned there, and then set down 4 units below the centre. Without a lean, the shirt's edge
  // at y = 270 lands at 142 × 1.1 + 132 = 288.2, well past the picture's edge at 256.
  const pose = `translate(128 132) rotate(${Math.round(lean)}) scale(1.1) translate(-128 -128)`;
  return svgDocument(SIZE, SIZE, [
    rect(0, 0, SIZE, SIZE, backdrop),
    circle(128, 128, 104, '#FFFFFF', 0.28),
    tag('g', { transform: pose }, drawing),
  ]);
}

/*
 * Puts together the artwork of the passes: for each sport a standard, a pro and a VIP tier, each
 * with a scene, an emblem and card colours. The scenes follow one pattern per tier, with a sun
 * behind standard, a sunburst behind pro and a medallion in gold on night behind VIP. Within a
 * scene the order is the depth: backdrop, ground, shadows, gear, sparkles. Scenes and emblems are
 * functions, so nothing is drawn until a sticker asks for it.
 */
import { paired, place, type Tones } from '../kit/sticker';
import type { Drawing } from '../kit/svg';
import { basketball, beachBall, pickleball, tennisBall } from './balls';
import { backboard, basket, COURT_LINES, court, crossed, net, paddle, racket } from './courtGear';
import { cloud, crown, flames, laurels, medallion, palm, shadow, sparkles, sun, sunburst } from './ornaments';
import { basin, duck, flamingo, goggles, ladder, parasol, ring, sunglasses } from './poolToys';
import { tones, WHITE } from './tones';

export interface PassArt {
  /** Fills 225 by 146. Only its glow reaches the edges, because it is also shown tilted and on white. */
  scene(): Drawing;
  /** What is left of it on a card the size of a thumbnail; 100 across. */
  emblem(): Drawing;
  /**
   * The face of the card, from light to dark, with the last tone also as its rim. Gold trim
   * appears only if this is the `night` array from `tones` itself.
   */
  card: Tones;
}

const {
  clay,
  coral,
  cream,
  gold,
  lagoon,
  lawn,
  leather,
  lime,
  mint,
  navy,
  night,
  pool,
  snow,
  sunrise,
  teal,
  water,
} = tones;

const clouds = () => [
  place({ x: -76, y: -42, scale: 0.9 }, cloud()),
  place({ x: 84, y: -20, scale: 0.65, mirrored: true }, cloud()),
];
/**
 * Four fixed spots at the sides, which keeps the sparkles off the gear in the middle.
 */
const glitter = (colour: string) =>
  sparkles(colour, [-88, -50, 6], [-99, -34, 3], [90, -52, 4.5], [100, 14, 3]);

/**
 * Takes no arguments, as do the next few, so it can stand directly as an `emblem` and look the
 * same in the scene.
 */
const holedBall = () => pickleball(lime, '#6E9414');
const goldHoledBall = () => pickleball(gold, '#7A4E0C');
const goldTennisBall = () => tennisBall(gold);
const orangeBall = () => basketball(leather, '#5C2208');
const goldBasketball = () => basketball(gold, night[1]);
/**
 * Being given something to wear makes `duck` leave out its tuft, which would otherwise be drawn as
 * well as the crown.
 */
const royalDuck = () =>
  duck(
    gold,
    [gold[0], '#E8922A', '#B8650F'],
    [sunglasses(), place({ x: -4, y: -17, turn: -12, scale: 0.7 }, crown())],
  );

/**
 * The court comes after the laurels and covers their lower ends. There is no net, so a scene adds
 * its gear straight on top.
 */
const royalCourt = (lines: string) => [
  medallion(),
  laurels(),
  court(night, lines, gold[1], gold[2]),
  glitter(gold[0]),
];

/** A ball that wears the crown, resting on the court. */
const crowned = (x: number, ball: Drawing) => [
  shadow(x, 51, 22),
  place({ x, y: 26, scale: 0.48 }, ball),
  place({ x: x * 1.2, y: 4, turn: x / 2, scale: 0.9 }, crown()),
];

/**
 * `satisfies` checks each tier but keeps the exact keys, so the set still fits the `Tiers` that
 * `drawCards` asks for.
 */
export const poolPasses = {
  standard: {
    card: water,
    // The duck is about 78 wide from tail to bill, so 1.25 brings it close to the 100 that an
    // emblem should fill.
    emblem: () => place({ scale: 1.25, y: 2 }, duck()),
    // The duck is handed to `ring` as its rider, not drawn after it, so that the front of the ring
    // covers its belly. Its lowest point lands at 34 * 1.12 - 27, about 11, while the ring reaches
    // down to 23.
    scene: () => [
      sun(sunrise, water[0]),
      clouds(),
      basin(pool, snow),
      place({ x: 70, y: 27 }, ladder()),
      place({ x: -2, y: 31, scale: 0.98 }, ring(coral, WHITE, place({ x: 2, y: -27, scale: 1.12 }, duck()))),
      sparkles(WHITE, [62, -52, 5], [-88, -4, 4]),
    ],
  },
  pro: {
    card: pool,
    emblem: beachBall,
    // The parasol comes before the basin, which hides its foot: that stands at y 28, where the
    // basin's far edge is already at about 22.
    scene: () => [
      sunburst(cream, water[1]),
      place({ x: -62, y: 28, turn: -12 }, parasol(coral)),
      basin(water, snow),
      place({ x: -4, y: 24, scale: 0.94 }, flamingo()),
      shadow(66, 44, 18),
      place({ x: 66, y: 25, scale: 0.38, turn: 10 }, beachBall()),
      place({ x: -58, y: 48, turn: 12, scale: 0.85 }, goggles(tones.duck)),
      place({ x: 36, y: 45, scale: 0.34, mirrored: true }, duck()),
      sparkles(cream[1], [84, -44, 7], [97, -26, 3.5], [-46, -60, 3.5]),
    ],
  },
  vip: {
    card: night,
    // The crown makes this duck taller, so it is scaled less than the plain one and lowered by 8.
    // It then spans about -52 to 47, which centres it on the card.
    emblem: () => place({ scale: 1.15, y: 8 }, royalDuck()),
    // The palms stand behind the basin, so they have to be drawn before it.
    scene: () => [
      medallion(),
      paired(place({ x: -68, y: 30 }, palm(gold, gold))),
      basin(night, gold, gold[1]),
      place({ y: 33, scale: 0.92 }, ring(snow, gold[1], place({ x: 2, y: -27, scale: 1.12 }, royalDuck()))),
      sparkles(gold[0], [36, -36, 5], [-36, -24, 3.5], [98, 8, 3.5], [-100, 12, 3]),
    ],
  },
} satisfies Record<string, PassArt>;

export const pickleballPasses = {
  standard: {
    card: teal,
    emblem: holedBall,
    // Each shadow precedes what casts it. The ball's lowest point is 29 + 50 * 0.4 = 49, so it
    // just touches its shadow at 50; moving or scaling it means adjusting both.
    scene: () => [
      sun(lagoon),
      clouds(),
      court(teal, COURT_LINES.pickleball),
      net(WHITE),
      shadow(4, 50, 20),
      place({ x: -14, y: -3, turn: -18, scale: 0.94 }, paddle(coral, snow, cream, navy)),
      shadow(42, 50, 17),
      place({ x: 41, y: 29, scale: 0.4 }, holedBall()),
      sparkles(WHITE, [58, -50, 5], [-88, -2, 4]),
    ],
  },
  pro: {
    card: navy,
    emblem: holedBall,
    // One wide shadow serves both paddles, and the ball hangs in the gap between their heads.
    scene: () => [
      sunburst(lagoon),
      court(teal, COURT_LINES.pickleball),
      net(WHITE),
      shadow(0, 49, 34),
      crossed(paddle(coral, snow, cream, navy), paddle(pool, snow, cream, navy)),
      place({ y: -46, scale: 0.36 }, holedBall()),
      glitter(lime[0]),
    ],
  },
  vip: {
    card: night,
    emblem: goldHoledBall,
    // The ball from `crowned` rests at 26 + 50 * 0.48 = 50, on its shadow at 51. Its crown is
    // moved out to 37.2 and tilted by half of `x`, 15.5 degrees.
    scene: () => [
      royalCourt(COURT_LINES.pickleball),
      place({ x: -14, y: -1, turn: -20, scale: 0.92 }, paddle(gold, cream, night, gold)),
      crowned(31, goldHoledBall()),
    ],
  },
} satisfies Record<string, PassArt>;

export const tennisPasses = {
  standard: {
    card: lawn,
    // Wrapped in a function because `tennisBall` needs its felt.
    emblem: () => tennisBall(lime),
    scene: () => [
      sun(mint),
      clouds(),
      court(lawn, COURT_LINES.tennis),
      net(WHITE),
      shadow(-4, 50, 18),
      place({ x: 14, y: -2, turn: 20, scale: 0.96 }, racket(pool, WHITE, snow)),
      shadow(-42, 50, 16),
      place({ x: -42, y: 31, scale: 0.37 }, tennisBall(lime)),
      sparkles(WHITE, [68, -52, 5], [-88, -2, 4]),
    ],
  },
  pro: {
    card: ['#14855A', '#0A5C3E', '#08432F'],
    emblem: () => tennisBall(lime),
    scene: () => [
      sunburst(lawn),
      court(clay, COURT_LINES.tennis),
      net(WHITE),
      shadow(0, 49, 34),
      crossed(racket(snow, WHITE, navy), racket(tones.duck, WHITE, navy)),
      place({ y: -46, scale: 0.35 }, tennisBall(lime)),
      glitter(lime[0]),
    ],
  },
  vip: {
    card: night,
    emblem: goldTennisBall,
    // The mirror image of the pickleball scene: a negative `x` puts the ball on the left and tilts
    // its crown the other way, so the racket leans right.
    scene: () => [
      royalCourt(COURT_LINES.tennis),
      place({ x: 13, y: 1, turn: 22, scale: 0.92 }, racket(gold, gold[0], snow)),
      crowned(-31, goldTennisBall()),
    ],
  },
} satisfies Record<string, PassArt>;

export const basketballPasses = {
  standard: {
    card: ['#FFD27A', '#FFB04F', '#FF7A45'],
    emblem: orangeBall,
    // The board is drawn before the court, whose floor hides the foot of the post: it ends at 52 *
    // 0.82 - 9, about 34, below the floor's far edge at 28. Board and basket share one placement,
    // so the rim stays on the board.
    scene: () => [
      sun(cream),
      clouds(),
      place({ y: -9, scale: 0.82 }, backboard(pool, WHITE), basket(coral, navy[1])),
      court(pool, COURT_LINES.basketball),
      shadow(-42, 51, 24),
      place({ x: -43, y: 24, scale: 0.54 }, orangeBall()),
      sparkles(WHITE, [72, -52, 5], [-88, -2, 4]),
    ],
  },
  pro: {
    card: ['#D9591C', '#B8430F', '#86300B'],
    emblem: orangeBall,
    // Only the flames are turned, inside the placement they share with the ball. The ball keeps
    // its light from the upper left and covers the blunt end of the fire.
    scene: () => [
      sunburst(tones.duck),
      place({ y: -8, scale: 0.9 }, backboard(navy, WHITE), basket(coral, WHITE)),
      court(navy, COURT_LINES.basketball, tones.duck[1]),
      place({ x: 35, y: -30, scale: 0.42 }, place({ turn: -148 }, flames()), orangeBall()),
      glitter(cream[1]),
    ],
  },
  vip: {
    card: night,
    emblem: goldBasketball,
    // The basket is drawn over the ball, so its net hangs in front as if the ball were dropping
    // through. The ball's top is at -6 - 29 = -35, and the crown at -33 sinks in slightly to look
    // worn.
    scene: () => [
      royalCourt(COURT_LINES.basketball),
      place({ y: -6, scale: 0.58 }, goldBasketball()),
      place({ y: 9, scale: 1.35 }, basket(gold, gold[0])),
      place({ y: -33, scale: 0.85 }, crown()),
    ],
  },
} satisfies Record<string, PassArt>;

import { clamp } from '../controls/slider/sliderValues';

// Angles are in degrees: 0 points right, and they grow clockwise.
const START = 165;
const SWEEP = 210;
const GAP = 14;

/** In points at scale 1. */
export const GAUGE = {
  SIZE: 200,
  STROKE_WIDTH: 12,
  INDICATOR_RADIUS: 8,
  SCORE_FONT_SIZE: 48,
  LABEL_FONT_SIZE: 14,
  RANGE_LABEL_FONT_SIZE: 12,
};

type Scale = { scaleMin: number; scaleMax: number };

/** The lengths of a gauge `scale` times as large as the drawing. */
export function measureGauge(scale: number) {
  const size = GAUGE.SIZE * scale;
  const stroke = GAUGE.STROKE_WIDTH * scale;
  const marker = GAUGE.INDICATOR_RADIUS * scale;
  const radius = (size - stroke) / 2 - marker - 12;
  const endSize = GAUGE.RANGE_LABEL_FONT_SIZE * scale;
  const pointAt = (angle: number) => ({
    x: size / 2 + radius * Math.cos((angle * Math.PI) / 180),
    y: size / 2 + radius * Math.sin((angle * Math.PI) / 180),
  });
  const textLine = pointAt(START + SWEEP).y + stroke / 2 + 1.2 * endSize;

  return {
    size,
    stroke,
    marker,
    radius,
    endSize,
    pointAt,
    /** The middle of the line on which the label and the ends of the scale stand. */
    textLine,
    height: textLine + 0.7 * endSize + 4,
    drawArc: ([from, to]: readonly [number, number]) => {
      const start = pointAt(from);
      const end = pointAt(to);
      const isLarge = (to - from + 360) % 360 > 180 ? 1 : 0;
      return `M ${start.x} ${start.y} A ${radius} ${radius} 0 ${isLarge} 1 ${end.x} ${end.y}`;
    },
  };
}

/** How far along the scale a value lies, from 0 to 1. */
export function getFraction(value: number, { scaleMin, scaleMax }: Scale) {
  return scaleMax > scaleMin ? clamp((value - scaleMin) / (scaleMax - scaleMin), 0, 1) : 0;
}

export const toAngle = (fraction: number) => START + SWEEP * fraction;

export function getSegments(count: number): [from: number, to: number][] {
  const sweep = (SWEEP - GAP * Math.max(0, count - 1)) / count;
  return Array.from({ length: count }, (_, index) => {
    const from = START + index * (sweep + GAP);
    return [from, from + sweep];
  });
}

/** The whole value under a point, measured from the middle of the arc. Below the arc, the nearer end counts. */
export function getValueAt(x: number, y: number, { scaleMin, scaleMax }: Scale) {
  const angle = (Math.atan2(y, x) * 180) / Math.PI;
  let travelled = (angle - START + 720) % 360;
  if (travelled > SWEEP) travelled = travelled - SWEEP < 360 - travelled ? SWEEP : 0;
  return Math.round(scaleMin + (travelled / SWEEP) * (scaleMax - scaleMin));
}

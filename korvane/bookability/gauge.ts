import { clamp } from '../controls/slider/sliderValues';

// Angles are in degrees: 0 points right, and they grow clockwise.
const START = 165;
const SWEEP = 210;
const GAP = 14;

type Scale = { scaleMin: number; scaleMax: number };

/** The lengths of a gauge `scale` times as large as the drawing. */
export function measureGauge(scale: number) {
  const size = 200 * scale;
  const stroke = 12 * scale;
  const marker = 8 * scale;
  const radius = (size - stroke) / 2 - marker - 12;
  const endLeading = 1.4 * 12 * scale;
  const pointAt = (angle: number) => ({
    x: size / 2 + radius * Math.cos((angle * Math.PI) / 180),
    y: size / 2 + radius * Math.sin((angle * Math.PI) / 180),
  });
  const textLine = pointAt(START + SWEEP).y + stroke / 2 + 1.2 * 12 * scale;

  return {
    size,
    stroke,
    marker,
    radius,
    pointAt,
    /** The middle of the line on which the label and the ends of the scale stand. */
    textLine,
    height: textLine + endLeading / 2 + 4,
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

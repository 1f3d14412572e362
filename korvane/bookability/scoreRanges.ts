import type { IconName } from '../icons/iconNames';
import { colors } from '../tokens/colors';
import { BOOKABILITY_SCORE_STATUS_LABELS, type BookabilityScoreStatus } from './BookabilityScoreStatus';

export type BookabilityScoreGradient = {
  /** In degrees, as in a style sheet: 0 points up, 90 to the right. */
  angle: number;
  /** Offsets in percent, in order. */
  stops: readonly { offset: number; color: string }[];
  /** Painted over the gradient. */
  overlay?: string;
};

/** A band of the scale; both ends belong to it. */
export type BookabilityScoreRange = {
  min: number;
  max: number;
  status?: BookabilityScoreStatus;
  /** Only for a band without a status. */
  label?: string;
  color: string | BookabilityScoreGradient;
  labelIcon?: IconName;
};

const EXCELLENT: BookabilityScoreGradient = {
  angle: 136,
  stops: [
    { offset: 0, color: colors['score-excellent-start'] },
    { offset: 47.55, color: colors['score-excellent-middle'] },
    { offset: 74.61, color: colors['score-excellent-end'] },
  ],
  overlay: colors['score-excellent-shade'],
};

const SCORE_RANGES: readonly BookabilityScoreRange[] = [
  { min: 0, max: 40, status: 'AT_RISK', color: colors['red-500'], labelIcon: 'circle-warning' },
  { min: 41, max: 60, status: 'NEEDS_WORK', color: colors['yellow-800'], labelIcon: 'circle-warning' },
  { min: 61, max: 75, status: 'GOOD', color: colors['green-800'] },
  { min: 76, max: 83, status: 'GREAT', color: colors['accent-500'] },
  { min: 84, max: 100, status: 'EXCELLENT', color: EXCELLENT },
];

type Wanted = {
  /** Must lie within the scale. */
  value: number;
  status?: BookabilityScoreStatus;
  ranges?: readonly BookabilityScoreRange[];
  fallbackLabel?: string;
};

/** What the gauge says of a score. A status outweighs the band in which the value lies. */
export function readScore({ value, status, ranges = SCORE_RANGES, fallbackLabel }: Wanted) {
  const findBand = (score: number) => ranges.find(({ min, max }) => min <= score && score <= max);
  // Between two whole-numbered bands, the score belongs where its figures say.
  const valueBand = findBand(value) ?? findBand(Math.round(value));
  const statusBand = status && SCORE_RANGES.find((range) => range.status === status);
  const band = statusBand ?? valueBand;
  const color = band?.color ?? colors['border-primary'];
  const bandStatus = statusBand?.status ?? valueBand?.status;

  return {
    color,
    solidColor: typeof color === 'string' ? color : color.stops.at(-1)?.color,
    label: fallbackLabel || (bandStatus ? BOOKABILITY_SCORE_STATUS_LABELS[bandStatus] : valueBand?.label),
    labelIcon: band?.labelIcon,
  };
}

/*
 * Turns the server's answer into the columns of the two score cards, in the order in which they
 * are shown. Each column gets the figure twice: as a formatted title for the card, and as a plain
 * score for the texts of the explanation sheet. A missing figure becomes "N/A" in the title and
 * stays empty in the score.
 */
import type { PerformanceScoresQuery } from '@/core/graphql/generated';
import type { LocalizationService } from '@/core/localization/Localization';
import type { SingleScoreProps } from './SingleScore';

type Answer = NonNullable<PerformanceScoresQuery['performanceScores']>;
type Figure = number | null | undefined;

/** The columns of the cards "Hosting" and "Listing". */
export function describeScores(
  scores: Answer,
  { formatCurrency }: LocalizationService,
): Record<'hosting' | 'listing', SingleScoreProps[]> {
  // Availability is scaled from a share to a percentage, whereas the cancel and success rates are
  // used as they come. Converted once, so that the card and the sheet show the same number. A
  // share of 0.285 gives 28.5; decimals are kept.
  const availability = toPercentage(scores.availability_score);
  return {
    hosting: [
      {
        type: 'RESPONSE_TIME',
        subtitle: 'Response times',
        title: inHours(scores.median_response_time_hours),
        score: scores.median_response_time_hours,
        rating: scores.median_response_time_rating,
      },
      {
        type: 'CANCEL_RATE',
        subtitle: 'Cancel rate',
        title: inPercent(scores.cancellation_rate_percentage),
        score: scores.cancellation_rate_percentage,
        rating: scores.cancellation_rate_rating,
      },
      {
        type: 'APPROVAL_RATE',
        subtitle: 'Success rate',
        title: inPercent(scores.success_rate_percentage),
        score: scores.success_rate_percentage,
        rating: scores.success_rate_rating,
      },
    ],
    listing: [
      {
        type: 'AVAILABILITY',
        subtitle: 'Availability score',
        title: inPercent(availability),
        score: availability,
        rating: scores.availability_score_rating,
      },
      {
        type: 'PHOTOS',
        subtitle: 'Photo score',
        title: orNone(scores.photo_score, (points) => `${points}/4`),
        score: scores.photo_score,
        rating: scores.photo_score_rating,
      },
      {
        type: 'PRICE',
        subtitle: 'Hourly price',
        title: orNone(scores.average_price, (price) => formatCurrency(price, { abbreviate: true })),
        score: scores.average_price,
        rating: scores.average_price_rating,
      },
    ],
  };
}

const MOST_HOURS = 24;

/**
 * Tests for null and undefined only, so a real 0 is written out, as "0%" for instance.
 */
const orNone = (value: Figure, write: (value: number) => string) => (value == null ? 'N/A' : write(value));
const inPercent = (value: Figure) => orNone(value, (percentage) => `${percentage}%`);

/**
 * Exactly 24 gives "24 hours", while 30 gives "24+ hours". Only 1 takes the singular, so 0 gives
 * "0 hours".
 */
const inHours = (value: Figure) =>
  orNone(
    value,
    (hours) => `${hours > MOST_HOURS ? `${MOST_HOURS}+` : hours} ${hours === 1 ? 'hour' : 'hours'}`,
  );

/** Without what binary fractions leave behind: 0.57 is 57. */
const toPercentage = (share: Figure) => (share == null ? undefined : Number((100 * share).toPrecision(12)));

/*
 * Holds the texts of the explanation sheet for each type of score: title, advice, an optional
 * button and the link to the guide. The entries are built by describe, which adds what they share,
 * and most titles by telling, which puts the score into a sentence. Titles, descriptions and
 * buttons are functions, called with the score and rating at hand when the sheet renders.
 */
import { ZENDESK_PERFORMANCE_SCORES } from '@/core/constants';
import type { Rating } from './ratings';
import type { ScoreInfoType } from './ScoreInfoType';

type Score = number | null | undefined;
type Text = (score: Score, rating: Rating) => string;

type ScoreInfo = {
  guideLinkTitle: string;
  guideLinkUrl: string;
  title: Text;
  description: Text;
  /**
   * Absent where a score has no editor to open, and able to return undefined where it has one.
   * Callers must allow for both.
   */
  ctaTitle?: (score: Score, rating: Rating) => string | undefined;
};

/**
 * A missing rating counts as not good, so it leads to the advice and not to the praise.
 */
const isGoodRating = (rating: Rating) => rating === 'GREAT';

const PRAISE =
  'Keep up the great work! Make the most of all your effort by visiting the Marketing tab for tips on how to promote your space.';

/**
 * Without a button text, ctaTitle itself is left undefined. With one, the button still disappears
 * at GREAT: PHOTOS offers "Manage my photos" at FAIR or POOR only.
 */
const describe = (guideLinkTitle: string, title: Text, advice: string, button?: string): ScoreInfo => ({
  guideLinkTitle,
  guideLinkUrl: ZENDESK_PERFORMANCE_SCORES,
  title,
  description: (_score, rating) => (isGoodRating(rating) ? PRAISE : advice),
  ctaTitle: button ? (_score, rating) => (isGoodRating(rating) ? undefined : button) : undefined,
});

/** A title that tells the value, or only names the score where there is none. */
const telling =
  (name: string, tell: (score: number) => string): Text =>
  (score) =>
    score == null ? name : tell(score);

/**
 * Writes the hours without an upper limit, unlike the card's title: 30 reads "30 hours" here and
 * "24+ hours" there.
 */
const tellResponseTime = telling(
  'Response time',
  (score) => `Your average response\ntime is ${score} ${score === 1 ? 'hour' : 'hours'}`,
);

/**
 * The Record type makes the compiler demand an entry for every score type. Two titles depend on
 * the rating: RESPONSE_TIME tells its hours only at GREAT, and PRICE never tells the price itself.
 */
const performanceScoreInfo: Record<ScoreInfoType, ScoreInfo> = {
  RESPONSE_TIME: describe(
    'Performance scores\nHow we calculate response times',
    (score, rating) => (isGoodRating(rating) ? tellResponseTime(score, rating) : 'Response time'),
    'Guests appreciate fast communication. Shorten your response time to increase your earning potential.',
  ),
  CANCEL_RATE: describe(
    'Performance scores:\nHow we calculate cancel rate',
    telling('Cancel rate', (score) => `You've canceled ${score}%\nof confirmed bookings`),
    'This is a factor of the number of times you have canceled on a guest. Honor guest reservations builds trust and credibility. ',
  ),
  APPROVAL_RATE: describe(
    'Performance scores:\nHow we calculate success rate',
    telling('Success rate', (score) => `You've approved ${score}%\nof received booking requests`),
    'Declining reservations negatively impacts your approval rating, accepting more requests will improve this score.',
  ),
  AVAILABILITY: describe(
    'Performance scores:\nHow we calculate your availability score',
    telling('Availability score', (score) => `Your availability score is ${score}%`),
    '60% of bookings take place on Saturday and Sunday. Open your availability on these peak days to increase your earning potential',
    'Manage my calendar',
  ),
  PHOTOS: describe(
    'Performance scores:\nHow we calculate your photo score',
    telling('Photo score', (score) => `Your photo score is ${score}/4`),
    'Try adding a few more photos to really show off your space and give potential guests a sense of the experience.',
    'Manage my photos',
  ),
  PRICE: describe(
    'Performance scores:\nHow we calculate your pricing score',
    (_score, rating) => (isGoodRating(rating) ? 'Hourly pricing' : "Your prices aren't optimal"),
    'Check prices of listings in your area to get a feel for the market. Or use our Tiered Pricing tool to get recommendations that will make your listing more competitive.',
    'Manage my prices',
  ),
};

export const hostAnalyticsConstants = { performanceScoreInfo, isGoodRating };

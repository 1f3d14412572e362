/*
 * Works out a listing's score from 0 to 100 and the to-dos that would raise it. `scoreListing`
 * reads the facts once and hands the same ones to every step, so the total, the categories and the
 * momentum agree. Everything rests on `missingIn`, the points that a check lacks: `rate` takes
 * them off a category's 100, and `rateAll` weighs the categories. Rounding comes last, on what is
 * shown.
 */
import { type Listing, ListingStatus } from '../data/Listing';
import { speakOf } from '../data/speakOf';
import { dayIn, dayText } from '../data/time';
import type { World } from '../data/World';
import { readScoreFacts, type ScoreFacts, turnedDownWithin } from './ScoreFacts';
import { type ScoreCategory, type ScoreCheck, scoreCategories } from './scoreCategories';

/**
 * In points of the whole score, after rounding: a missing video costs 3.75, is shown as 4 and so
 * counts as high.
 */
const HIGH_IMPACT = 4;
const COMPARED_DAYS = 30;

/**
 * Goes by the present status alone. Paused and deactivated listings count, so they keep their
 * score.
 */
const hasBeenLive = ({ status }: Listing) =>
  status === ListingStatus.Live ||
  status === ListingStatus.CommercialLive ||
  status === ListingStatus.Paused ||
  status === ListingStatus.Deactivated;

/**
 * Highest first, since `find` takes the first band that the score reaches: 83 is GREAT, 84
 * EXCELLENT. The last one starts at 0, so no score falls through.
 */
const BANDS = [
  { from: 84, code: 'EXCELLENT', label: 'Excellent score' },
  { from: 76, code: 'GREAT', label: 'Great score' },
  { from: 61, code: 'GOOD', label: 'Decent score' },
  { from: 41, code: 'NEEDS_WORK', label: 'Needs work' },
  { from: 0, code: 'AT_RISK', label: 'At risk' },
];
const bandOf = (score: number) => BANDS.find(({ from }) => score >= from);

/** Of one category, a listing does well, fairly or badly. */
const CATEGORY_BANDS = [
  { from: 84, code: 'EXCELLENT', label: 'Excellent' },
  { from: 61, code: 'GOOD', label: 'Good' },
  { from: 0, code: 'NEEDS_WORK', label: 'Needs work' },
];

/**
 * The clamp keeps a check within its own points: a reach of 1.5 lacks nothing and cannot make up
 * for another check, and one of -0.2 lacks all points but no more.
 */
const missingIn = ({ points, reach }: ScoreCheck, facts: ScoreFacts) =>
  points * (1 - Math.min(1, Math.max(0, reach(facts))));

/**
 * Not rounded, so that `rateAll` does not add up rounding errors.
 */
const rate = ({ checks }: ScoreCategory, facts: ScoreFacts) =>
  100 - checks.reduce((sum, check) => sum + missingIn(check, facts), 0);

/**
 * If only instant booking is missing, BOOKING_SUCCESS rates 70 and brings 30 * 70 / 100 = 21
 * instead of 30, so the score is 91.
 */
const rateAll = (facts: ScoreFacts) =>
  Math.round(
    Object.values(scoreCategories).reduce(
      (sum, category) => sum + (category.weight * rate(category, facts)) / 100,
      0,
    ),
  );

function describeCategory(name: string, category: ScoreCategory, facts: ScoreFacts) {
  const speak = (text: string) => speakOf(facts.listing.type, text);
  const score = Math.round(rate(category, facts));
  const band = CATEGORY_BANDS.find(({ from }) => score >= from);
  const todos = category.checks.flatMap((check) => {
    const potentialPoints = Math.round((category.weight * missingIn(check, facts)) / 100);
    // A gain that rounds to 0 is no to-do. A title of 14 characters lacks 2 points of 100, or 0.2
    // of the whole score: the category shows 98 and yet has the words for "done".
    if (potentialPoints === 0) return [];
    const [label, targetScreen] = check.cta;
    return {
      icon: check.icon,
      title: speak(check.title),
      content: speak(check.content),
      potentialPoints,
      highImpact: potentialPoints >= HIGH_IMPACT,
      cta: { label, targetScreen, customUrl: null },
    };
  });
  const [done, open] = category.words;
  return {
    category: name,
    categoryLabel: category.label,
    categoryScoreDescription: speak(todos.length > 0 ? open : done),
    emptyTodosTabCopy: speak('There is nothing left to do here for your {space}.'),
    highestImpactOnSearch: name === 'BOOKING_SUCCESS',
    icon: category.icon,
    score,
    statusCode: band?.code,
    statusLabel: band?.label,
    todos,
  };
}

/** What the requests that were lately turned down have cost. */
function describeMomentum(world: World, facts: ScoreFacts, now: Date) {
  const recent = turnedDownWithin(world, facts.listing.id, COMPARED_DAYS, now);
  // The same facts without the recent refusals. The rest is as it is today, so the difference is
  // due to those requests alone.
  const before = { ...facts, turnedDown: facts.turnedDown - recent };
  const { BOOKING_SUCCESS } = scoreCategories;
  const categoryDelta = Math.round(rate(BOOKING_SUCCESS, facts) - rate(BOOKING_SUCCESS, before));
  // Also 0 when the check was already at its lowest: with 8 turned down, 2 of them lately, both 8
  // and 6 reach nothing.
  if (categoryDelta === 0) return null;
  return {
    category: 'BOOKING_SUCCESS',
    categoryDelta,
    comparisonWindowDays: COMPARED_DAYS,
    message: `${recent === 1 ? 'A request' : `${recent} requests`} without a yes in the last ${COMPARED_DAYS} days lowered your score.`,
    pointsDelta: rateAll(facts) - rateAll(before),
  };
}

/** The schema's `ListingBookabilityScore`, or null for a listing that has never been live. */
export function scoreListing(world: World, listing: Listing, now: Date) {
  if (!hasBeenLive(listing)) return null;
  const facts = readScoreFacts(world, listing, now);
  const score = rateAll(facts);
  const band = bandOf(score);
  return {
    listingId: listing.id,
    date: dayText(dayIn(listing.timeZone, now)),
    bookabilityScore: score,
    bookabilityScoreLabel: band?.label,
    bookabilityScoreStatus: band?.code,
    categories: Object.entries(scoreCategories).map(([name, category]) =>
      describeCategory(name, category, facts),
    ),
    momentum: describeMomentum(world, facts, now),
  };
}

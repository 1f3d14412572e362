/*
 * Rates a listing from its bookings of the last 365 days, its calendar, its photos and its price.
 * scorePerformance measures each figure and passes it through rate, which turns it into GREAT,
 * FAIR or POOR, or null where there is nothing to measure. rateOverall calls scorePerformance
 * itself and averages those ratings into one score. beginningOf stands apart and turns a period's
 * name into the instant at which it starts.
 */
import type { Context } from '../context';
import { isOpenOn } from '../data/availability';
import { type Booking, BookingStatus, isInquiry } from '../data/Booking';
import { type Listing, stillsOf } from '../data/Listing';
import { DAY, dayIn, dayText, HOUR, instantIn, shifted } from '../data/time';
import { ENOUGH_PHOTOS } from '../hosting/postOnboardingSteps';
import { readScoreFacts } from '../hosting/ScoreFacts';
import { listingPriceOf } from '../pricing/listingPrice';

type Rating = 'FAIR' | 'GREAT' | 'POOR';

const REMEMBERED_DAYS = 365;
const LONGEST_DAY = 12;
const CALENDAR_DAYS = 28;
const MOST_POINTS = 4;

/** `great` and `fair` are the least that earns the rating, or the most where `great` is the smaller one. */
function rate(value: number | null, great: number, fair: number): Rating | null {
  // No data is not a bad result: null passes through unrated, so that rateOverall can leave it
  // out.
  if (value === null) return null;
  // The order of the two bounds sets the direction. With 1 and 6, lower is better: 7 misses both
  // and is POOR. With 80 and 50, higher is better: 60 is FAIR. A value equal to a bound meets it.
  const keeps = great < fair ? (bound: number) => value <= bound : (bound: number) => value >= bound;
  if (keeps(great)) return 'GREAT';
  return keeps(fair) ? 'FAIR' : 'POOR';
}

const percent = (part: number, all: number) => (all > 0 ? Math.round((100 * part) / all) : null);

function median(values: number[]): number | null {
  const sorted = values.toSorted((a, b) => a - b);
  // An even count takes the upper of the two middle values, not their mean: 1, 2, 3, 4 gives 3. An
  // empty list has no middle and gives null.
  const middle = sorted[Math.floor(sorted.length / 2)];
  return middle === undefined ? null : Number(middle.toFixed(1));
}

const isCalledOffByHost = ({ status, cancellation }: Booking) =>
  cancellation?.by === 'host' || status === BookingStatus.CancelledAdminHost;

/** What part of the coming weeks is open to guests. */
function opennessOf({ availability, timeZone }: Listing, now: Date): number {
  const { opens, closes, blocks } = availability;
  const today = dayIn(timeZone, now);
  // Day numbers in the listing's own time zone, beginning with today.
  const coming = Array.from({ length: CALENDAR_DAYS }, (_, day) => today + day);
  // A day drops out only when a single block spans the whole opening; one that covers part of it
  // leaves the day counted.
  const isOpen = (day: number) =>
    isOpenOn(availability, day) &&
    !blocks.some((block) => block.day === dayText(day) && block.from <= opens && block.to >= closes);
  // Hours and days multiply: open from 9 to 18 on 21 of the 28 days gives 0.75 * 0.75, rounded to
  // 0.56. Opening for longer than LONGEST_DAY earns nothing extra.
  const share = Math.min(1, (closes - opens) / LONGEST_DAY);
  return Number(((share * coming.filter(isOpen).length) / CALENDAR_DAYS).toFixed(2));
}

/** The schema's `PerformanceScores`, from the last 12 months. */
export function scorePerformance(listing: Listing, context: Context) {
  const { world } = context;
  const now = context.now();
  const since = shifted(now, -REMEMBERED_DAYS * DAY);
  const recent = world.bookings.filter(
    (booking) => booking.listingId === listing.id && booking.createdAt >= since && !isInquiry(booking),
  );
  // Instant bookings count here, and so in the cancellation rate, but not in the response time or
  // success rate, which look at requests alone.
  const confirmed = recent.filter(({ confirmedAt }) => confirmedAt);
  const requests = recent.filter(({ isInstant }) => !isInstant);
  const answered = requests.filter(({ confirmedAt }) => confirmedAt);
  const { Declined, Expired } = BookingStatus;
  // A request that still waits is in neither group and leaves the rate alone: 3 confirmed, 1
  // declined and 2 waiting give 75.
  const turnedDown = requests.filter(({ status }) => status === Declined || status === Expired);

  const responseTime = median(
    answered.map(
      ({ createdAt, confirmedAt }) => ((confirmedAt?.getTime() ?? 0) - createdAt.getTime()) / HOUR,
    ),
  );
  const cancelRate = percent(confirmed.filter(isCalledOffByHost).length, confirmed.length);
  const successRate = percent(answered.length, answered.length + turnedDown.length);
  const openness = opennessOf(listing, now);
  // Whole points, rounded down: half of ENOUGH_PHOTOS earns 2, and any number beyond it still
  // earns 4.
  const photos = Math.min(MOST_POINTS, Math.floor((MOST_POINTS * stillsOf(listing).length) / ENOUGH_PHOTOS));
  const price = listingPriceOf(listing, context).hourly_price ?? null;
  // rateOverall finds the ratings by the ending `_rating`, so a new key with that ending counts
  // towards the overall score.
  return {
    median_response_time_hours: responseTime,
    median_response_time_rating: rate(responseTime, 1, 6),
    cancellation_rate_percentage: cancelRate,
    cancellation_rate_rating: rate(cancelRate, 2, 10),
    success_rate_percentage: successRate,
    success_rate_rating: rate(successRate, 80, 50),
    availability_score: openness,
    availability_score_rating: rate(openness, 0.8, 0.5),
    photo_score: photos,
    photo_score_rating: rate(photos, MOST_POINTS, 2),
    average_price: price,
    average_price_rating:
      price === null ? null : rate(readScoreFacts(world, listing, now).priceLevel, 1.1, 1.4),
  };
}

const POINTS: Record<Rating, number> = { GREAT: 100, FAIR: 50, POOR: 0 };

/** Of all its ratings together. Null for a listing that has none; no praise for one without a guest so far. */
export function rateOverall(listing: Listing, context: Context) {
  const scores = scorePerformance(listing, context);
  // POOR adds a 0 that pulls the average down, while a null rating is dropped and shrinks the
  // divisor: GREAT, GREAT and FAIR give 250 / 3, about 83.
  const ratings = Object.entries(scores).flatMap(([name, value]) =>
    name.endsWith('_rating') && value ? POINTS[value as Rating] : [],
  );
  // This rating is null exactly when no recent booking was confirmed. The cap of 70 lies below the
  // 75 that GREAT takes, so such a listing gets FAIR at best.
  const most = scores.cancellation_rate_rating ? 100 : 70;
  const score =
    ratings.length > 0 ? Math.min(most, ratings.reduce((sum, each) => sum + each, 0) / ratings.length) : null;
  return { overall_score: score, overall_score_rating: rate(score, 75, 45) };
}

/** From when on a period counts. */
export function beginningOf(period: string, { timeZone }: Listing, now: Date): Date {
  if (period === 'YEAR') {
    const year = Number(dayText(dayIn(timeZone, now)).slice(0, 4));
    // January 1 at the listing's own midnight. The division turns UTC milliseconds into the day
    // number that instantIn takes.
    return instantIn(timeZone, Date.UTC(year, 0) / DAY, 0);
  }
  const days: Record<string, number> = { WEEK: 7, MONTH: 30, DAYS_365: 365 };
  // A period that is not in the table reaches back to 1970, so everything counts.
  return days[period] ? shifted(now, -(days[period] ?? 0) * DAY) : new Date(0);
}

/*
 * Defines what a listing is scored on: weighted categories, each with checks that turn the facts
 * about a listing and its host into a share of points. Nothing is added up here. scoreListing.ts
 * calls each `reach`, clamps the result, subtracts what is missing from 100 and weighs the
 * categories into one score. The texts and the `cta` of a check become a to-do for the host as
 * long as enough points are missing.
 */
import { isOffered, stillsOf, videoOf } from '../data/Listing';
import { hasDiscount } from '../pricing/discounts';
import { ENOUGH_PHOTOS } from './postOnboardingSteps';
import type { ScoreFacts } from './ScoreFacts';

/** One thing that helps a listing to be found and booked. */
export interface ScoreCheck {
  /** Of its category's 100. */
  points: number;
  /** How far the listing has got with it, from 0 to 1. What lies outside counts as the nearer end. */
  reach(facts: ScoreFacts): number;
  icon: string;
  /** {space} is what the host calls it. */
  title: string;
  content: string;
  /** The button, and the setting behind it. */
  cta: readonly [label: string, targetScreen: string];
}

/**
 * The weights add up to 100 (25 + 30 + 20 + 15 + 10), so a listing that lacks nothing scores 100.
 * Whoever changes one weight has to balance it with another.
 */
export interface ScoreCategory {
  label: string;
  icon: string;
  /** Of the whole score, in percent. */
  weight: number;
  /** Said of a listing with nothing left to do here, and of any other. */
  words: readonly [done: string, open: string];
  /**
   * The points of one category's checks have to add up to 100, because the rating starts at 100
   * and takes off what each check lacks. With a larger sum it could fall below 0, with a smaller
   * one it would never get there.
   */
  checks: ScoreCheck[];
}

/**
 * For checks without a middle: null, undefined, 0 and an empty text all count as absent.
 */
const isThere = (thing: unknown) => (thing ? 1 : 0);
/** From 1 at the first figure down to 0 at the second. */
const fall = (value: number, best: number, worst: number) => (worst - value) / (worst - best);

/**
 * `satisfies` checks every entry against `ScoreCategory` and still keeps the exact keys, so that
 * scoreListing.ts can take out `BOOKING_SUCCESS` by name.
 */
export const scoreCategories = {
  LISTING_QUALITY: {
    label: 'Listing quality',
    icon: 'images-two-tone',
    weight: 25,
    words: [
      'Guests see at a glance what your {space} is like.',
      'Show and tell guests more about your {space}.',
    ],
    checks: [
      {
        points: 40,
        // More photos than enough give a reach above 1, which the clamp cuts to 1. The text below
        // names its number itself and does not follow `ENOUGH_PHOTOS`.
        reach: ({ listing }) => stillsOf(listing).length / ENOUGH_PHOTOS,
        icon: 'images-two-tone',
        title: 'Add more photos',
        content: 'Eight or more show your {space} from every side. Start with the view from the gate.',
        cta: ['Add photos', 'Photos'],
      },
      {
        points: 25,
        // Trimmed, so that blanks at the ends earn nothing. 150 characters reach 0.75 and lack
        // 6.25 of the 25 points.
        reach: ({ listing }) => listing.description.trim().length / 200,
        icon: 'feather-two-tone',
        title: 'Say more about your {space}',
        content: 'Three or four sentences in your own words answer what guests would have to ask.',
        cta: ['Edit description', 'Description'],
      },
      {
        points: 20,
        // Entries that `isOffered` rejects are left out of the count. Three that pass reach 0.6,
        // five or more the full 20 points.
        reach: ({ listing }) => listing.amenities.filter(isOffered).length / 5,
        icon: 'tree-evergreen-two-tone',
        title: 'List what is there',
        content: 'Guests search for towels, shade and speakers by name.',
        cta: ['Add amenities', 'Amenities'],
      },
      {
        points: 15,
        // All or nothing: without a video, 15 points of a category that weighs 25 percent are
        // missing, 3.75 of the whole score.
        reach: ({ listing }) => isThere(videoOf(listing)),
        icon: 'video-two-tone',
        title: 'Add a video tour',
        content: 'Half a minute is enough to show how it feels to be there.',
        cta: ['Add a video', 'Videos'],
      },
    ],
  },
  BOOKING_SUCCESS: {
    label: 'Booking success',
    icon: 'calendar-check',
    weight: 30,
    words: [
      'Guests who ask for your {space} get it.',
      'Requests that end without a booking cost you guests.',
    ],
    checks: [
      {
        points: 45,
        // Each request turned down costs a fifth of the 45 points, which is 9. Two of them reach
        // (5 - 2) / 5 = 0.6, and from the fifth on nothing more can be lost.
        reach: ({ turnedDown }) => fall(turnedDown, 0, 5),
        icon: 'calendar-x-two-tone',
        title: 'Get requests that you can accept',
        content: 'Block the times that don’t suit you, and you will have fewer to decline.',
        cta: ['Open calendar', 'Calendar'],
      },
      {
        points: 30,
        // With no limit set, or one of 0, all 30 points are missing. At a weight of 30 percent
        // that is 9 of the whole score.
        reach: ({ listing }) => isThere(listing.instantUpTo),
        icon: 'toggle-right-two-tone',
        title: 'Switch to instant book',
        content: 'Guests who fit your rules book at once, and you have no requests to answer.',
        cta: ['Try instant book', 'InstantBookSettings'],
      },
      {
        points: 25,
        // A listing without a rating loses nothing. Here the best figure is the higher one, and
        // `fall` still works since both differences turn negative: a rating of 4 gives (3 - 4) /
        // (3 - 4.7), about 0.59.
        reach: ({ rating }) => (rating ? fall(rating, 4.7, 3) : 1),
        icon: 'chat-teardrop-dots-two-tone',
        title: 'Earn better reviews',
        content: 'A note before each visit, with the gate, parking and Wi-Fi, spares guests most trouble.',
        cta: ['Write a message', 'AutomatedMessages'],
      },
    ],
  },
  AVAILABILITY: {
    label: 'Availability',
    icon: 'clock-two-tone',
    weight: 20,
    words: [
      'Your {space} is open when guests look for one.',
      'Some guests look for times at which your {space} is closed.',
    ],
    checks: [
      {
        points: 40,
        // Five open days reach 5/7 and lack about 11.4 of the 40 points.
        reach: ({ listing }) => listing.availability.days.length / 7,
        icon: 'calendar-heart',
        title: 'Open on more days',
        content: 'Weekdays fill with neighbors, lessons and people who work from home.',
        cta: ['Edit days', 'Availability'],
      },
      {
        points: 40,
        // From 9 to 17 is eight hours and reaches 0.8. More than ten hours earn nothing extra.
        reach: ({ listing: { availability } }) => (availability.closes - availability.opens) / 10,
        icon: 'clock-two-tone',
        title: 'Open longer',
        content: 'Ten hours a day leave room for an early visit and a late one.',
        cta: ['Edit hours', 'Availability'],
      },
      {
        points: 20,
        // Up to 2 hours' notice is worth the full 20 points, 48 hours or more none. 24 hours reach
        // 24/46, a little over half.
        reach: ({ listing }) => fall(listing.availability.noticeHours, 2, 48),
        icon: 'calendar-check',
        title: 'Take guests at short notice',
        content: 'Many look for a {space} on the very day.',
        cta: ['Edit notice', 'BookingRestrictions'],
      },
    ],
  },
  PRICING: {
    label: 'Pricing',
    icon: 'currency-two-tone',
    weight: 15,
    words: ['Your price compares well with others nearby.', 'Guests compare your price with others nearby.'],
    checks: [
      {
        points: 70,
        // Full points up to a level of 1.15, none from 2 on. A level of 1.5 reaches 0.5 / 0.85,
        // about 0.59, and lacks some 29 of the 70 points.
        reach: ({ priceLevel }) => fall(priceLevel, 1.15, 2),
        icon: 'currency-two-tone',
        title: 'Look at your price',
        content: 'Such spaces usually cost less around here. A lower first price brings more guests.',
        cta: ['Edit price', 'Pricing'],
      },
      {
        points: 30,
        // Without a discount 30 points are missing, 4.5 of the whole score, which the to-do shows
        // rounded as 5.
        reach: ({ listing }) => isThere(hasDiscount(listing)),
        icon: 'tag-two-tone',
        title: 'Offer a discount',
        content: 'A little off on quiet days fills hours that would stay empty.',
        cta: ['Add a discount', 'Promotions'],
      },
    ],
  },
  BRANDING: {
    label: 'Branding',
    icon: 'seal-check',
    weight: 10,
    words: ['Guests know who they are coming to.', 'Guests like to know who they are coming to.'],
    checks: [
      {
        points: 40,
        reach: ({ host }) => isThere(host.avatarPath),
        icon: 'user-check-two-tone',
        title: 'Add a photo of yourself',
        content: 'A friendly face makes it easier to book with somebody new.',
        cta: ['Edit profile', 'UserProfile'],
      },
      {
        points: 30,
        // A bio of nothing but blanks is trimmed to an empty text and counts as none.
        reach: ({ host }) => isThere(host.bio?.trim()),
        icon: 'id-card-two-tone',
        title: 'Introduce yourself',
        content: 'Two sentences about you, and why you share your {space}.',
        cta: ['Edit profile', 'UserProfile'],
      },
      {
        points: 30,
        // Measures length only: a title of 12 characters reaches 0.8 and lacks 6 of the 30 points.
        reach: ({ listing }) => listing.title.trim().length / 15,
        icon: 'notebook-two-tone',
        title: 'Give your {space} a name',
        content: 'Guests remember a name that only your place could have.',
        cta: ['Edit title', 'Title'],
      },
    ],
  },
} satisfies Record<string, ScoreCategory>;

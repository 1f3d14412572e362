/*
 * Provides the possible answers to how a person heard of the service, in an order drawn when the
 * module loads. Everyone who imports the list sees that same order until the app restarts, so an
 * index into it can be kept as the choice.
 */
import { UserOrigin } from '@/core/analytics/plan/enums';
import type { HeardAboutUsChannel } from '@/core/graphql/generated';

/**
 * Ties the text on screen to its server value and its analytics value, so that one index yields
 * all three.
 */
type Answer = { text: string; channel: HeardAboutUsChannel; origin: UserOrigin };

/**
 * The order written here is not the one shown. "Other" is appended after the shuffle, so an answer
 * added to this list is shuffled too and comes before it.
 */
const NAMED_ANSWERS: Answer[] = [
  { text: 'Google search', channel: 'GOOGLE_SEARCH', origin: UserOrigin.GoogleSearch },
  { text: 'Facebook', channel: 'FACEBOOK', origin: UserOrigin.Facebook },
  { text: 'Instagram', channel: 'INSTAGRAM', origin: UserOrigin.Instagram },
  { text: 'Tiktok', channel: 'TIKTOK', origin: UserOrigin.Tiktok },
  { text: 'Mailed Flyer', channel: 'MAILED_FLYER', origin: UserOrigin.MailedFlyer },
  { text: 'Youtube', channel: 'YOUTUBE', origin: UserOrigin.Youtube },
  { text: 'Billboard', channel: 'BILLBOARD', origin: UserOrigin.Billboard },
  { text: 'From a friend', channel: 'FROM_A_FRIEND', origin: UserOrigin.FromFriend },
  { text: 'News Article', channel: 'NEWS_ARTICLE', origin: UserOrigin.NewsArticle },
  {
    text: 'Attended Lagunex booking',
    channel: 'ATTENDED_BOOKING',
    origin: UserOrigin.AttendedLagunexBooking,
  },
];

/** Shuffled once a run, so that no answer wins by standing first. */
export const ANSWERS: Answer[] = [
  ...NAMED_ANSWERS.map((answer) => ({ answer, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ answer }) => answer),
  { text: 'Other', channel: 'OTHER', origin: UserOrigin.Other },
];

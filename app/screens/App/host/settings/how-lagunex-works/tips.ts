/*
 * Builds the list of tips for each of the two booking modes. Both lists share some tips and
 * wording and differ in how a booking comes about. Text that needs a link is passed in as a
 * function and placed among the plain paragraphs, and "{arena}" stays in the strings until TipItem
 * fills it in.
 */
import type { ReactNode } from 'react';
import type { Tip } from './TipItem';

/**
 * Functions rather than finished nodes: TipItem tells a link from plain text by its type, and
 * calls it while drawing.
 */
type Links = Record<'guestMaximum' | 'switchMode', () => ReactNode>;

/**
 * TipItem replaces a single "{arena}" per string, so a second one in the same string would stay
 * visible. For a pool this title becomes "1. Guests Find Your Pool".
 */
const FIND: Tip = {
  title: '1. Guests Find Your {arena}',
  description: [
    'Your {arena} will be visible to guests in your area, who can browse availability and message you with questions.',
    'You can let only guests with a verified ID book instantly.',
    'Pro Tip: fully complete your listing so guests can get all the info they need from your listings profile.',
  ],
};

const GET_PAID: Tip = {
  title: '3. Get Paid',
  description: [
    "Payouts are automatic, processed via Stripe 24-48 hours after the booking. You receive the full amount minus Lagunex's commission.",
  ],
};

/**
 * Titles also serve as React keys on the screen, so no two tips in one list may share a title.
 */
const REVIEWS = '4. Earn More with Great Reviews';
const SUPPORT = "5. We've Got Your Back";
const RATINGS = 'Higher ratings boost your visibility and increase bookings.';

/** For instant bookings. */
export const instantTips = ({ guestMaximum, switchMode }: Links): Tip[] => [
  FIND,
  {
    title: '2. Your {arena}s Get Booked!',
    description: [
      guestMaximum,
      switchMode,
      'Pro Tip: Keep your rules and calendar updated to prevent unwanted inquiries or bookings. Frequent host cancellations may lead to penalties or removal.',
    ],
  },
  GET_PAID,
  {
    title: REVIEWS,
    description: [
      RATINGS,
      'Respond quickly in Lagunex chat, Keep your {arena} clean and guest-ready, Deliver an outstanding experience',
    ],
  },
  {
    title: SUPPORT,
    description: [
      "Enjoy peace of mind with Lagunex's top-tier support, $1M liability protection, and up to $10K in property coverage while hosting.",
    ],
  },
];

/** For a host who reviews each request. */
export const reviewTips = ({ switchMode }: Pick<Links, 'switchMode'>): Tip[] => [
  FIND,
  {
    title: '2. Your {arena} Gets Booked!',
    description: [
      'Guests interested in your {arena} will send a booking request',
      '• Each request shows how long you have to accept it',
      'Declining or letting requests expire too often can lead to penalties and possible removal from the platform.',
      'Pro Tip: Keep your rules and calendar updated to avoid unwanted inquiries.',
      switchMode,
    ],
  },
  GET_PAID,
  {
    title: REVIEWS,
    description: [
      RATINGS,
      '• Be responsive in Lagunex chat',
      '• Keep your {arena} clean and guest-ready',
      '• Provide an excellent experience',
    ],
  },
  {
    title: SUPPORT,
    description: [
      'Lagunex offers $1M liability protection and up to $10K in property coverage, giving you peace of mind while hosting.',
    ],
  },
];

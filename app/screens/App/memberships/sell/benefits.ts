/*
 * Holds the selling points of the memberships as plain lists, one per place or pass. The fees,
 * credits, deals and support entries are shared objects, so an edit to one shows in both the page
 * list and the standard list. The cancel and Nivlo lists have their own wording and need changing
 * separately.
 */
import type { IconName } from '@/components';

export type Benefit = { title: string; description?: string; icon: IconName; isLink?: boolean };

const fees: Benefit = {
  title: '$0 service fees on every Lagunex',
  description:
    'Skip the fees on bookings up to $250. Planning a bigger party? You’ll still get deep discounts.',
  icon: 'BenefitFees',
};
const credits: Benefit = {
  title: 'Earn $1 credit for every $10 you spend.',
  description: 'Get $1 in Lagunex credits for every $10 you spend.',
  icon: 'BenefitCredits',
};
const deals: Benefit = {
  title: 'Exclusive deals, like promo codes',
  description:
    'Members get first dibs on limited-time promo codes. Straight to your inbox and chat. No hunting, no hassle.',
  icon: 'BenefitDiscounts',
};
const support: Benefit = {
  title: 'Priority customer support',
  description:
    'Summer gets busy. Get bumped to the front of the line, if you need help. We’re there for you first.',
  icon: 'BenefitCancellations',
  isLink: true,
};

export const pageBenefits: readonly Benefit[] = [
  fees,
  credits,
  deals,
  {
    title: 'Free cancellations',
    description: 'No extra fees when canceling eligible bookings',
    icon: 'BenefitCs',
  },
  support,
];

/**
 * Differs from the page list in the cancellation entry, which has other words and another icon and
 * comes third instead of fourth.
 */
export const standardBenefits: readonly Benefit[] = [
  fees,
  credits,
  {
    title: 'Never pay cancellation fees ',
    description: 'Never pay Lagunex cancellation fees.',
    icon: 'BenefitCancellations',
  },
  deals,
  support,
];

export const cancelBenefits: readonly Benefit[] = [
  { title: '$0 service fees on every booking', icon: 'BenefitFees' },
  { title: 'Free credits every booking', icon: 'BenefitCredits' },
  { title: 'Free cancellations!', icon: 'BenefitDiscounts' },
  { title: 'Exclusive discounts', icon: 'BenefitCs' },
  { title: 'Priority support for your peace of mind', icon: 'BenefitCancellations' },
];

/**
 * Only the titles are written out; the map gives each the same icon and no description. The title
 * is therefore all that tells these rows apart.
 */
export const nivloBenefits: readonly Benefit[] = [
  'Exclusive Access to nivlos listings.',
  '$0 service fees on Nivlos listings.',
  'Earn $1 credit for every $10 you spend.',
  'Never pay cancellation fees.',
  'Priority support for your peace of mind.',
].map((title) => ({ title, icon: 'BenefitFees' }));

import { DAY, shifted } from '../data/time';
import type { User } from '../data/User';
import { type MembershipKind, prices, seasonEnd } from './terms';

const PERKS = ['$0 service fees on every booking', '10% back in credits', 'Priority support'];

const forMembers = { headerCopy: "You're a member", copy: 'See your perks and manage your membership.' };
const forOthers = {
  headerCopy: 'Get the Zerazi Ziro',
  copy: '$0 service fees and 10% back, all summer long.',
};

const pricesOf = (kind: MembershipKind) => ({
  currentPrice: prices[kind].current / 100,
  fullPrice: prices[kind].full / 100,
});

export function describeOffers(viewer: User | undefined, now: Date) {
  const isMember = viewer?.membership?.active;
  // Without a year, which could contradict the one in the app's name for the pass.
  const lastDay = seasonEnd(now).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    timeZone: 'UTC',
  });
  const saleEndDate = shifted(now, 14 * DAY);

  return {
    profileEntryPoint: isMember ? forMembers : forOthers,
    mobileBanner: isMember ? null : { label: forOthers.headerCopy, sublabel: forOthers.copy, cta: 'Join' },
    summerPass: {
      ...pricesOf('SUMMER'),
      title: 'One pass, all summer',
      benefitsTitle: `Yours until ${lastDay}`,
      perks: [...PERKS, 'Pay once, and nothing renews'],
      selection: { headerCopy: 'Zerazi Ziro', salesCopy: 'Best value' },
      buyCopy: 'Join for {{price}}',
      disclaimerCopy: `One payment of {{price}} (usually {{fullPrice}}) covers you through ${lastDay}. By joining you agree to the terms.`,
      saleEndDate,
      earlyBirdSpecial: {
        saleEndDate,
        headerCopy: 'Early bird special {{discount}}',
        copy: 'Join before the pools fill up.',
      },
    },
    monthlyPass: {
      ...pricesOf('REGULAR'),
      title: 'Dip in, month by month',
      benefitsTitle: 'Yours for as long as you like',
      perks: [...PERKS, 'Cancel any time'],
      selection: { headerCopy: 'Monthly Pass', salesCopy: 'Most flexible' },
      buyCopy: 'Join for {{price}} a month',
      disclaimerCopy:
        'Renews at {{price}} (usually {{fullPrice}}) every month until you cancel. By joining you agree to the terms.',
    },
  };
}

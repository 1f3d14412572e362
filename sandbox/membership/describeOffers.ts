/*
 * Builds the texts and prices that offer the membership to a viewer, by region and time of year.
 * describeSeason picks an entry text and up to two passes, and describeOffers swaps the entry for
 * members while handing on the passes as they are. The placeholders in double braces stay unfilled
 * in what is returned.
 */
import type { Context } from '../context';
import { DAY, shifted } from '../data/time';
import { isColdSeason, type MembershipKind, prices, seasonEnd, seasonOf } from './terms';

const PERKS = ['$0 service fees on every booking', '10% back in credits', 'Priority support'];

const forMembers = { headerCopy: "You're a member", copy: 'See your perks and manage your membership.' };
const summerEntry = {
  headerCopy: 'Get the Zerazi Ziro',
  copy: '$0 service fees and 10% back, all summer long.',
};
const winterEntry = {
  headerCopy: 'Stay warm with Premium',
  copy: '$0 service fees and 10% back on hot tubs, indoor pools and courts.',
};
const allYearEntry = {
  headerCopy: 'Save with Premium',
  copy: '$0 service fees and 10% back on every pool and court.',
};

/**
 * From cents to whole units: 7900 becomes 79, and 1999 becomes 19.99.
 */
const pricesOf = (kind: MembershipKind) => ({
  currentPrice: prices[kind].current / 100,
  fullPrice: prices[kind].full / 100,
});

/**
 * The season's end is noon in UTC and is written out in UTC too, so the day reads "September 30"
 * whatever time zone the server runs in.
 */
function describeSummerPass(now: Date, isEarly: boolean) {
  // Without a year, which could contradict the one in the app's name for the pass.
  const lastDay = seasonEnd(now).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    timeZone: 'UTC',
  });
  const saleEndDate = shifted(now, 14 * DAY);
  return {
    ...pricesOf('SUMMER'),
    title: 'One pass, all summer',
    benefitsTitle: `Yours until ${lastDay}`,
    perks: [...PERKS, 'Pay once, and nothing renews'],
    selection: { headerCopy: 'Zerazi Ziro', salesCopy: 'Best value' },
    buyCopy: 'Join for {{price}}',
    disclaimerCopy: `One payment of {{price}} (usually {{fullPrice}}) covers you through ${lastDay}. By joining you agree to the terms.`,
    saleEndDate,
    earlyBirdSpecial: isEarly
      ? {
          saleEndDate,
          headerCopy: 'Early bird special {{discount}}',
          copy: 'Join before the pools fill up.',
        }
      : null,
  };
}

/**
 * The title follows the season, the last perk follows canPause. They part ways in an Australian
 * winter, which gets "Warm water" together with "Cancel any time".
 */
const describeMonthlyPass = (isCold: boolean, canPause = isCold) => ({
  ...pricesOf('REGULAR'),
  title: isCold ? 'Warm water, month by month' : 'Dip in, month by month',
  benefitsTitle: 'Yours for as long as you like',
  perks: [...PERKS, canPause ? 'Pause until summer, or cancel any time' : 'Cancel any time'],
  selection: { headerCopy: 'Monthly Pass', salesCopy: 'Most flexible' },
  buyCopy: 'Join for {{price}} a month',
  disclaimerCopy:
    'Renews at {{price}} (usually {{fullPrice}}) every month until you cancel. By joining you agree to the terms.',
});

/** The season's pass and the pause are for the northern summer, so Australians are offered the monthly pass alone. */
function describeSeason({ region, now }: Pick<Context, 'region' | 'now'>) {
  const isCold = isColdSeason(now(), region);
  if (region === 'au') {
    const entry = isCold ? winterEntry : allYearEntry;
    return { entry, summerPass: null, monthlyPass: describeMonthlyPass(isCold, false) };
  }
  // March and April offer the summer pass alone, with the early bird special. May to August offer
  // both passes, and the other months the monthly pass alone, so there is always at least one to
  // sell.
  const season = seasonOf(now());
  return {
    entry: isCold ? winterEntry : summerEntry,
    summerPass: isCold ? null : describeSummerPass(now(), season === 'spring'),
    monthlyPass: season === 'spring' ? null : describeMonthlyPass(isCold),
  };
}

export function describeOffers({ viewer, ...context }: Pick<Context, 'viewer' | 'region' | 'now'>) {
  // Without a viewer, or with a membership that is no longer active, this is falsy and the guest
  // sees the offer. Members get no banner.
  const isMember = viewer?.membership?.active;
  const { entry, ...passes } = describeSeason(context);
  return {
    profileEntryPoint: isMember ? forMembers : entry,
    mobileBanner: isMember ? null : { label: entry.headerCopy, sublabel: entry.copy, cta: 'Join' },
    ...passes,
  };
}

/*
 * Holds the words and pictures of the slides that introduce passes, as plain data keyed by screen
 * name. `MembershipScreen` sets what a slide may contain: a title, subtitle and layout are
 * required, and the other blocks are optional. The two opening slides are built from one shared
 * base and differ only in their subtitle. The objects are checked with `satisfies` instead of
 * being annotated, so that the exact keys survive for `MembershipScreenType`.
 */
import type { ColorToken } from 'korvane';
import type { LagunexSvgProps } from '@/components/icon/LagunexSvg';
import type { BundleHours } from '@/domain/passes/host/hourBundles';

export type PassStep = {
  /**
   * `hours` is both the big number on the tile and what picks the singular or plural below it: 8
   * gives "8" over "hours". Without an emoji, `StepCard` draws no disc.
   */
  itemConfig: { emoji?: string; color: ColorToken; hours: BundleHours };
  /**
   * Not shown as it stands: `StepCard` passes it through `wordForSpace` together with the type of
   * the listing.
   */
  description: string;
};

export type MembershipScreen = {
  title: string;
  subtitle: string;
  layoutGraphic: 'Intro' | 'Memberships' | 'StartSelling';
  isBeta?: boolean;
  bullets?: { items: { icon: LagunexSvgProps['icon']; text: string }[] };
  /**
   * The passes of a slide, each in the form that `StepCard` takes as its `step`.
   */
  items?: PassStep[];
  emojiBullets?: { emoji: string; text: string; description: string }[];
  detailsBox?: { title: string; description: string };
};

/**
 * Has no subtitle, so each slide that spreads it must bring its own. `satisfies` keeps
 * `layoutGraphic` as the literal 'Intro'; as a plain string it would not fit `MembershipScreen`
 * below. The spread is shallow, so both slides hold the same `bullets` object, and a change made
 * to it at run time would show in both.
 */
const INTRO = {
  title: 'Passes are here!',
  layoutGraphic: 'Intro',
  isBeta: true,
  bullets: {
    items: [
      { icon: 'Dollar', text: 'Turn one time guests into Loyal members!' },
      { icon: 'Dollar', text: 'Earn consistent recurring revenue' },
      { icon: 'Heart', text: 'Easier hosting with repeat guests' },
    ],
  },
} satisfies Omit<MembershipScreen, 'subtitle'>;

/**
 * Annotating this as `Record<string, MembershipScreen>` would turn its keys into any string, and a
 * misspelt screen name would no longer fail to compile.
 */
export const MEMBERSHIP_SCREEN_CONFIGURATOR = {
  MembershipsAreHere: {
    ...INTRO,
    subtitle: 'Unlock residual earnings and boost guest loyalty by offering monthly Passes!',
  },
  MembershipsAreHere_WithPasses: {
    ...INTRO,
    subtitle:
      'Memberships are now Passes! We’ve simplified monthly subscriptions to make residual income easier for you.',
  },
  ChooseMembership: {
    title: 'Setting up Passes',
    subtitle:
      'There are three Passes to choose from! Each offering a set of discounted monthly hours, we recommend offering them all.',
    layoutGraphic: 'Memberships',
    items: [
      { itemConfig: { emoji: '😆', color: 'blue', hours: 8 }, description: 'A couple swims per month' },
      { itemConfig: { emoji: '😍', color: 'dark-blue', hours: 12 }, description: 'For weekly swimmers' },
      { itemConfig: { emoji: '😎', color: 'dark-gray', hours: 16 }, description: 'Instructor and VIPS' },
    ],
    detailsBox: {
      title: 'For your peace of mind:',
      description:
        'We’ve built in rules to every Pass, limiting guest count and excluding amenities from the Pass price.',
    },
  },
  StartSelling: {
    title: 'How guest become members',
    subtitle:
      'We’ll promote your Pass at checkout. When guests become members, they’ll book as usual, based on your availability—and you can pause sales anytime.',
    layoutGraphic: 'StartSelling',
    emojiBullets: [
      {
        emoji: '🤩',
        text: 'Guest can try before they buy',
        description:
          'At checkout, guests can opt into a Pass and get the discount right away on their swim — as a free trial.',
      },
      {
        emoji: '⏳',
        text: '24-hour decision window:',
        description:
          'After their swim, they have 24 hours to decide if they want to keep the Pass or opt out',
      },
      {
        emoji: '💰',
        text: 'You’ll get paid either way',
        description:
          'If they keep it, we charge the monthly fee minus their payments. If they cancel, we’ll charge the difference and you’ll get paid the full price of the booking.',
      },
      {
        emoji: '🥳',
        text: 'You now have a new member!',
        description:
          'Pass bookings work like any other bookings and can only be redeemed during your standard availability and must abide by all the same rules.',
      },
    ],
  },
} satisfies Record<string, MembershipScreen>;

/**
 * The union of the four keys above. A slide added there joins it by itself, and a renamed one
 * breaks its users at compile time.
 */
export type MembershipScreenType = keyof typeof MEMBERSHIP_SCREEN_CONFIGURATOR;

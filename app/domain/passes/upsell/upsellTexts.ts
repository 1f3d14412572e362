/*
 * Holds the texts about a pass and its trial as templates, which getPassUpsellInfo fills and
 * filters. The names in double braces must match the keys it supplies: one it doesn't know stays
 * unfilled, and the whole entry disappears without an error. Entries are shown in the order they
 * have here.
 */
import type { IconName } from '@/components';

export type PassBenefit = {
  /** An emoji, where there is no `iconName`. */
  icon?: string;
  /**
   * TrialExplained uses it as the key of a perk, so no two perks may share one.
   */
  iconName?: IconName;
  title: string;
  description?: string;
};

/**
 * Here each step has all of its texts, while a benefit may do without a description.
 */
export type TrialStep = {
  /**
   * Also the key of the step in TrialExplained, so it must differ from step to step.
   */
  icon: IconName;
  title: string;
  subTitle: string;
  description: string;
  isLast?: boolean;
};

/** What the guest agrees to, where they pay. */
export const CHECKOUT_BENEFITS: readonly PassBenefit[] = [
  {
    icon: '🎉',
    title: 'Enjoy your discount now',
    description:
      "By paying the discounted base price ({{paidToday}}) today, you're joining this pool's monthly Pass and getting the {{discount}}% off.",
  },
  {
    icon: '⏰',
    title: 'Pay for Pass later',
    description: "You'll pay the remaining {{remaining}} on {{dueDate}}. Your Pass auto renews monthly.",
  },
  {
    icon: '🧘🏼',
    title: 'No commitment required',
    description:
      "Don't want to pay for the Pass? Cancel before {{dueDate}} and we'll only charge the {{saved}}{{feeNote}} you saved. We'll put a hold on your card for {{saved}}{{feeNote}} now just in case.",
  },
  {
    icon: '😎',
    title: 'Book again whenever',
    description:
      'Deze often or stay longer—split your remaining hours however it suits you. Book any day{{exceptDays}}.',
  },
];

/**
 * Without a pass's pricing, only the perks on unused hours and on guests remain, as the other two
 * need its discount, hours or valid days.
 */
export const PASS_PERKS: readonly PassBenefit[] = [
  { iconName: 'PiggyBankEveryMonth', title: 'Get {{hoursPerMonth}} hours every month at {{discount}}% off!' },
  { iconName: 'PieceOfMindFlexibility', title: 'Unused hours roll over for 3 months' },
  { iconName: 'FreeGuest', title: 'Bring up to {{maxGuests}} guests, free' },
  { iconName: 'WeekdayTreat', title: '{{validTitle}}', description: '{{validDescription}}' },
];

/**
 * Only the first step has a placeholder. While the discount is unknown that step is left out, and
 * the list starts with the reservation date.
 */
export const TRIAL_STEPS: readonly TrialStep[] = [
  {
    icon: 'TodayTag',
    title: 'Today',
    subTitle: 'Start with {{discount}}% off your first swim',
    description:
      'Book your first visit at the Vedu Zivu rate and save {{discount}}% today. Think of it as a trial swim- a simple way to try this pool before your full Vedu Zivu begins',
  },
  {
    icon: 'DayOfSwim',
    title: 'Your reservation date',
    subTitle: 'Enjoy your private Pool day!',
    description:
      "If you enjoyed your visit, your Vedu Zivu will automatically continue.\nYour trial payment goes toward your monthly pass, and you'll unlock the rest of your included hours and perks.",
  },
  {
    icon: 'PartyCircle',
    title: '24 hours after Your pool day',
    subTitle: 'Your Vedu Zivu officially begins!',
    description:
      "If it's not the right fit, you can cancel within 24 hours after your booking.\nYou'll only pay the discount you received on today's swim.",
    isLast: true,
  },
];

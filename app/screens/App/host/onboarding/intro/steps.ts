/*
 * Holds the words and icons of the intro's steps, in the order in which they are shown.
 */
import type { IconName } from 'korvane';

export type Step = { label: string; title: string; description: string; icon: IconName };

/**
 * The labels are written out, not counted, so moving an entry means renumbering them. They also
 * serve as React keys and must stay unique.
 */
export const STEPS: readonly Step[] = [
  {
    label: 'Step 1',
    title: 'Share the basics',
    description: 'Tell us where you’re located and what kind of space you own',
    icon: 'swimming-pool-two-tone',
  },
  {
    label: 'Step 2',
    title: 'Set your prices',
    description: 'Set how many guests you allow and how much you plan to charge',
    icon: 'currency-two-tone',
  },
  {
    label: 'Step 3',
    title: 'Make your place shine',
    description: 'Upload photos that make your listing stand out',
    icon: 'images-two-tone',
  },
  {
    label: 'Step 4',
    title: 'Verify your identity',
    description: 'Connect to Stripe to get paid for your bookings',
    icon: 'id-card-two-tone',
  },
];

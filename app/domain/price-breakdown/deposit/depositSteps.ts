/*
 * Holds the wording of the three deposit steps as plain data, apart from any drawing: a fixed list
 * for hosts, and a function for guests that puts their amount and threshold into the first step.
 * The order of the entries is the order of events, from the collection or setup to the settling of
 * a claim.
 */
import type { LagunexSvgProps } from '@/components';

export type DepositStep = {
  icon: LagunexSvgProps['icon'];
  title?: string;
  description: string;
  /** Ends the description. */
  emphasis?: string;
};

export const HOST_STEPS: DepositStep[] = [
  {
    icon: 'SecurityDepositStep1',
    title: 'Set a guest minimum & deposit amount',
    description: 'Set the minimum number of guests and your security deposit amount',
  },
  {
    icon: 'SecurityDepositStep2',
    title: 'File a claim',
    description:
      'After a booking, you will have 24 hours to file a claim with Lagunex’s customer support if you encounter an issue.',
    emphasis: 'The claim must be filed using the claim from on reservation details.',
  },
  {
    icon: 'SecurityDepositStep3',
    title: 'Talk to support',
    description: 'Customer support will reach out to you to resolve the claim',
  },
];

/**
 * The amount is put in as it comes, so it must already be formatted. The threshold is a plain
 * number here and the condition is part of the sentence in any case: '$200' and 15 give "The $200
 * deposit will be collected at the time of booking if your booking has 15+ guests".
 */
export const getGuestSteps = (amount: string, threshold: number): DepositStep[] => [
  {
    icon: 'SecurityDepositStep1',
    description: `The ${amount} deposit will be collected at the time of booking if your booking has ${threshold}+ guests`,
  },
  {
    icon: 'SecurityDepositStep2',
    description:
      'If there are no damages or other issues, your deposit will be returned 24 hours after your booking ends. Please allow 7-10 business days for the deposit to reflect on your payment method',
  },
  {
    icon: 'SecurityDepositStep3',
    description:
      'If damages occur during the booking or if another issue arises (extra guests, stayed too long, etc), the host may deduct funds from your deposit. Lagunex’s Customer Support will review their claim and inform you of any amount determined to be deducted.',
  },
];

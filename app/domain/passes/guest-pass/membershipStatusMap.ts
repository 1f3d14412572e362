import { colors } from 'korvane';
import type { TextStyle } from 'react-native';
import type { GuestPassState } from '@/core/enums/passes';

export type MembershipStatus = {
  color: string;
  text: string;
  actionCta: string;
  /** "book" opens the listing; the others bring the pass back. */
  action: 'book' | 'paymentAttempt' | 'activate' | 'reactivate' | 'renew';
  sheetTitle?: string;
  /** For the host, where the state is news to them. */
  manageText?: string;
  rowState?: string;
  /** The style of the hours that are left. */
  hourStyle?: TextStyle;
};

const BOOKABLE = { color: colors['accent-500'], actionCta: 'Book now', action: 'book' } as const;
const ALARM = colors['red-500'];

/** What a guest's pass says and offers in each state. The server may know states that this app doesn't. */
export const membershipStatusMap: Partial<Record<GuestPassState, MembershipStatus>> = {
  PAID: { ...BOOKABLE, text: 'ACTIVE' },
  RENEWED: { ...BOOKABLE, text: 'ACTIVE' },
  PENDING: { ...BOOKABLE, text: 'PENDING' },
  PAYMENT_FAILED: {
    color: ALARM,
    text: 'PAYMENT FAILED',
    actionCta: 'Activate Pass',
    action: 'paymentAttempt',
    sheetTitle: 'Activate Pass',
    manageText: 'PAYMENT FAILED',
    rowState: 'Payment failed',
    hourStyle: { color: ALARM },
  },
  ACTIVATION_FAILED: {
    color: ALARM,
    text: 'FAILED',
    actionCta: 'Update payment',
    action: 'activate',
    sheetTitle: 'Update payment method',
    manageText: 'ACTIVATION FAILED',
    rowState: 'Activation failed',
  },
  CANCELED: {
    color: colors['red-500'],
    text: 'CANCELLED',
    actionCta: 'Reactivate Pass',
    action: 'reactivate',
    sheetTitle: 'Reactivate Pass',
  },
  RENEWAL_FAILED: {
    color: ALARM,
    text: 'FAILED',
    actionCta: 'Renew Pass',
    action: 'renew',
    sheetTitle: 'Renew Pass',
    manageText: 'RENEWAL FAILED',
    rowState: 'Renewal failed',
  },
};

/** For the host, where the guest's card could not pay. */
export const describeFailure = ({ state }: { state: GuestPassState }) => membershipStatusMap[state]?.rowState;

/** For a pass whose month is over, whatever became of it. */
export function getRenewCta(state: GuestPassState) {
  const status = membershipStatusMap[state];
  return status?.action === 'book' ? 'Renew Pass' : status?.actionCta;
}

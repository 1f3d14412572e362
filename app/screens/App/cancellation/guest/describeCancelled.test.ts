import type { Reservation } from '@/domain/reservations/reservationDetails';
import { type CancelledBooking, describeCancelled } from './describeCancelled';

const poolPrivate = { country_code: 'US' } as Reservation['poolPrivate'];
const paidPass = { state: 'PAID', hours_left: 3 } as Reservation['guestPass'];
const newPass = { state: 'PENDING', hours_left: 6 } as Reservation['guestPass'];

type Case = [
  outcome: string,
  change: Omit<Partial<CancelledBooking>, 'reservation'>,
  pass: Partial<Reservation>,
  hours: string,
];

test.each<Case>([
  ['', {}, {}, ''],
  [
    'A total of $5.00 will be refunded in credits immediately.',
    { cashRefund: { cash: 0.5, credits: 5 }, creditsRefund: 5.5, selectedRefundMethod: 'cash' },
    {},
    '',
  ],
  [
    'A total of $20.00 will be refunded in cash.',
    { cashRefund: { cash: 20, credits: 5 }, creditsRefund: 25 },
    {},
    '',
  ],
  [
    'A total of $25.00 will be refunded in credits. Your Pass has also been canceled.',
    { cashRefund: { cash: 20, credits: 5 }, creditsRefund: 25, selectedRefundMethod: 'credits' },
    { upsold_pass_id: '2', guestPass: newPass },
    '',
  ],
  ['Your Pass has been canceled.', {}, { upsold_pass_id: '2', guestPass: newPass }, ''],
  [
    '',
    {},
    { guestPass: paidPass, pass_hours_used: 2 },
    'Hours have been refunded to your Pass. You now have 5 hours remaining.',
  ],
  ['', { isEligibleForRefund: false }, { guestPass: paidPass, pass_hours_used: 2 }, ''],
])('%j after %j', (outcome, change, pass, hours) => {
  const nothing = { upsold_pass_id: null, guestPass: null, pass_hours_used: null };
  const described = describeCancelled({
    isEligibleForRefund: true,
    cashRefund: { cash: 0, credits: 0 },
    creditsRefund: 0,
    reservation: { poolPrivate, ...nothing, ...pass },
    ...change,
  });
  expect([described.outcome, described.hours || '']).toEqual([outcome, hours]);
});

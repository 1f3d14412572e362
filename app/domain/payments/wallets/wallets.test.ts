/*
 * Books a pool as a guest in the sandbox, confirms the payment through one wallet, and compares
 * the error message and the ledger's charges with what the simulated answer should bring. The
 * booking has to come first: it yields the client secret that the wallet confirms, and the id by
 * which the charges are found again.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { simulator } from '@/platform/simulator';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { ask } from '../../../../sandbox/engine/ask';
import { googlePay, klarna } from './wallets';

const BOOK = `mutation bookPool($data: BookPoolInput!) {
  bookPool(data: $data) { booking_id payment_client_secret }
}`;

const visit = { pool_id: 1, date: '2027-07-01', from: '10:00', to: '12:00', adult_guests: 2 };

type Answer = { bookPool: { booking_id: number; payment_client_secret: string } };

test.each([
  ['approve', googlePay, undefined, ['google_pay']],
  ['approve', klarna, undefined, ['klarna']],
  ['decline', googlePay, 'Your card was declined.', []],
  ['cancel', klarna, 'The payment was canceled.', []],
] as const)(
  'a guest who meets "%s" pays, or reads why not',
  async (walletAnswer, wallet, message, paidWith) => {
    // Monday noon in Los Angeles.
    const { marketplace } = await connectToSandbox({
      as: 'guest',
      // 19:00 UTC is 12:00 at the summer offset of seven hours, ten days before the visit.
      now: () => new Date('2027-06-21T19:00:00Z'),
    });
    const { data } = await ask<Answer>(marketplace, BOOK, {
      token: marketplace.signIn('guest'),
      variables: { data: { ...visit, apple_google_pay: true } },
    });
    const { booking_id, payment_client_secret: secret = '' } = data?.bookPool ?? {};
    simulator.set({ walletAnswer });

    expect((await wallet.confirm(secret)).error?.message).toBe(message);

    const charges = ledgerOf(marketplace.world).filter(
      ({ bookingId, kind }) => bookingId === booking_id && kind === 'charge',
    );
    expect(charges.map((charge) => charge.paidWith)).toEqual(paidWith);
    // The recorded calls must not give the client secret away, whatever the outcome.
    expect(JSON.stringify(simulator.calls('payments', 'confirm'))).not.toContain(secret);
  },
);

/*
 * Plays three ways in which a host takes something from a guest who has paid, and checks that the
 * refunds equal the loss to the cent. Each case acts on a freshly opened pool and returns the
 * amount, the words that tell of it and, when they stand on a booking's page, that booking's id.
 * The shared body then opens that page or the chat and compares both.
 */
import { GUEST, type Pool } from '@testing/dealAtPool';
import { openPool } from '@testing/openPool';
import { NOW, readAtRest } from '@testing/wholeApp';
import { act } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { DAY, MINUTE } from '../../sandbox/data/time';

const daniel = { id: '2', firstName: 'Daniel', lastName: 'Okafor', imageUrl: null };

/** What Maya has paid for, in cents, and where she reads that it is back: on the booking's page, or in the chat. */
type Loss = { paid: number; told: RegExp; bookingId?: number };

test.each<[string, (pool: Pool) => Promise<Loss>]>([
  [
    'cancels a paid visit, and the guest chooses nothing for eight days',
    async ({ book, byHost }) => {
      const { id, price } = await book('2031-07-09');
      await byHost('cancel', { booking_id: id, cancel_reason: 'Rain' });
      jest.setSystemTime(NOW.getTime() + 8 * DAY);
      return { paid: price.total, told: /Your host cancelled .* and a refund was issued/, bookingId: id };
    },
  ],
  [
    'blocks a member, who has a visit ahead',
    async ({ buyPass, book, byHost }) => {
      const { held } = await buyPass();
      // Taken out as a number before the block, so nothing done to the pass later can change the
      // expected amount.
      const { paid } = held;
      await book('2031-07-09', { guest_pass_id: held.id });
      await byHost('blockUser', { block_user_id: GUEST });
      jest.setSystemTime(NOW.getTime() + 40 * DAY);
      return { paid, told: /Daniel canceled the monthly pass/ };
    },
  ],
  [
    'refunds a visit whose pass is over by then',
    async ({ buyPass, book, byHost }) => {
      const { held, sold } = await buyPass();
      held.autoRenew = false;
      const { id, passHours = 0 } = await book('2031-08-01', { guest_pass_id: held.id });
      jest.setSystemTime(held.end.getTime() + MINUTE);
      await byHost('refund', { booking_id: id, reason: 'The gate stayed shut.' });
      // A visit by pass has no price of its own: its worth is the pass price times the hours it
      // used, over the hours of a month.
      return {
        paid: (held.paid * passHours) / sold.hoursPerMonth,
        told: /\$89.00 refunded on/,
        bookingId: id,
      };
    },
  ],
])('what a host takes away is paid back: the host %s', async (_what, takeAway) => {
  const pool = await openPool();
  const { paid, told, bookingId } = await takeAway(pool);
  await act(async () =>
    bookingId
      ? RootNavigation.navigate('ReservationDetails', { bookingId })
      : RootNavigation.navigate('ConversationScreen', { receivers: [daniel] }),
  );
  const words = await readAtRest();
  // Without the check above zero, a case that cost nothing and refunded nothing would pass.
  expect([paid > 0, pool.paidBack()]).toEqual([true, paid]);
  expect(words.join(' ')).toMatch(told);
});

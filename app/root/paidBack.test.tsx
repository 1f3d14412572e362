import { forgetCancellations } from '@testing/forgetCancellations';
import { NOW, openAs, readAtRest } from '@testing/wholeApp';
import { act } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { ledgerOf } from '../../sandbox/booking/ledger';
import { BookingStatus } from '../../sandbox/data/Booking';
import { bookingById, listingById } from '../../sandbox/data/lookups';
import { DAY, MINUTE } from '../../sandbox/data/time';
import { ask } from '../../sandbox/engine/ask';

const [GUEST, POOL] = [1, 1];
const daniel = { id: '2', firstName: 'Daniel', lastName: 'Okafor', imageUrl: null };
const card = { paymentSourceId: 'card_1_visa' };

const mutations = {
  blockUser: 'mutation ($input: BlockUserInput!) { blockUser(data: $input) { meUser { id } } }',
  bookPool: 'mutation ($input: BookPoolInput!) { bookPool(data: $input) { booking_id } }',
  cancel: 'mutation ($input: CancelReservationInput!) { cancelReservation(data: $input) { status } }',
  purchasePass: 'mutation ($input: PurchasePassInput!) { purchaseFullPass(input: $input) { __typename } }',
  refund: 'mutation ($input: FullRefundInput!) { fullRefund(data: $input) { succeeded } }',
};

/** Maya's phone, and Daniel's pool, where nobody has been yet. */
async function openPool() {
  const { marketplace } = await openAs('guest', ({ world }) => {
    const pool = listingById(world, POOL);
    pool.instantUpTo = pool.maxGuests;
    world.guestPasses = [];
    forgetCancellations(world);
    for (const booking of world.bookings)
      if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
  });
  const { world } = marketplace;
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  const send = async (by: keyof typeof tokens, name: keyof typeof mutations, input: object) => {
    const { error } = await ask(marketplace, mutations[name], { token: tokens[by], variables: { input } });
    if (error) throw new Error(error);
  };

  return {
    byHost: (name: keyof typeof mutations, input: object) => send('host', name, input),
    async buyPass() {
      const sold = world.passes.find((pass) => pass.listingId === POOL && pass.name === 'Family & Friends');
      await send('guest', 'purchasePass', { passId: sold?.id, ...card });
      const [held] = world.guestPasses;
      if (!held || !sold) throw new Error('Maya has no pass.');
      return { held, sold };
    },
    async book(date: string, guest_pass_id?: number) {
      const visit = { pool_id: POOL, date, from: '10:00', to: '12:00', adult_guests: 2, guest_pass_id };
      await send('guest', 'bookPool', { ...visit, payment_source_id: card.paymentSourceId });
      return bookingById(world, Math.max(...world.bookings.map(({ id }) => id)));
    },
    paidBack() {
      const isBack = (kind: string, amount: number) => kind === 'refund' || (kind === 'credit' && amount > 0);
      return ledgerOf(world)
        .filter(({ userId, kind, amount }) => userId === GUEST && isBack(kind, amount))
        .reduce((sum, { amount }) => sum + amount, 0);
    },
  };
}
type Pool = Awaited<ReturnType<typeof openPool>>;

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
      const { paid } = held;
      await book('2031-07-09', held.id);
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
      const { id, passHours = 0 } = await book('2031-08-01', held.id);
      jest.setSystemTime(held.end.getTime() + MINUTE);
      await byHost('refund', { booking_id: id, reason: 'The gate stayed shut.' });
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
  expect([paid > 0, pool.paidBack()]).toEqual([true, paid]);
  expect(words.join(' ')).toMatch(told);
});

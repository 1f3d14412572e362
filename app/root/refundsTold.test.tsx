/*
 * Books and cancels visits paid in four ways, and holds what the guest gets back against what the
 * booking's page had said. Each way is tried with a farther and a nearer date. The guest's
 * belongings are taken before the booking and after the cancellation; if they differ, something
 * was lost, and the page must have warned of it and must explain it afterwards.
 */
import { ASKED_FROM, clearPool, dealAtPool, GUEST, type Pool } from '@testing/dealAtPool';
import { openReservations } from '@testing/openReservations';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { isDeepEqual } from '@/core/isDeepEqual';
import { ledgerOf } from '../../sandbox/booking/ledger';
import { userById } from '../../sandbox/data/lookups';

/** Of Maya's: money and credits, and the hours of her pass. */
function belongings({ world }: Pool) {
  // A charge counts down and a refund up, so a visit refunded in full leaves the sum where it was.
  // Other kinds of ledger entry count as zero.
  const signs: Record<string, number> = { charge: -1, refund: 1 };
  const money = ledgerOf(world)
    .filter(({ userId }) => userId === GUEST)
    .reduce((sum, { kind, amount }) => sum + (signs[kind] ?? 0) * amount, 0);
  return [userById(world, GUEST).credit + money, world.guestPasses[0]?.hoursLeft];
}

type Wish = Parameters<Pool['book']>[1];

/**
 * The credit is set after the purchase, so the pass itself cannot use it up.
 */
async function payByPass({ buyPass, world }: Pool, hoursLeft = 8): Promise<Wish> {
  const { held } = await buyPass();
  Object.assign(held, { hoursLeft });
  userById(world, GUEST).credit = 50000;
  return { guest_pass_id: held.id };
}

const isSaid = (words: RegExp) => !!screen.queryByText(words, { includeHiddenElements: true });

test.each<[paid: string, choose: (pool: Pool) => Promise<Wish>, isLostLate: boolean]>([
  ['by card', async () => ({}), true],
  ['with a pass', (pool) => payByPass(pool), false],
  ['with a pass and credits', async (pool) => ({ ...(await payByPass(pool, 1)), useAward: true }), true],
  ['once its host says yes', async () => ({ adult_guests: ASKED_FROM }), false],
])(
  'a visit paid %s gives back what its page promises, or says why not',
  async (_paid, choose, isLostLate) => {
    const { marketplace, open, navigation } = await openReservations({ as: 'guest' });
    const goBack = () => act(async () => navigation.goBack());
    clearPool(marketplace.world);
    const pool = dealAtPool(marketplace);
    const wish = await choose(pool);
    for (const [date, isLost] of [
      ['2031-07-05', false],
      ['2031-07-03', isLostLate],
    ] as const) {
      // Taken after the pass is bought, so that its price does not count as a loss.
      const before = belongings(pool);
      const { id } = await pool.book(date, wish);
      await open(id);
      await screen.findByText('Cancellation policy');
      // A missing sentence counts as a promise, so the policy must be on the screen first; a page
      // still loading would promise everything.
      const isPromised = !isSaid(/^This booking is non-refundable/);
      await goBack();

      await pool.byGuest('cancel', { booking_id: id, cancel_reason: 'Rain' });
      await open(id);
      fireEvent.press(await screen.findByText('See\u00a0details'));
      await screen.findByText(`Booking #${id} was cancelled`);
      const found = { isLost: !isDeepEqual(before, belongings(pool)), isPromised };
      expect({ ...found, isExplained: isSaid(/not eligible for a refund/) }).toEqual({
        isLost,
        isPromised: !isLost,
        isExplained: isLost,
      });
      await goBack();
    }
  },
);

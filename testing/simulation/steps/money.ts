import { ledgerOf } from '../../../sandbox/booking/ledger';
import type { World } from '../../../sandbox/data/World';
import { inMoney } from '../sums';
import type { Truth } from '../Wish';

/** What a press takes or holds for a booking. Money that comes back counts as nothing. */
export function watchMoney(world: World, bookingId: number) {
  const { length } = ledgerOf(world);
  const name = ({ charges, deposit }: { charges: number; deposit: number }) =>
    `${inMoney(Math.max(0, charges))}${deposit > 0 ? `, and a deposit of ${inMoney(deposit)}` : ''}`;

  function read() {
    const entries = ledgerOf(world)
      .slice(length)
      .filter((entry) => entry.bookingId === bookingId);
    const sumOf = (purpose: string, ...kinds: string[]) =>
      entries
        .filter((entry) => entry.purpose === purpose && kinds.includes(entry.kind))
        .reduce((sum, { kind, amount }) => sum + (kind === 'release' ? -amount : amount), 0);
    const charges = sumOf('booking', 'charge') || sumOf('booking', 'hold', 'release');
    return name({ charges, deposit: sumOf('deposit', 'hold', 'release') });
  }

  return {
    name,
    /** As it is right after the press. Something later may undo it, or do it after all: then either is true. */
    seal(isDone: () => boolean): () => Truth {
      const was = isDone();
      const sums = read();
      return () => ({ isDone: isDone() === was ? was : undefined, sums });
    },
  };
}

import { ledgerOf } from '../../../sandbox/booking/ledger';
import type { Course } from '../Course';
import type { Wish } from '../Wish';
import { OTHER_CARD } from './soldElsewhere';

const SOLD = ['membership', 'pass'];

/** A press that may charge the guest for a pass or a membership, and no more than once. */
export async function buyOnce(course: Course, wanted: Omit<Wish, 'knows'>, press: () => Promise<unknown>) {
  const { length } = ledgerOf(course.world);
  const wish = await course.ask(wanted, press);
  const charges = ledgerOf(course.world)
    .slice(length)
    .filter(
      ({ kind, purpose, paidWith }) => kind === 'charge' && SOLD.includes(purpose) && paidWith !== OTHER_CARD,
    );
  if (charges.length > 1) course.lies.push(`Charged ${charges.length} times by one press: ${wish.name}.`);
  return wish;
}

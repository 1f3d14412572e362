import { clearPool, dealAtPool } from './dealAtPool';
import { openAs } from './wholeApp';

/** Maya's phone, and Daniel's pool, where nobody has been yet. What they do there goes past their phones. */
export async function openPool() {
  const { marketplace } = await openAs('guest', ({ world }) => clearPool(world));
  return dealAtPool(marketplace);
}

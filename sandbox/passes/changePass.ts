import { type HostPass, isWaiting } from '../data/Pass';
import { nextId, type World } from '../data/World';
import { endRenewal, findNextMonth, holdersRenewingTo, renewalOf } from './renewPass';

/** What a host can change without asking the pass's holders. */
const OWN_BUSINESS: (keyof HostPass)[] = ['description', 'name', 'offer', 'state'];

const isBought = ({ guestPasses }: World, { id }: HostPass): boolean =>
  guestPasses.some(({ passId, pastMonths }) =>
    [passId, ...pastMonths.map((month) => month.passId)].includes(id),
  );

/**
 * People keep the pass that they bought: new terms make a new pass, to which nobody renews without having agreed.
 * One that is only taken off sale stays the same pass.
 */
export function changePass(
  world: World,
  current: HostPass,
  changes: Partial<HostPass>,
  now: Date,
): { pass: HostPass; affectedGuestIds: number[] } {
  const keys = Object.keys(changes) as (keyof HostPass)[];
  const isNews = (key: keyof HostPass) => JSON.stringify(changes[key]) !== JSON.stringify(current[key]);
  const hasNewTerms = keys.some((key) => !OWN_BUSINESS.includes(key) && isNews(key));
  // Also those who have agreed to this pass and still hold the one before it.
  const holders = holdersRenewingTo(world, current, now);
  if (!hasNewTerms || (holders.length === 0 && !isBought(world, current)))
    return { pass: Object.assign(current, changes), affectedGuestIds: [] };

  const pass = { ...current, ...changes, id: nextId(world, 'pass'), createdAt: now };
  current.state = 'INACTIVE';
  world.passes.push(pass);
  for (const holder of holders.filter(({ autoRenew }) => autoRenew)) {
    const canAccept = renewalOf(world, pass) && findNextMonth(world, holder) && !isWaiting(holder);
    endRenewal(world, holder, now, canAccept ? 'PassChanged' : 'PassRenewalEnded');
  }
  return { pass, affectedGuestIds: holders.map(({ guestId }) => guestId) };
}

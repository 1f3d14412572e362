import { addHostPass, hourlyFor } from '../../passes/addHostPass';
import { hourBundle, type PassTerms, typedPasses } from '../../passes/passKinds';
import type { Listing } from '../Listing';
import type { GuestPass, HostPass } from '../Pass';
import { DAY, shifted } from '../time';
import { nextId, type World } from '../World';
import { holdPass } from './holdPass';
import type { DemoGarden } from './seedDemoListings';

function sell(world: World, listing: Listing, terms: PassTerms, state: HostPass['state']): HostPass {
  const hourly = hourlyFor(listing, terms.maxGuests) ?? 0;
  return addHostPass(world, terms, {
    listing,
    hourly,
    state,
    createdAt: shifted(world.createdAt, -90 * DAY),
  });
}

/**
 * The demo host's older passes. The court has one of each type, in each state, and the tub bundles of hours. People
 * hold them, have held them, or bought them on other terms.
 */
export function seedHostPasses(world: World, { court, hotTub }: DemoGarden, guestIds: number[]): void {
  const [ana = 0, ben = 0, cleo = 0, dan = 0, eve = 0, finn = 0] = guestIds;
  /** A month that began so many days ago. */
  const hold = (pass: HostPass, guestId: number, daysAgo: number, rest?: Partial<GuestPass>) =>
    holdPass(world, pass, guestId, shifted(world.createdAt, -daysAgo * DAY), rest);
  const over = { autoRenew: false };
  const canceled = {
    state: 'CANCELED',
    autoRenew: false,
    cancellation: { at: shifted(world.createdAt, -3 * DAY), reason: 'I no longer need the pass' },
  } as const;

  const weekday = sell(world, court, typedPasses.WEEKDAY, 'ACTIVE');
  const former: HostPass = {
    ...weekday,
    id: nextId(world, 'pass'),
    state: 'INACTIVE',
    maxGuests: 4,
    hourly: 2800,
  };
  // Before the one that is on sale, which is the later one.
  world.passes.splice(world.passes.indexOf(weekday), 0, former);
  weekday.createdAt = shifted(world.createdAt, -18 * DAY);
  hold(weekday, ana, 9);
  hold(former, ben, 22, over);
  hold(weekday, cleo, 14, canceled);
  hold(former, dan, 50, over);
  hold(sell(world, court, typedPasses.EARLY_BIRD, 'INACTIVE'), eve, 5);
  sell(world, court, typedPasses.ALL_ACCESS, 'DRAFT');

  const [small, medium] = [hourBundle(8, 20), hourBundle(12, 30)].map((terms) =>
    sell(world, hotTub, terms, 'ACTIVE'),
  );
  sell(world, hotTub, hourBundle(16, 40), 'INACTIVE');
  if (!small || !medium) return;
  hold(small, ben, 4);
  hold(medium, cleo, 17, over);
  hold(medium, finn, 11, canceled);
  hold(small, dan, 36, { state: 'PAYMENT_FAILED', paid: 0, autoRenew: false });
}

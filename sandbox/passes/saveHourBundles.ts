import { type Context, requireUser } from '../context';
import type { HostPass, PassType } from '../data/Pass';
import { addHostPass, hourlyFor } from './addHostPass';
import { hourBundle } from './passKinds';
import { holdersRenewingTo } from './renewPass';

export interface BundlesInput {
  listingId: number;
  type: PassType;
  tiers?: { hours: number; enabled: boolean; percentageSavings: number }[] | null;
}

const TIER_HOURS = [8, 12, 16];
const [LEAST_OFF, MOST_OFF] = [10, 90];

/**
 * Sets what the listing's bundles of hours cost, and which are on sale. People keep the pass that they bought:
 * its new terms are a pass of their own, and what they hold no longer renews by itself.
 */
export function saveHourBundles(
  { listingId, type, tiers }: BundlesInput,
  context: Context,
): { problems: string[] } | { items: HostPass[]; numberOfAffectedGuests: number } {
  const { world } = context;
  const host = requireUser(context);
  const now = context.now();
  const listing = world.listings.find(({ id, hostId }) => id === listingId && hostId === host.id);
  if (!listing) return { problems: ["We couldn't find this listing among yours."] };
  const hourly = hourlyFor(listing, hourBundle(0, 0).maxGuests);
  const problems = [
    ...(type === 'FIXED_HOURS' && tiers?.length ? [] : ['Choose how many hours a month you want to offer.']),
    ...(hourly === undefined
      ? ['A space that is rented out by the day cannot have passes by the hour.']
      : []),
    ...(tiers ?? []).flatMap(({ hours, percentageSavings: off }) => [
      ...(TIER_HOURS.includes(hours) ? [] : [`A pass cannot have ${hours} hours a month.`]),
      ...(off >= LEAST_OFF && off <= MOST_OFF
        ? []
        : [`The discount for ${hours} hours must be between ${LEAST_OFF}% and ${MOST_OFF}%.`]),
    ]),
  ];
  if (problems.length > 0 || hourly === undefined || !tiers) return { problems };

  const affected = new Set<number>();
  const items = tiers.map(({ hours, enabled, percentageSavings }) => {
    const state = enabled ? 'ACTIVE' : 'INACTIVE';
    const current = world.passes.findLast(
      (pass) => pass.listingId === listingId && pass.type === type && pass.hoursPerMonth === hours,
    );
    const isUnchanged = current?.discountPercent === percentageSavings && current.hourly === hourly;
    if (current && isUnchanged && current.state === state) return current;

    // Nobody goes on with terms that they haven't seen.
    for (const holder of current ? holdersRenewingTo(world, current, now) : []) {
      affected.add(holder.guestId);
      holder.autoRenew = false;
    }
    if (current && isUnchanged) return Object.assign(current, { state });
    if (current) current.state = 'INACTIVE';
    return addHostPass(world, hourBundle(hours, percentageSavings), {
      listing,
      hourly,
      createdAt: now,
      state,
    });
  });
  return { items, numberOfAffectedGuests: affected.size };
}

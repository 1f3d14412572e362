/*
 * Turns a host's choice of monthly hour bundles into passes of one listing. All input is checked
 * first and the problems are gathered, so the host reads them together and no pass is touched
 * while one remains. Then each tier either adds a pass or hands its new terms to `changePass`,
 * depending on whether the listing has one with the same type and hours. The result also counts
 * the guests whom this affects.
 */
import { type Context, requireUser } from '../context';
import type { HostPass, PassType } from '../data/Pass';
import { addHostPass, hourlyFor, hourlyToSell } from './addHostPass';
import { changePass } from './changePass';
import { BY_THE_DAY, findSaleProblems } from './findSaleProblems';
import { ANY_DAY, hourBundle, WEEKDAYS_ONLY } from './passKinds';
import { holdersRenewingTo } from './renewPass';

export interface BundlesInput {
  listingId: number;
  type: PassType;
  tiers?: { hours: number; enabled: boolean; percentageSavings: number }[] | null;
  enabledForWeekends?: boolean | null;
  enabledForHolidays?: boolean | null;
}

/**
 * Matched exactly, so 10 hours are refused. The discount bounds below are inclusive: 10 and 90
 * pass, 9 and 91 don't.
 */
const TIER_HOURS = [8, 12, 16];
const [LEAST_OFF, MOST_OFF] = [10, 90];

/** Sets what the listing's bundles of hours cost, and which are on sale. */
export function saveHourBundles(
  { listingId, type, tiers, enabledForWeekends, enabledForHolidays }: BundlesInput,
  context: Context,
): { problems: string[] } | { items: HostPass[]; numberOfAffectedGuests: number } {
  const { world } = context;
  const host = requireUser(context);
  const now = context.now();
  const listing = world.listings.find(({ id, hostId }) => id === listingId && hostId === host.id);
  if (!listing) return { problems: ["We couldn't find this listing among yours."] };
  const hourly = hourlyFor(listing, hourBundle(0, 0).maxGuests);
  // Undefined until a bundle of these hours exists, which decides below between adding and
  // changing.
  const currentOf = (hours: number) =>
    world.passes.findLast(
      (pass) => pass.listingId === listingId && pass.type === type && pass.hoursPerMonth === hours,
    );
  // Where the host is not asked, it stays as it is.
  const daysOf = (hours: number) => {
    // Loose equality catches null and undefined alike, whereas false is an answer and means
    // weekdays only.
    if (enabledForWeekends == null) return currentOf(hours)?.days ?? ANY_DAY;
    return enabledForWeekends ? ANY_DAY : WEEKDAYS_ONLY;
  };
  // Tiers of 8, 8 and 12 hours give a set of 2 against a length of 3. Without tiers both are 0, so
  // only the first message speaks of them.
  const problems = [
    ...(type === 'FIXED_HOURS' && tiers?.length ? [] : ['Choose how many hours a month you want to offer.']),
    ...(hourly === undefined ? [BY_THE_DAY] : []),
    ...(new Set(tiers?.map(({ hours }) => hours)).size === (tiers?.length ?? 0)
      ? []
      : ['Choose each number of hours once.']),
    ...(tiers ?? []).flatMap(({ hours, percentageSavings: off, enabled }) => [
      ...(enabled
        ? findSaleProblems(
            { type: 'FIXED_HOURS', hours: null, days: daysOf(hours) },
            listing,
            currentOf(hours),
          )
        : []),
      ...(TIER_HOURS.includes(hours) ? [] : [`A pass cannot have ${hours} hours a month.`]),
      ...(off >= LEAST_OFF && off <= MOST_OFF
        ? []
        : [`The discount for ${hours} hours must be between ${LEAST_OFF}% and ${MOST_OFF}%.`]),
    ]),
  ];
  // The two later conditions have their message in the list already, and narrow the types for what
  // follows. Several tiers can raise the same sentence, hence the set.
  if (problems.length > 0 || hourly === undefined || !tiers) return { problems: [...new Set(problems)] };

  // One guest may turn up under several tiers, yet counts once.
  const affected = new Set<number>();
  const items = tiers.map(({ hours, enabled, percentageSavings }) => {
    const state = enabled ? 'ACTIVE' : 'INACTIVE';
    const current = currentOf(hours);
    const terms = {
      ...hourBundle(hours, percentageSavings),
      days: daysOf(hours),
      holidays: enabledForHolidays ?? current?.holidays ?? true,
    };
    // A new tier that is switched off is added too, as inactive.
    if (!current) return addHostPass(world, terms, { listing, hourly, createdAt: now, state });

    // What is no longer sold does not renew.
    const losing = current.state === 'ACTIVE' && !enabled ? holdersRenewingTo(world, current, now) : [];
    // Gathered before `changePass` gets the new state, since `losing` depends on the state until
    // now.
    for (const { guestId } of losing) affected.add(guestId);
    const { discountPercent, days, holidays } = terms;
    // What is off sale comes back as it was, unless the price of an hour has changed by then.
    const changes = {
      hourly: enabled ? (hourlyToSell(current, listing, terms.maxGuests) ?? hourly) : current.hourly,
      discountPercent,
      days,
      holidays,
      state,
    } as const;
    const { pass, affectedGuestIds } = changePass(world, current, changes, now);
    for (const id of affectedGuestIds) affected.add(id);
    return pass;
  });
  return { items, numberOfAffectedGuests: affected.size };
}

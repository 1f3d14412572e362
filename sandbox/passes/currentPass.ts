import type { HostPass } from '../data/Pass';
import type { World } from '../data/World';

/** Two bundles of as many hours are the same pass; any other kind has one at each listing. */
export const isSameKind = (one: HostPass, other: HostPass): boolean =>
  one.listingId === other.listingId &&
  one.type === other.type &&
  (one.type !== 'FIXED_HOURS' || one.hoursPerMonth === other.hoursPerMonth);

/** With what its host has changed since: new terms are a pass of their own, and the later one. */
export const currentOf = ({ passes }: World, pass: HostPass): HostPass =>
  passes.findLast((other) => isSameKind(other, pass)) ?? pass;

export const isCurrent = (world: World, pass: HostPass): boolean => currentOf(world, pass) === pass;

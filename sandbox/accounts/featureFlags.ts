/*
 * Names the switches for parts of the app and works out whether each is on. Settings are kept per
 * world as a list, and a later one outweighs an earlier one for the same flag and user.
 * `flagDefault` looks only at settings made for everybody before it falls back on the table, so a
 * caller who wants one user's value has to ask `flagSetFor` with their id first.
 */
import { areaState } from '../data/areaState';
import type { Endpoint } from '../data/countries';
import type { World } from '../data/World';
import { isColdSeason } from '../membership/terms';

/**
 * Goes by the day the world was made, not by the present time, so the default stays the same
 * however long that world runs.
 */
const beganInTheCold = ({ createdAt }: World, endpoint: Endpoint) => isColdSeason(createdAt, endpoint);

/** The defaults show the newest generation of everything. */
export const featureFlags = {
  memberships: { byDefault: true, description: 'Hosts can sell memberships.' },
  partnerships: { byDefault: true, description: 'Spaces offered with a partner.' },
  nivlo: { byDefault: beganInTheCold, description: 'The cold-season pass and its spaces.' },
  onboarding_v2: { byDefault: true, description: 'The second generation of listing a space.' },
  pro_tab_mobile: { byDefault: true, description: "The host's Pro tab." },
  badges_2025: { byDefault: true, description: 'Award badges on listings.' },
  premium_v2: { byDefault: true, description: 'The summer pass offers.' },
  pool_passes: { byDefault: true, description: "Passes in the host's reservations." },
  earnings_v2: { byDefault: true, description: 'The second generation of the earnings tab.' },
  pool_passes_incl_alt_passes: { byDefault: true, description: 'The alternative kinds of host passes.' },
  pool_passes_guest: { byDefault: true, description: 'Passes on the listing page and in booking.' },
  guest_referral_v2: { byDefault: true, description: 'The second generation of referrals.' },
  chat_typing_indicator: { byDefault: true, description: 'Shows when the other party is typing.' },
  mobile_error_boundary_active: { byDefault: true, description: 'A crashed screen shows a way back.' },
};

export type FlagName = keyof typeof featureFlags;

/**
 * `Object.keys` is typed as plain strings, hence the cast.
 */
export const flagNames = Object.keys(featureFlags) as FlagName[];

interface FlagSetting {
  name: FlagName;
  value: boolean;
  /** Left out: the setting changes the default, for everybody. */
  userId?: number;
}

/** Oldest first; the last that fits holds. */
export const flagSettingsOf = areaState((): FlagSetting[] => []);

/** What was last set for exactly this user; without one, for everybody. */
export const flagSetFor = (world: World, name: FlagName, userId?: number) =>
  flagSettingsOf(world).findLast((each) => each.name === name && each.userId === userId)?.value;

/**
 * `endpoint` matters only where `byDefault` is a function. A setting of `false` counts as an
 * answer, since `??` passes over only a missing one: `premium_v2` set to `false` for everybody
 * gives `false`, though its default is `true`.
 */
export function flagDefault(world: World, name: FlagName, endpoint: Endpoint = 'us') {
  const { byDefault } = featureFlags[name];
  return (
    flagSetFor(world, name) ?? (typeof byDefault === 'function' ? byDefault(world, endpoint) : byDefault)
  );
}

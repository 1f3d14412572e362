import type { Context } from '../context';
import { areaState } from '../data/areaState';
import type { User } from '../data/User';
import type { World } from '../data/World';

export const channels = ['EMAIL', 'PUSH', 'TEXT_TRANSACTIONAL', 'TEXT_MARKETING'] as const;

export type Channel = (typeof channels)[number];

/** What was chosen, by "<user id>:<channel>". A channel is on until it is switched off. */
const choicesOf = areaState(() => new Map<string, boolean>());

export function isOptedIn(world: World, user: User, channel: Channel): boolean {
  // Marketing needs a consent, and the account records its date.
  if (channel === 'TEXT_MARKETING') return user.marketingOptInAt !== null;
  return choicesOf(world).get(`${user.id}:${channel}`) ?? true;
}

export function setOptIn({ world, now }: Context, user: User, channel: Channel, isOn: boolean): void {
  if (channel === 'TEXT_MARKETING') user.marketingOptInAt = isOn ? (user.marketingOptInAt ?? now()) : null;
  else choicesOf(world).set(`${user.id}:${channel}`, isOn);
}

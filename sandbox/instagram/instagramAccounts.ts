import { randomUUID } from 'node:crypto';
import { refuse } from '../context';
import { areaState } from '../data/areaState';
import { shifted } from '../data/time';
import type { World } from '../data/World';

/** Where a host allows the marketplace to read their account. */
export const INSTAGRAM_CONSENT_PAGE = '/web/instagram/oauth/authorize';

/** Where the host is then sent back to. */
export const INSTAGRAM_RETURN_PAGE = '/web/instagram/auth/mobile';

interface Consent {
  username: string;
  /** The code is good only together with the address that it was sent to. */
  redirectUri: string;
  expiresAt: Date;
}

const CODE_LIFETIME_MS = 10 * 60 * 1000;

const consentsOf = areaState(() => new Map<string, Consent>());

/** By listing. */
export const instagramNamesOf = areaState(() => new Map<number, string>());

/** Returns the code with which the host is sent back. */
export function giveConsent(world: World, username: string, redirectUri: string, now: Date): string {
  const code = randomUUID();
  consentsOf(world).set(code, { username, redirectUri, expiresAt: shifted(now, CODE_LIFETIME_MS) });
  return code;
}

/** Each code serves once. */
export function redeemConsent(world: World, code: string, redirectUri: string, now: Date): string {
  const consent = consentsOf(world).get(code);
  consentsOf(world).delete(code);
  if (!consent || consent.redirectUri !== redirectUri || consent.expiresAt < now)
    return refuse('Instagram did not let us in. Please try again.');
  return consent.username;
}

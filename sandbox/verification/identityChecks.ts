import { areaState } from '../data/areaState';
import { MINUTE, shifted } from '../data/time';
import type { IdentityAnswer, User } from '../data/User';
import { paths } from '../paths';

export const IDENTITY_PAGE = `${paths.web}/identity`;

/** By their token: a link is for one check, and lasts an hour. */
export const identityLinksOf = areaState(() => new Map<string, { userId: number; expiresAt: Date }>());

const REVIEW_MINUTES = 30;

export function recordIdentityCheck(user: User, answer: IdentityAnswer, at: Date): void {
  user.identityCheck = { answer, at };
  user.identityVerified = answer === 'VERIFIED';
}

/** A document that is still looked at turns out to be good. */
export function identityStatusOf(user: User, now: Date): IdentityAnswer | 'UNVERIFIED' {
  const { identityCheck: check } = user;
  if (check?.answer === 'PENDING' && shifted(check.at, REVIEW_MINUTES * MINUTE) <= now)
    recordIdentityCheck(user, 'VERIFIED', now);
  return user.identityCheck?.answer ?? (user.identityVerified ? 'VERIFIED' : 'UNVERIFIED');
}

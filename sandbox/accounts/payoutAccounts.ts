import { areaState } from '../data/areaState';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { paths } from '../paths';

export const PAYOUT_PAGE = `${paths.web}/payouts`;

/** Where the processor sends hosts back to: a page of the marketplace's own site. */
export const PAYOUT_RETURN_PAGE = `${paths.web}/payouts-done`;

/** By their token. */
export const payoutLinksOf = areaState(() => new Map<string, { accountId: string; expiresAt: Date }>());

/** The ids of the accounts that were opened, but have no bank account yet. */
export const unfinishedPayoutAccountsOf = areaState(() => new Set<string>());

export const canBePaid = (world: World, { payoutAccountId }: User) =>
  payoutAccountId !== null && !unfinishedPayoutAccountsOf(world).has(payoutAccountId);

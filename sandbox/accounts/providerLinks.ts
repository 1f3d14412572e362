import { areaState } from '../data/areaState';

/** Token to user id: once used, a provider's login finds its account even after a change of address. */
export const providerLinksOf = areaState(() => new Map<string, number>());

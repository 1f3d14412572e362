import { areaState } from '../data/areaState';

/** With `allInPricing`, the prices of search results include the guest's fee. */
export const searchSettingsOf = areaState(() => ({ allInPricing: false }));

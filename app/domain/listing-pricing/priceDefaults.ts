/** What a listing's prices begin with where the server has none. All amounts but the one for a full day are hourly. */
export const DEFAULT_HOURLY_PRICE = 30;
export const DEFAULT_PER_GUEST_PRICE = 5;
export const DEFAULT_PER_GUEST_THRESHOLD = 10;
export const DEFAULT_NON_POOL_HOURLY_PRICE = 25;
export const DEFAULT_DAILY_PRICE = 500;

/** For a listing that has no limit of its own. */
export const DEFAULT_MAX_GUESTS = 1000;

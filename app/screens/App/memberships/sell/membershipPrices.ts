/** Monthly, in currency units: what is on offer, and the full price that it is compared with. */
export const DEFAULT_NIVLO_PRICE = 4.99;
export const FULL_NIVLO_PRICE = 19.99;
export const DEFAULT_PREMIUM_PRICE = 19.99;
export const FULL_PREMIUM_PRICE = 39.99;

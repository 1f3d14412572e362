/** Browsers have no native animation driver, and warn when asked for it. */
export const HAS_NATIVE_DRIVER = false;

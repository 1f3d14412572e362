/**
 * Tells animation code that it may ask for Android's native driver.
 */
export const HAS_NATIVE_DRIVER = true;

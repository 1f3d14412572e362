const sandbox = globalThis.location?.origin ?? 'http://localhost:4700';

/** The static picture host, ending with "/". Unset, it is the sandbox's. The app's settings pass it on. */
export const STATIC_BASE_URL = (process.env.EXPO_PUBLIC_STATIC_BASE_URL || `${sandbox}/static`).replace(
  /\/*$/,
  '/',
);
